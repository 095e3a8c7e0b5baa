/*
 * Pins down how the order details turn raw values into Persian text, above all where empty, zero
 * and false must stay distinct.
 */
import { cellText, summaryLines } from './rules';

// A ready text in `priceStr` wins over the number, and null falls back to it. Codes that look like
// dates keep their digits in order.
test.each([
  [{ price: 1200, priceStr: '1,200 ریال' }, '۱,۲۰۰ ریال'],
  [{ price: 1200, priceStr: null }, '۱٬۲۰۰'],
  [{ price: 0 }, '۰'],
  [{ price: false }, 'خیر'],
  [{ price: '' }, '—'],
  [{ price: '2101-10-05' }, '\u200f\u2066۲۱۰۱-۱۰-۰۵\u2069'],
  [{ price: '1109-13-010' }, '\u200f\u2066۱۱۰۹-۱۳-۰۱۰\u2069'],
])('the cell of %j', (item, text) => {
  expect(cellText(item, 'price')).toBe(text);
});

// The empty invoice number and the absent delivery flag drop out, while `isRejected: false` gives
// a visible line.
test('a summary distinguishes false from missing values', () => {
  const row = {
    orderHeaderId: 'o',
    isRejected: false,
    isOpen: false,
    daysInCurrentStateStr: '3 روز',
    invoiceNoStr: '',
  };
  expect(summaryLines(row).filter(({ value }) => value)).toEqual([
    { label: 'شماره طرف مقابل', value: '— ندارد —' },
    { label: 'مدت در وضعیت فعلی', value: '—' },
    { label: 'برگشتی', value: 'ندارد' },
  ]);
});
