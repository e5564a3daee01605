import { cssRules, withoutComments } from './cssParse';

/**
 * The custom properties of a play screen (`--qx-…`) by name. Never changed once it is built: what
 * following its references gave is remembered for as long as the map lives.
 */
export type CssVariables = ReadonlyMap<string, string>;

/**
 * The variables that a creator's CSS declares, whatever rule they stand in. Those of rules on a
 * class that the scene has now come last, so they win.
 */
export function extractCustomProperties(css: string, sceneClasses: string[] = []): CssVariables {
  const text = withoutComments(css);
  const variables = new Map(declaredVariables(text));
  const rules = sceneClasses.length > 0 ? cssRules(text) : [];
  for (const sceneClass of sceneClasses) {
    for (const { selector, block } of rules) {
      if (!selector.includes(`.${sceneClass}`)) continue;
      for (const [name, value] of declaredVariables(block)) variables.set(name, value);
    }
  }
  return variables;
}

/**
 * The colon is optional in the pattern, so that a name without one is passed over whole: trying
 * again from each of its characters would take minutes on a long one.
 */
function declaredVariables(text: string): [string, string][] {
  return [...text.matchAll(/(--qx-[\w-]+)\s*(?::([^;}]*))?/g)].flatMap(([, name, value]) =>
    name !== undefined && value !== undefined ? [[name, value.trim()]] : [],
  );
}
