/*
 * Pins down the receipt rules for bank account lines, header rows, pictures and payments by
 * calling the functions directly with small rows.
 */
import { cashRows, hasAnyPayment } from './detail/paymentHistory';
import { attachedImagesOf, imagesOf, receiptPicturesOf } from './instruments';
import { bankAccountLinesOf, headerFormRows } from './rules';

// Both the Persian and the Latin comma split the text, and blanks and repeats disappear. In the
// last case an account without any text still counts as an account, so the bank names don't step
// in.
test.each([
  [{ voucherBanks: ' سپهر، نگین,, سپهر ' }, ['سپهر', 'نگین']],
  [
    { voucherBanks: 'سپهر', voucherBankAccounts: [{ bankName: 'نگین', sheba: ' ', accountNo: '12' }] },
    ['نگین | 12'],
  ],
  [{ voucherBanks: 'سپهر', voucherBankAccounts: [{}] }, []],
])('the transfer accounts of %j', (row, lines) => {
  expect(bankAccountLinesOf(row)).toEqual(lines);
});

test('the full view shows a cash part of zero, and only the names that are known', () => {
  // The account id has no name, so its row has no value and is filtered out; the zero survives
  // because it is already formatted as text.
  const row = { cash: 0, receiptAccountId: 'unknown', receiptCashDetailId: 'box' };
  const lines = headerFormRows(row, { accounts: {}, cashBoxes: { box: 'مرکزی' } }).filter(
    ({ value }) => value,
  );
  expect(lines).toEqual([
    { label: 'مبلغ نقد', value: '۰' },
    { label: 'صندوق', value: 'مرکزی' },
  ]);
});

test.each([
  [{ imageNames: ['', 'a', null], imageName: 'b' }, ['a']],
  [{ imageNames: [], imageName: 'b' }, ['b']],
  [{ imageNames: null }, []],
])('the own pictures of %j', (row, paths) => {
  expect(imagesOf(row)).toEqual(paths);
});

// The ids '7' and 7 mean the same instrument, and the later entry replaces the earlier one. A
// missing id must not pick up the pictures that have a null id.
test.each([
  ['7', ['receipt/r/7/later.jpg']],
  [8, []],
  [undefined, []],
])('attachments belong to the instrument %p by its id', (id, paths) => {
  const pictures = receiptPicturesOf([
    { instrumentId: '7', imageNames: ['earlier.jpg'] },
    { instrumentId: 7, imageNames: ['later.jpg'] },
    { instrumentId: null, imageNames: ['nobodys.jpg'] },
  ]);
  expect(attachedImagesOf('r', id, pictures)).toEqual(paths);
});

test('cash counts only with an amount, credit whatever its amount', () => {
  const [none, some] = [{ amountPrice: 0 }, { amountPrice: 5 }];
  expect(cashRows({ nesieh: none, cash: some, list: [{}, some] })).toEqual([some, some]);
  expect(hasAnyPayment({ cash: { cash: none }, credit: { list: [{ list: [] }] } })).toBe(false);
  expect(hasAnyPayment({ credit: { list: [{ list: [none] }] } })).toBe(true);
});
