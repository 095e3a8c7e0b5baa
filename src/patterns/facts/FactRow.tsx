import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { MISSING } from '@/core/format/money';
import { AppText, type TextTone, useTheme } from '@/design';

export interface Fact {
  label: string;
  /** A text, or an element such as an amount or a badge. A missing value shows as a dash. */
  value: ReactNode;
  tone?: TextTone;
  /** For the result of the other figures, such as a total. */
  isMain?: boolean;
  testID?: string;
}

interface FactRowProps extends Fact {
  /** Draws a line above the row. */
  isRuled?: boolean;
}

/** A label at the start of the line, and its value at the end. A long value wraps to the next line. */
export function FactRow({ label, value, tone, isMain = false, isRuled = false, testID }: FactRowProps) {
  const { color, space } = useTheme();
  const rule = { borderTopWidth: 1, borderTopColor: color.borderSubtle, paddingTop: space[2] };
  return (
    <View testID={testID} style={[styles.row, { columnGap: space[3] }, isRuled && rule]}>
      <AppText variant="label" tone="muted" style={styles.label}>
        {label}
      </AppText>
      {value && typeof value === 'object' ? (
        <View style={styles.value}>{value}</View>
      ) : (
        <AppText
          variant={isMain ? 'heading4' : 'label'}
          tone={tone ?? (isMain ? 'accent' : 'primary')}
          style={styles.value}
        >
          {value === 0 ? value : value || MISSING}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  label: { flexShrink: 1 },
  value: { flexShrink: 1, marginStart: 'auto' },
});
