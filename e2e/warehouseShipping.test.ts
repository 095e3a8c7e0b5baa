/*
 * Follows goods from a sale to their receipt, through the seller's screens for collection,
 * shipping and receipt registration. The first flow is the whole journey: direct calls create a
 * sale, the page takes the payment, and the resulting request then passes from screen to screen,
 * so its steps can't change places. The other flows start from prepared requests and refuse, lose
 * or replace some answers. Messages and counts on the page mark the end of a step; the recorded
 * requests show whether something was sent twice or too early.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { toPersianDigits } from '@/core/format/digits';
import { ITEM_KINDS } from '@/core/server/itemKinds';
import { ORDER_STATE } from '@/core/server/orderStates';
import { customers } from '@/features/sampleBusiness/businesses';
import { goods } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { warehouses, warehousesOfCustomer } from '@/features/sampleBusiness/warehouses';

import { flow } from './support/flow';
import { choose, openFromMore, press } from './support/front';
import { makeRoomForTyping, scrollUntil } from './support/scroll';
import { MOVE, printedTitles, REPORT, SET_QTY, showcaseId, waitForValue } from './support/warehouse';

const SAVE_DESCRIPTION = 'PUT /api/sal/order';
const BUYER = customers.find(({ isActive }) => isActive)!;
/**
 * The first place is skipped: the goods go to the buyer's second warehouse, which the shipping
 * list has to name later.
 */
const [, DESTINATION] = warehousesOfCustomer(BUYER.shopId);
/**
 * Five of each are sold, so the minimum order must be below 5 and the stock ample. The flow counts
 * on exactly 45 matches; with fewer goods its row counts and its search for row 45 would fail.
 */
const SOLD = goods.filter(({ stock, minimumOrder }) => stock[0].qty > 100 && minimumOrder < 5).slice(0, 45);

/** Calls the sales service as the page's user. */
function callSales<Data>(page: Page, method: string, path: string, body?: object): Promise<Data> {
  // The callback runs inside the page and can't reach this module's variables, so all it needs is
  // passed as one plain object. Without a body, as for GET, JSON.stringify gives undefined and
  // fetch sends none.
  return page.evaluate(
    async call => {
      // The page must already be signed in, since the token is read from its storage.
      const { accessToken } = JSON.parse(localStorage.getItem('korva.auth.tokens') ?? '');
      const headers = { Authorization: `Bearer ${accessToken}`, 'Content-Type': 'application/json' };
      const response = await fetch(`http://localhost:8790/api/sal/${call.path}`, { ...call, headers });
      // The error text travels back through evaluate, so a failed call ends the flow with the
      // platform's own explanation.
      if (!response.ok) throw new Error(await response.text());
      return (await response.json()).data;
    },
    { method, path, body: JSON.stringify(body) },
  );
}

/** Makes a proforma with five each of 45 goods. Direct calls save the time of typing them in. */
async function offerLargeSale(page: Page): Promise<string> {
  const {
    list: [{ orderHeaderId }],
  } = await callSales<{ list: { orderHeaderId: string }[] }>(page, 'POST', 'order', {
    ownerNetworkId: BUYER.shopNetworkId,
    warehouseId: DESTINATION.warehouseId,
    category: ITEM_KINDS.goods.orderCategoryId,
  });
  // One call at a time keeps the rows in the order of SOLD: the flow later expects SOLD[0] in the
  // first row and the last good at the end.
  for (const { ownerMarketSourceBaseItemId } of SOLD) {
    await callSales(page, 'POST', `order/${orderHeaderId}`, { ownerMarketSourceBaseItemId, orderQty: 5 });
  }
  // A single range, rows 1 to 45, takes all the goods from one warehouse.
  const assignmentRows = [
    { warehouseId: warehouses[0].warehouseId, fromRowNumber: 1, toRowNumber: SOLD.length },
  ];
  await callSales(page, 'POST', 'assignment/multilist', { orderHeaderId, assignmentRows });
  await callSales(page, 'PUT', 'order/orderStateChange', {
    orderHeaderId,
    stateForward: true,
    IsPreOrder: true,
  });
  return orderHeaderId;
}

/**
 * Expects the sale to be open in the page. It scrolls to the last good before opening the totals,
 * pays the whole amount in cash and finalizes the sale.
 */
async function payCashAndFinalize(page: Page): Promise<void> {
  const lines = page.getByTestId('sale-lines');
  await scrollUntil(lines, lines.getByText(SOLD[SOLD.length - 1].name));
  await press(page, 'sale-invoice-totals');
  await press(page, 'btn-sale-payment');
  await choose(page, 'select-payment-term');
  // If the amount is left empty, the app enters the whole remainder.
  await press(page, 'input-cash-amount');
  await choose(page, 'select-cash-box');
  await press(page, 'cash-box-save');
  await press(page, 'btn-payment-finalize');
  await press(page, 'btn-finalize-confirm');
  // The caller moves to another screen next, so finalizing has to be over by now.
  await page.getByTestId('sheet-finalize').waitFor({ state: 'detached' });
}

flow(
  'a sale is collected, shipped and received, although two of its 45 goods lack one piece',
  { as: 'seller', path: '/more' },
  async ({ page, platform }) => {
    const orderHeaderId = await offerLargeSale(page);
    await page.goto(new URL(`/create-invoice/${orderHeaderId}`, page.url()).href);
    await payCashAndFinalize(page);

    // The finalized sale adds a 41st request to the 40 waiting ones. Its id is derived from the
    // number it is expected to get, 712.
    const id = sampleId('requisition', 712);
    await openFromMore(page, 'readyForCollection');
    await page.getByText('۴۱ درخواست در انتظار جمع‌آوری').waitFor();
    await press(page, `collection-${id}-more`);
    await press(page, 'sheet-collection-actions-accept');
    await press(page, 'sheet-collection-accept-confirm');
    await page.getByText('۴۰ درخواست در انتظار جمع‌آوری').waitFor();

    await openFromMore(page, 'billOfLading');
    await page.getByTestId(`shipping-${id}`).getByText(DESTINATION.warehouseName).waitFor();
    await press(page, `shipping-${id}-more`);
    await press(page, 'sheet-shipping-actions-transport');
    // Sent without a bill number first, to see that the sheet asks for one and stays open.
    await press(page, 'sheet-transport-submit');
    await page.getByText('شماره بارنامه را وارد کنید').waitFor();
    await page.getByTestId('sheet-transport-bill').fill('۹۰۰۱');
    // Typed with Persian digits and separators; the last move has to carry it as the number
    // 1500000.
    await page.getByTestId('sheet-transport-cost').fill('۱٬۵۰۰٬۰۰۰');
    await press(page, 'sheet-transport-submit');
    await page.getByTestId(`shipping-${id}`).getByText('۹۰۰۱', { exact: true }).waitFor();

    await openFromMore(page, 'receiptRegistration');
    // The bill was entered as ۹۰۰۱ and has to be found with Latin digits too.
    await page.getByTestId('input-receipt-bill').fill('9001');
    await press(page, 'btn-receipt-bill-search');
    await page.getByText('کالاهای بارنامه (۴۵)').waitFor();
    await press(page, 'btn-receipt-temporary');
    await press(page, 'sheet-receipt-temporary-confirm');
    await page.getByText('رسید موقت ثبت شد.').waitFor();
    await press(page, 'receipt-tabs-permanent');
    await page.getByText('۴ بارنامه در انتظار رسید دائم').waitFor();
    await makeRoomForTyping(page);
    await press(page, `permanent-${id}`);

    // A quantity that is corrected during a search also shows in the whole list, which was loaded before.
    const qty = page.getByTestId(/^permanent-item-.*-qty$/);
    const search = page.getByTestId('input-permanent-items-search');
    await page.getByText('کالاهای بارنامه: ۴۵ ردیف').waitFor();
    await search.fill(SOLD[0].partNumber);
    await page.getByText('کالاهای بارنامه: ۱ ردیف').waitFor();
    await qty.fill('4');
    await search.fill('');
    await page.getByText('کالاهای بارنامه: ۴۵ ردیف').waitFor();
    await waitForValue(qty.first(), '۴');
    // After a reload the 4 can come only from what was saved, not from the page's memory.
    await page.reload();
    await waitForValue(qty.first(), '۴');

    const list = page.getByTestId('permanent-items');
    // The list grows by 20 rows at a time. Rows 20 and 40 are the last ones before the button,
    // whose label tells how many of the 45 are loaded.
    for (const loaded of [20, 40]) {
      await scrollUntil(list, page.getByTestId(new RegExp(`-00${loaded}-.*-qty$`)));
      await page.getByRole('button', { name: toPersianDigits(`نمایش بیشتر (${loaded} از 45)`) }).click();
    }
    // Row 45 exists only after both rounds above. One press takes it from 5 to 4, which makes it
    // the second good that lacks a piece.
    const lastLess = page.getByTestId(/-0045-.*-qty-minus$/);
    await scrollUntil(list, lastLess);
    await lastLess.click();
    await press(page, 'btn-permanent-receipt');
    await press(page, 'sheet-permanent-receipt-submit');
    await page.getByText('رسید دائم ثبت شد.').waitFor();
    await page.getByTestId('screen-receipt-registration').waitFor();

    // One save for the first row and one for the last; searching, reloading and loading more rows
    // must not add others.
    assert.deepEqual(
      (await platform.bodies<{ qty: number }>(SET_QTY)).map(body => body.qty),
      [4, 4],
    );
    // Earlier steps moved the same request as well, so the last body is the one of the permanent
    // receipt. It repeats the transport cost that was entered with the bill.
    assert.deepEqual((await platform.bodies(MOVE)).at(-1), {
      requisitionHeaderId: id,
      description: '',
      transportationCost: 1_500_000,
      stateForward: true,
    });
    // The receipt was made on the warehouse side; asking the sales service shows that the order
    // has followed.
    const order = await callSales<{ orderState: string }>(
      page,
      'GET',
      `order/orderHeaderId/${orderHeaderId}`,
    );
    assert.equal(order.orderState, ORDER_STATE.goodsReceived);
    await openFromMore(page, 'billOfLading');
    await page.getByText('۳ درخواست', { exact: true }).waitFor();
    await press(page, 'shipping-tabs-history');
    await page.getByTestId('shipping-list-history').getByTestId(`shipping-${id}`).waitFor();
  },
);

flow(
  'an invoice can be printed once it is issued, and its new description is saved first',
  { as: 'seller', path: '/warehouse/bill-of-lading' },
  async ({ page, platform }) => {
    await press(page, `shipping-${showcaseId(704)}-more`);
    await press(page, 'sheet-shipping-actions-transport');
    // Request 704 has no invoice yet, so a notice comes instead of the transport sheet.
    await press(page, 'btn-no-invoice-ok');

    await press(page, `shipping-${showcaseId(705)}`);
    await press(page, 'btn-shipping-document');
    await page.getByTestId('input-invoice-print-description').fill('تحویل درب انبار');
    // The refusal applies to one save, so that the next press can get past it.
    await platform.refuse(SAVE_DESCRIPTION, 422, 'توضیحات ثبت نشد.', 1);
    await press(page, 'btn-invoice-print-vat');
    await page.getByText('توضیحات ثبت نشد.').waitFor();
    // As the description wasn't saved, no report may have been asked for.
    assert.deepEqual(await platform.bodies(REPORT), []);

    // This time the description is saved and the report itself fails.
    await platform.refuse(REPORT, 422, 'چاپگر در دسترس نیست.', 1);
    await press(page, 'btn-invoice-print-vat');
    await page.getByText('چاپگر در دسترس نیست.').waitFor();
    const [title] = await printedTitles(page, page.getByTestId('btn-invoice-print-novat'));
    assert.match(title, /^فاکتور IN-/);

    const reports = await platform.bodies<{ reportName: string; reportParams: { idempotencyKey: string } }>(
      REPORT,
    );
    assert.deepEqual(
      reports.map(report => report.reportName),
      ['sal_final_invoice', 'sal_final_invoiceWithoutVat'],
    );
    // These are two different documents; with a shared key the second could be taken for a repeat
    // of the first.
    assert.notEqual(reports[0].reportParams.idempotencyKey, reports[1].reportParams.idempotencyKey);
    // Three presses, two saves: the first was refused, the second succeeded, and the third found
    // the description unchanged.
    assert.equal((await platform.bodies(SAVE_DESCRIPTION)).length, 2);
  },
);

flow(
  'a bill that only the search has found can be opened, and initial stock can be cancelled',
  { as: 'seller', path: '/warehouse/receipt-registration' },
  async ({ page, platform }) => {
    // The list is answered once as empty, so bill 711 can be reached only through the search.
    await platform.answerWith('GET /api/inv/requisition/bol/bol', [], 1);
    await press(page, 'receipt-tabs-permanent');
    await page.getByTestId('permanent-empty').waitFor();
    await page.getByTestId('input-permanent-search').fill(toPersianDigits(goods[10].partNumber));
    await press(page, `permanent-${showcaseId(711)}`);
    await press(page, 'btn-permanent-cancel');
    await press(page, 'sheet-permanent-cancel-confirm');
    await page.getByText('رسید لغو شد.').waitFor();
    await page.getByText('۱ بارنامه در انتظار رسید دائم').waitFor();
  },
);

flow(
  'a receipt is registered once, with the counted quantities, although answers get lost',
  { as: 'seller', path: `/warehouse/receipt-registration/${showcaseId(710)}` },
  async ({ page, platform }) => {
    // The first save of the counted quantity fails, which leaves it to be sent again later.
    await platform.refuse(SET_QTY, 503, undefined, 1);
    await page
      .getByTestId(/-qty-minus$/)
      .first()
      .click();
    // A search without results hides the row with the unsaved quantity. Registering must send it
    // all the same.
    await page.getByTestId('input-permanent-items-search').fill('no such item');
    await page.getByTestId('permanent-items-empty').waitFor();
    await press(page, 'btn-permanent-receipt');
    await platform.loseAnswer(MOVE, { status: 503 });
    await press(page, 'sheet-permanent-receipt-submit');
    await page.getByTestId('sheet-permanent-receipt-error').waitFor();
    // A changed cost must not turn the retry into a new receipt, as the first one was registered
    // and only its answer was lost.
    await page.getByTestId('sheet-permanent-receipt-cost').fill('5000');
    await press(page, 'sheet-permanent-receipt-submit');
    await page.getByText('این مورد دیگر در این فهرست نیست.').waitFor();
    assert.equal((await platform.bodies(MOVE)).length, 1);
    const [first, second] = await platform.bodies(SET_QTY);
    // The second save repeats the refused one unchanged, so the counted quantity isn't lowered
    // twice.
    assert.deepEqual(first, second);
  },
);

flow(
  'a bill that two storekeepers have open moves on by one step, not two',
  { as: 'seller', path: '/warehouse/receipt-registration' },
  async ({ page, platform, openPage }) => {
    const colleague = await openPage({ as: 'seller', path: '/warehouse/receipt-registration' });
    // The rows needn't repeat the number of their bill.
    const bill = { requisitionHeaderId: showcaseId(708) };
    // The prepared answer serves two searches, one for each page.
    await platform.answerWith('GET /api/inv/requisition/bol/48155', [bill], 2);
    // Both pages open the confirmation before either confirms, so the slower one acts on a bill
    // that has meanwhile moved on.
    for (const phone of [page, colleague]) {
      await phone.getByTestId('input-receipt-bill').fill('48155');
      await press(phone, 'btn-receipt-bill-search');
      await press(phone, 'btn-receipt-temporary');
    }
    await press(colleague, 'sheet-receipt-temporary-confirm');
    await colleague.getByText('رسید موقت ثبت شد.').waitFor();
    await press(page, 'sheet-receipt-temporary-confirm');
    await page.getByText('این مورد دیگر در این فهرست نیست.').waitFor();
    // The two pages together have sent one move; the second confirmation ended in the message.
    assert.equal((await platform.bodies(MOVE)).length, 1);
  },
);
