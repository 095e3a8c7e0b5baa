import { toPersianDigits } from '@/core/format/digits';
import { Badge } from '@/design';

interface AddedBadgeProps {
  qty: number;
  testID: string;
}

/** How many of an item lie in the seller's baskets; absent when there are none. */
export function AddedBadge({ qty, testID }: AddedBadgeProps) {
  return qty > 0 && <Badge tone="success" label={`${toPersianDigits(qty)} قلم در سبد`} testID={testID} />;
}
