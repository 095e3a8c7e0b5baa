import { toPersianDigits } from '@/core/format/digits';
import { Badge } from '@/design';

interface AddedBadgeProps {
  qty: number;
  testID: string;
}

/** The item's quantity in the baskets for its seller; hidden if it is zero. */
export function AddedBadge({ qty, testID }: AddedBadgeProps) {
  return qty > 0 && <Badge tone="success" label={`${toPersianDigits(qty)} قلم در سبد`} testID={testID} />;
}
