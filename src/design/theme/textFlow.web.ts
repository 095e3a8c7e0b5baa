import { StyleSheet, type TextStyle } from 'react-native';

/** By itself, a browser aligns each text by its script, so plain numbers would start at the left. */
const styles = StyleSheet.create({
  followLayout: { textAlign: 'start' } as unknown as TextStyle,
  rightToLeft: { writingDirection: 'rtl' },
});

const LETTER = /\p{L}/u;

export const { followLayout } = styles;

/** By itself, a browser would run a text without letters from left to right, and show a time before its date. */
export function flowOf(text: unknown): TextStyle | undefined {
  return typeof text === 'string' && !LETTER.test(text) ? styles.rightToLeft : undefined;
}

export function typedFrom(side: 'left' | 'right'): TextStyle {
  return { writingDirection: side === 'left' ? 'ltr' : 'rtl' };
}
