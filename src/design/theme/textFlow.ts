import type { TextStyle } from 'react-native';

/** By itself, a phone aligns texts with the layout. */
export const followLayout: TextStyle = {};

/** By itself, a phone gives a text without letters the layout's direction. */
export function flowOf(_text: unknown): TextStyle | undefined {
  return undefined;
}

/** For an input. On a phone, the cursor is only at the end of a number if the layout has the same direction. */
export function typedFrom(side: 'left' | 'right'): TextStyle {
  return { direction: side === 'left' ? 'ltr' : 'rtl' };
}
