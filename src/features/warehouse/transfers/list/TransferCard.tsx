/*
 * Draws one transfer of the list as a card with its title, status, route and figures. The texts
 * come from the same helpers as the detail's summary, so both show a transfer alike. A missing
 * receiver name is replaced in the visible route, and by an empty string in the card's label.
 */
import { MISSING } from '@/core/format/money';
import { AppText, Badge } from '@/design';

import { CardFigures, CardHead, ListCard, RouteLine } from '../../kit';
import type { TransferRow, TransferStatus } from '../records';
import { countText, requisitionTextsOf, STATUS_BADGES, transferTitleOf } from '../texts';

interface TransferCardProps {
  row: TransferRow;
  /** The status of the tab that shows the card. */
  status: TransferStatus;
  onPress: () => void;
  onMore: () => void;
}

/**
 * The remaining props, onPress and onMore, go to the ListCard unchanged.
 */
export function TransferCard({ row, status, ...card }: TransferCardProps) {
  const title = transferTitleOf(row);
  // Puts the existing numbers on lines of their own. With 12 and 34 the text has two lines, with
  // only 12 it has one and no stray line break. With neither it is empty, and the third figure is
  // left out below.
  const requisitions = Object.values(requisitionTextsOf(row)).filter(Boolean).join('\n');
  return (
    <ListCard
      {...card}
      label={`${title}، از ${row.senderWarehouseName ?? ''} به ${row.receiverWarehouseName ?? ''}`}
      moreLabel={`عملیات ${title}`}
      testID={`transfer-${row.transferBetweenWarehouseId}`}
    >
      <CardHead
        icon="swap-horizontal"
        subtitle={row.insertUser && `ایجاد: ${row.insertUser}`}
        moment={row.insertDate}
      >
        <AppText variant="heading4">{title}</AppText>
        <Badge {...STATUS_BADGES[status]} />
      </CardHead>
      <RouteLine from={row.senderWarehouseName} to={row.receiverWarehouseName || MISSING} />
      <CardFigures
        figures={[
          { label: 'تعداد کالا', value: countText(row.itemCount) },
          { label: 'مجموع کالاها', value: countText(row.totalItems) },
          requisitions !== '' && { label: 'حواله / رسید', value: requisitions, flex: 1.6 },
        ]}
      />
    </ListCard>
  );
}
