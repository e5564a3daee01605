/*
 * Builds the same gradient style for browsers, under the standard CSS property.
 */
import type { ViewStyle } from 'react-native';

export const linearGradient = (stops: string): ViewStyle =>
  ({ backgroundImage: `linear-gradient(${stops})` }) as ViewStyle;
