import { textOf } from './unknown';

/**
 * The layout of the play screen: cards with bottom tabs, three columns, or the story alone with the
 * input at the bottom.
 */
export type ShellPreset = 'mobile-card-flow' | 'three-column' | 'immersive-bottom';

export function normalizeShellPreset(value: unknown): ShellPreset {
  switch (textOf(value).trim()) {
    case 'immersive-default':
    case 'immersive-bottom':
      return 'immersive-bottom';
    case 'three-column':
      return 'three-column';
    default:
      return 'mobile-card-flow';
  }
}
