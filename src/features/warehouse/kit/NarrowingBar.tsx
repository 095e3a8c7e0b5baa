import { FilterButton, SearchField } from '@/design';
import { CountLine, shownOf } from '@/patterns';

import type { Narrowing } from './useNarrowing';

interface NarrowingBarProps<Filters> {
  narrowing: Narrowing<Filters>;
  /** What one row is called. */
  noun: string;
  placeholder: string;
  shownCount: number;
  /** Absent until the list has its answer. */
  loadedCount: number | undefined;
  isLoading: boolean;
  onOpenFilters: () => void;
  /** The list's name in its test ids. */
  name: string;
}

/** The search field of a list, and the line that says how much of the list is left. */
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
