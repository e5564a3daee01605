import { StyleSheet } from 'react-native';

import { liveView, registerThemeListener } from './tokens';

type Sheet<T> = StyleSheet.NamedStyles<T>;

/**
 * A style sheet that follows the theme. The factory reads the live tokens; it runs again whenever
 * they change, before the views are drawn anew.
 */
export function makeLiveStyles<T extends Sheet<T>>(factory: () => T & Sheet<T>): Readonly<T> {
  let sheet: T = StyleSheet.create<T>(factory());
  registerThemeListener(() => {
    sheet = StyleSheet.create<T>(factory());
  });
  return liveView<T>(() => sheet);
}

/** A part of a live sheet that stands in a file of its own; it only fixes the types. */
export const styleFamily =
  <T extends Sheet<T>>(factory: () => T & Sheet<T>): (() => T) =>
  () =>
    factory();
