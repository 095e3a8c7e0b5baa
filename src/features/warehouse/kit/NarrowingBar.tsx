import { FilterButton, SearchField } from '@/design';
import { CountLine, shownOf } from '@/patterns';

import type { Narrowing } from './useNarrowing';

interface NarrowingBarProps<Filters> {
  narrowing: Narrowing<Filters>;
  /** The word for a row, such as «حواله». */
  noun: string;
  placeholder: string;
  shownCount: number;
  /** Undefined until the list has loaded. */
  loadedCount: number | undefined;
  isLoading: boolean;
  onOpenFilters: () => void;
  /** The list's name in its test ids. */
  name: string;
}

/** The search field of a list, and a line that says how many rows are shown. */
export function NarrowingBar<Filters>(props: NarrowingBarProps<Filters>) {
  const { narrowing, noun, placeholder, shownCount, loadedCount, isLoading, onOpenFilters, name } = props;

  return (
    <>
      <SearchField
        value={narrowing.text}
        onChangeText={narrowing.setText}
        placeholder={placeholder}
        accessibilityLabel={`جستجوی ${noun}`}
        busy={isLoading}
        testID={`input-${name}-search`}
      />
      <CountLine
        text={loadedCount === undefined ? undefined : shownOf(shownCount, loadedCount, noun)}
        onClear={narrowing.isNarrowed ? narrowing.clear : undefined}
        testID={`${name}-count`}
        clearTestID={`btn-${name}-clear-filters`}
      >
        <FilterButton count={narrowing.filterCount} onPress={onOpenFilters} testID={`btn-${name}-filter`} />
      </CountLine>
    </>
  );
}
