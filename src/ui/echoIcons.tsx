import {
  Image,
  Text,
  View,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

import freeEchoImage from '../../assets/brand/icon-echo-free.png';
import echoImage from '../../assets/brand/icon-echo.png';
import { makeLiveStyles } from '../theme/makeLiveStyles';

interface EchoIconProps {
  size?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** The mark of Echo, the app's currency. It stands beside an amount, so it stays silent. */
export const EchoIcon = (props: EchoIconProps) => <CurrencyIcon {...props} image={echoImage} />;

/** The mark of the Echo that players get for nothing. */
export const FreeEchoIcon = (props: EchoIconProps) => (
  <CurrencyIcon {...props} image={freeEchoImage} />
);

function CurrencyIcon({
  image,
  size = 14,
  containerStyle,
}: EchoIconProps & { image: ImageSourcePropType }) {
  const square = { width: size, height: size };
  return (
    <View aria-hidden style={[square, { flexShrink: 0 }, containerStyle]}>
      <Image source={image} resizeMode="contain" style={square} />
    </View>
  );
}

interface EchoCostProps {
  amount: number;
  size?: number;
  color?: string;
}

/** What an action costs, beside its name. */
export function EchoCost({ amount, size = 11, color = '#f97316' }: EchoCostProps) {
  return (
    <View style={styles.cost}>
      <EchoIcon size={size} />
      <Text style={[styles.amount, { color, fontSize: size + 1 }]}>{amount}</Text>
    </View>
  );
}

const styles = makeLiveStyles(() => ({
  cost: { flexShrink: 0, flexDirection: 'row', alignItems: 'center', gap: 3 },
  amount: { fontWeight: '700', opacity: 0.9 },
}));
