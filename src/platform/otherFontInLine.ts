import type { TextStyle } from 'react-native';

/** For letters in another font than their line's. On the phone the line keeps its height. */
export const otherFontInLine: TextStyle = {};
