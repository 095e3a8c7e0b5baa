/*
 * Checks the sale rules and the report parameters as pure functions, without rendering or a
 * server. Tables cover the cases that differ in state, order type or search text, and single tests
 * cover what the request bodies contain or leave out.
 */
import { ORDER_STATE } from '@/core/server/orderStates';

import { finalReportParams, proformaReportParams } from './printing';
import type { OrderSummaryRow } from './records';
import { canChangeCustomer, issueProformaBody, matchesSearch, saleRules } from './rules';

const { draft, proforma, invoice, purchaseRequest } = ORDER_STATE;
/**
 * Makes the summary of a pull order, so that the cases differ only in how far its supply has come.
 */
const pull = (pullProcurementStatus: string) => ({
  orderHeaderId: '1',
  orderOriginType: 'Pull',
  pullProcurementStatus,
});

// The columns are the title, the order state, the summary, the number of lines and the flags that
// must hold. The flags are compared as an ordered list, so they have to follow the order of the
// keys that `saleRules` returns.
test.each<[string, string | null, OrderSummaryRow | null, number, string[]]>([
  ['no header yet', null, null, 3, ['editable']],
  ['an empty draft', draft, null, 0, ['isDraft', 'editable']],
  ['a draft', draft, null, 1, ['isDraft', 'editable', 'canIssueProforma']],
  ['a pull order that waits', draft, pull('Pending'), 1, ['isDraft', 'editable', 'isPullOrder']],
  [
    'a pull order supplied in part',
    draft,
    pull('FinalizedPartial'),
    1,
    ['isDraft', 'editable', 'isPullOrder', 'canIssueProforma'],
  ],
  ['an empty proforma', proforma, null, 0, ['isProforma', 'canReturnToDraft', 'itemsLocked']],
  ['a proforma', proforma, null, 1, ['isProforma', 'canPay', 'canReturnToDraft', 'itemsLocked']],
  ['a finished invoice', invoice, null, 1, []],
])('the rules for %s', (_, orderState, summary, lineCount, flags) => {
  // A null state stands for a header that hasn't loaded, which is passed as undefined, not as a
  // header with an empty state.
  const rules = saleRules(orderState ? { orderState } : undefined, summary, lineCount);
  expect(Object.entries(rules).flatMap(([flag, holds]) => (holds ? flag : []))).toEqual(flags);
});

// The upper-case state shows that case is ignored. The last row has a state that allows the
// change, so only its order type blocks it.
test.each([
  [2, purchaseRequest.toUpperCase(), true],
  [2, proforma, false],
  [2, null, false],
  [1, draft, false],
])('the customer of type %s in state %s can be changed: %s', (orderType, state, can) => {
  expect(canChangeCustomer(orderType, state)).toBe(can);
});

// A blank query finds everything. The number 14061 is found by 1406 in both Persian and Arabic
// digits, and ` po-10 ` finds `PO-1024` despite its spaces and lower case.
test.each([
  ['  ', true],
  ['۱۴۰۶', true],
  ['١٤٠٦', true],
  [' po-10 ', true],
  ['یدکی 110', true],
  ['null', false],
])('the search "%s" finds the row: %s', (query, isFound) => {
  const row = { orderHeaderId: '1', poNo: 14061, ownerBusinessName: 'یدکی ۱۱۰', purchaseNo: 'PO-1024' };
  expect(matchesSearch(row, query)).toBe(isFound);
});

// Compared as JSON because `JSON.stringify` drops undefined fields but keeps null ones, so a null
// state must have become undefined.
test('a proforma without a known state leaves the state out, and sends no null', () => {
  expect(
    JSON.stringify(issueProformaBody('1', 24, { orderHeaderId: '1', orderStateId: null })),
  ).not.toContain('currentState');
});

// The printed proforma is compared as a whole, which shows that the tax and the mobile number are
// left out. The other two check only the named fields, and just the prefix of the key.
test('only a texted proforma has a key, and always upright paper; a final invoice always has a key', () => {
  expect(proformaReportParams('1', 'a5l', true, 'print', '0912')).toEqual({
    orderHeaderId: '1',
    pageSize: 'a5l',
  });
  expect(proformaReportParams('1', 'a5l', true, 'sms', '0912')).toMatchObject({
    pageSize: 'a4p',
    idempotencyKey: expect.stringMatching(/^proforma-ui:/),
  });
  expect(finalReportParams('1', 'a5l', false, 'print', '')).toMatchObject({
    pageSize: 'a5l',
    idempotencyKey: expect.stringMatching(/^invoice-ui:/),
  });
});
