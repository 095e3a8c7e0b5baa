/*
 * Checks the fallbacks of the proforma texts on a row with most fields left out.
 */
import { proformaTexts, summaryRows } from './rules';

test('a missing value is replaced by another field, zero or a dash', () => {
  const row = {
    orderHeaderId: '1',
    poNo: 1042,
    sellerBusinessName: '',
    ownerBusinessName: 'یدک‌گستر',
    totalNetAssignmentAmt: 1_250_000,
    warehouseAddress: 'پلاک ۴',
  };
  expect(summaryRows(row).map(({ value }) => value)).toEqual([
    'یدک‌گستر',
    '—',
    '۰',
    '۰ ریال',
    '۰ ریال',
    '۰ ریال',
    '۱٬۲۵۰٬۰۰۰ ریال',
    'پلاک ۴',
  ]);
  // A payable amount of zero is a real value and must not fall back to the 1,250,000 beside it.
  expect(proformaTexts({ ...row, totalNetAssignmentPayableAmt: 0 }).payable).toBe('۰ ریال');
});
