/*
 * Shows a product's price, its price range, or a note that it has none.
 */
import { View } from 'react-native';

import { formatMoney, rialText } from '@/core/format/money';
import { AppText } from '@/design';
import { Caption } from '@/patterns';

import type { AssistantProduct } from '../payloads';

export function ProductPrice({ item }: { item: AssistantProduct }) {
  const { unit_price_rial: low, max_price_rial: high } = item;
  if (low == null) return <Caption text="قیمت ندارد" />;
  // For 100 to 250, the lower price stands without its currency and the caption below adds the
  // upper one with it. Equal prices count as one.
  const isRange = high != null && high !== low;
  return (
    <View>
      <AppText variant="heading5" tone="accent">
        {isRange ? formatMoney(low) : rialText(low)}
      </AppText>
      <Caption text={isRange && `تا ${rialText(high)}`} />
    </View>
  );
}
