import type { TextStyle } from 'react-native';

/** Lets a field of several lines grow with its text; React Native has no name for it. */
export const growingField: TextStyle & { fieldSizing: 'content' } = { fieldSizing: 'content' };
