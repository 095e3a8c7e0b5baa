import { formatCode, MISSING } from '@/core/format/money';
import { AppText } from '@/design';
import { Row } from '@/patterns';

import { ToneChip } from './ToneChip';
import { parseWarehouseLocations, warehouseLocationLabel } from '../../locations';

/** Before each part, it makes them run as their caption names them, whether they are digits or Latin letters. */
const RIGHT_TO_LEFT = '\u200f';

export function LocationChips({ value }: { value: string | null | undefined }) {
  const locations = parseWarehouseLocations(value);
  if (locations.length === 0) return <AppText tone="muted">{MISSING}</AppText>;
  return (
    <Row gap={1} canWrap>
      {locations.map((location, place) => (
        <ToneChip
          key={place}
          icon="map-marker-radius-outline"
          tone="neutral"
          text={[location.row, location.column, location.shelf]
            .map(part => RIGHT_TO_LEFT + formatCode(part))
            .join(' / ')}
          spoken={warehouseLocationLabel(location)}
        />
      ))}
    </Row>
  );
}
