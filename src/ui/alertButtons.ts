import { t } from '../locale/text';

export interface AlertButton {
  /** What the alert resolves to; "cancel" is also the answer of a closed dialog. */
  id: string;
  label: string;
  style?: 'default' | 'cancel' | 'destructive';
}

export const confirmButton = (): AlertButton => ({ id: 'ok', label: t('好的', 'OK') });

export const cancelButton = (): AlertButton => ({
  id: 'cancel',
  label: t('取消', 'Cancel'),
  style: 'cancel',
});
