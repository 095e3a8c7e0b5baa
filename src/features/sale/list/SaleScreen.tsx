/*
 * Lists the pending sales of the current sale kind, with a search over the loaded rows and a
 * button to start a new sale. The kind from `useSaleKind` selects the request, the wording and the
 * routes, so the same screen serves goods and services. Typing filters in memory and sends no
 * request.
 */
import { useState } from 'react';

import { EmptyState, Screen, ScreenHeader, SearchField } from '@/design';
import { backToMore, CountLine, HeaderButton, RowList, useMoves } from '@/patterns';

import { usePendingInvoices } from '../queries';
import { matchesSearch } from '../rules';
import { SaleGate } from '../SaleGate';
import { useSaleKind } from '../SaleKindProvider';
import { PendingInvoiceCard } from './PendingInvoiceCard';

/** The sales that are still being entered. */
export function SaleScreen() {
  // `PendingSales` is a component of its own so that its hooks, and with them the request for the
  // list, start only once `SaleGate` renders its children.
  return (
    <SaleGate belowAppHeader>
      <PendingSales />
    </SaleGate>
  );
}

function PendingSales() {
  const { kind, noun, path } = useSaleKind();
  const { push } = useMoves();
  const pending = usePendingInvoices(kind);
  const [search, setSearch] = useState('');

  // Empty until the first answer. `RowList` therefore also gets the `pending` read itself, and the
  // count line waits for `isSuccess`, so that a count of 0 doesn't appear during loading.
  const all = pending.data ?? [];
  const rows = all.filter(row => matchesSearch(row, search));
  // A search of only spaces counts as no search for the count and the empty message.
  const isSearching = search.trim() !== '';
  // With 3 matches among 12 sales the text names both numbers; without a search it names just the
  // 12.
  const count = isSearching ? `${rows.length} فاکتور از ${all.length}` : `${all.length} فاکتور در انتظار`;

  return (
    <>
      <ScreenHeader
        testID="header-sale"
        title={`فروش ${noun}`}
        onBack={backToMore}
        action={
          <HeaderButton
            testID="btn-sale-start"
            icon="plus"
            label={`فروش جدید ${noun}`}
            onPress={() => push(path('new'))}
          />
        }
        belowAppHeader
      />
      <Screen testID="screen-sale" insetTop={false} scroll={false}>
        <SearchField
          testID="input-sale-search"
          placeholder="جستجوی شماره، مشتری یا درخواست خرید"
          accessibilityLabel="جستجوی پیش فاکتورهای فروش"
          value={search}
          onChangeText={setSearch}
        />
        {pending.isSuccess && <CountLine testID="sale-count" text={count} />}
        <RowList
          testID="sale-list"
          read={pending}
          rows={rows}
          keyOf={row => row.orderHeaderId}
          renderRow={row => (
            <PendingInvoiceCard row={row} noun={noun} onPress={() => push(path(row.orderHeaderId))} />
          )}
          empty={
            <EmptyState
              testID="sale-empty"
              title={isSearching ? 'فاکتوری با این مشخصات پیدا نشد.' : 'فاکتور در انتظاری نیست.'}
            />
          }
          heights={[96, 96]}
          failureText="دریافت فهرست پیش فاکتورهای فروش انجام نشد."
          hasOwnWords
          loadingTestID="sale-loading"
          errorTestID="sale-error"
        />
      </Screen>
    </>
  );
}
