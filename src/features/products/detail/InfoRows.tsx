/*
 * Lists labelled figures, each with an optional unit and badge, and draws a hairline between the
 * rows. Each row is one stop for a screen reader, which hears label, value, unit and badge in one
 * sentence; missing parts are dropped from it.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Badge, useTheme } from '@/design';
import { Caption } from '@/patterns';

import type { InfoRow } from './infoRowsOf';

interface InfoRowsProps {
  rows: readonly InfoRow[];
  testID?: string;
}

/**
 * The line belongs to the top of a row and is skipped for index 0, so three rows get two lines and
 * none at the outer edges.
 */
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
          <View style={[styles.figure, { gap: space[2] }]}>
            {note && <Badge label={note.label} tone={note.tone} />}
            <AppText variant="heading5">{value}</AppText>
            <Caption text={unit} />
          </View>
        </View>
      ))}
    </View>
  );
}

/**
 * The label grows from a basis of 90, and the automatic start margin keeps the figure at the end
 * of its line even after wrapping.
 */
const styles = StyleSheet.create({
  // A long figure wraps below the label.
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  label: { flexGrow: 1, flexBasis: 90 },
  figure: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    flexShrink: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    marginStart: 'auto',
  },
});
