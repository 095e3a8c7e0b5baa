import { StyleSheet, type TextStyle } from 'react-native';

/** A browser lines each text up by its own script, so that plain numbers would start at the left. */
const styles = StyleSheet.create({
  followLayout: { textAlign: 'start' } as unknown as TextStyle,
  rightToLeft: { writingDirection: 'rtl' },
});

export const { followLayout } = styles;

/** A text without letters runs from the left in a browser, which would put a leading sign or arrow behind its number. */
export function flowOf(text: unknown): TextStyle | undefined {
  return typeof text === 'string' && /^[-+≈▲▼]/.test(text) ? styles.rightToLeft : undefined;
}

export function typedFrom(side: 'left' | 'right'): TextStyle {
  return { writingDirection: side === 'left' ? 'ltr' : 'rtl' };
}
