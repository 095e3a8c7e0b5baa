import { Badge } from '@/design';
import { Row } from '@/patterns';

import { fromTheLeft } from '../parts/texts';

interface ProductChipsProps {
  partNumber?: string | null;
  brand?: string | null;
}

export function ProductChips({ partNumber, brand }: ProductChipsProps) {
  if (!partNumber && !brand) return null;
  return (
    <Row canWrap>
      {!!partNumber && <Badge label={fromTheLeft(partNumber)} />}
      {!!brand && <Badge label={brand} tone="accent" />}
    </Row>
  );
}
