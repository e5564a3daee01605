/*
 * Draws the field for the e-mail address or the phone number, as form.method says. The text lives
 * in the caller's form, and each field writes only its own key through update. What Enter does is
 * left to onEnter.
 */
import type { Ref } from 'react';
import { Text, View, type TextInput } from 'react-native';

import { t } from '../locale/text';
import { styles } from '../ui/styles';
import { AccountField } from './AccountField';
import type { SignInForm, UpdateSignInForm } from './signInForm';

/**
 * The ref reaches whichever TextInput is drawn, because AccountField passes it on with its
 * remaining props. The caller can focus the field without knowing the method.
 */
interface IdentifierFieldProps {
  ref: Ref<TextInput>;
  form: SignInForm;
  update: UpdateSignInForm;
  onEnter: () => void;
}

/** Whose account it is. Password managers keep either kind as the "username". */
export function IdentifierField({ ref, form, update, onEnter }: IdentifierFieldProps) {
  if (form.method === 'email') {
    return (
      <AccountField
        key="email"
        ref={ref}
        placeholder={t('邮箱', 'Email')}
        value={form.email}
        onChangeText={(email) => update({ email })}
        onEnter={onEnter}
        inputMode="email"
        autoComplete="username"
        returnKeyType="next"
      />
    );
  }
  // Each method other than 'email' ends here, with the phone field.
  return (
    <View style={styles.phoneRow}>
      {/* Only a reminder: the number is sent as it is typed. */}
      <View style={styles.phonePrefix}>
        <Text style={styles.phonePrefixText}>+86</Text>
      </View>
      <AccountField
        key="phone"
        ref={ref}
        placeholder={t('手机号', 'Phone number')}
        value={form.phone}
        onChangeText={(phone) => update({ phone })}
        onEnter={onEnter}
        inputMode="tel"
        autoComplete="username"
        returnKeyType="next"
        style={styles.phoneInput}
      />
    </View>
  );
}
