/*
 * Parses a row's collection text and shows a badge for each warehouse in it, with an icon for
 * collecting or collected. Without entries it renders nothing, not even an empty row.
 */
import { IconBadge, Row } from '@/patterns';

import { isCollecting, parseCollectionWarehouses } from '../collectionWarehouses';

export const COLLECTING = { icon: 'progress-clock', tone: 'warning' } as const;
export const COLLECTED = { icon: 'check-circle-outline', tone: 'success' } as const;

interface CollectionWarehouseChipsProps {
  /** A row's `collectionWarehouses`. */
  value: string | null | undefined;
  testID?: string;
}

export function CollectionWarehouseChips({ value, testID }: CollectionWarehouseChipsProps) {
  // The position serves as the key below, so two entries with the same name don't clash.
  const entries = parseCollectionWarehouses(value);
  if (entries.length === 0) return null;
  return (
    <Row gap={1} canWrap testID={testID}>
      {entries.map(({ name, state }, place) => (
        <IconBadge
          key={place}
          {...(isCollecting(state) ? COLLECTING : COLLECTED)}
          text={name}
          spoken={state ? `${name}، ${state}` : name}
        />
      ))}
    </Row>
  );
}
