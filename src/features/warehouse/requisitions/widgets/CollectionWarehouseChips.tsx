import { Row } from '@/patterns';

import { ToneChip } from './ToneChip';
import { isCollecting, parseCollectionWarehouses } from '../collectionWarehouses';

const COLLECTING = { icon: 'progress-clock', tone: 'warning' } as const;
const COLLECTED = { icon: 'check-circle-outline', tone: 'success' } as const;

interface CollectionWarehouseChipsProps {
  /** A row's `collectionWarehouses`. */
  value: string | null | undefined;
  testID?: string;
}

export function CollectionWarehouseChips({ value, testID }: CollectionWarehouseChipsProps) {
  const entries = parseCollectionWarehouses(value);
  if (entries.length === 0) return null;
  return (
    <Row gap={1} canWrap testID={testID}>
      {entries.map(({ name, state }, place) => (
        <ToneChip
          key={place}
          {...(isCollecting(state) ? COLLECTING : COLLECTED)}
          text={name}
          spoken={state ? `${name}، ${state}` : name}
        />
      ))}
    </Row>
  );
}

/** Says what the two looks of the chips mean. */
export function CollectionLegend() {
  return (
    <Row gap={1} canWrap>
      <ToneChip {...COLLECTING} text="در حال جمع آوری" />
      <ToneChip {...COLLECTED} text="جمع آوری تمام شده" />
    </Row>
  );
}
