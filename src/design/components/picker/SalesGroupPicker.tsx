/*
 * Lets several sales groups be chosen by mapping each `id` and `title` to the value and label of a
 * `SearchableChoiceList`. `onChange` gets the chosen ids in the order of choosing, not the groups.
 */
import { SearchableChoiceList } from './SearchableChoiceList';

interface SalesGroupPickerProps<Id extends string | number> {
  options: readonly { id: Id; title: string }[];
  selected: readonly Id[];
  onChange: (selected: Id[]) => void;
  testID?: string;
}

export function SalesGroupPicker<Id extends string | number>({
  options,
  testID = 'picker-sales-group',
  ...choice
}: SalesGroupPickerProps<Id>) {
  return (
    <SearchableChoiceList
      {...choice}
      mode="multi"
      options={options.map(({ id, title }) => ({ value: id, label: title }))}
      searchPlaceholder="جستجوی گروه فروش"
      listTitle="گروه‌های فروش"
      emptyText="گروه فروشی تعریف نشده است."
      testID={testID}
    />
  );
}
