/*
 * Shows a bill that awaits its permanent receipt, with a searchable, paged list of goods whose
 * received counts can be corrected. The applied search text selects the goods to load and also
 * goes to each card. Pressing the receipt button first waits for the changed counts to be saved,
 * and only then is the step passed to the caller. Meanwhile the cards are locked, so no count
 * changes under the question.
 */
import { toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, EmptyState, InlineMessage, SearchField } from '@/design';
import { keyedRows, RowList, useAfterSettling, useSearch } from '@/patterns';

import { SectionHeading } from '../../kit';
import { requisitionKeys } from '../../requisitions/keys';
import { useReceiptItems } from '../../requisitions/queries';
import type { RequisitionItem, RequisitionRow } from '../../requisitions/rules';
import { ReceiptActions, type ReceiptStep } from './ReceiptActions';
import { ReceiptSummary } from './ReceiptSummary';
import { ReceivedItemCard } from './ReceivedItemCard';

const FAILURE_TEXT = 'دریافت کالاهای بارنامه با خطا مواجه شد.';

/**
 * Identifies an item both when the pages are merged and as a row of the list, so the two must use
 * the same key.
 */
const keyOf = (item: RequisitionItem) => item.requisitionDetailId;

export function PermanentReceipt({
  row,
  onAsk,
}: {
  row: RequisitionRow;
  onAsk: (step: ReceiptStep) => void;
}) {
  const { requisitionHeaderId, toWarehouseId } = row;
  const search = useSearch({ inLatinDigits: true });
  const goods = useReceiptItems(requisitionHeaderId, {
    paged: true,
    warehouseId: toWarehouseId,
    searchText: search.applied,
  });
  // Covers the quantities of this bill only, by its header ID.
  const receiving = useAfterSettling(requisitionKeys.quantities(requisitionHeaderId));
  const pages = goods.data?.pages.map(page => page.rows) ?? [];
  // Gathers the loaded pages into one list by item ID, so an item that arrives on two pages
  // doesn't take two rows with the same key.
  const items = [...keyedRows(pages, keyOf).values()];
  // The first page's total counts the matching rows on the server, not the loaded ones. With 30 of
  // 75 loaded, the button for more shows 30 of 75. Before any data arrives it is 0.
  const total = toPersianDigits(goods.data?.pages[0].totalRows ?? 0);

  const header = (
    <>
      <ReceiptSummary row={row} />
      <ReceiptActions
        row={row}
        isWaiting={receiving.isWaiting}
        onAsk={step => (step === 'receipt' ? receiving.run(() => onAsk(step)) : onAsk(step))}
      />
      <SectionHeading>{`کالاهای بارنامه: ${total} ردیف`}</SectionHeading>
      <SearchField
        value={search.text}
        onChangeText={search.change}
        placeholder="کد یا نام کالا"
        accessibilityLabel="جستجوی کالای بارنامه"
        busy={goods.isLoading}
        testID="input-permanent-items-search"
      />
      <AppText variant="caption" tone="muted">
        تعداد دریافتی هر کالا را پس از شمارش اصلاح کنید؛ تغییر با خروج از کادر ثبت می‌شود.
      </AppText>
    </>
  );

  // The button stays below the error when a further page fails, so the same press tries again.
  // Without a next page there is no footer.
  const footer = goods.hasNextPage && (
    <>
      {goods.isFetchNextPageError && <InlineMessage tone="danger" text={FAILURE_TEXT} />}
      <AppButton
        title={`نمایش بیشتر (${toPersianDigits(items.length)} از ${total})`}
        variant="secondary"
        loading={goods.isFetchingNextPage}
        onPress={() => void goods.fetchNextPage()}
        testID="btn-permanent-items-more"
      />
    </>
  );

  return (
    <RowList
      read={goods}
      rows={items}
      keyOf={keyOf}
      renderRow={(item, index) => (
        <ReceivedItemCard
          row={row}
          search={search.applied}
          item={item}
          index={index}
          isLocked={receiving.isWaiting}
        />
      )}
      header={header}
      footer={footer}
      // Keeps some 30 rows mounted: a count whose answer got lost is only kept as long as its field is there.
      windowSize={21}
      heights={[140, 140, 140]}
      failureText={FAILURE_TEXT}
      hasOwnWords
      empty={
        <EmptyState
          title={search.applied ? 'کالایی با این جست‌وجو پیدا نشد.' : 'کالایی در این بارنامه نیست.'}
          testID="permanent-items-empty"
        />
      }
      testID="permanent-items"
    />
  );
}
