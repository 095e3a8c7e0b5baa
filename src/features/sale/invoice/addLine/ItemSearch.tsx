/*
 * Shows the search field for adding a line and the results under it. The parent owns the search
 * state, and a pressed row hands its whole item to onChoose. The field shows search.text while the
 * query runs on search.applied, so the results follow the applied term and not each key press.
 */
import { rightToLeft, toPersianDigits, withIsolatedCode } from '@/core/format/digits';
import { AppText, EmptyState, SearchField } from '@/design';
import { ResultRow, type useSearch } from '@/patterns';

import { SearchResults } from '../../parts/SearchResults';
import type { ItemSearchRow } from '../../records';
import { useSaleKind } from '../../SaleKindProvider';
import { useItemSearch } from '../queries';
import { itemTerms } from './rules';

interface ItemSearchProps {
  search: ReturnType<typeof useSearch>;
  onChoose: (item: ItemSearchRow) => void;
}

export function ItemSearch({ search, onChoose }: ItemSearchProps) {
  const { kind, noun, anyNoun, service } = useSaleKind();
  const items = useItemSearch(search.applied, kind);

  // Without a display text, the row falls back to the part number and the name: 'A1' and 'Filter'
  // give the label 'A1 Filter' and the visible text 'A1 | Filter'. The part number is isolated
  // before the digits are converted, while the text still has it as given. Red marks items under a
  // sales policy, for goods only.
  function itemRow(item: ItemSearchRow) {
    const names = [item.partNumber ?? '', item.baseItemName ?? ''];
    return (
      <ResultRow
        testID={`add-line-item-${item.marketSourceBaseItemId}`}
        label={item.display || names.join(' ')}
        onPress={() => onChoose(item)}
      >
        <AppText variant="label" tone={!service && item.hasDisplayColor ? 'danger' : 'primary'}>
          {rightToLeft(toPersianDigits(withIsolatedCode(item.display || names.join(' | '), item.partNumber)))}
        </AppText>
        <AppText variant="caption" tone="muted">
          {itemTerms(item)}
        </AppText>
      </ResultRow>
    );
  }

  // Loading a further page doesn't make the field busy, since that isn't a new search. While no
  // term is applied, a hint replaces the results, so neither an empty state nor a failure can show
  // before the user has searched.
  return (
    <>
      <SearchField
        testID="input-add-line-search"
        placeholder={`جست‌وجوی کد یا شرح ${noun}`}
        accessibilityLabel={`کد یا شرح ${noun}`}
        value={search.text}
        onChangeText={search.change}
        busy={items.isFetching && !items.isFetchingNextPage}
      />
      {search.applied === '' ? (
        <AppText variant="caption" tone="muted">
          {`کد یا شرح ${noun} را بنویسید.`}
        </AppText>
      ) : (
        <SearchResults
          read={items}
          rowHeight={56}
          renderRow={itemRow}
          failureText={`جست‌وجوی ${noun} انجام نشد.`}
          errorTestID="add-line-error"
          moreLabel={`${noun}‌های بیشتر`}
          moreTestID="btn-add-line-more"
          empty={
            <EmptyState
              testID="add-line-empty"
              title={`${anyNoun} پیدا نشد.`}
              description="عبارت جستجو را تغییر دهید."
            />
          }
        />
      )}
    </>
  );
}
