/*
 * Checks how stored plot arcs become ordered arcs, how their events get ids and how the source
 * work is named. Input and expected values come from the same small builder, so a case shows just
 * what changes. Some tests feed one result into the next call: a move takes arcs that are already
 * normalized, and a second id pass takes the output of the first.
 */
import {
  canonTimelineSourceLabel,
  ensureTimelineNodeIds,
  movePlotArc,
  normalizePlotArcs,
} from './canonTimeline';
import type { PlotArc, PlotArcEvent } from './plannedEvents';

const arc = (arc_name: string, arc_order: number, events: PlotArcEvent[] = []) => ({
  arc_name,
  arc_order,
  arc_consequence: '',
  events,
});
const namesOf = (arcs: PlotArc[] | undefined) =>
  arcs?.map(({ arc_name, arc_order }) => `${arc_order} ${arc_name}`);

test('arcs stand in their order and are numbered anew, also after a move', () => {
  const arcs = normalizePlotArcs([arc('A', 3), arc('B', 1), arc('C', 1)]);
  // B and C tie at 1 and keep their stored sequence, because the sort is stable; the orders 1, 1,
  // 3 become 1, 2, 3.
  expect(namesOf(arcs)).toEqual(['1 B', '2 C', '3 A']);
  expect(namesOf(movePlotArc(arcs, 0, 1))).toEqual(['1 C', '2 B', '3 A']);
  expect(movePlotArc(arcs, 0, -1)).toBeUndefined();
});

test('texts are events, and an empty one still counts as a place in the order', () => {
  const stored = [{ arc_name: ' A ', arc_consequence: ' War ', events: ['', ' Duel '] }];
  const duel = { order: 2, event: 'Duel' };
  // The order 2 is given before the empty text is filtered out. The consequence is not trimmed in
  // either mode.
  expect(normalizePlotArcs(stored)).toEqual([{ ...arc('A', 1, [duel]), arc_consequence: ' War ' }]);
  expect(normalizePlotArcs(stored, { preserveEmptyEvents: true })).toEqual([
    {
      ...stored[0],
      arc_order: 1,
      events: [
        { order: 1, event: '' },
        { order: 2, event: ' Duel ' },
      ],
    },
  ]);
});

test('an event without an id always gets the same one', () => {
  const known = { id: 'x', order: 2, event: 'C' };
  const knowledge = {
    source_works: ['Book'],
    plot_arcs: [arc('A', 1, [{ order: 1, event: 'B' }, known])],
  };
  const withIds = ensureTimelineNodeIds(knowledge);
  // The id is a hash of both order numbers and both trimmed texts. If this literal has to change,
  // saved starting choices no longer find their event.
  expect(withIds).toEqual({
    source_works: ['Book'],
    plot_arcs: [arc('A', 1, [{ id: 'timeline_1lmuhvu', order: 1, event: 'B' }, known])],
  });
  // With every id present the very same object comes back, not an equal copy.
  expect(ensureTimelineNodeIds(withIds)).toBe(withIds);
});

test('events with the same words get different ids', () => {
  const empty = { order: 2, event: '' };
  // Equal order and equal words give equal hashes, so the second event has to move on to a free
  // id.
  const { plot_arcs } = ensureTimelineNodeIds({ plot_arcs: [arc('A', 1, [empty, empty])] });
  expect(new Set(plot_arcs?.[0]?.events.map(({ id }) => id)).size).toBe(2);
});

test('the source is named by research, else by the first work', () => {
  const knowledge = { source_works: ['Book'], source_variant: 'anime' };
  expect(canonTimelineSourceLabel(knowledge, { target_ip: ' Saga ' })).toEqual({
    ipName: 'Saga',
    variantKey: 'anime',
  });
  expect(canonTimelineSourceLabel({ source_works: ['Book'] }, undefined)).toEqual({
    ipName: 'Book',
    variantKey: 'unknown',
  });
});
