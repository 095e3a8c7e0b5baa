import { formatCode, MISSING } from '@/core/format/money';
import { AppText } from '@/design';

import { ChipRow } from './ChipRow';
import { ToneChip } from './ToneChip';
import { parseWarehouseLocations, warehouseLocationLabel } from '../../locations';

/** Digits alone have no direction; the mark makes the parts run as their caption names them. */
const RIGHT_TO_LEFT = '\u200f';

export function LocationChips({ value }: { value: string | null | undefined }) {
  const locations = parseWarehouseLocations(value);
  if (locations.length === 0) return <AppText tone="muted">{MISSING}</AppText>;
  return (
    <ChipRow>
      {locations.map((location, place) => (
        <ToneChip
          key={place}
          icon="map-marker-radius-outline"
          tone="neutral"
          text={RIGHT_TO_LEFT + [location.row, location.column, location.shelf].map(formatCode).join(' / ')}
          spoken={warehouseLocationLabel(location)}
        />
      ))}
    </ChipRow>
  );
}
