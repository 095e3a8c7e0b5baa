/*
 * Connects the delete mutation for one buyer to the shared delete sheet.
 */
import { PartnerDeleteSheet } from '../parts/PartnerDeleteSheet';
import { joinedName } from '../rules';
import { useDeleteBuyer } from './changes';
import type { Buyer, BuyerTab } from './rules';

interface BuyerDeleteSheetProps {
  visible: boolean;
  tab: BuyerTab;
  row: Buyer;
  onClose: () => void;
}

export function BuyerDeleteSheet({ tab, row, ...sheet }: BuyerDeleteSheetProps) {
  // The sheet closes when the deletion calls `onDone`. The name shown falls back to `joinedName`
  // when the shop name is empty.
  const deletion = useDeleteBuyer(tab, row, { onDone: sheet.onClose });
  return (
    <PartnerDeleteSheet
      {...sheet}
      subject="buyer"
      name={row.shopName || joinedName(row)}
      deletion={deletion}
    />
  );
}
