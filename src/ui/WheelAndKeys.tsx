import { View, type ViewProps } from 'react-native';

export interface WheelAndKeysProps extends ViewProps {
  /** Hears how far the wheel was turned towards the player; negative away from them. */
  onWheelTurn: (distance: number) => void;
  /** What a key does, by the browser's name for it, such as "ArrowLeft". */
  keys: Record<string, () => void>;
}

/** An area that mouse wheel and keyboard work in as well as fingers. A phone has neither. */
export function WheelAndKeys({ onWheelTurn, keys, ...view }: WheelAndKeysProps) {
  return <View {...view} />;
}
