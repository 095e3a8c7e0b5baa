import { StyleSheet, View } from 'react-native';

import { formatJalaliDate } from '@/core/format/dates';
import { formatMoney, MISSING } from '@/core/format/money';
import { AppText, Badge, useTheme } from '@/design';
import { PressableCard } from '@/patterns';

import { madeAtText, type OrderKind, type OrderTrackingRow, PARTY_LABEL } from '../rules';
import { daysInStateView, originTone, stateTone } from '../tones';

interface OrderCardProps {
  row: OrderTrackingRow;
  kind: OrderKind;
  onPress: (row: OrderTrackingRow) => void;
}

export function OrderCard({ row, kind, onPress }: OrderCardProps) {
  const { space } = useTheme();
  const { poNoStr, invoiceNoStr, orderStateStr, orderOriginType, isRejected } = row;
  const waiting = daysInStateView(row);
  // Most requests are the user's own, which is no news.
  const origin = orderOriginType && orderOriginType !== 'Direct' ? row.orderOriginTypeDesc : null;
  const gap = { gap: space[2] };

  return (
    <PressableCard
      testID={`order-${row.orderHeaderId}`}
      label={spokenOf(row, kind)}
      onPress={() => onPress(row)}
    >
      <View style={[styles.ends, gap]}>
        <AppText variant="heading5">{poNoStr || MISSING}</AppText>
        {!!orderStateStr && <Badge label={orderStateStr} tone={stateTone(row.orderState)} />}
      </View>
      <AppText numberOfLines={1}>{row.sellerBusinessName || MISSING}</AppText>
      <View style={[styles.ends, gap]}>
        <View>
          <AppText variant="caption" tone="muted" style={styles.moment}>
            {madeAtText(row)}
          </AppText>
          {!!invoiceNoStr && (
            <AppText variant="caption" tone="muted">
              {invoiceNoStr}
            </AppText>
          )}
        </View>
        <AppText variant="heading5">
          {formatMoney(row.netAmount)}
          <AppText variant="caption" tone="muted">
            {' ریال'}
          </AppText>
        </AppText>
      </View>
      {!!(waiting || isRejected || origin) && (
        <View style={[styles.badges, gap]}>
          {waiting && <Badge label={`در این وضعیت: ${waiting.text}`} tone={waiting.tone} />}
          {isRejected && <Badge label="برگشتی" tone="danger" />}
          {!!origin && <Badge label={origin} tone={originTone(orderOriginType)} />}
        </View>
      )}
    </PressableCard>
  );
}

function spokenOf(row: OrderTrackingRow, kind: OrderKind): string {
  return [
    `درخواست ${row.poNoStr ?? ''}`,
    row.orderStateStr,
    `${PARTY_LABEL[kind]} ${row.sellerBusinessName || MISSING}`,
    `${formatMoney(row.netAmount)} ریال`,
    formatJalaliDate(row.insertDate),
  ]
    .filter(Boolean)
    .join('، ');
}

const styles = StyleSheet.create({
  ends: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
  // A browser runs a text without letters from the left, which would put the time before the date.
  moment: { writingDirection: 'rtl' },
  badges: { flexDirection: 'row', flexWrap: 'wrap' },
});
