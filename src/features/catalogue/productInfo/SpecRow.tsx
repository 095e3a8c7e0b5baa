/*
 * Draws one label and its value side by side, as a row of a specification list.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

interface SpecRowProps {
  label: string;
  value: string;
  /** The first row has no line above it. */
  first: boolean;
}

export function SpecRow({ label, value, first }: SpecRowProps) {
  const { color, space } = useTheme();
  // The border's colour is set on each row, but a line appears only where `ruled` gives it a
  // width.
  return (
    <View
      style={[
        styles.row,
        { gap: space[2], paddingVertical: space[2], borderTopColor: color.borderSubtle },
        !first && styles.ruled,
      ]}
    >
      <AppText variant="caption" tone="muted" style={styles.label}>
        {label}
      </AppText>
      <AppText variant="caption" style={styles.value}>
        {value}
      </AppText>
    </View>
  );
}

/**
 * The fixed label width makes the values of all rows start at the same position.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  ruled: { borderTopWidth: 1 },
  label: { width: 110 },
  value: { flex: 1 },
});
