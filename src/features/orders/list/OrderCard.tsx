/*
 * Draws one order of the list as a pressable card: its number and state, the counterparty, the
 * date, invoice number and net amount, and a last row of badges for what stands out. Fields of a
 * row can be absent, so a text falls back to `MISSING` or its badge is left out. One text from
 * `spokenOf` labels the card as a whole.
 */
import { StyleSheet, View } from 'react-native';

import { formatJalaliDate } from '@/core/format/dates';
import { isolateCode } from '@/core/format/digits';
import { formatMoney, MISSING } from '@/core/format/money';
import { AppText, Badge } from '@/design';
import { Caption, PressableCard, Row } from '@/patterns';

import { madeAtText, type OrderKind, type OrderTrackingRow, PARTY_LABEL } from '../rules';
import { daysInStateView, originTone, stateTone } from '../tones';

interface OrderCardProps {
  row: OrderTrackingRow;
  kind: OrderKind;
  /**
   * Gets the whole row and not only its id, so that the caller can hand the data on to the detail.
   */
  onPress: (row: OrderTrackingRow) => void;
}

/**
 * `kind` only picks the word for the counterparty in the label. The visible card is the same for
 * sales and purchases.
 */
export function OrderCard({ row, kind, onPress }: OrderCardProps) {
  const { poNoStr, invoiceNoStr, orderStateStr, orderOriginType, isRejected } = row;
  // Carries both the text and the tone of its badge. If it's empty, that badge is left out, and
  // the whole row of badges goes when the order is neither rejected nor of another origin.
  const waiting = daysInStateView(row);
  // Most requests come from the user, so only other origins are shown.
  const origin = orderOriginType && orderOriginType !== 'Direct' ? row.orderOriginTypeDesc : null;

  return (
    <PressableCard
      testID={`order-${row.orderHeaderId}`}
      label={spokenOf(row, kind)}
      onPress={() => onPress(row)}
    >
      <Row canWrap style={styles.ends}>
        <AppText variant="heading5">{isolateCode(poNoStr) || MISSING}</AppText>
        {!!orderStateStr && <Badge label={orderStateStr} tone={stateTone(row.orderState)} />}
      </Row>
      <AppText numberOfLines={1}>{row.sellerBusinessName || MISSING}</AppText>
      <Row canWrap style={styles.ends}>
        <View>
          <AppText variant="caption" tone="muted">
            {madeAtText(row)}
          </AppText>
          <Caption text={isolateCode(invoiceNoStr)} />
        </View>
        <AppText variant="heading5" style={styles.amount}>
          {formatMoney(row.netAmount)}
          <AppText variant="caption" tone="muted">
            {' ریال'}
          </AppText>
        </AppText>
      </Row>
      {!!(waiting || isRejected || origin) && (
        <Row canWrap>
          {waiting && <Badge label={`در این وضعیت: ${waiting.text}`} tone={waiting.tone} />}
          {isRejected && <Badge label="برگشتی" tone="danger" />}
          {!!origin && <Badge label={origin} tone={originTone(orderOriginType)} />}
        </Row>
      )}
    </PressableCard>
  );
}

/**
 * `filter(Boolean)` drops an absent state or an empty date, so that no separators follow each
 * other. The part with the number always stays, since its fixed word is there even without
 * `poNoStr`.
 */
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
  ends: { justifyContent: 'space-between' },
  // Keeps the amount at the end of its line, even if it wraps.
  amount: { marginStart: 'auto' },
});
