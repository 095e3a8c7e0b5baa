/*
 * Draws one debt as a card beside a timeline rail. debtViewOf prepares most of the texts, while
 * the code, memo, amount and penalty come straight from the row. The outer view is a single
 * accessibility element, so a screen reader speaks the prepared sentence instead of going through
 * the lines.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, Card, Money, useMoneyFormat, useTheme } from '@/design';
import { IconLine } from '@/patterns';

import { DebtHeadline } from './DebtHeadline';
import { debtViewOf, type SupplierDebtRow } from './rules';
import { TimelineRail } from './TimelineRail';

interface DebtCardProps {
  row: SupplierDebtRow;
  /**
   * Also the start of the amount's test id: "debt-0" gives "debt-0-amount".
   */
  testID: string;
}

/**
 * A missing penalty counts as 0, and the penalty line appears only above 0. Text added to the card
 * isn't spoken unless debtViewOf also puts it into spoken.
 */
export function DebtCard({ row, testID }: DebtCardProps) {
  const { space } = useTheme();
  const { display } = useMoneyFormat();
  const { name, deadline, aging, dueDate, description, reference, spoken } = debtViewOf(row);

  return (
    <View
      testID={testID}
      accessible
      role="group"
      accessibilityLabel={spoken}
      style={[styles.row, { gap: space[2] }]}
    >
      <TimelineRail />
      <View style={styles.rest}>
        <Card>
          <DebtHeadline name={name} code={row.buyerDetailCode} deadline={deadline} />
          <View style={[styles.middle, { gap: space[2] }]}>
            <View style={[styles.lines, { gap: space[1] }]}>
              <IconLine icon="calendar-blank-outline" text={`سررسید: ${dueDate}`} numberOfLines={1} />
              <IconLine icon="clock-outline" text={aging} numberOfLines={1} />
              <IconLine icon="text-box-outline" text={description} numberOfLines={1} />
              <IconLine icon="file-document-outline" text={reference} numberOfLines={1} />
              <IconLine icon="file-document-outline" text={row.memo} numberOfLines={1} />
            </View>
            <View style={styles.amount}>
              <Money testID={`${testID}-amount`} amount={row.amount} unit="ریال" variant="heading5" />
            </View>
          </View>
          {(row.penalty ?? 0) > 0 && (
            <AppText variant="caption" tone="danger">{`جریمه دیرکرد ${display(row.penalty)} ریال`}</AppText>
          )}
        </Card>
      </View>
    </View>
  );
}

/**
 * The lines claim 150 when wrapping is decided and then grow into the free width. The automatic
 * start margin keeps the amount at the end edge, even on a row of its own.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  rest: { flex: 1 },
  // The due date is never cut off: if there isn't room for both, the amount moves below it.
  middle: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-end' },
  lines: { flexGrow: 1, flexBasis: 150 },
  amount: { marginStart: 'auto', maxWidth: '100%' },
});
