/*
 * Lets the visitor switch between e-mail and phone. The selected tab follows from the method
 * passed in, so a press only sends a change through update, and the new selection shows once the
 * parent renders again with it. The same change closes the reset page, because a reset code
 * belongs to the method it was requested for.
 */
import Ionicons from '@expo/vector-icons/Ionicons';
import { Pressable, Text, View } from 'react-native';

import { t } from '../locale/text';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors } from '../theme/tokens';
import { resetClosed, type SignInForm, type UpdateSignInForm } from './signInForm';

interface SignInMethodTabsProps {
  method: SignInForm['method'];
  update: UpdateSignInForm;
}

export function SignInMethodTabs({ method, update }: SignInMethodTabsProps) {
  // Without `as const` the ids would widen to string and no longer fit the form's method.
  const tabs = [
    { id: 'email', label: t('邮箱', 'Email'), icon: 'mail-outline' },
    { id: 'phone', label: t('手机号', 'Phone'), icon: 'phone-portrait-outline' },
  ] as const;
  return (
    <View role="tablist" style={styles.row}>
      {tabs.map(({ id, label, icon }) => {
        const selected = id === method;
        return (
          <Pressable
            key={id}
            role="tab"
            aria-label={label}
            aria-selected={selected}
            onPress={() => update({ ...resetClosed, method: id })}
            style={[styles.tab, selected && styles.tabSelected]}
          >
            <Ionicons name={icon} size={16} color={selected ? colors.primary : colors.muted} />
            <Text style={[styles.label, selected && styles.labelSelected]}>{label}</Text>
          </Pressable>
        );
      })}
    </View>
  );
}

/**
 * The tab's bottom margin of -1 lets its 2-point underline overlap the row's 1-point border.
 * Unselected tabs keep a transparent underline of the same width, so nothing moves when the
 * selection changes.
 */
const styles = makeLiveStyles(() => ({
  row: {
    flexDirection: 'row',
    gap: 22,
    borderBottomWidth: 1,
    borderBottomColor: colors.border,
  },
  tab: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 2,
    marginBottom: -1,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  tabSelected: { borderBottomColor: colors.primary },
  label: { color: colors.muted, fontSize: 14, lineHeight: 20, fontWeight: '700' },
  labelSelected: { color: colors.primary },
}));
