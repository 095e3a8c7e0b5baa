/*
 * Takes icons and tones from the constants that the chips use, so the legend can't drift away from
 * them.
 */
import { IconBadge, Row } from '@/patterns';

import { COLLECTED, COLLECTING } from './CollectionWarehouseChips';

/** Explains the two icons of the `CollectionWarehouseChips`. */
export function CollectionLegend() {
  return (
    <Row gap={1} canWrap>
      <IconBadge {...COLLECTING} text="در حال جمع آوری" />
      <IconBadge {...COLLECTED} text="جمع آوری تمام شده" />
    </Row>
  );
}
