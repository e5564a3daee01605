import { cssRules, withoutComments } from './cssParse';
import { textOf } from './unknown';

const BACKGROUND_VARIABLES = [
  '--qx-bg',
  '--qx-bg-overlay',
  '--qx-card-flow-overlay',
  '--qx-card-flow-gutter-bg',
  '--qx-card-flow-panel-bg',
  '--qx-card-flow-shell-bg',
  '--qx-card-flow-card-bg',
  '--qx-three-column-gutter-bg',
  '--qx-three-column-panel-bg',
  '--qx-three-column-sidebar-bg',
  '--qx-three-column-card-bg',
  '--qx-panel-bg',
  '--qx-surface-card-bg',
  '--qx-choice-bg',
  '--qx-input-bg',
  '--qx-chrome-header-bg',
  '--qx-chrome-tab-bar-bg',
];

/** Found as plain text, so that a longer class that begins with one counts too. */
const PLAY_SCREEN_CLASSES = [
  '.qx-adv-runtime',
  '.qx-adv-bg',
  '.qx-adv-bg-solid',
  '.qx-adv-bg-overlay',
  '.qx-adv-shell--mobile-card-flow',
  '.qx-adv-panel',
  '.qx-adv-narrative',
  '.qx-adv-character-showcase',
  '.qx-adv-stat-grid',
  '.qx-adv-treasury',
  '.qx-adv-bond-panel',
  '.qx-adv-world-status',
  '.qx-adv-choice',
  '.qx-adv-input',
  '.qx-adv-header',
  '.qx-adv-bottom-tab-bar',
];

const BACKGROUND_VARIABLE = new RegExp(`(?:${BACKGROUND_VARIABLES.join('|')})\\s*:`, 'i');
const BACKGROUND_PROPERTY = /\bbackground(?:-color|-image)?\s*:/i;

/**
 * Whether a world's CSS paints the reading background itself. The reading settings then say that
 * the player's own theme returns when world styling is switched off.
 */
export function customCssOverridesReadingBackground(css: unknown): boolean {
  const text = withoutComments(textOf(css));
  return (
    BACKGROUND_VARIABLE.test(text) ||
    cssRules(text).some(
      ({ selector, block }) =>
        BACKGROUND_PROPERTY.test(block) &&
        PLAY_SCREEN_CLASSES.some((name) => selector.includes(name)),
    )
  );
}
