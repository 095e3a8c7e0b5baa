/*
 * Renders the paged list of counterparties with summary tiles above it and a message if it is
 * empty. Paging, loading and errors are handed to PagedList together with the read; this component
 * supplies the rows, the keys and the texts. Pressing a row opens the card's detail screen.
 */
import { AppButton, EmptyState } from '@/design';
import { PagedList, type PagedRead, useMoves } from '@/patterns';

import { CustomerCardRowCard } from './CustomerCardRowCard';
import { CustomerCardSummaryTiles } from './CustomerCardSummaryTiles';
import type { CustomerCardPage, CustomerCardRow } from './page';
import { nameWithCity, valueLeavesOf } from './rowTexts';

/**
 * isFiltered decides which empty message is shown and whether it comes with a button that calls
 * onClear.
 */
interface CustomerCardListProps {
  list: PagedRead<CustomerCardPage>;
  isFiltered: boolean;
  onClear: () => void;
}

export function CustomerCardList({ list, isFiltered, onClear }: CustomerCardListProps) {
  const { push } = useMoves();
  // Column meta and summary are taken from the first page, also after more pages have loaded.
  // Before any data arrives both are undefined, so there are no tiles yet.
  const { meta, summary } = list.data?.pages[0] ?? {};
  // Worked out once per render here and shared by the rows, which therefore show the same columns.
  const columns = valueLeavesOf(meta);

  // The name travels with the id, so the detail screen has a title to show before its own reads
  // answer. A missing detailId is sent as an empty string.
  function open({ detailId, detailName, city }: CustomerCardRow) {
    push({
      pathname: '/customer-card-detail',
      params: { id: detailId ?? '', name: nameWithCity(detailName, city) },
    });
  }

  return (
    <PagedList
      testID="customer-card-list"
      read={list}
      rowsOf={page => page.rows}
      keyOf={row => row.detailId}
      renderRow={(row, index) => (
        <CustomerCardRowCard
          testID={`customer-card-row-${index}`}
          row={row}
          columns={columns}
          onView={open}
        />
      )}
      initialNumToRender={3}
      windowSize={5}
      header={summary && <CustomerCardSummaryTiles summary={summary} />}
      empty={
        <>
          <EmptyState
            testID="customer-card-empty"
            title={
              isFiltered ? 'طرف حسابی با این فیلترها پیدا نشد.' : 'هنوز طرف حسابی برای نمایش وجود ندارد.'
            }
          />
          {isFiltered && (
            <AppButton
              testID="btn-customer-card-empty-clear"
              title="پاک کردن فیلترها"
              variant="secondary"
              onPress={onClear}
            />
          )}
        </>
      }
      heights={[150, 150, 150]}
      failureText="دریافت فهرست کارت طرف مقابل با خطا مواجه شد."
      errorTestID="customer-card-error"
      retrySpoken="تلاش دوباره برای دریافت ادامهٔ فهرست"
      retryTestID="btn-customer-card-retry-page"
      scrollTopTestID="customer-card-scroll-top"
    />
  );
}
