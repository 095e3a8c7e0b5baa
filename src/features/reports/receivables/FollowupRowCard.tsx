/*
 * Renders one group of receivables as a card: name, overdue badge, aging bar and a two-column grid
 * of figures. The label and delay text are worked out once and used both on the card and in the
 * sentence for screen readers. Money passes through `amount`, while counts and dates arrive at
 * `Figure` as plain strings. `Figure` accepts both forms and wraps only the strings in text.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { formatJalaliDate } from '@/core/format/dates';
import { formatMoney } from '@/core/format/money';
import { amountViewOf } from '@/core/format/rial';
import { AmountValue, AppText, Badge, Card, useTheme } from '@/design';

import { AgingBar } from './AgingBar';
import { agingSlicesOf, isAggregateDimension, labelOf, type ReceivableFollowupRow } from './rules';

interface FollowupRowCardProps {
  row: ReceivableFollowupRow;
  testID: string;
}

export function FollowupRowCard({ row, testID }: FollowupRowCardProps) {
  const { color, space } = useTheme();
  const label = labelOf(row);
  // Either a positive amount or a positive count marks the row as overdue, and missing values
  // count as zero. An amount of 0 with a count of 2 still gives the danger badge.
  const isOverdue = (row.overdueAmount ?? 0) > 0 || (row.overdueCount ?? 0) > 0;
  const delay = `${formatMoney(row.maxOverdueDays)} روز`;
  // The outer view is a single accessible element, so this sentence stands in for the separate
  // texts inside the card. It carries the main figures only; a figure added to the grid isn't
  // spoken until it is added here too.
  const spoken = [
    label,
    `جمع مطالبات ${formatMoney(row.totalAmount)} ریال`,
    `سررسیدگذشته ${formatMoney(row.overdueAmount)} ریال`,
    `حداکثر تأخیر ${delay}`,
  ].join('، ');

  // Builds the money element for a `Figure`, with a test ID made from the card's ID and `name`.
  // When `amountViewOf` gives no view, that empty result is returned in place of an element.
  // Without a `tint` the colour stays undefined.
  function amount(name: string, value: unknown, tint?: string): ReactNode {
    const view = amountViewOf(value);
    return view && <AmountValue {...view} color={tint} testID={`${testID}-${name}`} />;
  }

  return (
    <View testID={testID} accessible role="group" accessibilityLabel={spoken}>
      <Card>
        <View style={[styles.top, { gap: space[2] }]}>
          <View style={styles.names}>
            <AppText variant="heading5" numberOfLines={2}>
              {label}
            </AppText>
            {isAggregateDimension(row.groupBy) && (
              <AppText variant="caption" tone="muted">{`${formatMoney(row.partyCount)} مشتری`}</AppText>
            )}
          </View>
          <Badge
            label={isOverdue ? `${formatMoney(row.overdueCount)} سررسیدگذشته` : 'بدون سررسیدگذشته'}
            tone={isOverdue ? 'danger' : 'success'}
          />
        </View>
        <AgingBar slices={agingSlicesOf(row)} label={label} />
        <View style={[styles.figures, { rowGap: space[2] }]}>
          <Figure caption="جمع مطالبات" value={amount('total', row.totalAmount)} />
          <Figure
            caption="سررسیدگذشته"
            value={amount('overdue', row.overdueAmount, isOverdue ? color.statusDangerText : undefined)}
          />
          <Figure caption="تعداد مطالبات" value={formatMoney(row.itemCount)} />
          <Figure caption="حداکثر تأخیر" value={delay} />
          <Figure caption="قدیمی‌ترین سررسید" value={formatJalaliDate(row.oldestDueDate)} />
          <Figure caption="چک وصول‌نشده" value={amount('cheques', row.openChequeAmount)} />
          <Figure caption="جریمه دیرکرد" value={amount('penalty', row.penaltyAmount)} />
        </View>
      </Card>
    </View>
  );
}

/**
 * React Native needs text inside a text component, so a string value is wrapped here. Ready
 * elements, such as those from `amount`, are placed as they are.
 */
function Figure({ caption, value }: { caption: string; value: ReactNode }) {
  return (
    <View style={styles.figure}>
      <AppText variant="caption" tone="muted">
        {caption}
      </AppText>
      {typeof value === 'string' ? <AppText variant="label">{value}</AppText> : value}
    </View>
  );
}

/**
 * Each figure takes half the width and the container wraps, which makes two columns; the seven
 * figures leave the last one alone in its line.
 */
const styles = StyleSheet.create({
  top: { flexDirection: 'row' },
  names: { flex: 1 },
  figures: { flexDirection: 'row', flexWrap: 'wrap' },
  figure: { width: '50%' },
});
