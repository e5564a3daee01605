import { freeId } from './freeId';
import { movedItem } from './movedItem';
import type { PlotArc, PlotArcEvent } from './plannedEvents';
import { firstText, isRecord, listOf, numberFrom, recordOf, textOf, trimmedText } from './unknown';
import { withoutMissing } from './withoutMissing';
import type { AdventureWorld, ReferenceKnowledge } from './world';

/**
 * The door for every stored timeline. `preserveEmptyEvents` keeps what is being written: empty events,
 * and the blanks around texts.
 */
export function normalizePlotArcs(
  value: unknown,
  { preserveEmptyEvents = false }: { preserveEmptyEvents?: boolean } = {},
): PlotArc[] {
  const readText = preserveEmptyEvents ? textOf : trimmedText;
  const arcs = listOf(value).map((item, index): PlotArc => {
    const arc = recordOf(item);
    const events = listOf(arc.events).map((event, place) => readArcEvent(event, place, readText));
    return {
      arc_name: readText(arc.arc_name),
      arc_order: numberFrom(arc.arc_order) || index + 1,
      arc_consequence: textOf(arc.arc_consequence),
      events: preserveEmptyEvents ? events : events.filter(({ event }) => event !== ''),
    };
  });
  return numbered(arcs.sort((one, other) => one.arc_order - other.arc_order));
}

function readArcEvent(
  item: unknown,
  index: number,
  readText: (value: unknown) => string,
): PlotArcEvent {
  const raw = isRecord(item) ? item : { event: item };
  return withoutMissing<PlotArcEvent>({
    id: trimmedText(raw.id) || undefined,
    order: numberFrom(raw.order) || index + 1,
    event: readText(raw.event),
  });
}

export function movePlotArc(arcs: PlotArc[], index: number, step: -1 | 1): PlotArc[] | undefined {
  const moved = movedItem(arcs, index, step);
  return moved && numbered(moved);
}

const numbered = (arcs: PlotArc[]): PlotArc[] =>
  arcs.map((arc, index) => ({ ...arc, arc_order: index + 1 }));

/** Gives every event of the timeline an id, so that a starting choice can point at it. */
export function ensureTimelineNodeIds(knowledge: ReferenceKnowledge): ReferenceKnowledge {
  const arcs = normalizePlotArcs(knowledge.plot_arcs, { preserveEmptyEvents: true });
  if (arcs.every((arc) => arc.events.every((event) => event.id))) return knowledge;
  const taken = new Set(arcs.flatMap(({ events }) => events.flatMap(({ id }) => id ?? [])));
  /** Two events can have the same words and number, such as two that are still empty. */
  const newId = (arc: PlotArc, event: PlotArcEvent): string => {
    const id = freeId(timelineNodeFallbackId(arc, event), taken);
    taken.add(id);
    return id;
  };
  const plot_arcs = arcs.map((arc) => ({
    ...arc,
    events: arc.events.map((event) => (event.id ? event : { id: newId(arc, event), ...event })),
  }));
  return { ...knowledge, plot_arcs };
}

/**
 * Saved starting choices point at these ids, so the same event must always get the same one: 32-bit
 * FNV-1a, taken over whole UTF-16 units.
 */
function timelineNodeFallbackId(arc: PlotArc, event: PlotArcEvent): string {
  const texts = [arc.arc_name, event.event].map(trimmedText);
  const key = [arc.arc_order, event.order, ...texts].join('\u0000');
  let hash = 2166136261;
  for (let index = 0; index < key.length; index++) {
    hash = Math.imul(hash ^ key.charCodeAt(index), 16777619);
  }
  return `timeline_${(hash >>> 0).toString(36)}`;
}

/** Which source work the timeline tells, and which version of it. */
export const canonTimelineSourceLabel = (
  knowledge: ReferenceKnowledge,
  research: AdventureWorld['ip_research_meta'],
): { ipName: string; variantKey: string } => ({
  ipName: firstText(
    research?.canonical_name,
    research?.target_ip,
    listOf(knowledge.source_works)[0],
  ),
  variantKey: firstText(knowledge.source_variant, 'unknown'),
});
