import { Switch, type SwitchProps } from 'react-native';

import { colors } from '../theme/tokens';

/** A switch in the colours of the theme. */
export function ThemedSwitch(props: Pick<SwitchProps, 'value' | 'onValueChange' | 'aria-label'>) {
  return (
    <Switch
      {...props}
      trackColor={{ false: colors.border, true: colors.primary }}
      thumbColor="#fff"
      // Browsers have a colour of their own for the thumb of a switch that is on.
      {...{ activeThumbColor: '#fff' }}
    />
  );
}
