import { isValidEmailFormat } from '../api/emailAddress';
import { t } from '../locale/text';
import { showAlert } from '../ui/showAlert';

/** Whether a code can be sent there. If not, the visitor hears of it. */
export function checkEmail(email: string): boolean {
  const valid = isValidEmailFormat(email);
  if (!valid) {
    void showAlert(
      t('邮箱无效', 'Invalid email'),
      t('请输入有效的邮箱地址。', 'Enter a valid email address.'),
    );
  }
  return valid;
}
