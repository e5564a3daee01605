import type { TextStyle } from 'react-native';

/** Browsers would stretch a line in which two fonts stand. */
export const otherFontInLine: TextStyle = { lineHeight: 0 };
