/*
 * Assembles the invoice screen. The editor reads the invoice once by the route's id and hands that
 * same object to the head, the foot and the sheets, while the line cards get values taken from it.
 * What is open is held in two states here, one for the sheets and one for the item history.
 * Presses in the header, head and foot set a sheet by name, and a card's action adds its line.
 */
import { useState } from 'react';

import { isolateCode, toPersianDigits } from '@/core/format/digits';
import { allOf } from '@/core/server/read';
import { AppButton, Screen, ScreenHeader } from '@/design';
import {
  HeaderButton,
  NoAnswer,
  RowList,
  SheetSlot,
  useMoves,
  useReadError,
  useRouteParams,
  useSettleValues,
} from '@/patterns';

import { saleKeys } from '../keys';
import type { OrderLine } from '../records';
import { SaleGate } from '../SaleGate';
import { useSaleKind } from '../SaleKindProvider';
import { Dock } from './Dock';
import { ItemHistorySheet } from './history/ItemHistorySheet';
import { historyTargetOf, type ItemHistoryTarget } from './history/rules';
import { InvoiceFoot } from './InvoiceFoot';
import { InvoiceHead } from './InvoiceHead';
import { InvoiceSheets } from './InvoiceSheets';
import { InvoiceLineCard } from './lines/InvoiceLineCard';
import { NoLines } from './lines/NoLines';
import { canRegisterPurchase } from './purchase/rules';
import type { InvoiceSheet, InvoiceSheetName, LineAction } from './sheets';
import { useInvoice } from './useInvoice';

/** The editor of one invoice. The customer scrolls with the lines. So do the totals, unless the invoice is long. */
export function SaleInvoiceScreen() {
  return (
    <SaleGate>
      <InvoiceEditor />
    </SaleGate>
  );
}

function InvoiceEditor() {
  const { id } = useRouteParams('id');
  const { noun, path } = useSaleKind();
  const { returnTo } = useMoves();
  const invoice = useInvoice(id);
  // Uses the key saleKeys.edits(id), on which useAddLine builds its own key too, so both settle
  // the edits of this same invoice.
  const settleValues = useSettleValues(saleKeys.edits(id));
  // At most one of these sheets is open at a time, since setting a new value replaces the last
  // one. Null closes it.
  const [sheet, setSheet] = useState<InvoiceSheet | null>(null);
  // Separate from sheet, so the history can open while an edit or add sheet stays open, and
  // closing it brings the user back there with the entries intact.
  const [history, setHistory] = useState<ItemHistoryTarget | null>(null);
  const { reads, rows } = invoice;
  const all = allOf(reads);
  // An error counts as a failure only while there is no header. If a later read fails with a
  // header at hand, the editor stays on screen instead of giving way to the failure message.
  const hasFailed = !!useReadError(reads.header) && !invoice.header;

  // Shared by the back button, the button under the failure message and the sheets' onLeave, so
  // that all three lead to the same list.
  const backToList = () => returnTo(path());
  const open = (name: InvoiceSheetName) => setSheet({ name });
  // One element with two possible places: the list's footer for a short invoice, the dock for a
  // long one. isLong picks exactly one of them, and after a failure neither is rendered.
  const foot = <InvoiceFoot invoice={invoice} onOpen={open} />;

  // Serves the line cards only; actions chosen inside a sheet are handled in InvoiceSheets.
  function actOnLine(action: LineAction, line: OrderLine) {
    // The sheet opens with the card's values, so a value that is still being typed there is sent first.
    void settleValues();
    // The settling above isn't awaited, so the sheet or the history opens at once. History leaves
    // the sheet state alone, while other actions store the line as the card had it.
    if (action === 'history') setHistory(historyTargetOf(line));
    else setSheet({ name: action, line });
  }

  // On failure the title drops the invoice number, and trim removes the space left before it. The
  // purchase button, the list and the dock go as well, leaving the message and a way back to the
  // list. The sheets and the history slot stay outside this choice. The head and the foot are
  // passed to the list as its header and footer, so they scroll with the rows.
  return (
    <>
      <ScreenHeader
        testID="header-sale-invoice"
        title={`فروش ${noun} ${hasFailed ? '' : isolateCode(toPersianDigits(invoice.poNo))}`.trim()}
        onBack={backToList}
        action={
          !hasFailed &&
          canRegisterPurchase(invoice.summary) && (
            <HeaderButton
              testID="btn-sale-purchase"
              icon="cart-plus"
              label="ثبت خرید"
              onPress={() => open('purchase')}
            />
          )
        }
      />
      <Screen testID="screen-sale-invoice" insetTop={false} scroll={false}>
        {hasFailed ? (
          <>
            <NoAnswer
              read={all}
              heights={[]}
              failureText="این فاکتور پیدا نشد یا دریافت آن انجام نشد."
              errorTestID="sale-invoice-error"
              hasOwnWords
            />
            <AppButton
              testID="btn-sale-invoice-to-list"
              title="بازگشت به فهرست"
              variant="secondary"
              onPress={backToList}
            />
          </>
        ) : (
          <RowList
            testID="sale-lines"
            read={reads.lines}
            // It has data from the start, so that the totals show at once.
            allReads={{ ...all, data: rows }}
            heights={[120, 120]}
            failureText="دریافت اقلام انجام نشد."
            errorTestID="sale-lines-error"
            hasOwnWords
            rows={rows}
            keyOf={line => line.orderDetailId}
            renderRow={line => (
              <InvoiceLineCard
                orderHeaderId={id}
                line={line}
                basePrice={invoice.basePriceOf(line)}
                isLocked={invoice.isLocked}
                onAction={actOnLine}
              />
            )}
            header={<InvoiceHead invoice={invoice} onOpen={open} />}
            empty={<NoLines isEditable={invoice.rules.editable} />}
            footer={!invoice.isLong && foot}
            // Two cards fill a screen, and a frame only has time to render one.
            initialNumToRender={3}
            maxToRenderPerBatch={1}
          />
        )}
        {!hasFailed && invoice.isLong && <Dock>{foot}</Dock>}
      </Screen>
      <InvoiceSheets
        invoice={invoice}
        sheet={sheet}
        onChange={setSheet}
        onHistory={setHistory}
        onLeave={backToList}
      />
      <SheetSlot sheet={history}>
        {(target, visible) => (
          <ItemHistorySheet
            visible={visible}
            target={target}
            header={invoice.header}
            onClose={() => setHistory(null)}
          />
        )}
      </SheetSlot>
    </>
  );
}
