/*
 * Lets the user search for a buyer in a bottom sheet and hands the chosen one to the parent. The
 * typed text goes through `useSearch`, whose applied text drives `useBuyerSearch`, and
 * `SearchResults` draws the pages that come back.
 */
import { BottomSheet, EmptyState, SearchField } from '@/design';
import { useSearch } from '@/patterns';

import { useBuyerSearch } from '../buyers/queries';
import { type CustomerKind, legalTypeOf } from '../buyers/rules';
import { SearchResults } from '../parts/SearchResults';
import type { BuyerLovEntry } from '../records';
import { BuyerOption } from './BuyerOption';

interface BuyerSearchSheetProps {
  visible: boolean;
  kind: CustomerKind;
  selectedId: string | null | undefined;
  /**
   * Choosing a buyer doesn't close the sheet by itself: the parent has to change `visible`.
   */
  onSelect: (buyer: BuyerLovEntry) => void;
  onClose: () => void;
}

/** Stays mounted, so that it keeps the search text for the next opening. */
export function BuyerSearchSheet({ visible, kind, selectedId, onSelect, onClose }: BuyerSearchSheetProps) {
  // `text` is what the field shows at once, and `applied` is what the query uses after the delay.
  // Passing `text` to the query would put each keystroke into the request.
  const search = useSearch({ delayMs: 300, waitsWhenCleared: true, inLatinDigits: true });
  const buyers = useBuyerSearch(legalTypeOf(kind), search.applied, visible);
  const title = kind === 'private' ? 'جست‌وجوی مشتری حقیقی' : 'جست‌وجوی شرکت';

  // Loading a further page doesn't make the search field busy. An empty `selectedId` is ruled out
  // before comparing, so it can't match a buyer that has no id either.
  return (
    <BottomSheet testID="sheet-buyer-search" visible={visible} title={title} onClose={onClose}>
      <SearchField
        testID="input-buyer-search"
        placeholder="نام، کد تفصیلی یا موبایل"
        accessibilityLabel={title}
        value={search.text}
        onChangeText={search.change}
        busy={buyers.isFetching && !buyers.isFetchingNextPage}
      />
      <SearchResults
        read={buyers}
        rowHeight={64}
        failureText="دریافت فهرست مشتریان انجام نشد."
        errorTestID="buyer-search-error"
        moreLabel="نمایش مشتریان بیشتر"
        moreTestID="btn-buyer-more"
        empty={
          <EmptyState
            testID="buyer-search-empty"
            title="مشتری‌ای پیدا نشد."
            description="عبارت جستجو را تغییر دهید."
          />
        }
        renderRow={buyer => (
          <BuyerOption
            kind={kind}
            buyer={buyer}
            isSelected={!!selectedId && buyer.shopNetworkId === selectedId}
            onPress={() => onSelect(buyer)}
          />
        )}
      />
    </BottomSheet>
  );
}
