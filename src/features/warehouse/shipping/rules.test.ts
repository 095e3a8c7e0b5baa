/*
 * Checks which sheet a row opens for printing and for shipping, how a recipient's number is
 * cleaned up, and how a time is added to a report's address.
 */
import {
  documentSheetOf,
  normalizeRecipientMobile,
  shouldShowMobileInput,
  transportSheetOf,
  uncachedAddress,
} from './rules';

// The last row has a return but no invoice: its receipt can be printed, yet it can't be shipped.
test.each([
  [{ orderHeaderId: 'o', invoiceNo: 7 }, 'invoicePrint', 'transport'],
  [{ orderHeaderId: 'o', invoiceNo: 0 }, 'noInvoice', 'noInvoice'],
  [{ orderHeaderReturnId: 'r' }, 'returnPrint', 'transport'],
  [{ orderHeaderId: 'o', orderHeaderReturnId: 'r' }, 'returnPrint', 'noInvoice'],
])('%j opens the sheet %s to print, and %s to ship', (fields, document, transport) => {
  const row = { requisitionHeaderId: 'a', ...fields };
  expect([documentSheetOf(row), transportSheetOf(row)]).toEqual([document, transport]);
});

// A leading 98 becomes 0 only when ten digits follow, so 98912111223, with nine, stays as it is
// and is asked for. The 13 digits of the third case are cut to 11. The fifth is well formed, but
// has the placeholder's prefix.
test.each([
  ['+98 912 111 2233', '09121112233', false],
  ['۰۰۹۸۹۱۲۱۱۱۲۲۳۳', '09121112233', false],
  ['0912111223399', '09121112233', false],
  ['98912111223', '98912111223', true],
  ['09210001234', '09210001234', true],
  ['', '', true],
])('the recipient %j is %j; asked for: %s', (stored, mobile, isAsked) => {
  expect(normalizeRecipientMobile(stored)).toBe(mobile);
  expect(shouldShowMobileInput(mobile)).toBe(isAsked);
});

test('a time in the address keeps a return receipt out of the cache', () => {
  expect(['https://x/r', 'https://x/r?a=1'].map(address => uncachedAddress(address, 5))).toEqual([
    'https://x/r?_=5',
    'https://x/r?a=1&_=5',
  ]);
});
