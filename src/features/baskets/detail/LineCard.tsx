import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { errorText } from '@/core/apiError';
import { toPersianDigits } from '@/core/digits';
import { AppText, Card, InlineMessage, useTheme } from '@/design';

import { useDeleteLine } from '../changes';
import { FigureRow } from '../FigureRow';
import { QtyStepper } from '../QtyStepper';
import { isSalePolicyLine, minQtyOf, type OrderLine } from '../rules';
import { belowMinText } from '../texts';
import { LineHeadline } from './LineHeadline';
import { netValueTextOf, priceTextOf } from './rules';
import { useLineQty } from './useLineQty';

interface LineCardProps {
  line: OrderLine;
  orderHeaderId: string;
  /** The seller. */
  ownerNetworkId: string;
  onInfo: () => void;
  /** A change of the line wasn't saved; the card says why. */
  onFailure: () => void;
}

export function LineCard({ line, orderHeaderId, ownerNetworkId, onInfo, onFailure }: LineCardProps) {
  const { space } = useTheme();
  const [message, setMessage] = useState('');
  const deleteLine = useDeleteLine();
  const [qty, changeQty] = useLineQty(line, { isDeleting: deleteLine.isPending, onMessage: tell });
  const { orderDetailId, itemDesc } = line;
  const min = minQtyOf(line);

  function tell(text: string) {
    setMessage(text);
    if (text) onFailure();
  }

  function remove() {
    deleteLine.mutate(
      { orderHeaderId, orderDetailId },
      { onError: failure => tell(errorText(failure, 'تغییر ثبت نشد؛ دوباره تلاش کنید.')) },
    );
  }

  return (
    <Card testID={`basket-line-${orderDetailId}`}>
      <LineHeadline
        line={line}
        ownerNetworkId={ownerNetworkId}
        onInfo={onInfo}
        onDelete={remove}
        isDeleting={deleteLine.isPending}
      />
      <View style={{ gap: space[1] }}>
        <FigureRow label="قیمت" value={priceTextOf(line)} isDanger={isSalePolicyLine(line)} />
        <FigureRow label="ارزش خالص" value={netValueTextOf(line)} isMain />
      </View>
      <View style={[styles.qty, { gap: space[2] }]}>
        <AppText variant="caption" tone="muted">
          {min > 0 ? `حداقل سفارش ${toPersianDigits(min)}` : 'تعداد'}
        </AppText>
        <QtyStepper
          value={qty}
          onChange={changeQty}
          min={min}
          accessibilityLabel={`تعداد ${itemDesc ?? ''}`}
          testID={`line-qty-${orderDetailId}`}
        />
      </View>
      {qty > 0 && qty < min && <InlineMessage tone="warning" text={belowMinText(min)} />}
      {!!message && <InlineMessage tone="danger" text={message} />}
    </Card>
  );
}

const styles = StyleSheet.create({
  qty: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'space-between' },
});
