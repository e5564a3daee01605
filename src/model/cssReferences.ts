import type { CssVariables } from './cssVariables';

/** Ends references that go round in a circle. */
const MAX_DEPTH = 10;

/**
 * What following the references of one value may cost: one for each reference and one for each
 * character that it brings in. A few short variables that each name the next one several times
 * would otherwise keep the phone busy for hours.
 */
const MAX_COST = 4000;

interface Followed {
  text: string;
  cost: number;
}

/** The value with its `var()` references followed; one that costs too much stays as written. */
export function resolveCSSValue(value: string, variables: CssVariables, depth = 0): string {
  const written = value.trim();
  return follow(written, variables, depth)?.text.trim() ?? written;
}

/** Gives nothing when the text costs too much. */
function follow(value: string, variables: CssVariables, depth: number): Followed | undefined {
  const references = depth > MAX_DEPTH ? [] : varReferences(value);
  let text = '';
  let cost = 0;
  let from = 0;
  for (const { start, end, name, fallback } of references) {
    text += value.slice(from, start);
    from = end;
    const broughtIn = variables.get(name) || fallback;
    cost += 1 + broughtIn.length;
    if (cost > MAX_COST) return undefined;
    if (broughtIn === '') {
      // A value that is nothing but an unknown variable stays as written; among others it is left out.
      const isWholeValue = start === 0 && end === value.length;
      text += isWholeValue ? value : '';
      continue;
    }
    const followed = followOnce(broughtIn.trim(), variables, depth + 1);
    if (followed === undefined) return undefined;
    text += followed.text;
    cost += followed.cost;
  }
  return cost > MAX_COST ? undefined : { text: text + value.slice(from), cost };
}

const remembered = new WeakMap<CssVariables, Map<string, Followed | undefined>[]>();

/** Thousands of values may lead to the same costly variable: each text is followed once a depth. */
function followOnce(text: string, variables: CssVariables, depth: number): Followed | undefined {
  if (!text.includes('var(')) return { text, cost: 0 };
  const byDepth = remembered.get(variables) ?? [];
  remembered.set(variables, byDepth);
  const known = (byDepth[depth] ??= new Map<string, Followed | undefined>());
  if (!known.has(text)) known.set(text, follow(text, variables, depth));
  return known.get(text);
}

interface VarReference {
  start: number;
  end: number;
  name: string;
  fallback: string;
}

/** The outermost `var()` expressions of a text; one without its closing parenthesis is none. */
function varReferences(value: string): VarReference[] {
  if (!value.includes('var(')) return [];
  const found: { start: number; end: number }[] = [];
  const open: { start: number; isVar: boolean }[] = [];
  for (const { 0: mark, index } of value.matchAll(/var\(|[()]/g)) {
    if (mark !== ')') {
      open.push({ start: index, isVar: mark === 'var(' });
      continue;
    }
    const closed = open.pop();
    if (!closed?.isVar) continue;
    while ((found.at(-1)?.start ?? -1) > closed.start) found.pop();
    found.push({ start: closed.start, end: index + 1 });
  }
  return found.map(({ start, end }) => {
    const inside = value.slice(start + 'var('.length, end - 1);
    const comma = findTopLevelComma(inside);
    const nameEnd = comma < 0 ? inside.length : comma;
    return {
      start,
      end,
      name: inside.slice(0, nameEnd).trim(),
      fallback: inside.slice(nameEnd + 1).trim(),
    };
  });
}

/** The place of the first comma that stands in no parentheses, or -1. */
export function findTopLevelComma(text: string): number {
  let depth = 0;
  for (let at = 0; at < text.length; at += 1) {
    if (text[at] === '(') depth += 1;
    else if (text[at] === ')') depth -= 1;
    else if (text[at] === ',' && depth === 0) return at;
  }
  return -1;
}
