/*
 * Shows the filled slots of a saved location as a small table, with one row for each slot and one
 * column for each part.
 */
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import { AppText, useTheme } from '@/design';

import { filledSlots, SLOT_PART_LABELS, SLOT_PARTS } from '../slots';

export function LocationTable({ location }: { location: string }) {
  const { color, radius, space } = useTheme();
  // Only filled slots are shown, so the number in the accessibility label counts no empty ones.
  const slots = filledSlots(location);
  // Without this an item with no location would show a bare header.
  if (slots.length === 0) return null;
  // Shared by the header and the slot rows, to give both the same padding.
  const line = [styles.line, { paddingVertical: space[1] }];

  return (
    <View
      role="group"
      accessibilityLabel={`جایگاه‌های کالا: ${toPersianDigits(slots.length)} جایگاه`}
      style={[styles.table, { borderRadius: radius.md, borderColor: color.borderSubtle }]}
    >
      <View style={[line, { backgroundColor: color.bgSurfaceSunken }]}>
        {SLOT_PARTS.map(part => (
          <AppText key={part} variant="caption" tone="secondary" style={styles.cell}>
            {SLOT_PART_LABELS[part]}
          </AppText>
        ))}
      </View>
      {slots.map(slot => (
        <View key={slot.key} style={[line, { borderTopWidth: 1, borderTopColor: color.borderSubtle }]}>
          {SLOT_PARTS.map(part => (
            <AppText key={part} variant="label" style={styles.cell}>
              {formatCode(slot[part].trim())}
            </AppText>
          ))}
        </View>
      ))}
    </View>
  );
}

/**
 * The rows are separate views, so the columns line up only because all cells share the width
 * equally through flex: 1.
 */
const styles = StyleSheet.create({
  table: { borderWidth: 1, overflow: 'hidden' },
  line: { flexDirection: 'row' },
  cell: { flex: 1, textAlign: 'center' },
});
