import { ChipRow } from './ChipRow';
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
    <ChipRow testID={testID}>
      {entries.map(({ name, state }, place) => (
        <ToneChip
          key={place}
          {...(isCollecting(state) ? COLLECTING : COLLECTED)}
          text={name}
          spoken={state ? `${name}، ${state}` : name}
        />
      ))}
    </ChipRow>
  );
}

/** Says what the two looks of the chips mean. */
export function CollectionLegend() {
  return (
    <ChipRow>
      <ToneChip {...COLLECTING} text="در حال جمع آوری" />
      <ToneChip {...COLLECTED} text="جمع آوری تمام شده" />
    </ChipRow>
  );
}
