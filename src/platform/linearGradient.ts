import type { ViewStyle } from 'react-native';

/** Fills a view with a gradient, written as in CSS. */
export const linearGradient = (stops: string): ViewStyle => ({
  experimental_backgroundImage: `linear-gradient(${stops})`,
});
