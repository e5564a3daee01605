import { DEFAULT_APP_THEME_PREFERENCE, resolveThemeColors, type ThemeColors } from './themeColors';

/** Distances and corners are the same in every theme. */
export const spacing = { xs: 4, sm: 8, md: 14, lg: 20, xl: 28 } as const;
export const radii = { sm: 8, md: 12, lg: 18, xl: 24, full: 999 } as const;

let activeColors: ThemeColors = resolveThemeColors(DEFAULT_APP_THEME_PREFERENCE);
let activeShadows = buildShadows(activeColors);
let revision = 0;
const listeners = new Set<() => void>();

function buildShadows(from: ThemeColors) {
  return {
    card: shadow('#000', 6, 0.35, 16, 8),
    soft: shadow('#000', 4, 0.25, 10, 5),
    glow: shadow(from.primary, 0, 0.28, 18, 6),
  };
}

function shadow(color: string, down: number, opacity: number, radius: number, elevation: number) {
  return {
    shadowColor: color,
    shadowOffset: { width: 0, height: down },
    shadowOpacity: opacity,
    shadowRadius: radius,
    elevation,
  };
}

/** A read-only window on a record that is replaced as a whole: each read gives today's value. */
export function liveView<T extends object>(current: () => T): Readonly<T> {
  return new Proxy({} as T, {
    get: (_target, name) => Reflect.get(current(), name),
    has: (_target, name) => Reflect.has(current(), name),
    ownKeys: () => Reflect.ownKeys(current()),
    getOwnPropertyDescriptor: (_target, name) => {
      const own = Reflect.getOwnPropertyDescriptor(current(), name);
      // A proxy may only report what its (empty) target could have: a configurable property.
      return own && { ...own, configurable: true };
    },
    set: () => false,
  });
}

/** The colours of the active theme. Read them while drawing: a copy keeps the old ones. */
export const colors = liveView(() => activeColors);
export const shadows = liveView(() => activeShadows);

export function setActiveThemeColors(next: ThemeColors): void {
  activeColors = { ...next };
  activeShadows = buildShadows(activeColors);
  revision += 1;
  notifyThemeListeners();
}

/** Rises with every installed theme. */
export const themeRevision = (): number => revision;

export function registerThemeListener(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export function notifyThemeListeners(): void {
  for (const listener of listeners) {
    try {
      listener();
    } catch {
      // One sheet that cannot be built keeps its old colours; the others still change.
    }
  }
}
