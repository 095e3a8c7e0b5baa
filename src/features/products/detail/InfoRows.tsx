import { StyleSheet, View } from 'react-native';

import { AppText, Badge, useTheme } from '@/design';

import type { InfoRow } from './infoRowsOf';

interface InfoRowsProps {
  rows: readonly InfoRow[];
  testID?: string;
}

export function InfoRows({ rows, testID }: InfoRowsProps) {
  const { color, space } = useTheme();
  return (
    <View testID={testID}>
      {rows.map(({ key, label, value, unit, note }, index) => (
        <View
          key={key}
          accessible
          accessibilityLabel={[label, value, unit, note?.label].filter(Boolean).join('، ')}
          style={[
            styles.row,
            { gap: space[2], paddingVertical: space[2], borderColor: color.borderSubtle },
            index > 0 && styles.ruled,
          ]}
        >
          <AppText variant="label" tone="secondary" style={styles.label}>
            {label}
          </AppText>
          {note && <Badge label={note.label} tone={note.tone} />}
          <AppText variant="heading5" style={styles.value}>
            {value}
          </AppText>
          {!!unit && (
            <AppText variant="caption" tone="muted">
              {unit}
            </AppText>
          )}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  label: { flex: 1 },
  value: { fontVariant: ['tabular-nums'] },
});
