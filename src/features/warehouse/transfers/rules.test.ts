/*
 * Checks the transfer rules as tables of input and expected result: typed quantities, the server's
 * answers, requisition texts, product options, status, search and the preselected route. The
 * functions under test are called directly with small literal rows, so no server or rendering is
 * involved. Expected messages are compared word for word, so a changed text in the rules has to be
 * changed here too.
 */
import { filterTransfers, NO_TRANSFER_FILTERS } from './list/filters';
import { currentRoute } from './new/route';
import { acceptedQtyOf, locateTransfer, parseQty, productOptionsOf, validateTransferQty } from './rules';
import { requisitionTextOf } from './texts';

const INVALID = 'مقدار معتبری جهت انتقال وارد کنید.';

// The first row has exactly as much as is on hand, which is still allowed. With null on hand there
// is no upper limit to check.
test.each([
  ['۱٬۲۰۰', 1200, true],
  ['6', 5, 'تعداد انتقال بیشتر از موجودی در دست است.'],
  ['6', null, true],
  ['0', 5, INVALID],
  ['', 5, INVALID],
  ['-3', 5, INVALID],
  ['2.5', 50, INVALID],
])('%j with %j on hand: %s', (typed, onHand, verdict) => {
  expect(validateTransferQty(parseQty(typed), onHand)).toBe(verdict);
});

// Zero is a real answer and must not fall back to 10. Null, `true` and an empty string carry no
// quantity, so the asked one counts.
test.each([
  [7, 7],
  [0, 0],
  [{ data: '7' }, 7],
  [{ data: null }, 10],
  [null, 10],
  [true, 10],
  ['', 10],
])('the answer %j to a quantity of 10 means %i', (answer, qty) => {
  expect(acceptedQtyOf(answer, 10)).toBe(qty);
});

// A text counts only if it has a Latin digit, so '۴۸' gives way to the number.
test.each([
  ['X-7', 48, 'X-7'],
  ['RH-', 48, 'RH-48'],
  ['۴۸', 48, 'RH-48'],
  ['RH-', null, null],
])('the requisition %j with the number %j reads %j', (text, number, shown) => {
  expect(requisitionTextOf(text, number)).toBe(shown);
});

test('only products that are free and not yet in the transfer are offered', () => {
  const product = (id: string, partNumber: string | null) => ({
    ownerMarketSourceBaseItemId: id,
    partNumber,
    qty: 1,
    onHandOty: 3,
  });
  const stock = [
    product('a', 'A'),
    product('twin', 'A'),
    product('c', null),
    { ...product('d', 'D'), onHandOty: null },
  ];
  // Product a is excluded by its id, the twin by its part number, and d because unknown free stock
  // counts as none. Product c stays: its missing part number must not match that of item b.
  expect(productOptionsOf(stock, [product('a', 'A'), product('b', null)])).toEqual([
    { value: 'c', label: '—', detail: 'موجودی در دست: ۳' },
  ]);
});

test('without `isApproved`, the list decides the status of a transfer', () => {
  const drafts = [{ transferBetweenWarehouseId: 'a' }, { transferBetweenWarehouseId: 'b', isApproved: true }];
  const statuses = ['a', 'b', 'c', 'd'].map(
    id => locateTransfer(id, drafts, [{ transferBetweenWarehouseId: 'c' }])?.status,
  );
  // Transfer b is in the drafts, but its own flag outweighs the list. Transfer d is in neither
  // list, so there is no result.
  expect(statuses).toEqual(['draft', 'final', 'final', undefined]);
});

test.each([
  ['rh-۴۸', null, 1],
  ['كرج', null, 1],
  ['', 'اصفهان', 0],
])('the search %j with the sender %j finds %i', (search, senderWarehouse, count) => {
  const rows = [{ transferBetweenWarehouseId: 'a', senderWarehouseName: 'کرج', senderRequisitionNo: 48 }];
  expect(filterTransfers(rows, search, { ...NO_TRANSFER_FILTERS, senderWarehouse })).toHaveLength(count);
});

test.each([
  [null, null, 'a', 'ab', 'a', 'b'],
  [null, null, 'ab', 'ab', null, null],
  ['a', 'a', 'ab', 'abc', 'a', null],
  ['a', 'a', 'ab', 'ab', 'a', 'b'],
  ['b', 'a', 'ab', 'abc', 'b', 'a'],
])(
  'chosen %s to %s, from %s among %s: the form shows %s to %s',
  (sender, receiver, sources, all, shownSender, shownReceiver) => {
    // Each letter stands for one warehouse: 'ab' gives warehouses a and b.
    const warehousesOf = (ids: string) => [...ids].map(warehouseId => ({ warehouseId, warehouseName: '' }));
    expect(currentRoute({ sender, receiver }, warehousesOf(sources), warehousesOf(all))).toEqual({
      sender: shownSender,
      receiver: shownReceiver,
    });
  },
);
