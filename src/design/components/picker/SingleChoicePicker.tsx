/*
 * Adapts the array-based `SearchableChoiceList` to a form field with one value. Going in, the
 * value becomes an array of one; coming out, the first element is reported. Choosing the chosen
 * row again, or removing its chip, gives an empty array, which the default turns into null: [5]
 * reports 5 and [] reports null.
 */
import { SearchableChoiceList, type SearchableChoiceListProps } from './SearchableChoiceList';

type ListProps<Value extends string | number> = SearchableChoiceListProps<Value>;

export interface SingleChoiceProps<Value extends string | number> {
  options: ListProps<Value>['options'];
  value: Value | null;
  onChange: (value: Value | null) => void;
  testID?: string;
}

type SingleChoicePickerProps<Value extends string | number> = Omit<
  ListProps<Value>,
  'mode' | 'selected' | 'onChange'
> &
  SingleChoiceProps<Value>;

/** A `SearchableChoiceList` for a form that keeps one value instead of an array. */
export function SingleChoicePicker<Value extends string | number>({
  value,
  onChange,
  ...list
}: SingleChoicePickerProps<Value>) {
  return (
    <SearchableChoiceList
      {...list}
      mode="single"
      selected={value === null || value === '' ? [] : [value]}
      onChange={([chosen = null]) => onChange(chosen)}
    />
  );
}
