/**
 * Splits a creator's CSS into rules. The text is a stranger's and may be anything, so every scan
 * takes time in proportion to its length, also when a brace or a comment never ends.
 */
export interface CssRule {
  selector: string;
  block: string;
}

/** A comment that never ends stays in the text. */
export function withoutComments(css: string): string {
  let kept = '';
  let from = 0;
  for (;;) {
    const start = css.indexOf('/*', from);
    const end = start < 0 ? -1 : css.indexOf('*/', start + 2);
    if (end < 0) return kept + css.slice(from);
    kept += css.slice(from, start);
    from = end + 2;
  }
}

/**
 * The innermost rules in text order. A rule inside a media query counts like any other; the query
 * itself is none, because its block holds braces.
 */
export function cssRules(css: string): CssRule[] {
  const rules: CssRule[] = [];
  let selector = '';
  let from = 0;
  for (const { 0: brace, index } of css.matchAll(/[{}]/g)) {
    const text = css.slice(from, index);
    if (brace === '}' && selector !== '') rules.push({ selector, block: text });
    selector = brace === '{' ? text : '';
    from = index + 1;
  }
  return rules;
}
