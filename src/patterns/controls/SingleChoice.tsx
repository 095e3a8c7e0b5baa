import { MISSING } from '@/core/format/money';
import { SearchableChoiceList } from '@/design';

export interface Choice {
  value: string;
  label: string;
}

interface SingleChoiceProps {
  options: Choice[];
  value: string | null;
  /** Null if the user clears the choice. */
  onChange: (value: string | null) => void;
  searchPlaceholder: string;
  listTitle: string;
  emptyText: string;
  testID: string;
}

/** A searchable list in which the user can choose one option. */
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
