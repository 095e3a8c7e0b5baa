/*
 * Shows one item of the list as a card with its code, name, status and table of slots.
 */
import { formatCode } from '@/core/format/money';

import { ItemHead, ListCard } from '../../../kit';
import { type AllocationRow, editLabel, statusBadge } from '../rules';
import { LocationTable } from './LocationTable';

interface AllocateCardProps {
  row: AllocationRow;
  onPress: () => void;
  onMore: () => void;
}

/**
 * The rest props hold just onPress and onMore, which go straight to ListCard; a new prop must be
 * taken out here, or it goes there too.
 */
export function AllocateCard({ row, ...presses }: AllocateCardProps) {
  const code = formatCode(row.partNumber);

  return (
    <ListCard
      {...presses}
      label={`${editLabel(row)} کالای ${code}`}
      moreLabel={`عملیات کالای ${code}`}
      testID={`allocate-item-${row.ownerMarketSourceBaseItemId}`}
    >
      <ItemHead
        partNumber={row.partNumber}
        name={row.ownerMarketSourceBaseItemName}
        badge={statusBadge(row)}
      />
      <LocationTable location={row.omsbiLocation} />
    </ListCard>
  );
}
