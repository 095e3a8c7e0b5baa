/*
 * Draws one numbered step of a calculation as a formula, an arrow and a result. The formula text
 * comes from `stepExpression`, the number format of the result from `formatStepResult`.
 */
import { StyleSheet, View } from 'react-native';

import { formatCode } from '@/core/format/money';
import { useTheme } from '@/design';
import { Caption, Icon } from '@/patterns';

import { stepExpression } from '../lineTexts';
import { formatStepResult } from '../metrics';
import type { CommissionStep } from '../rules';

export function Step({ step, number }: { step: CommissionStep; number: number }) {
  const { color, iconSize, space } = useTheme();
  const formula = `${formatCode(number)}. ${stepExpression(step)}`;
  const result = formatStepResult(step.result);
  const gap = { columnGap: space[1] };

  // `accessible` makes the row a single element for screen readers, which read its label instead
  // of the separate texts and the icon.
  return (
    <View accessible role="group" accessibilityLabel={`${formula} ⇐ ${result}`} style={[styles.row, gap]}>
      <View style={styles.formula}>
        <Caption text={formula} tone="secondary" />
      </View>
      <View style={[styles.row, gap]}>
        {/* The font has no arrows. */}
        <Icon name="arrow-left" size={iconSize.xs} color={color.textSecondary} />
        <Caption text={result} tone="secondary" />
      </View>
    </View>
  );
}

/**
 * The row wraps, so a result that doesn't fit beside its formula moves below it together with its
 * arrow. `flexShrink` lets a long formula break within the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  formula: { flexShrink: 1 },
});
