import { MISSING } from '@/core/format/money';
import { SearchableChoiceList } from '@/design';

export interface Choice {
  value: string;
  label: string;
}

interface SingleChoiceProps {
  options: Choice[];
  value: string | null;
  /** Null when the choice is taken back. */
  onChange: (value: string | null) => void;
  searchPlaceholder: string;
  listTitle: string;
  emptyText: string;
  testID: string;
}

/** At most one of a list that can be searched. */
export function SingleChoice({ value, onChange, ...list }: SingleChoiceProps) {
  return (
    <SearchableChoiceList
      mode="single"
      selected={value ? [value] : []}
      onChange={([chosen = null]) => onChange(chosen)}
      {...list}
    />
  );
}

export function choiceOf(value: string, name: string | null | undefined): Choice {
  return { value, label: name?.trim() || MISSING };
}
