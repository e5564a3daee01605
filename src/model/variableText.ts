import type { AppLocale } from '../locale/text';
import type { PlayerConfig } from './playerConfig';
import { firstText, trimmedText } from './unknown';

/** A value of the play state as the player reads it; the fallback stands for whatever is no text. */
export const displayPlayerText = (value: unknown, fallback = ''): string =>
  typeof value === 'number' && !Number.isFinite(value) ? fallback : trimmedText(value) || fallback;

/** The name of a player variable, else its id. */
export function variableLabel(
  id: string,
  config?: PlayerConfig | null,
  locale: AppLocale = 'zh',
): string {
  const variable = config?.variable_schema?.vars?.[id];
  return locale === 'en'
    ? firstText(variable?.labelEn, variable?.label, id)
    : firstText(variable?.label, variable?.labelEn, id);
}
