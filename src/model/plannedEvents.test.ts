/*
 * Covers the life of a planned event: reading it from a stored list, giving it a schedule, moving
 * it and removing it. The rule behind most cases is that an event can only follow one that stands
 * before it in the list. Reading drops a schedule that breaks this rule, moving refuses to break
 * it, and removing clears the schedules that depended on the event. A four-event chain serves the
 * tests that edit or extend a list.
 */
import {
  calendarScheduleAvailable,
  defaultTimingForKind,
  type EventTiming,
  movePlannedEvent,
  newPlannedEventId,
  normalizePlannedEvents,
  type PlannedEvent,
  removePlannedEventAt,
} from './plannedEvents';

/**
 * The offset of 0 is also what reading fills in when none is stored, so the expected value matches
 * events that name only their target.
 */
const after = (id: string, offset_days = 0): EventTiming => ({
  kind: 'after_event',
  after_event_id: id,
  offset_days,
});

test.each<[string, object, EventTiming | undefined]>([
  ['a story day', { kind: 'story_day', target_day: '3' }, { kind: 'story_day', target_day: 3 }],
  ['day 0 is no day', { kind: 'story_day', target_day: 0 }, undefined],
  ['half a day is no day', { kind: 'story_day', target_day: 1.5 }, undefined],
  [
    'a date in its old words',
    { kind: 'calendar_date', target_year: 2, target_month: 13, target_day: 40 },
    { kind: 'calendar_date', year: 2, month: 13, day: 40 },
  ],
  [
    'a wrong year is not replaced by the old one',
    { kind: 'calendar_date', year: 'soon', target_year: 2, month: 1, day: 1 },
    undefined,
  ],
  ['a place', { kind: 'location', place: ' Harbour ' }, { kind: 'location', location: 'Harbour' }],
  ['a condition', { kind: 'condition', when: 'Snow' }, { kind: 'condition', condition: 'Snow' }],
  ['an empty condition', { kind: 'condition' }, undefined],
  ['an unknown kind', { kind: 'moon' }, undefined],
])('schedule: %s', (_kind, timing, read) => {
  // The requirement is stored in every case but expected only where the schedule survives, because
  // it is lost together with it.
  const stored = [{ id: 'a', event: 'Duel', requirement: 'required_entry', timing }];
  const scheduled = read && { requirement: 'required_entry', timing: read };
  expect(normalizePlannedEvents(stored)).toEqual([{ id: 'a', event: 'Duel', ...scheduled }]);
});

test.each([
  ['an earlier event', 'a', after('a')],
  ['itself', 'b', undefined],
  ['a later event', 'c', undefined],
  ['an event without an id', '', undefined],
])('an event can follow another: %s', (_which, target, timing) => {
  // The event under test is 'b', at index 2. While it is read only the events before it are known,
  // so neither itself nor 'c' can be found. The empty target does not match the event without an
  // id, whose id is undefined and not an empty text.
  const events = [
    { id: 'a', event: 'A' },
    { event: 'No id' },
    { id: 'b', event: 'B', timing: after(target) },
    { id: 'c', event: 'C' },
  ];
  expect(normalizePlannedEvents(events)[2]?.timing).toEqual(timing);
});

test('texts are events; blanks and empty ones stay only while they are being written', () => {
  const stored = [' Duel ', '', { event: 'The ', timing: { kind: 'location', location: 'Old ' } }];
  expect(normalizePlannedEvents(stored)).toEqual([
    { event: 'Duel' },
    { event: 'The', timing: { kind: 'location', location: 'Old' } },
  ]);
  expect(normalizePlannedEvents(stored, { preserveEmpty: true })).toEqual([
    { event: ' Duel ' },
    { event: '' },
    { event: 'The ', timing: { kind: 'location', location: 'Old ' } },
  ]);
  // A place that has just been chosen as the kind has no text yet. Were it dropped here, the
  // schedule would vanish before the creator could type.
  const newPlace = [{ event: '', timing: { kind: 'location' } }];
  expect(normalizePlannedEvents(newPlace, { preserveEmpty: true })[0]?.timing).toEqual({
    kind: 'location',
    location: '',
  });
  expect(normalizePlannedEvents('Duel')).toEqual([]);
});

/**
 * 'c' follows 'b' and 'b' follows 'a', while 'd' depends on nobody.
 */
const chain: PlannedEvent[] = [
  { id: 'a', event: 'A' },
  { id: 'b', event: 'B', requirement: 'required_entry', timing: after('a') },
  { id: 'c', event: 'C', timing: after('b', 2) },
  { id: 'd', event: 'D', timing: { kind: 'story_day', target_day: 4 } },
];

test('removing an event frees all that waited for it, directly or through others', () => {
  // The set of gone ids starts with 'a'; 'b' loses its schedule and joins the set, so 'c' is
  // caught as well. One pass is enough because followers stand later in the list.
  expect(removePlannedEventAt(chain, 0)).toEqual({
    next: [{ id: 'b', event: 'B' }, { id: 'c', event: 'C' }, chain[3]],
    dependentCount: 2,
  });
  expect(removePlannedEventAt(chain, 3)).toEqual({ next: chain.slice(0, 3), dependentCount: 0 });
});

// Moving 'b' up and moving 'a' down lead to the same order, with 'b' before 'a', and both are
// refused.
test.each<[string, number, -1 | 1, string | undefined]>([
  ['past an event of no concern', 3, -1, 'abdc'],
  ['above the event it follows', 1, -1, undefined],
  ['below an event that follows it', 0, 1, undefined],
  ['out of the list', 3, 1, undefined],
])('moving an event %s', (_way, index, step, order) => {
  // The optional chain carries a refusal through as undefined, where an empty list would give an
  // empty text.
  expect(
    movePlannedEvent(chain, index, step)
      ?.map(({ id }) => id)
      .join(''),
  ).toBe(order);
});

test('a new schedule starts from what the story offers', () => {
  // A month of 0 is below 1 and the day is missing, so both start at 1, while the year 302 is
  // kept.
  const calendar = { template: 'fixed', start: { year: 302, month: 0 } };
  expect(defaultTimingForKind('after_event', chain.slice(0, 2))).toEqual(after('b'));
  expect(defaultTimingForKind('calendar_date', [], calendar)).toEqual({
    kind: 'calendar_date',
    year: 302,
    month: 1,
    day: 1,
  });
  // Either a fixed template or a display that includes the calendar is enough; an elapsed template
  // or no profile at all is not.
  const profiles = [calendar, { display: 'both' }, { template: 'elapsed' }, undefined];
  expect(profiles.map(calendarScheduleAvailable)).toEqual([true, true, false, false]);
});

test('every new event has an id of its own', () => {
  const ids = [newPlannedEventId(), newPlannedEventId()];
  expect(new Set(ids).size).toBe(2);
  // Just the prefix and at least one character after it are required, since the rest depends on
  // which source made the id.
  expect(ids[0]).toMatch(/^planned_./);
});
