import { relativeLuminance, type ReadingTheme } from '../model/readingThemes';

/** A world brings its own accent, whatever page the player reads it on. These keep words readable. */

/** On a surface in the accent colour. */
export const inkOnAccent = ({ accent }: ReadingTheme): string =>
  relativeLuminance(accent) > 0.4 ? '#1c1626' : '#fff';

/** For words in the accent colour: on a page that swallows it they take that of quiet text. */
export const accentInk = ({ accent, background, textMuted }: ReadingTheme): string =>
  contrast(accent, background) < 2.5 ? textMuted : accent;

function contrast(some: string, other: string): number {
  const [dark = 0, light = 0] = [some, other].map(relativeLuminance).sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}
