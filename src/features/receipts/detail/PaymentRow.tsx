/*
 * Shows one payment of the history: title, amount, optional date, description and pictures.
 */
import { StyleSheet } from 'react-native';

import { MISSING } from '@/core/format/money';
import { AppText } from '@/design';
import { ItemBox, Row } from '@/patterns';

import { imagesOf } from '../instruments';
import { Thumbnails } from '../parts/Thumbnails';
import type { PaymentHistoryItem } from './paymentHistory';

/**
 * The box is one accessible element whose label holds just the title and the amount. The date
 * needs both `showDate` being exactly true and a date that is not empty.
 */
export function PaymentRow({ item }: { item: PaymentHistoryItem }) {
  // The amount is already a text, so it is not formatted here, and only null or undefined becomes
  // the dash.
  const amount = item.amount ?? MISSING;
  return (
    <ItemBox accessible role="group" accessibilityLabel={`${item.title ?? 'پرداخت'}، ${amount}`}>
      <Row>
        <AppText variant="label" style={styles.title}>
          {item.title ?? MISSING}
        </AppText>
        <AppText variant="label" isTabular>
          {amount}
        </AppText>
      </Row>
      {item.showDate === true && !!item.paymentDate && (
        <AppText variant="caption" tone="secondary">{`تاریخ: ${item.paymentDate}`}</AppText>
      )}
      <AppText variant="caption" tone="secondary">{`شرح: ${item.description || MISSING}`}</AppText>
      <Thumbnails paths={imagesOf(item)} />
    </ItemBox>
  );
}

const styles = StyleSheet.create({ title: { flex: 1 } });
