/*
 * Loads the goods of one bill in a single unpaged read and reveals them in steps on the device.
 * The header of the list holds the summary, the button that reports the temporary receipt to the
 * caller, and a heading that counts all loaded goods, not just the revealed ones. The counts are
 * only shown here, since the cards get no editor.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import { AppButton } from '@/design';
import { RowList } from '@/patterns';

import { SectionHeading, SummaryCard } from '../../kit';
import { useReceiptItems } from '../../requisitions/queries';
import type { RequisitionRow } from '../../requisitions/rules';
import { summaryRowsOf } from '../../requisitions/summaryRows';
import { ItemCard } from '../../requisitions/widgets/ItemCard';

const ITEMS_STEP = 30;

/** A bill that waits for its temporary receipt, with its goods. */
export function ArrivedBill({ bill, onReceive }: { bill: RequisitionRow; onReceive: () => void }) {
  const goods = useReceiptItems(bill.requisitionHeaderId, { paged: false });
  // An unpaged read has its whole result in the first page. Until it arrives, the list is empty
  // and the heading shows 0.
  const items = goods.data?.pages[0].rows ?? [];
  // Grows by one step at each press and needs no request. With 70 goods the list shows 30, then
  // 60, then all 70: the limit is then 90, so the button disappears.
  const [shownCount, setShownCount] = useState(ITEMS_STEP);

  return (
    <RowList
      read={goods}
      rows={items.slice(0, shownCount)}
      keyOf={item => item.requisitionDetailId}
      renderRow={(item, index) => (
        <ItemCard
          index={index}
          item={item}
          qtyLabel="تعداد"
          isReceipt
          testID={`receipt-item-${item.requisitionDetailId}`}
        />
      )}
      header={
        <>
          <SummaryCard
            title={`بارنامه ${formatCode(bill.billOfLanding)}`}
            rows={[
              { label: 'نام انبار', value: bill.warehouseName },
              ...summaryRowsOf(bill, ['reference', 'origin', 'carrier']),
            ]}
            testID="receipt-bill-summary"
          />
          <AppButton title="رسید موقت" onPress={onReceive} testID="btn-receipt-temporary" />
          <SectionHeading>{`کالاهای بارنامه (${toPersianDigits(items.length)})`}</SectionHeading>
        </>
      }
      footer={
        items.length > shownCount && (
          <AppButton
            title="نمایش بیشتر"
            variant="secondary"
            onPress={() => setShownCount(shownCount + ITEMS_STEP)}
            testID="btn-receipt-items-more"
          />
        )
      }
      heights={[140]}
      failureText="دریافت کالاهای بارنامه با خطا مواجه شد."
      hasOwnWords
      empty={null}
    />
  );
}
