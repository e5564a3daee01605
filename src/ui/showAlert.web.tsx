/*
 * Keeps the open alerts in a queue outside React, so that any code can ask without a hook.
 * showAlert puts an alert at the end and hands back a promise; AlertHost listens to the queue and
 * draws its first entry. A pressed button or a closed dialog calls that entry's `answer`, which
 * takes it out of the queue and resolves the promise. AlertHost has to be mounted for this:
 * without it nothing is drawn and the promise stays open.
 */
import { useSyncExternalStore } from 'react';
import { Pressable, Text, View } from 'react-native';

import { useAppTheme } from '../theme/AppThemeProvider';
import { makeLiveStyles } from '../theme/makeLiveStyles';
import { colors, radii, spacing } from '../theme/tokens';
import { confirmButton, type AlertButton } from './alertButtons';
import { DimmedModal } from './DimmedModal';

export type { AlertButton };

interface OpenAlert {
  title: string;
  message: string;
  buttons: AlertButton[];
  answer: (id: string) => void;
}

/**
 * Replaced by a new array at each change, never changed in place: useSyncExternalStore compares by
 * identity and would miss a push.
 */
let open: OpenAlert[] = [];
const listeners = new Set<() => void>();

/**
 * The new array is stored before the listeners run, because they read `open` at once to see
 * whether it changed.
 */
function setOpen(next: OpenAlert[]): void {
  open = next;
  listeners.forEach((listener) => listener());
}

/**
 * Resolves to the id of the pressed button, or to "cancel" when the dialog is closed, even if no
 * button has that id.
 */
export function showAlert(
  title: string,
  message = '',
  buttons: AlertButton[] = [confirmButton()],
): Promise<string> {
  return new Promise((resolve) => {
    const alert: OpenAlert = {
      title,
      message,
      buttons,
      answer: (id) => {
        // Compared by identity, so two alerts with the same words stay apart. With A and B open,
        // answering A leaves [B], and B is drawn next. A second answer to A finds nothing to
        // remove, and its resolve has no effect.
        setOpen(open.filter((other) => other !== alert));
        resolve(id);
      },
    };
    setOpen([...open, alert]);
  });
}

/** Draws the alerts one after the other, the oldest first, as the phone does. */
export function AlertHost() {
  useAppTheme();
  // Only the head of the queue is taken; an alert added behind it waits without changing the
  // dialog on show.
  const [alert] = useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    () => open,
  );
  // Mounted only while needed: a modal page opened earlier then lies below it, not above.
  return alert ? <AlertDialog {...alert} /> : null;
}

function AlertDialog({ title, message, buttons, answer }: OpenAlert) {
  // Two buttons still share a row; from three on they stand in a column.
  const stacked = buttons.length > 2;
  return (
    <DimmedModal stays onClose={() => answer('cancel')}>
      <View role="alertdialog" aria-label={title} style={styles.dialog}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        {message !== '' && (
          // The dialog speaks its title; the role makes screen readers go on with this.
          <Text role="alert" style={styles.message}>
            {message}
          </Text>
        )}
        <View style={[styles.buttons, stacked && styles.buttonsStacked]}>
          {buttons.map((button) => (
            <Pressable
              key={button.id}
              role="button"
              aria-label={button.label}
              onPress={() => answer(button.id)}
              style={({ pressed }) => [styles.button, pressed && styles.buttonPressed]}
            >
              <Text
                style={[
                  styles.buttonText,
                  button.style === 'cancel' && styles.cancelText,
                  button.style === 'destructive' && styles.destructiveText,
                ]}
              >
                {button.label}
              </Text>
            </Pressable>
          ))}
        </View>
      </View>
    </DimmedModal>
  );
}

const styles = makeLiveStyles(() => ({
  dialog: {
    width: '100%',
    maxWidth: 340,
    paddingTop: 22,
    paddingHorizontal: 22,
    paddingBottom: 10,
    borderRadius: radii.lg,
    backgroundColor: colors.surfaceSolid,
  },
  title: { color: colors.text, fontSize: 18, lineHeight: 25, fontWeight: '800' },
  message: { marginTop: spacing.sm, color: colors.textSoft, fontSize: 15, lineHeight: 23 },
  buttons: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: spacing.sm,
    marginTop: spacing.md,
    marginRight: -10,
  },
  buttonsStacked: { flexDirection: 'column', alignItems: 'flex-end', gap: 0 },
  button: {
    minHeight: 44,
    minWidth: 60,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderRadius: radii.sm,
  },
  buttonPressed: { backgroundColor: colors.surfaceHighlight },
  buttonText: { color: colors.primary, fontSize: 15, fontWeight: '700' },
  cancelText: { color: colors.muted },
  destructiveText: { color: colors.danger },
}));
