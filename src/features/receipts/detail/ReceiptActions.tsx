/*
 * Offers the buttons under a receipt's header, chosen by what the receipt holds and what the user
 * may open. Each candidate is either an action or null, and the nulls are dropped before drawing.
 * The payments button calls back to the screen, while the others open another page.
 */
import { StyleSheet, View } from 'react-native';

import { arrayOf } from '@/core/server/lists';
import { useAccess } from '@/core/session/useAccess';
import { AppButton } from '@/design';
import { Row, useMoves } from '@/patterns';

import { FULL_VIEW_RULE, type PaymentReceipt } from '../rules';

interface ReceiptActionsProps {
  receiptId: string;
  row: PaymentReceipt;
  onShowPayments: () => void;
}

export function ReceiptActions({ receiptId, row, onShowPayments }: ReceiptActionsProps) {
  const { can } = useAccess();
  const { push } = useMoves();
  // Local constants keep their narrowed types inside the `onPress` closures, which properties of
  // `row` would not.
  const { orderHeaderId, regNumber, documentId } = row;
  // Decides between two buttons that never appear together: the order's items for those with this
  // role, its payment information for the rest.
  const canSeeOrder = can({ anyRole: ['SellerOrderList'] });

  // The document button needs all three values; `regNumber` is compared with null so that a number
  // 0 still counts.
  const actions = [
    orderHeaderId && regNumber != null && documentId
      ? {
          name: 'document',
          title: 'مشاهده سند',
          onPress: () => push({ pathname: '/documents/[id]', params: { id: documentId } }),
        }
      : null,
    orderHeaderId && !canSeeOrder
      ? { name: 'payments', title: 'اطلاعات پرداخت', onPress: onShowPayments }
      : null,
    orderHeaderId && canSeeOrder
      ? {
          name: 'items',
          title: 'لیست اقلام',
          onPress: () => push({ pathname: '/orders/[id]', params: { id: orderHeaderId, kind: 'sale' } }),
        }
      : null,
    can(FULL_VIEW_RULE)
      ? {
          name: 'full',
          title: 'نمایش کامل',
          // The id in the route stands in when the row carries none.
          onPress: () =>
            push({ pathname: '/receipts/[id]/full', params: { id: row.receiptId || receiptId } }),
        }
      : null,
  ];
  const offered = arrayOf(actions);
  if (offered.length === 0) return null;

  return (
    <Row canWrap>
      {offered.map(({ name, title, onPress }) => (
        <View key={name} style={styles.action}>
          <AppButton testID={`btn-receipt-${name}`} title={title} variant="secondary" onPress={onPress} />
        </View>
      ))}
    </Row>
  );
}

const styles = StyleSheet.create({ action: { flexGrow: 1 } });
