/*
 * Shows the search field of the quick add sheet and, below it, a hint or the results. The parent
 * owns both texts: the field shows one, and the query runs on the other. Pressing a result hands
 * the item up through onPick, and further pages load on a button press.
 */
import { errorText } from '@/core/server/apiError';
import type { ItemKind } from '@/core/server/itemKinds';
import { AppButton, AppText, InlineMessage, SearchField } from '@/design';
import { keyedRows, NoAnswer } from '@/patterns';

import { useQuickSearch } from '../queries';
import { type ItemSearchRow, QUICK_SEARCH_MIN } from '../rules';
import { FoundItem } from './FoundItem';

interface ItemSearchProps {
  kind: ItemKind;
  ownerNetworkId: string;
  text: string;
  /** The text that is searched for. It follows `text` when the typing pauses. */
  searchText: string;
  onChangeText: (text: string) => void;
  onPick: (item: ItemSearchRow) => void;
}

export function ItemSearch({
  kind,
  ownerNetworkId,
  text,
  searchText,
  onChangeText,
  onPick,
}: ItemSearchProps) {
  // Called even for a short text, since hooks must run on each render; the query disables itself
  // then. The hint below tests the same trimmed length, so it shows exactly while the query is
  // disabled.
  const search = useQuickSearch(ownerNetworkId, kind, searchText);
  return (
    <>
      <SearchField
        value={text}
        onChangeText={onChangeText}
        placeholder="کد یا شرح (حداقل ۳ حرف)"
        accessibilityLabel="جستجوی کد یا شرح"
        busy={search.isFetching}
        testID="input-quick-search"
      />
      {searchText.trim().length < QUICK_SEARCH_MIN ? (
        <AppText tone="muted">برای جستجو دست‌کم سه حرف بنویسید.</AppText>
      ) : (
        <SearchResults search={search} onPick={onPick} />
      )}
    </>
  );
}

interface SearchResultsProps {
  search: ReturnType<typeof useQuickSearch>;
  onPick: (item: ItemSearchRow) => void;
}

function SearchResults({ search, onPick }: SearchResultsProps) {
  // Covers the first load and its failure. Once a page has arrived, a later error leaves data in
  // place and is shown under the results instead.
  if (!search.data) return <NoAnswer read={search} heights={[120]} failureText="جستجو انجام نشد." />;
  // If a further page fails, the items found before stay.
  const failure = search.isError && (
    <InlineMessage tone="danger" text={errorText(search.error, 'جستجو انجام نشد.')} />
  );
  // The pages become one collection, read like a Map by item id. Each id therefore gives one row,
  // and the React keys stay unique even if two pages contain the same item.
  const items = keyedRows(
    search.data.pages.map(page => page.list),
    item => item.ownerMarketSourceBaseItemId,
  );
  if (items.size === 0) return <AppText tone="muted">موردی پیدا نشد.</AppText>;
  return (
    <>
      {[...items].map(([key, item]) => (
        <FoundItem key={key} item={item} onPress={() => onPick(item)} />
      ))}
      {failure}
      {search.hasNextPage && (
        <AppButton
          title="نمایش نتایج بیشتر…"
          variant="secondary"
          loading={search.isFetchingNextPage}
          onPress={() => void search.fetchNextPage()}
          testID="btn-quick-more"
        />
      )}
    </>
  );
}
