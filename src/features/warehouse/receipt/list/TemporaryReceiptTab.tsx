/*
 * Finds an arrived bill by its number and starts its temporary receipt. The typed and the searched
 * number are separate states, so typing alone sends no request; a search copies the first into the
 * second, which useBill reads. Until then, the summary of waiting bills shows instead. Receiving
 * puts the found row into the sheet, and a finished receipt brings the tab back to its start.
 */
import { useState } from 'react';

import { EmptyState, SearchField } from '@/design';
import { Answer, SheetSlot, useSearch } from '@/patterns';

import { useBill } from '../../requisitions/queries';
import type { RequisitionRow } from '../../requisitions/rules';
import { ArrivedBill } from './ArrivedBill';
import { BillField } from './BillField';
import { TemporaryReceiptSheet } from './TemporaryReceiptSheet';
import { WaitingBills } from './WaitingBills';

export function TemporaryReceiptTab() {
  const [billText, setBillText] = useState('');
  // Null, never an empty string, means that no bill is searched. It also keeps useBill from
  // fetching.
  const [searchedBill, setSearchedBill] = useState<string | null>(null);
  const [receiving, setReceiving] = useState<RequisitionRow | null>(null);
  const itemSearch = useSearch({ inLatinDigits: true });
  const bills = useBill(searchedBill, itemSearch.applied);

  // Only clearing the field ends the search. If bill 12 is shown and the text becomes 123, bill 12
  // stays until the next search.
  function editBill(text: string) {
    setBillText(text);
    if (text === '') setSearchedBill(null);
  }

  // Submitting an empty field sets null and sends nothing, since the empty text can't equal
  // searchedBill.
  function searchBill() {
    // The user searches for the same number again: the bill may have been sent meanwhile.
    if (billText === searchedBill) void bills.refetch();
    else setSearchedBill(billText || null);
  }

  // Goes through editBill so that the searched number is cleared with the text. The item search is
  // emptied, too, or it would narrow the next bill.
  function startOver() {
    setReceiving(null);
    editBill('');
    itemSearch.change('');
  }

  return (
    <>
      <BillField value={billText} onChange={editBill} onSearch={searchBill} />
      {searchedBill === null ? (
        <WaitingBills />
      ) : (
        <>
          <SearchField
            value={itemSearch.text}
            onChangeText={itemSearch.change}
            placeholder="بخشی از کد یا نام کالا"
            accessibilityLabel="جستجوی کد یا نام کالا"
            busy={bills.isFetching}
            testID="input-receipt-item-search"
          />
          <Answer read={bills} heights={[140]} failureText="جستجوی بارنامه با خطا مواجه شد." hasOwnWords>
            {([bill]) =>
              bill ? (
                <ArrivedBill
                  key={bill.requisitionHeaderId}
                  bill={bill}
                  onReceive={() => setReceiving(bill)}
                />
              ) : (
                <EmptyState
                  title={itemSearch.applied ? 'حواله‌ای با این کالا یافت نشد.' : 'داده‌ای پیدا نشد.'}
                  testID="receipt-bill-empty"
                />
              )
            }
          </Answer>
        </>
      )}
      <SheetSlot sheet={receiving}>
        {(row, visible) => (
          <TemporaryReceiptSheet
            visible={visible}
            row={row}
            onClose={() => setReceiving(null)}
            onDone={startOver}
          />
        )}
      </SheetSlot>
    </>
  );
}
