/*
 * Shows one search result as a pressable row with title, origin and price. The texts come from the
 * same helpers as the picked item, so an item reads the same before and after it is chosen.
 */
import { AppText } from '@/design';
import { ResultRow } from '@/patterns';

import type { ItemSearchRow } from '../rules';
import { originOf, priceTextOf, titleOf } from './rules';

interface FoundItemProps {
  item: ItemSearchRow;
  onPress: () => void;
}

export function FoundItem({ item, onPress }: FoundItemProps) {
  // A missing display name leaves the label empty. The hasDisplayColor flag switches the price to
  // the danger tone.
  return (
    <ResultRow
      label={item.display ?? ''}
      onPress={onPress}
      testID={`quick-item-${item.ownerMarketSourceBaseItemId}`}
    >
      <AppText variant="label" numberOfLines={2}>
        {titleOf(item)}
      </AppText>
      <AppText variant="caption" tone="muted">
        {originOf(item)}
      </AppText>
      <AppText variant="label" tone={item.hasDisplayColor ? 'danger' : 'accent'}>
        {priceTextOf(item)}
      </AppText>
    </ResultRow>
  );
}
