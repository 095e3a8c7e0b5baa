/*
 * Shows one basket as a card made of a headline, a block of facts and a row of buttons. The facts
 * sit in their own pressable area, beside the buttons and not around them, so pressing a button
 * doesn't also open the basket.
 */
import { View } from 'react-native';

import { formatJalaliDateTime } from '@/core/format/dates';
import { toPersianDigits } from '@/core/format/digits';
import { Card, useTheme } from '@/design';
import { FactRow } from '@/patterns';

import type { BasketRow } from '../rules';
import { amountText } from '../texts';
import { BasketActions } from './BasketActions';
import { BasketHeadline } from './BasketHeadline';
import { OpenArea } from './OpenArea';

/** What the user can do with a basket without opening it. */
export type BasketAction = 'title' | 'delete' | 'reason' | 'send';

/**
 * BasketHeadline and BasketActions take this same type and receive the props whole, so a change
 * here reaches all three components.
 */
export interface BasketCardProps {
  basket: BasketRow;
  onOpen: () => void;
  onAct: (action: BasketAction) => void;
}

export function BasketCard(props: BasketCardProps) {
  const { space } = useTheme();
  const { orderHeaderId, storeName, itemCount, totalStr, total, insertDate } = props.basket;
  // The two parts are joined with a space further down, and the trim there removes it when either
  // part is empty.
  const { date, time } = formatJalaliDateTime(insertDate);
  return (
    <Card testID={`basket-${orderHeaderId}`}>
      <BasketHeadline {...props} />
      <OpenArea label={storeName ? `باز کردن ${storeName}` : 'باز کردن سبد'} onPress={props.onOpen}>
        <View style={{ gap: space[1] }}>
          <FactRow label="تعداد ردیف" value={toPersianDigits(itemCount ?? 0)} />
          <FactRow label="جمع قیمت" value={amountText(totalStr, total)} isMain />
          <FactRow label="زمان ایجاد سبد" value={`${date} ${time}`.trim()} />
        </View>
      </OpenArea>
      <BasketActions {...props} />
    </Card>
  );
}
