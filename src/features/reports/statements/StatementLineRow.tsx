/*
 * Draws one line of a statement. The line's type and code decide its look: a gap is only empty
 * space, and headings, formulas and alerts each have their own style. The first amount column
 * stands beside the label, and the others go below it with their column headers. Amounts that are
 * null are left out.
 */
import { StyleSheet, View } from 'react-native';

import { formatMoney } from '@/core/format/money';
import type { LeafColumn } from '@/core/server/columns';
import { AppText, toneColors, useTheme } from '@/design';
import { Icon } from '@/patterns';

import {
  isAlertLine,
  isFormulaLine,
  isSectionLine,
  isSpacerLine,
  numericValueOf,
  type StatementLine,
} from './rules';

interface StatementLineRowProps {
  line: StatementLine;
  /**
   * The order matters: the first column is the main amount.
   */
  amountColumns: readonly LeafColumn[];
}

export function StatementLineRow({ line, amountColumns }: StatementLineRowProps) {
  // Must stay above the early return for gaps, because hooks have to run in the same order on each
  // render.
  const theme = useTheme();
  const { color, iconSize, space } = theme;
  if (isSpacerLine(line)) return <View style={{ height: space[4] }} />;

  const isAlert = isAlertLine(line);
  const isSection = isSectionLine(line);
  // Without any columns `main` is undefined, hence the optional access below. A null amount shows
  // nothing, but 0 is shown.
  const [main, ...others] = amountColumns.map(column => ({
    ...column,
    amount: numericValueOf(line, column.field),
  }));

  // Later styles win, so an alert keeps its danger background even on a heading. An indent of 1
  // adds one space[3] to the padding; a missing or negative indent adds nothing. The alert icon
  // has a spoken label, so that the warning does not depend on colour alone.
  return (
    <View
      testID={`statement-line-${line.lineCode}`}
      style={[
        styles.line,
        {
          padding: space[2],
          paddingStart: space[2] + space[3] * Math.max(line.indent ?? 0, 0),
          borderBottomColor: color.borderSubtle,
        },
        isFormulaLine(line) && { borderTopWidth: 1, borderTopColor: color.borderStrong },
        isSection && { backgroundColor: color.bgSurfaceSunken },
        isAlert && { backgroundColor: toneColors(theme, 'danger').bg },
      ]}
    >
      <View style={[styles.row, { columnGap: space[2] }]}>
        {isAlert && (
          <View role="img" accessibilityLabel="نیازمند بررسی">
            <Icon name="alert-outline" size={iconSize.sm} color={color.statusDangerText} />
          </View>
        )}
        <AppText
          variant={line.isBold || isSection ? 'label' : 'body'}
          tone={isAlert ? 'danger' : 'primary'}
          style={styles.label}
        >
          {line.label}
        </AppText>
        {main?.amount != null && <Amount amount={main.amount} variant={line.isBold ? 'label' : 'body'} />}
      </View>
      {others.map(
        ({ field, header, amount }) =>
          amount !== null && (
            <View key={field} style={[styles.row, { columnGap: space[2] }]}>
              <AppText variant="caption" tone="muted" style={styles.label}>
                {header}
              </AppText>
              <Amount amount={amount} variant="caption" />
            </View>
          ),
      )}
    </View>
  );
}

/** Always shows the full amount. `Money` measures its width, which is too slow for so many lines. */
function Amount({ amount, variant }: { amount: number; variant: 'label' | 'body' | 'caption' }) {
  // The tone follows the sign of this amount and not the line's alert, so a positive amount on an
  // alert line keeps the primary tone.
  return (
    <AppText variant={variant} tone={amount < 0 ? 'danger' : 'primary'} style={styles.amount}>
      {formatMoney(amount)}
    </AppText>
  );
}

/**
 * The automatic margin pushes the amount to the end of the row, also after it has wrapped below
 * the label.
 */
const styles = StyleSheet.create({
  line: { borderBottomWidth: StyleSheet.hairlineWidth },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  // If the amount would leave less width than this for the label, it moves below the label.
  label: { flexGrow: 1, flexBasis: 104 },
  amount: { marginStart: 'auto' },
});
