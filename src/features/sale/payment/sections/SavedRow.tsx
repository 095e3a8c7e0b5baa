import { StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { type Fact, FactRows, SquareButton } from '@/patterns';

import { PAYMENT_KINDS } from './paymentKinds';
import { PaymentAttachment } from '../attachment/PaymentAttachment';
import type { PaymentDetail, PaymentType } from '../records';
import { rialText } from '../rules';

interface SavedRowProps {
  type: PaymentType;
  orderHeaderId: string;
  payment: PaymentDetail;
  facts: (Fact | false)[];
  onDelete: () => void;
}

export function SavedRow({ type, orderHeaderId, payment, facts, onDelete }: SavedRowProps) {
  const { color, radius, space } = useTheme();
  const { noun, imageLabel } = PAYMENT_KINDS[type];
  const testID = `${type}-${payment.paymentId}`;
  return (
    <View
      testID={testID}
      style={[
        styles.box,
        { gap: space[2], padding: space[3], borderRadius: radius.lg, borderColor: color.borderDefault },
      ]}
    >
      <FactRows facts={[{ label: 'مبلغ', value: rialText(payment.amount), isMain: true }, ...facts]} />
      <View style={styles.foot}>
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
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { borderWidth: 1 },
  foot: { flexDirection: 'row', alignItems: 'flex-end' },
});
