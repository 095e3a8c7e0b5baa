import { StyleSheet, type TextStyle } from 'react-native';

/** A browser lines each text up by its own script, so that plain numbers would start at the left. */
const styles = StyleSheet.create({
  followLayout: { textAlign: 'start' } as unknown as TextStyle,
  rightToLeft: { writingDirection: 'rtl' },
});

const LETTER = /\p{L}/u;

export const { followLayout } = styles;

/** A phone begins a text without letters where the layout begins; a browser would put a time before its date. */
export function flowOf(text: unknown): TextStyle | undefined {
  return typeof text === 'string' && !LETTER.test(text) ? styles.rightToLeft : undefined;
}

export function typedFrom(side: 'left' | 'right'): TextStyle {
  return { writingDirection: side === 'left' ? 'ltr' : 'rtl' };
}
