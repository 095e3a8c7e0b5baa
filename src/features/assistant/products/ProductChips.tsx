/*
 * Shows a product's part number and brand as badges, or nothing at all, not even an empty row, if
 * it has neither.
 */
import { isolateCode } from '@/core/format/digits';
import { Badge } from '@/design';
import { Row } from '@/patterns';

interface ProductChipsProps {
  partNumber?: string | null;
  brand?: string | null;
}

export function ProductChips({ partNumber, brand }: ProductChipsProps) {
  if (!partNumber && !brand) return null;
  return (
    <Row canWrap>
      {!!partNumber && <Badge label={isolateCode(partNumber)} />}
      {!!brand && <Badge label={brand} tone="accent" />}
    </Row>
  );
}
