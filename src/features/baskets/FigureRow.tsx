/*
 * Lays out a label and its value at opposite ends of one row, with emphasis for a main or an
 * alarming figure.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

interface FigureRowProps {
  label: string;
  value: string;
  /** The figure that the others lead to. */
  isMain?: boolean;
  /**
   * Wins over isMain for the colour, but not for the text variant: with both set, the value is a
   * heading in the danger tone.
   */
  isDanger?: boolean;
}

export function FigureRow({ label, value, isMain = false, isDanger = false }: FigureRowProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.row, { columnGap: space[3] }]}>
      <AppText variant="label" tone="muted">
        {label}
      </AppText>
      <AppText
        variant={isMain ? 'heading4' : 'label'}
        tone={isDanger ? 'danger' : isMain ? 'accent' : 'primary'}
        style={styles.value}
      >
        {value}
      </AppText>
    </View>
  );
}

/**
 * Wrapping lets a long value move below its label, and tabular digits share one width, so that
 * figures don't shift as they change.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
  },
  value: { fontVariant: ['tabular-nums'] },
});
