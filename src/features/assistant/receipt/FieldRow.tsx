import { View } from 'react-native';

import { leftToRight } from '@/core/format/digits';
import { useTheme } from '@/design';
import { FactRow } from '@/patterns';

import type { ReceiptViewRow } from './receiptView';

export function FieldRow({ row: { label, value, review } }: { row: ReceiptViewRow }) {
  const { color, radius, space } = useTheme();
  // A masked card number would otherwise show its last digits first.
  const shown = /[آ-ی]/.test(value) ? value : leftToRight(value);
  return (
    <View
      style={[
        { padding: space[1], borderRadius: radius.md },
        review && { backgroundColor: color.statusWarningBg },
      ]}
    >
      <FactRow label={label} value={review ? `✏️ ${shown}` : shown} />
    </View>
  );
}
