import { IconBadge, Row } from '@/patterns';

import { COLLECTED, COLLECTING } from './CollectionWarehouseChips';

/** Says what the two looks of the collecting warehouses' chips mean. */
export function CollectionLegend() {
  return (
    <Row gap={1} canWrap>
      <IconBadge {...COLLECTING} text="در حال جمع آوری" />
      <IconBadge {...COLLECTED} text="جمع آوری تمام شده" />
    </Row>
  );
}
