import { Text, View } from 'react-native';

import { PrimaryButton } from '../ui/buttons';
import { styles } from '../ui/styles';
import { AccountField } from './AccountField';

interface CodeBoxProps {
  label: string;
  placeholder: string;
  code: string;
  onChange: (code: string) => void;
  maxLength?: number;
  button: string;
  ready: boolean;
  onSubmit: () => void;
}

/** Asks for the code that confirms a new account. */
export function CodeBox(props: CodeBoxProps) {
  const { label, placeholder, code, onChange, maxLength, button, ready, onSubmit } = props;
  return (
    <View style={styles.otpBox}>
      <Text style={styles.fieldLabel}>{label}</Text>
      <AccountField
        aria-label={label}
        placeholder={placeholder}
        value={code}
        onChangeText={onChange}
        onEnter={() => ready && onSubmit()}
        maxLength={maxLength}
        inputMode="numeric"
        autoComplete="one-time-code"
        returnKeyType="go"
        // Also when the visitor comes back from the mail app: the box may stand below the fold.
        autoFocus
      />
      <PrimaryButton label={button} disabled={!ready} onPress={onSubmit} />
    </View>
  );
}
