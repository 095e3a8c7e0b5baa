/*
 * Draws one pending sale as a pressable card: customer, number and date on top, three metrics in
 * the middle, and a panel of optional details below. Everything comes from the `row` it is given;
 * the card requests nothing and keeps no state. A missing customer shows the `MISSING` mark, while
 * missing counts and a missing amount show as 0. Details without text are left out.
 */
import { StyleSheet, View } from 'react-native';

import { formatJalaliDateTime } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { formatCode, formatMoney, MISSING } from '@/core/format/money';
import { textOf } from '@/core/server/records';
import { AppText, Badge, type GlyphName, useTheme } from '@/design';
import { Divider, Icon, IconBadge, PressableCard, Row } from '@/patterns';

import { Metric } from '../parts/Metric';
import type { OrderSummaryRow } from '../records';

/**
 * The order here is the order on the card, filled two to a line. `field` also serves as the React
 * key, so a field may appear only once.
 */
const DETAILS: { label: string; icon: GlyphName; field: keyof OrderSummaryRow }[] = [
  { label: 'استان', icon: 'map-marker-outline', field: 'prev' },
  { label: 'شهر', icon: 'office-building-outline', field: 'warehouseCity' },
  { label: 'نوع فروش', icon: 'cash', field: 'saleTypeDesc' },
  { label: 'کاربر ایجادکننده', icon: 'account-outline', field: 'insertUserBusinessName' },
];

interface PendingInvoiceCardProps {
  row: OrderSummaryRow;
  /**
   * Goes into the accessibility label and the row count's label, so it has to match the kind of
   * sale that the list shows.
   */
  noun: string;
  onPress: () => void;
}

export function PendingInvoiceCard({ row, noun, onPress }: PendingInvoiceCardProps) {
  const { color, iconSize, radius, space } = useTheme();
  const number = formatCode(row.poNo);
  // `||` rather than `??`, so that an empty name is replaced as well as a null one.
  const customer = row.ownerBusinessName || MISSING;
  // `time` can be empty. The card then shows the date alone, without the two spaces that separate
  // them.
  const { date, time } = formatJalaliDateTime(row.insertDate);
  // The text is trimmed for this test only, so a field holding just spaces is dropped. When all
  // the fields are blank, the list is empty and the whole panel disappears rather than leaving an
  // empty box.
  const details = DETAILS.filter(({ field }) => textOf(row[field]).trim());
  // Has a `rowGap` but no column gap: two details of 50% fill the line exactly, and any gap
  // between them would wrap the second one. The space between the columns comes from each detail's
  // `paddingEnd`, which lies inside its 50%.
  const panel = {
    padding: space[3],
    rowGap: space[2],
    borderRadius: radius.lg,
    backgroundColor: color.bgCanvas,
  };

  // The flags are turned into booleans with `!!` before they decide on a badge. A bare 0 or empty
  // string would otherwise be rendered as a child of a `View`, and React Native allows text only
  // inside a text component. A sale that is both rejected and returned shows both badges.
  return (
    <PressableCard
      testID={`sale-${row.orderHeaderId}`}
      label={`فروش ${noun} ${number} برای ${customer}`}
      onPress={onPress}
    >
      <Row style={styles.top}>
        <View style={[styles.fill, { gap: space[2] }]}>
          <IconBadge
            icon="file-document-outline"
            tone="accent"
            text="پیش فاکتور"
            style={{ borderRadius: radius.full }}
          />
          <Row gap={1}>
            <Icon name="account-outline" size={iconSize.sm} color={color.textMuted} />
            <AppText variant="heading5" numberOfLines={1} style={styles.fill}>
              {customer}
            </AppText>
          </Row>
        </View>
        <View style={[styles.end, { gap: space[2] }]}>
          <AppText variant="heading4">{number}</AppText>
          <AppText variant="caption" tone="muted">
            {time ? `${date}  ${time}` : date}
          </AppText>
          {!!(row.isRejected || row.hasReturn) && (
            <Row gap={1}>
              {!!row.isRejected && <Badge label="رد شده" tone="danger" />}
              {!!row.hasReturn && <Badge label="برگشتی" tone="danger" />}
            </Row>
          )}
        </View>
      </Row>
      <Divider />
      <Row canWrap style={styles.metrics}>
        <Metric
          icon="clipboard-text-outline"
          label={`تعداد ردیف ${noun}`}
          value={toPersianDigits(row.itemCount ?? 0)}
        />
        <Metric icon="cube-outline" label="تعداد اقلام" value={toPersianDigits(row.totalItems ?? 0)} />
        <Metric
          icon="wallet-outline"
          label="مبلغ (ریال)"
          value={formatMoney(row.totalNetAssignmentPayableAmt ?? 0)}
          size="main"
        />
      </Row>
      {details.length > 0 && (
        <View style={[styles.details, panel]}>
          {details.map(({ label, icon, field }) => (
            <Metric
              key={field}
              icon={icon}
              label={label}
              value={textOf(row[field])}
              lines={0}
              style={[styles.half, { paddingEnd: space[1] }]}
            />
          ))}
        </View>
      )}
    </PressableCard>
  );
}

/**
 * `fill` lets the customer's side take the remaining width, so that a long name is cut to one line
 * instead of pushing the number and date out.
 */
const styles = StyleSheet.create({
  top: { alignItems: 'flex-start' },
  fill: { flex: 1 },
  end: { alignItems: 'flex-end' },
  metrics: { alignItems: 'flex-start', justifyContent: 'space-between' },
  details: { flexDirection: 'row', flexWrap: 'wrap' },
  half: { width: '50%' },
});
