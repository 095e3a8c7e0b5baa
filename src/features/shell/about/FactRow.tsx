import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

interface FactRowProps {
  label: string;
  value: string;
  /** Sets the row off from the one above it. */
  ruled?: boolean;
  testID?: string;
}

/** A label at the start of the line, and what it stands for at the end. */
export function FactRow({ label, value, ruled = false, testID }: FactRowProps) {
  const { color, space } = useTheme();
  return (
    <View
      testID={testID}
      style={[
        styles.row,
        { gap: space[3] },
        ruled && { borderTopWidth: 1, borderTopColor: color.borderSubtle, paddingTop: space[3] },
      ]}
    >
      <AppText variant="label" tone="muted">
        {label}
      </AppText>
      <AppText variant="label" style={styles.value}>
        {value}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  value: { flexShrink: 1, fontVariant: ['tabular-nums'] },
});
