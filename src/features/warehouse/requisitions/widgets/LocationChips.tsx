import { rightToLeft } from '@/core/format/digits';
import { formatCode, MISSING } from '@/core/format/money';
import { AppText } from '@/design';
import { IconBadge, Row } from '@/patterns';

import { parseWarehouseLocations, warehouseLocationLabel } from '../locations';

export function LocationChips({ value }: { value: string | null | undefined }) {
  const locations = parseWarehouseLocations(value);
  if (locations.length === 0) return <AppText tone="muted">{MISSING}</AppText>;
  return (
    <Row gap={1} canWrap>
      {locations.map((location, place) => (
        <IconBadge
          key={place}
          icon="map-marker-radius-outline"
          tone="neutral"
          text={[location.row, location.column, location.shelf]
            .map(part => rightToLeft(formatCode(part)))
            .join(' / ')}
          spoken={warehouseLocationLabel(location)}
        />
      ))}
    </Row>
  );
}
