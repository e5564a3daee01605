/*
 * Turns a day count and a named hour into the line of time shown to the player, in the language
 * that `t` picks. The profile decides between a plain day number and a date, which is counted on
 * from its start, by the Gregorian calendar or by months of equal length.
 */
import type { TimeProfile } from '../../src/model/playerConfig';
import type { Say } from '../seed/worldSeed';
import type { Hour } from './storyFormat';

/** The time of a story as the player reads it: a date where the world has a calendar, else the day. */
export function storyTime(
  profile: TimeProfile | undefined,
  day: number,
  hour: Hour,
  t: Say,
): string {
  const hasCalendar =
    profile?.start && profile.display !== 'elapsed' && profile.template !== 'elapsed';
  const date = hasCalendar ? calendarDay(profile, day, t) : t(`第 ${day} 天`, `Day ${day}`);
  return t(`${date} ${HOURS[hour][0]}`, `${date}, ${HOURS[hour][1]}`);
}

export const HOURS_OF_DAY = [
  'dawn',
  'morning',
  'noon',
  'afternoon',
  'dusk',
  'night',
  'midnight',
] as const satisfies Hour[];

const HOURS: Record<Hour, [zh: string, en: string]> = {
  dawn: ['拂晓', 'daybreak'],
  morning: ['上午', 'morning'],
  noon: ['正午', 'noon'],
  afternoon: ['午后', 'afternoon'],
  dusk: ['黄昏', 'dusk'],
  night: ['夜里', 'night'],
  midnight: ['午夜', 'midnight'],
};

/** Worlds may have months and years of their own length. */
function calendarDay(profile: TimeProfile, elapsed: number, t: Say): string {
  const { year = 1, month = 1, day = 1 } = profile.start ?? {};
  // Day 1 is the start date itself.
  const past = elapsed - 1;
  if (profile.template === 'gregorian') {
    // Date.UTC carries surplus days over: from 30 January, day 4 asks for 33 January and gives 2
    // February. Formatting in UTC as well keeps the server's time zone from shifting the date.
    const date = new Date(Date.UTC(year, month - 1, day + past));
    return date.toLocaleDateString(t('zh-CN', 'en-GB'), {
      day: 'numeric',
      month: 'long',
      timeZone: 'UTC',
    });
  }
  const perMonth = profile.days_per_month || 30;
  const perYear = profile.months_per_year || 12;
  // Days and months count from zero here, so that remainders work. From month 12, day 29, with the
  // default lengths, day 4 gives 31 days and 12 months, shown as month 1, day 2. The year is not
  // shown.
  const days = day - 1 + past;
  const months = month - 1 + Math.floor(days / perMonth);
  const names = { month: (months % perYear) + 1, day: (days % perMonth) + 1 };
  return t(`${names.month} 月 ${names.day} 日`, `Month ${names.month}, day ${names.day}`);
}
