/*
 * Builders for numeric player variables: label follows the chosen language, labelEn stays English.
 */
import type { PlayerVariableSpec } from '../../src/model/playerConfig';
import type { Say } from './worldSeed';

/** A stat from 0 to 100, drawn as a bar. */
export const bar = (t: Say, zh: string, en: string, value: number): PlayerVariableSpec => ({
  type: 'number',
  label: t(zh, en),
  labelEn: en,
  group: 'status',
  display: 'bar',
  min: 0,
  max: 100,
  default: value,
});

/**
 * An amount shown as text, from 0 up with no max.
 */
export const currency = (t: Say, zh: string, en: string, value: number): PlayerVariableSpec => ({
  type: 'number',
  label: t(zh, en),
  labelEn: en,
  group: 'currency',
  display: 'text',
  min: 0,
  default: value,
});
