import { StyleSheet, type TextStyle } from 'react-native';

/** A browser lines each text up by its own script, so that plain numbers would start at the left. */
const styles = StyleSheet.create({ followLayout: { textAlign: 'start' } as unknown as TextStyle });

export const { followLayout } = styles;

export function typedFrom(side: 'left' | 'right'): TextStyle {
  return { writingDirection: side === 'left' ? 'ltr' : 'rtl' };
}
