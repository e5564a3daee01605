import type { ShellPreset } from './shellPresets';

const SHELL_CLASSES: Record<ShellPreset, string> = {
  'mobile-card-flow': '.qx-shell-mobile-card-flow',
  'three-column': '.qx-shell-three-column',
  'immersive-bottom': '.qx-shell-immersive',
};

/** The parts of a selector list with single blanks, joined by a comma and a blank. */
export const normalizeSelector = (selector: string): string =>
  selector
    .split(',')
    .map((part) => part.trim().replace(/\s+/g, ' '))
    .filter((part) => part !== '')
    .join(', ');

/**
 * The same list with each part cut down to its subject: of `.card > .button` the `.button`. Takes a
 * normalised selector.
 */
export const selectorSubjects = (selector: string): string =>
  selector
    .split(', ')
    .map((part) => part.slice(Math.max(part.lastIndexOf(' '), part.lastIndexOf('>')) + 1))
    .join(', ');

/**
 * Whether a rule's selector names the class: whole words only, so `.qx-adv-choice` is not found in
 * `.qx-adv-choices`. A class that goes on after a hyphen counts.
 */
export function selectorMatches(className: string, selector: string): boolean {
  const name = className.slice(1);
  let at = selector.indexOf(name);
  while (at >= 0) {
    const end = at + name.length;
    if (!isWordCharacter(selector[at - 1]) && !isWordCharacter(selector[end])) return true;
    at = selector.indexOf(name, end);
  }
  return false;
}

const isWordCharacter = (character: string | undefined) =>
  character !== undefined && /\w/.test(character);

/**
 * How strongly a rule speaks. A rule written for another shell still counts; it only lacks the
 * bonus of the active one.
 */
export const selectorScore = (selector: string, preset: ShellPreset): number =>
  selector.length +
  (selector.includes(SHELL_CLASSES[preset]) ? 200 : 0) +
  (selector.includes('.qx-adv-runtime') ? 20 : 0);
