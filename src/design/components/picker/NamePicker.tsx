/*
 * Turns plain names into options whose value and label are the same string and lets several be
 * chosen, so `onChange` reports names. Two equal names would therefore be one choice.
 */
import { SearchableChoiceList, type SearchableChoiceListProps } from './SearchableChoiceList';

export interface NameChoiceProps {
  /** The names to choose from. A name is also its own value. */
  options: readonly string[];
  selected: readonly string[];
  onChange: (selected: string[]) => void;
  testID?: string;
}

type NamePickerProps = NameChoiceProps &
  Pick<SearchableChoiceListProps<string>, 'searchPlaceholder' | 'listTitle' | 'emptyText' | 'testID'>;

export function NamePicker({ options, ...list }: NamePickerProps) {
  const choices = options.map(name => ({ value: name, label: name }));
  return <SearchableChoiceList {...list} mode="multi" options={choices} />;
}
