/*
 * Renders the pages of customers it is given as a list of cards and narrows them by the search
 * text. The filter runs on the client over rows that are already loaded, so a customer on a page
 * that hasn't been read yet doesn't show up as a match.
 */
import { matchesSearch } from '@/core/format/matchesSearch';
import type { RowPage } from '@/core/server/rowPages';
import { EmptyState } from '@/design';
import { PagedList, type PagedRead } from '@/patterns';

import { BuyerCard } from './BuyerCard';
import { type Buyer, buyerKeyOf } from './rules';

interface BuyerListProps {
  buyers: PagedRead<RowPage<Buyer>>;
  search: string;
  onOpen: (row: Buyer) => void;
}

export function BuyerList({ buyers, search, onOpen }: BuyerListProps) {
  // Gets one page at a time, so a page can come out empty while another still has matches.
  const matchesOf = ({ rows }: RowPage<Buyer>) =>
    rows.filter(({ firstName, lastName, shopName, mobileNumber, nationalCode, nationalId }) =>
      matchesSearch(search, [firstName, lastName, shopName, mobileNumber, nationalCode, nationalId]),
    );

  return (
    <PagedList
      testID="buyer-list"
      read={buyers}
      rowsOf={matchesOf}
      keyOf={buyerKeyOf}
      renderRow={row => <BuyerCard row={row} onPress={onOpen} />}
      onEndReachedThreshold={0.4}
      heights={[110, 110]}
      failureText="دریافت فهرست مشتریان انجام نشد."
      empty={
        <EmptyState
          icon="account-group-outline"
          title={search ? 'مشتری‌ای با این مشخصات پیدا نشد.' : 'مشتری‌ای ثبت نشده است.'}
        />
      }
    />
  );
}
