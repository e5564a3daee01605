/*
 * Makes up a sitter from a seed by picking from fixed lists. Each pick uses the next number, in
 * the order the fields are written, so reordering fields or changing a list's length gives other
 * people for the same seeds.
 */
import { randomAt } from '../noise';
import type { CutName } from './clothes';
import type { LookName, skins } from './face';
import type { BeardName, HairName } from './hair';
import type { Sitter } from './portrait';
import type { ThingName } from './things';

const SKINS: (keyof typeof skins)[] = ['pale', 'fair', 'warm', 'tan', 'brown', 'dark'];
const SHORT: HairName[] = ['swept', 'cropped', 'tousled', 'shortCoils', 'knot'];
const LONG: HairName[] = ['bob', 'long', 'wavy', 'bun', 'ponytail', 'braids', 'coils', 'flowing'];
const HAIR = ['#221c22', '#3a2824', '#6b3f28', '#a8603a', '#d9b078', '#b4b7c2'];
const CUTS: CutName[] = ['coat', 'robe', 'jumper', 'cloak', 'collar', 'shirt', 'scarf', 'fur'];
const CLOTH = ['#34506c', '#7a2f34', '#3f6a5a', '#b8862f', '#5a3f6a', '#d9d0c0', '#4a4a5c'];
const TRIM = ['#f0e0c4', '#e8843c', '#8fb8c4', '#f4cf72', '#c8402f'];
const LOOKS: LookName[] = ['calm', 'kind', 'sly', 'stern', 'worried'];
/**
 * Repeating an entry raises its odds: none takes two of six places.
 */
const BEARDS: BeardName[] = ['none', 'none', 'stubble', 'full', 'moustache', 'goatee'];
const THINGS: ThingName[] = ['letter', 'lantern', 'scroll', 'flower', 'keys', 'quill', 'watch'];

/** Somebody whom nobody has described yet. */
export function stranger(seed: number): Sitter {
  let asked = 0;
  // Relies on randomAt giving at least 0 and less than 1: with six skins 0.5 picks index 3, while
  // 1 would read past the end and the ! would hide it.
  const oneOf = <Choice>(list: readonly Choice[]): Choice =>
    list[Math.floor(randomAt(seed, asked++) * list.length)]!;
  // Drawn first because both hair and beard depend on it.
  const isShort = oneOf([true, false]);
  return {
    skin: oneOf(SKINS),
    hair: [oneOf(isShort ? SHORT : LONG), oneOf(HAIR)],
    wears: [oneOf(CUTS), oneOf(CLOTH), oneOf(TRIM)],
    look: oneOf(LOOKS),
    beard: isShort ? oneOf(BEARDS) : 'none',
    glasses: oneOf([true, false, false, false]),
    holds: oneOf([undefined, undefined, ...THINGS]),
  };
}
