import type { KeyboardEvent, WheelEvent } from 'react';
import { View } from 'react-native';

import type { WheelAndKeysProps } from './WheelAndKeys';

/** The browser's twin. Keys that a control inside has a use for stay with it. */
export function WheelAndKeys({ onWheelTurn, keys, style, ...view }: WheelAndKeysProps) {
  const input = {
    tabIndex: 0 as const,
    onWheel: (event: WheelEvent) => onWheelTurn(event.deltaY),
    onKeyDown: (event: KeyboardEvent) => {
      const isForControl = event.key === 'Enter' && event.target !== event.currentTarget;
      const act = isForControl ? undefined : keys[event.key];
      if (!act) return;
      event.preventDefault();
      act();
    },
  };
  // A focus ring around the whole area would say nothing.
  return <View {...view} {...input} style={[style, { outlineStyle: 'solid', outlineWidth: 0 }]} />;
}
