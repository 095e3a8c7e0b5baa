/*
 * Puts a search box and the matching results into a bottom sheet. The parent owns both `visible`
 * and `query`: typing goes out through `onQueryChange` and returns as the query for the results.
 * Choosing an option doesn't close the sheet here; that is up to `onSelect`.
 */
import { SearchField } from '../input/SearchField';
import { BottomSheet } from '../sheet/BottomSheet';
import type { PickerOption } from './PickerCard';
import { PickerResults, type PickerResultsProps } from './PickerResults';

/** How many matches a picker lists by default. */
export const PICKER_LIMIT = 60;

/**
 * `limit` is left out and declared again, because an extending interface can't make a required
 * property optional.
 */
interface SearchPickerProps<Option extends PickerOption> extends Omit<PickerResultsProps<Option>, 'limit'> {
  visible: boolean;
  title: string;
  placeholder?: string;
  onQueryChange: (query: string) => void;
  onClose: () => void;
  limit?: number;
}

export function SearchPicker<Option extends PickerOption>({
  visible,
  title,
  placeholder = 'جستجوی کد یا نام',
  query,
  onQueryChange,
  onClose,
  limit = PICKER_LIMIT,
  testID,
  ...results
}: SearchPickerProps<Option>) {
  return (
    <BottomSheet visible={visible} title={title} onClose={onClose} testID={testID}>
      <SearchField
        value={query}
        onChangeText={onQueryChange}
        placeholder={placeholder}
        accessibilityLabel={`${title}: جستجو`}
        testID={`${testID}-search`}
      />
      <PickerResults {...results} query={query} limit={limit} testID={testID} />
    </BottomSheet>
  );
}
