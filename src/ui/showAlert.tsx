// A .tsx file like its twin: Metro takes any showAlert.ts before it looks for a showAlert.web.tsx.
import { Alert } from 'react-native';

import { confirmButton, type AlertButton } from './alertButtons';

export type { AlertButton };

/**
 * Tells or asks the player something. Resolves to the id of the pressed button; closing the dialog
 * without choosing counts as "cancel".
 */
export function showAlert(
  title: string,
  message = '',
  buttons: AlertButton[] = [confirmButton()],
): Promise<string> {
  return new Promise((resolve) => {
    Alert.alert(
      title,
      message,
      buttons.map(({ id, label, style }) => ({ text: label, style, onPress: () => resolve(id) })),
      { cancelable: true, onDismiss: () => resolve('cancel') },
    );
  });
}

/** The system draws alerts here; the browser's twin draws them itself. */
export const AlertHost = (): null => null;
