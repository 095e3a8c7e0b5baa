/*
 * Draws one value read from a receipt; if the service wasn't sure of it, the row gets a warning
 * background and a pencil before the value.
 */
import { View } from 'react-native';

import { useTheme } from '@/design';
import { FactRow } from '@/patterns';

import type { ReceiptViewRow } from './receiptView';

export function FieldRow({ row: { label, value, review } }: { row: ReceiptViewRow }) {
  const { color, radius, space } = useTheme();
  return (
    <View
      style={[
        { padding: space[1], borderRadius: radius.md },
        review && { backgroundColor: color.statusWarningBg },
      ]}
    >
      <FactRow label={label} value={review ? `✏️ ${value}` : value} />
    </View>
  );
}
