/*
 * Draws one recorded payment as a box: the amount first, then the facts that the caller passes,
 * then the picture control and a delete button. The wording depends on the payment type through
 * PAYMENT_KINDS. It deletes nothing itself: a press only calls `onDelete`, so the request is the
 * parent's concern.
 */
import { StyleSheet } from 'react-native';

import { rialText } from '@/core/format/money';
import { type Fact, FactRows, ItemBox, Row, SquareButton } from '@/patterns';

import { PaymentAttachment } from '../attachment/PaymentAttachment';
import type { PaymentDetail, PaymentType } from '../records';
import { PAYMENT_KINDS } from './paymentKinds';

interface SavedRowProps {
  type: PaymentType;
  orderHeaderId: string;
  payment: PaymentDetail;
  /**
   * False is allowed so that a caller can write `condition && fact` for a fact that doesn't always
   * apply.
   */
  facts: (Fact | false)[];
  onDelete: () => void;
}

export function SavedRow({ type, orderHeaderId, payment, facts, onDelete }: SavedRowProps) {
  const { noun, imageLabel } = PAYMENT_KINDS[type];
  // Type and id together keep the rows apart: payment 7 gives `pos-7`, and its button
  // `pos-7-delete`.
  const testID = `${type}-${payment.paymentId}`;
  return (
    <ItemBox testID={testID}>
      <FactRows facts={[{ label: 'مبلغ', value: rialText(payment.amount), isMain: true }, ...facts]} />
      <Row style={styles.foot}>
        <PaymentAttachment
          testID={testID}
          orderHeaderId={orderHeaderId}
          payment={payment}
          label={imageLabel}
          isCheque={type === 'cheque'}
        />
        <SquareButton
          testID={`${testID}-delete`}
          icon="trash-can-outline"
          label={`حذف ${noun}`}
          isDanger
          onPress={onDelete}
        />
      </Row>
    </ItemBox>
  );
}

const styles = StyleSheet.create({ foot: { alignItems: 'flex-end' } });
