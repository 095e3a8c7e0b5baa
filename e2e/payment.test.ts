/*
 * Takes sales from an open remainder to a finished invoice on the payment screen, by card, cheque,
 * cash and credit. Where a test uses `platform`, it loses, refuses or delays chosen answers, then
 * compares the remainder on the screen with the number of requests counted. The aim is that money
 * is recorded once and an invoice is finished once. Each disturbance is set up just before the
 * step it should hit, so moving a step changes what is tested.
 */
import { format } from 'date-fns-jalali';
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { sampleId } from '@/features/sampleBusiness/ids';

import type { ReportRequest } from '../src/features/sale/printing';
import { flow } from './support/flow';
import { choose, openFromMore } from './support/front';
import { attachToLastCheque, PROFORMA_PATH, typeCheque } from './support/payment';

/**
 * Method and path together form the key by which `platform` counts, holds, refuses or loses
 * requests.
 */
const ADD_CHEQUE = 'POST /api/fin/cheque';
const READ_HEADER = 'POST /api/orderPayment/faceToFace/createHeader';
const SAVE_CASH = 'PUT /api/fin/receipt';
const FINALIZE = 'PUT /api/sal/order/orderStateChange';
const REPORT = 'POST /api/user/report';
const PAYMENT = { as: 'seller', path: `${PROFORMA_PATH}/payment` } as const;

function remainderIs(page: Page, amount: string): Promise<void> {
  // The colon and the currency guard against partial matches: a bare «۰» would also be found at
  // the end of «۱۵۰٬۰۰۰٬۰۰۰».
  return page.getByTestId('payment-remainder').getByText(`: ${amount} ریال`).waitFor();
}

/**
 * Expects an open card draft. After a payment has been saved, `btn-pos-add` has to open the next
 * one first.
 */
async function payByCard(page: Page, amount: string, trackingNumber = '440012'): Promise<void> {
  await page.getByTestId('input-pos-amount').fill(amount);
  await page.getByTestId('input-pos-tracking').fill(trackingNumber);
  await page.getByTestId('pos-draft-save').click();
}

/**
 * The box holds a single amount, so a later call replaces the earlier cash instead of adding to
 * it.
 */
async function payInCash(page: Page, amount: string): Promise<void> {
  await page.getByTestId('input-cash-amount').fill(amount);
  await page.getByTestId('cash-box-save').click();
}

flow(
  'payment by card, two cheques and credit: a lost answer adds no third cheque, a double tap finishes once',
  PAYMENT,
  async ({ page, platform }) => {
    await choose(page, 'select-payment-term', /دوماهه/);
    // This is 40 percent of the total of 448,907,800. The card payment of 29,563,120 then leaves
    // exactly 150,000,000 for the cheques.
    await remainderIs(page, '۱۷۹٬۵۶۳٬۱۲۰');
    await payByCard(page, '29563120');
    await remainderIs(page, '۱۵۰٬۰۰۰٬۰۰۰');

    await page.getByTestId('payment-cheque-toggle').click();
    await typeCheque(page, '771001', '100000000');
    await page.getByTestId('cheque-draft-save').click();
    await page.getByText('ابتدا تصویر چکِ قبلی را پیوست کنید.').waitFor();
    await attachToLastCheque(page, 2);
    await page.getByTestId(/^cheque-.*-view-2$/).waitFor();

    await page.getByTestId('btn-cheque-add').click();
    // The amount stays empty on purpose: after a cheque of 100,000,000, the remaining 50,000,000
    // has to be filled in. The search for this cheque at the end checks that figure.
    await typeCheque(page, '771002', '');
    // The cheque is recorded although the page sees a failure. Saving again must recognise it: the
    // button is pressed three times for two cheques, and two requests are counted.
    await platform.loseAnswer(ADD_CHEQUE, { status: 504 });
    await page.getByTestId('cheque-draft-save').click();
    await page.getByTestId('cheque-draft-error').waitFor();
    await page.getByTestId('cheque-draft-save').click();
    await page.getByTestId('cheque-draft-save').waitFor({ state: 'detached' });
    await page.getByText('۲ مورد · ۱۵۰٬۰۰۰٬۰۰۰ ریال').waitFor();
    await remainderIs(page, '۰');
    assert.equal((await platform.requests(ADD_CHEQUE)).length, 2);
    await attachToLastCheque(page, 1);

    await page.getByTestId('seg-payment-share-credit').click();
    await page.getByRole('button', { name: 'ثبت بدون چک' }).click();
    // The rest is split into two parts of 30 percent, 134,672,340 each: 179,563,120 + 2 ×
    // 134,672,340 = 448,907,800. Each part is then recorded without a cheque.
    await remainderIs(page, '۱۳۴٬۶۷۲٬۳۴۰');
    await page.getByTestId('payment-credit-month-1-toggle').click();
    await page.getByRole('button', { name: 'ثبت بدون چک' }).click();

    await page.getByTestId('btn-payment-finalize').click();
    await page.getByTestId('finalize-send-mode-sms').click();
    await page.getByTestId('finalize-send-mobile').fill('+98 912 345 6789');
    // Both clicks run in one script call, so no waiting comes between them. Two Playwright clicks
    // would each wait for a button that can be used, and the second might never happen.
    await page
      .getByTestId('btn-finalize-vat')
      .evaluate((button: HTMLElement) => [button.click(), button.click()]);
    await page.getByTestId('screen-sale-payment').waitFor({ state: 'detached' });
    await page.waitForURL('**/create-invoice');
    assert.equal((await platform.requests(FINALIZE)).length, 1);
    const reports = await platform.requests(REPORT);
    // A single entry proves that the double tap also asked for one report only, and that the
    // number typed with +98 and spaces was sent in its local form.
    assert.deepEqual(
      reports.map(({ body }) => (body as ReportRequest).reportParams.mobile),
      ['09123456789'],
    );

    await openFromMore(page, 'searchCheques');
    await page.getByTestId('input-cheque-search').fill('۷۷۱۰۰۲');
    await page.getByTestId('cheque-count').getByText('۱ چک', { exact: true }).waitFor();
    await page.getByTestId('cheques-list-incoming').getByText('۵۰٬۰۰۰٬۰۰۰').waitFor();
  },
);

flow(
  'a payment that has arrived isn’t sent again, neither with a corrected number nor after a failed renewal',
  PAYMENT,
  async ({ page, platform }) => {
    const mendStart = await platform.refuse(READ_HEADER, 500);
    await page.reload();
    await page.getByTestId('payment-error').waitFor();
    await mendStart();
    // Reads that failed during the reload are subtracted below, so that choosing the term accounts
    // for exactly one more.
    const failedReads = (await platform.requests(READ_HEADER)).length;
    await choose(page, 'select-payment-term', /^نقدی$/);
    await remainderIs(page, '۴۴۸٬۹۰۷٬۸۰۰');
    assert.equal((await platform.requests(READ_HEADER)).length - failedReads, 1);

    // The payment arrives, but the page gets an error. The remainder shows that it counts:
    // 448,907,800 − 8,907,800 = 440,000,000. Sending it again with another tracking number must
    // therefore end in a message, not in a second payment.
    await platform.loseAnswer('POST /api/fin/posPayment', { status: 504 });
    await payByCard(page, '8907800');
    await page.getByTestId('pos-draft-error').waitFor();
    await remainderIs(page, '۴۴۰٬۰۰۰٬۰۰۰');
    await payByCard(page, '8907800', '440013');
    await page.getByText(/پیش‌تر با مقادیر قبلی انجام شده/).waitFor();

    await page.getByTestId('pos-draft-discard').click();
    await page.getByTestId('btn-pos-add').click();
    await payByCard(page, '20000000', '440013');
    await page.getByTestId('btn-pos-add').click();
    // The refusal starts when the next draft is already open, so it hits the reading that follows
    // the payment, not the payment itself. The page is then unaware of payment 440014 when the
    // same one is typed again.
    const mend = await platform.refuse(READ_HEADER, 500);
    await payByCard(page, '20000000', '440014');
    await page.getByTestId('btn-pos-add').click();
    await mend();
    await payByCard(page, '20000000', '440014');
    await page.getByText('این پرداخت پیش‌تر ثبت شده است.').waitFor();
    // Two payments of 20,000,000 count: 440,000,000 − 40,000,000. A repeated third would show
    // 380,000,000.
    await remainderIs(page, '۴۰۰٬۰۰۰٬۰۰۰');

    // The server refuses another payment term if payments are recorded: the old one shows again.
    await choose(page, 'select-payment-term', /دوماهه/);
    await page.getByText(/ابتدا همهٔ پرداخت‌ها را حذف کنید/).waitFor();
    // Waiting for an enabled button makes sure that the refused change is over before everything
    // is removed.
    await page.getByRole('button', { name: 'روش پرداخت: نقدی', disabled: false }).waitFor();

    await page.getByTestId('btn-payment-remove-all').click();
    await page.getByTestId('sheet-remove-all-payments-confirm').click();
    await page.getByRole('button', { name: 'روش پرداخت: انتخاب روش پرداخت', disabled: false }).waitFor();
    await page.getByTestId('payment-remainder').waitFor({ state: 'detached' });
  },
);

flow(
  'an agreed delay disappears once all is paid; a sale isn’t finished with old figures, nor twice',
  PAYMENT,
  async ({ page, platform }) => {
    await choose(page, 'select-payment-term', /^نقدی$/);
    await page.getByTestId('input-nesieh-date').click();
    // The day's test id holds a Jalali date, hence `format` from date-fns-jalali: the same pattern
    // in date-fns would give a Gregorian year.
    await page.getByTestId(`input-nesieh-date-calendar-day-${format(new Date(), 'yyyy-MM-dd')}`).click();
    await page.getByTestId('input-nesieh-date-confirm').click();
    await page.getByTestId('btn-nesieh-save').click();
    await remainderIs(page, '۰');

    const releaseCash = await platform.hold(SAVE_CASH, 1);
    // Listening starts before the click, as the request could otherwise leave unnoticed. Reading
    // is refused only once the save is on its way, so the cash is recorded but the figures on the
    // screen can't be renewed.
    const saving = page.waitForRequest(/\/fin\/receipt/);
    await payInCash(page, '448907800');
    await saving;
    const mend = await platform.refuse(READ_HEADER, 500);
    await releaseCash();
    await page.getByTestId('outdated').waitFor();
    assert.ok(await page.getByTestId('btn-payment-finalize').isDisabled());
    await mend();
    await page.getByTestId('btn-read-again').click();
    await page.getByTestId('btn-nesieh-save').waitFor();

    // The sheet opens while a smaller cash amount is still being saved.
    const release = await platform.hold(SAVE_CASH);
    await payInCash(page, '1000');
    await page.getByTestId('btn-payment-finalize').click();
    await page.getByTestId('btn-finalize-novat').click();
    // The sheet was confirmed with the full amount in view, but 1,000 is what gets saved.
    // Finishing must stop with an error, and the full amount is paid again before the next try.
    await release();
    await page.getByTestId('finalize-error').waitFor();
    await page.getByTestId('sheet-finalize-close').click();
    await payInCash(page, '448907800');

    // The invoice is finished although its answer is lost, and the report fails as well. The
    // second try must go straight to the report, and leave the screen even though that fails.
    await platform.loseAnswer(FINALIZE, { status: 504 });
    await platform.refuse(REPORT, 503);
    await page.getByTestId('btn-payment-finalize').click();
    await page.getByTestId('btn-finalize-novat').click();
    await page.getByTestId('finalize-error').waitFor();
    await page.getByTestId('sheet-finalize-close').click();
    await page.getByText(/^فاکتور نهایی شده است/).waitFor();
    await page.getByTestId('btn-payment-finalize').click();
    await page.getByTestId('btn-finalize-novat').click();
    await page.getByText(/^چاپ و ارسال پیامک انجام نشد/).waitFor();
    await page.getByTestId('screen-sale-payment').waitFor({ state: 'detached' });
    // Finishing is confirmed three times in this test, but one request is counted: neither the try
    // with old figures nor the repeated one adds another.
    assert.equal((await platform.requests(FINALIZE)).length, 1);
    assert.deepEqual(
      (await platform.bodies<ReportRequest>(REPORT)).map(body => [
        body.reportName,
        body.reportParams.withVat,
      ]),
      [['sal_final_invoiceWithoutVat', false]],
    );
  },
);

flow(
  'cash that a colleague has recorded meanwhile is shown, not replaced',
  PAYMENT,
  async ({ page, platform, openPage }) => {
    await choose(page, 'select-payment-term', /^نقدی$/);
    await remainderIs(page, '۴۴۸٬۹۰۷٬۸۰۰');
    // Opened before any cash is recorded, so `page` keeps showing the full remainder while the
    // colleague pays.
    const colleague = await openPage(PAYMENT);
    await payInCash(colleague, '5000000');
    await remainderIs(colleague, '۴۴۳٬۹۰۷٬۸۰۰');
    await payInCash(page, '6000000');
    await page.getByTestId('cash-box-error').waitFor();
    // 448,907,800 − 5,000,000: the colleague's cash stands. Replacing it would show 442,907,800,
    // and the single counted save is the colleague's.
    await remainderIs(page, '۴۴۳٬۹۰۷٬۸۰۰');
    assert.equal((await platform.requests(SAVE_CASH)).length, 1);
  },
);

flow(
  'a service is sold from its list, and going back never opens the finished invoice',
  { as: 'seller', path: '/create-service-invoice' },
  async ({ page }) => {
    await page
      .getByTestId(new RegExp(sampleId('order', 9_002)))
      .first()
      .click();
    await page.getByTestId('sale-invoice-totals').click();
    await page.getByTestId('btn-sale-confirm-service').click();
    await page.getByTestId('btn-sale-payment').click();
    await choose(page, 'select-payment-term', /نقدی$/);
    // No amount is typed. Entering and leaving the field has to be enough for a cash amount that
    // lets the invoice be finished.
    await page.getByTestId('input-cash-amount').click();
    await page.getByTestId('input-cash-amount').blur();
    await page.getByTestId('cash-box-save').click();
    await page.getByTestId('btn-payment-finalize').click();
    await page.getByTestId('finalize-send-mode-sms').click();
    await page.getByTestId('btn-finalize-vat').click();

    // Detached, not merely hidden: an invoice screen left underneath could be reached by going
    // back.
    await page.getByTestId('screen-sale-invoice').waitFor({ state: 'detached' });
    await page.getByTestId('btn-sale-start').waitFor();
    assert.equal(await page.getByTestId(new RegExp(sampleId('order', 9_002))).count(), 0);
  },
);
