import { mergeAdventureAppearance } from '../../src/model/playAppearance';
import { READING_THEMES } from '../../src/model/readingThemes';
import { median } from './figures';

/** Milliseconds to lay a creator's CSS of so many thousand characters over the reading theme. */
export function timeToMerge(thousands: number): number {
  const css = Array.from({ length: thousands * 5 }, (_, index) => rules(index)).join('');
  const times = Array.from({ length: 25 }, () => {
    const start = performance.now();
    mergeAdventureAppearance(READING_THEMES.default, { css: css.slice(0, thousands * 1000) });
    return performance.now() - start;
  });
  return median(times);
}

/** A little over 200 characters of the kind that creators write. */
const rules = (index: number): string => `
/* Lamp light on dark water */
:root { --lamp-${index}: #b98a4a; --edge-${index}: 1px solid var(--lamp-${index}); }
.qx-adv-choice { border: var(--edge-${index}); padding: 14px 16px; }
@media (max-width: 600px) { .qx-adv-narrative { line-height: 1.85; } }
`;
