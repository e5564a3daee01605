import type { AppLocale } from '../locale/text';

/** Month and day for a card's footer. What is no date comes back as it is. */
export function formatShortDate(
  value: string | null | undefined,
  locale: AppLocale = 'zh',
): string {
  if (!value) return '';
  const date = new Date(value);
  if (Number.isNaN(date.getTime())) return value;
  return date.toLocaleDateString(locale === 'en' ? 'en-US' : 'zh-CN', {
    month: 'short',
    day: 'numeric',
  });
}
