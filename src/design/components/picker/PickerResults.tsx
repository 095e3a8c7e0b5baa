/*
 * Lists the options that match a query as cards, or shows what stands in the way: loading, a
 * failure or no match. `useOptionSearch` gives the matches to list and their total; a press on a
 * card passes its option on to `onSelect`. The query and the selected value belong to the parent.
 */
import { View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { EmptyState } from '../feedback/EmptyState';
import { ErrorState } from '../feedback/ErrorState';
import { Skeleton } from '../feedback/Skeleton';
import { optionKey } from './choices';
import { PickerCard, type PickerOption } from './PickerCard';
import { useOptionSearch } from './useOptionSearch';

export interface PickerResultsProps<Option extends PickerOption> {
  options: readonly Option[];
  query: string;
  /** How many matches are listed at most. */
  limit: number;
  loading?: boolean;
  /** The options couldn't be loaded. */
  error?: boolean;
  onRetry?: () => void;
  emptyTitle?: string;
  selectedValue?: Option['value'] | null;
  onSelect: (option: Option) => void;
  testID: string;
}

const searchTextOf = (option: PickerOption) => option.searchText;

/** The part under a picker's search box. It is only mounted in an open sheet, because a form can have many pickers. */
export function PickerResults<Option extends PickerOption>({
  options,
  query,
  limit,
  loading = false,
  error = false,
  onRetry,
  emptyTitle = 'موردی پیدا نشد',
  selectedValue,
  onSelect,
  testID,
}: PickerResultsProps<Option>) {
  const { space } = useTheme();
  // This hook must stay above the early returns, since React needs the same hooks in each render.
  const { items, total } = useOptionSearch(options, query, searchTextOf, limit);
  // With 75 matches and a limit of 60, the note under the cards counts 15 more.
  const hidden = total - items.length;

  // Loading comes first, so a retry shows the skeletons even while `error` is still set.
  if (loading) {
    return (
      <View style={{ gap: space[2] }}>
        <Skeleton height={56} />
        <Skeleton height={56} />
        <Skeleton height={56} />
      </View>
    );
  }
  if (error) {
    return <ErrorState message="فهرست دریافت نشد." onRetry={onRetry} testID={`${testID}-error`} />;
  }
  if (items.length === 0) {
    return (
      <EmptyState title={emptyTitle} description="عبارت جستجو را تغییر دهید." testID={`${testID}-empty`} />
    );
  }
  // `optionKey` also numbers repeated values: 7 listed twice gives “number-7-0” and “number-7-1”.
  return (
    <View style={{ gap: space[2] }}>
      {items.map((option, place) => (
        <PickerCard
          key={optionKey(items, place)}
          option={option}
          selected={option.value === selectedValue}
          onSelect={onSelect}
          testID={`${testID}-option-${option.value}`}
        />
      ))}
      {hidden > 0 && (
        <AppText variant="caption" tone="muted" accessibilityLiveRegion="polite">
          {`${toPersianDigits(hidden)} مورد دیگر هم هست؛ عبارت جستجو را دقیق‌تر کنید.`}
        </AppText>
      )}
    </View>
  );
}
