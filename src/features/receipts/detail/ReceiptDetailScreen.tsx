/*
 * Shows one receipt with its header, actions and two tabs. The route's id drives a single receipt
 * read, which feeds the title, pull-to-refresh and the body. The body is drawn through
 * `ReceiptAnswer`, so its parts can rely on a row being there. The chosen tab and the open payment
 * sheet are kept here as state.
 */
import { useState } from 'react';

import { isolateCode } from '@/core/format/digits';
import { Screen, ScreenHeader, SegmentedControl } from '@/design';
import { SheetSlot, useMoves, usePullToRefresh, useRouteParams } from '@/patterns';

import { ReceiptAnswer } from '../parts/ReceiptAnswer';
import { ReceiptInstruments } from '../parts/ReceiptInstruments';
import { useReceipt } from '../queries';
import { HeaderCard } from './HeaderCard';
import { PaymentHistorySheet } from './PaymentHistorySheet';
import { ReceiptActions } from './ReceiptActions';
import { SummaryTab } from './SummaryTab';

/**
 * `as const` keeps the values as literals, from which the type of the tab state is derived.
 */
const TABS = [
  { value: 'summary', label: 'خلاصه' },
  { value: 'instruments', label: 'ابزارهای دریافت' },
] as const;

export function ReceiptDetailScreen() {
  const { id } = useRouteParams('id');
  const receipt = useReceipt(id);
  const pull = usePullToRefresh(receipt);
  const { goBack } = useMoves();
  const [tab, setTab] = useState<(typeof TABS)[number]['value']>('summary');
  // Set by the payments button in `ReceiptActions` and cleared by the sheet's `onClose`.
  const [isHistoryOpen, setIsHistoryOpen] = useState(false);
  // Data is undefined until the read succeeds, and its row may be missing too; the empty object
  // lets the title fall back to the general wording.
  const { receiptNoStr, receiptDetailDesc } = receipt.data?.row ?? {};

  // The header stays outside `ReceiptAnswer`, so the way back is there while the receipt loads or
  // after it fails. `ReceiptInstruments` is mounted only under its own tab, so a visit that stays
  // on the summary does not start its reads.
  return (
    <>
      <ScreenHeader
        testID="header-receipt"
        title={receiptNoStr ? `رسید دریافت ${isolateCode(receiptNoStr)}` : 'جزئیات رسید دریافت'}
        subtitle={receiptDetailDesc ?? undefined}
        onBack={() => goBack('/orders')}
      />
      <Screen testID="screen-receipt" insetTop={false} {...pull}>
        <ReceiptAnswer receipt={receipt} heights={[160, 280]}>
          {(row, columns) => (
            <>
              <HeaderCard row={row} />
              <ReceiptActions receiptId={id} row={row} onShowPayments={() => setIsHistoryOpen(true)} />
              <SegmentedControl
                testID="tab-receipt"
                accessibilityLabel="بخش‌های رسید"
                options={TABS}
                value={tab}
                onChange={setTab}
              />
              {tab === 'summary' ? (
                <SummaryTab row={row} columns={columns} />
              ) : (
                <ReceiptInstruments receiptId={id} row={row} />
              )}
              <SheetSlot sheet={isHistoryOpen}>
                {(_, visible) => (
                  <PaymentHistorySheet visible={visible} row={row} onClose={() => setIsHistoryOpen(false)} />
                )}
              </SheetSlot>
            </>
          )}
        </ReceiptAnswer>
      </Screen>
    </>
  );
}
