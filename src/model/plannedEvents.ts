import { makeClientId } from './clientId';
import { movedItem } from './movedItem';
import type { TimeProfile } from './playerConfig';
import {
  isRecord,
  listOf,
  numberFrom,
  recordOf,
  textOf,
  trimmedText,
  type UnknownRecord,
} from './unknown';
import { withoutMissing } from './withoutMissing';

/** What a creator plans to happen: single events, and the canon timeline the story can follow. */

export interface PlannedEvent {
  id?: string;
  event: string;
  /** A note for the creator; it schedules nothing. */
  time_hint?: string;
  /** The event must happen once its time has come. Without it the plan only gives a direction. */
  requirement?: 'required_entry';
  /** Missing: the server never brings the event up by itself. */
  timing?: EventTiming;
}

export type EventTiming =
  | { kind: 'story_day'; target_day: number }
  | { kind: 'calendar_date'; year: number; month: number; day: number }
  | { kind: 'after_event'; after_event_id: string; offset_days: number }
  | { kind: 'location'; location: string }
  | { kind: 'condition'; condition: string };

export interface PlotArc {
  arc_name: string;
  /** Its place in the list, counted from 1. */
  arc_order: number;
  arc_consequence: string;
  events: PlotArcEvent[];
}

export interface PlotArcEvent {
  id?: string;
  order: number;
  event: string;
}

/**
 * The door for every stored list. An event can only follow one that stands before it: otherwise it
 * loses its schedule, and its requirement with it. `preserveEmpty` keeps what is being written: empty
 * events, and the blanks around texts, or the space bar would do nothing at the end of a word.
 */
export function normalizePlannedEvents(
  value: unknown,
  { preserveEmpty = false }: { preserveEmpty?: boolean } = {},
): PlannedEvent[] {
  const readText = preserveEmpty ? textOf : trimmedText;
  const events: PlannedEvent[] = [];
  for (const item of listOf(value)) {
    const raw = isRecord(item) ? item : { event: item };
    const event = readText(raw.event);
    if (event === '' && !preserveEmpty) continue;
    const written = readTiming(recordOf(raw.timing), preserveEmpty);
    const timing = written && canFollow(events, written) ? written : undefined;
    events.push(
      withoutMissing<PlannedEvent>({
        id: trimmedText(raw.id) || undefined,
        event,
        time_hint: readText(raw.time_hint) || undefined,
        requirement: timing && raw.requirement === 'required_entry' ? raw.requirement : undefined,
        timing,
      }),
    );
  }
  return events;
}

/** What a schedule starts with when the creator picks its kind. */
export function defaultTimingForKind(
  kind: EventTiming['kind'],
  earlierEvents: PlannedEvent[],
  timeProfile?: TimeProfile,
): EventTiming {
  switch (kind) {
    case 'story_day':
      return { kind, target_day: 1 };
    case 'calendar_date': {
      const { year, month, day } = recordOf(timeProfile?.start);
      return {
        kind,
        year: dayNumber(year) ?? 1,
        month: dayNumber(month) ?? 1,
        day: dayNumber(day) ?? 1,
      };
    }
    case 'after_event':
      return { kind, after_event_id: earlierEvents.at(-1)?.id ?? '', offset_days: 0 };
    case 'location':
      return { kind, location: '' };
    case 'condition':
      return { kind, condition: '' };
  }
}

/** Only a story with a calendar reaches dates. */
export const calendarScheduleAvailable = (timeProfile?: TimeProfile): boolean =>
  ['gregorian', 'fixed'].includes(textOf(timeProfile?.template)) ||
  ['calendar', 'both'].includes(textOf(timeProfile?.display));

/**
 * Removes an event. Those that waited for it, directly or through others, lose their schedule;
 * `dependentCount` says how many.
 */
export function removePlannedEventAt(
  events: PlannedEvent[],
  index: number,
): { next: PlannedEvent[]; dependentCount: number } {
  const goneIds = new Set([events[index]?.id]);
  let dependentCount = 0;
  const next = events
    .filter((_, position) => position !== index)
    .map((event) => {
      if (event.timing?.kind !== 'after_event' || !goneIds.has(event.timing.after_event_id)) {
        return event;
      }
      goneIds.add(event.id);
      dependentCount++;
      return withoutMissing({ ...event, requirement: undefined, timing: undefined });
    });
  return { next, dependentCount };
}

/** Nothing when there is no place to move to, or when an event would stand before one it follows. */
export function movePlannedEvent(
  events: PlannedEvent[],
  index: number,
  step: -1 | 1,
): PlannedEvent[] | undefined {
  const next = movedItem(events, index, step);
  return next?.every(
    ({ timing }, position) => !timing || canFollow(next.slice(0, position), timing),
  )
    ? next
    : undefined;
}

export function newPlannedEventId(): string {
  // Phones and pages without a secure connection have no such source.
  const uuid = globalThis.crypto?.randomUUID?.();
  return uuid ? `planned_${uuid}` : makeClientId('planned');
}

function readTiming(raw: UnknownRecord, preserveEmpty: boolean): EventTiming | undefined {
  const readText = preserveEmpty ? textOf : trimmedText;
  const { kind } = raw;
  switch (kind) {
    case 'story_day': {
      const target_day = dayNumber(raw.target_day);
      return target_day ? { kind, target_day } : undefined;
    }
    case 'calendar_date': {
      const year = dayNumber(raw.year ?? raw.target_year);
      const month = dayNumber(raw.month ?? raw.target_month);
      const day = dayNumber(raw.day ?? raw.target_day);
      return year && month && day ? { kind, year, month, day } : undefined;
    }
    case 'after_event': {
      const after_event_id = trimmedText(raw.after_event_id);
      return { kind, after_event_id, offset_days: dayNumber(raw.offset_days) ?? 0 };
    }
    case 'location': {
      const location = readText(firstFilled(raw.location, raw.place, raw.target_location));
      return location || preserveEmpty ? { kind, location } : undefined;
    }
    case 'condition': {
      const condition = readText(firstFilled(raw.condition, raw.trigger, raw.when));
      return condition || preserveEmpty ? { kind, condition } : undefined;
    }
    default:
      return undefined;
  }
}

const firstFilled = (...values: unknown[]) => values.find((value) => trimmedText(value) !== '');

const canFollow = (earlier: PlannedEvent[], timing: EventTiming) =>
  timing.kind !== 'after_event' || earlier.some(({ id }) => id === timing.after_event_id);

/** Story days and the parts of a date are whole and count from 1. */
function dayNumber(value: unknown): number | undefined {
  const number = numberFrom(value) ?? 0;
  return Number.isSafeInteger(number) && number >= 1 ? number : undefined;
}
