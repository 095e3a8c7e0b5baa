/*
 * Parses an item's location text and shows a badge for each place, with a separate, spoken wording
 * for screen readers.
 */
import { MISSING } from '@/core/format/money';
import {
  parseWarehouseLocations,
  warehouseLocationLabel,
  warehouseLocationText,
} from '@/core/format/warehouseLocations';
import { AppText } from '@/design';
import { IconBadge, Row } from '@/patterns';

export function LocationChips({ value }: { value: string | null | undefined }) {
  const locations = parseWarehouseLocations(value);
  // The item card keeps its heading for the locations in any case, so a placeholder stands below
  // it instead of a gap.
  if (locations.length === 0) return <AppText tone="muted">{MISSING}</AppText>;
  return (
    <Row gap={1} canWrap>
      {locations.map((location, place) => (
        <IconBadge
          key={place}
          icon="map-marker-radius-outline"
          tone="neutral"
          text={warehouseLocationText(location)}
          spoken={warehouseLocationLabel(location)}
        />
      ))}
    </Row>
  );
}
