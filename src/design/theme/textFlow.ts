import type { TextStyle } from 'react-native';

/** The phone lines texts up with the layout by itself. */
export const followLayout: TextStyle = {};

/** The phone begins a text without letters where the layout begins. */
export function flowOf(_text: unknown): TextStyle | undefined {
  return undefined;
}

/** For an input: the phone puts the cursor at the end of a number only where the layout itself runs that way. */
export function typedFrom(side: 'left' | 'right'): TextStyle {
  return { direction: side === 'left' ? 'ltr' : 'rtl' };
}
