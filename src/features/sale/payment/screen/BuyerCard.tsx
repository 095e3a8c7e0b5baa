/*
 * Shows who is buying: the name, a line with account code and phone number, and the address. A
 * name that is empty after cleaning is replaced by the general sign for a missing value.
 */
import { View } from 'react-native';

import { formatCode, MISSING } from '@/core/format/money';
import { textOf } from '@/core/server/records';
import { AppText, Card, useTheme } from '@/design';
import { Caption } from '@/patterns';

import type { OrderHeader } from '../../records';

export function BuyerCard({ header: { fullName, detailCode, tel, address } }: { header: OrderHeader }) {
  const { space } = useTheme();
  // The server writes "undefined" for a missing part of the name.
  const name = textOf(fullName).replace('undefined', '').trim();
  // A missing code or phone number yields a falsy entry, which the filter removes before joining,
  // so no separator is left hanging. With neither, the text is empty and the line isn't drawn.
  const numbers = [
    detailCode != null && `کد تفصیلی: ${formatCode(detailCode)}`,
    tel && `تلفن: ${formatCode(tel)}`,
  ]
    .filter(Boolean)
    .join(' · ');
  return (
    <Card testID="payment-buyer">
      <View style={{ gap: space[1] }}>
        <AppText variant="heading4">{name || MISSING}</AppText>
        {!!numbers && (
          <AppText variant="caption" tone="secondary">
            {numbers}
          </AppText>
        )}
        <Caption text={address} />
      </View>
    </Card>
  );
}
