/*
 * Takes invoices through their life in a browser: registering a buyer, adding and allocating
 * lines, prices and discounts, the proforma, confirmation and deletion. Most flows disturb the
 * platform on purpose, by refusing a request, losing its answer or holding it back, and then
 * compare the screen with the list of requests that were sent. A lost answer differs from a
 * refusal: the platform has carried out the request, so sending it again would do the work twice.
 * The small helpers type into the front screen and create an empty invoice.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { sampleId } from '@/features/sampleBusiness/ids';

import { flow } from './support/flow';
import { choose, goBackFrom, inFront, openFromMore, press, says } from './support/front';

const CREATE_BUYER = 'POST /api/shop/buyer';
const CREATE_INVOICE = 'POST /api/sal/order';
const ADD_LINE = 'POST /api/sal/order/*';
const CHANGE_LINE = 'PUT /api/sal/order/orderDetail';
const ASSIGN = 'POST /api/sal/assignment';
const CHANGE_STATE = 'PUT /api/sal/order/orderStateChange';
const REPORT = 'POST /api/user/report';
const HEADER = 'GET /api/sal/order/orderHeaderId/*';
const SUMMARY = 'GET /api/sal/order/orderConfirmdList/*';
const LINES = 'GET /api/sal/order/orderHeaderListSummery/*';

const LONG_INVOICE = `/create-invoice/${sampleId('order', 9_001)}`;
const SERVICE_INVOICE = `/create-service-invoice/${sampleId('order', 9_002)}`;
/**
 * Without an order's id, this address opens the screen where a sale is started or an existing one
 * is picked. The constant keeps 'seller' a literal type instead of a plain string.
 */
const TAB = { as: 'seller', path: '/create-invoice' } as const;

async function type(page: Page, testID: string | RegExp, text: string): Promise<void> {
  // fill leaves the focus in the field, and several fields save when they lose it, so the blur is
  // part of typing here. Flows that need a value typed but not yet left call fill on its own.
  await inFront(page, testID).fill(text);
  await inFront(page, testID).blur();
}

/** Creates an empty invoice, and waits for its editor. */
async function sellToFirstBuyer(page: Page): Promise<void> {
  await press(page, 'btn-sale-start');
  await press(page, 'select-new-sale-buyer');
  await press(page, /^buyer-option-/);
  await press(page, 'btn-new-sale-submit');
  await inFront(page, 'sale-lines-empty').waitFor();
}

flow(
  'a new buyer on a bad network is registered once, gets one invoice, and is known from then on',
  TAB,
  async ({ page, platform }) => {
    await press(page, 'btn-sale-start');
    await press(page, 'btn-new-customer');
    await type(page, 'input-new-sale-nationalCode', '۰۰۱ ۲۳۴ ۵۶۷۸');
    await type(page, 'input-new-sale-firstName', ' بهنام ');
    await type(page, 'input-new-sale-lastName', 'گودرزی');
    await type(page, 'input-new-sale-mobileNumber', '+۹۸ ۹۳۵ ۱۱۱ ۲۲۳۳');
    await type(page, 'input-new-sale-address', 'کرج');
    await choose(page, 'select-new-sale-province');
    await choose(page, 'select-new-sale-city');

    // First the registration's answer gets lost, then the invoice's.
    await platform.loseAnswer(CREATE_BUYER, { status: 502 });
    await platform.loseAnswer(CREATE_INVOICE, { status: 503 });
    // Three presses are needed. The first registers the buyer but shows an error, the second goes
    // on to create the invoice and shows another, and the third opens that invoice. The platform
    // has to end up with one request of each kind.
    await press(page, 'btn-new-sale-submit');
    await says(inFront(page, 'new-sale-error'), 'مشکلی پیش آمد');
    await press(page, 'btn-new-sale-submit');
    await says(inFront(page, 'new-sale-error'), 'در دسترس نیست');
    await press(page, 'btn-new-sale-submit');
    await says(inFront(page, 'sale-invoice-customer-title'), 'گودرزی');
    // The number was typed with a country code, spaces and Persian digits. It has to go out in
    // Latin digits without spaces, with a 0 in place of +98.
    assert.deepEqual(
      (await platform.bodies(CREATE_BUYER)).map(body => body.mobileNumber),
      ['09351112233'],
    );
    assert.equal((await platform.bodies(CREATE_INVOICE)).length, 1);

    // Takes the first run of Persian digits in the header as the invoice's number. A header
    // without such digits makes exec return null, and the destructuring throws.
    const [number] = /[۰-۹]+/.exec(await page.getByTestId('header-sale-invoice').innerText())!;
    await goBackFrom(page, 'header-sale-invoice');
    assert.equal(await page.getByTestId('screen-sale').count(), 1);
    for (const query of [number, 'گودرزی']) {
      await type(page, 'input-sale-search', query);
      await page.getByText(/^۱ فاکتور از/).waitFor();
    }

    // A walk-in sale with the mobile number registered above has to lead to the known buyer. The
    // form is filled in again but no second invoice is created, so the count stays at one.
    await press(page, 'btn-sale-start');
    await press(page, 'seg-sale-type-walkIn');
    await type(page, 'input-new-sale-walkInName', 'ناشناس');
    await type(page, 'input-new-sale-mobileNumber', '09351112233');
    await press(page, 'btn-new-sale-submit');
    await press(page, 'btn-walk-in-as-fixed');
    await says(inFront(page, 'new-sale-buyer-summary'), 'گودرزی');
    assert.equal((await platform.bodies(CREATE_INVOICE)).length, 1);
  },
);

flow(
  'a sale whose answers get lost has the right totals, becomes a proforma and then a draft again',
  TAB,
  async ({ page, platform }) => {
    await sellToFirstBuyer(page);
    await press(page, 'btn-sale-add-line');
    await type(page, 'input-add-line-search', 'BPF-۲۰۶');
    await press(page, /^add-line-item-/);
    await platform.loseAnswer(ADD_LINE, { status: 502 });
    // The first quantity has arrived. Another one is neither added to it nor saved instead.
    for (const [qty, told] of [
      ['4', 'معلوم نیست'],
      ['5', 'با مقادیر قبلی'],
    ]) {
      await inFront(page, 'input-add-line-qty').fill(qty);
      await press(page, 'btn-add-line-submit');
      await says(inFront(page, 'add-line-failure'), told);
    }
    // Repeating the quantity that was already sent, 4, settles the doubt and leads on to the
    // allocation. In spite of three presses on the button, the platform is to list one added line,
    // which is checked once the sheet is closed.
    await inFront(page, 'input-add-line-qty').fill('4');
    await press(page, 'btn-add-line-submit');

    // The line has only four, so the server allocates four. Then a refusal changes nothing.
    const stepper = `stepper-${sampleId('warehouse', 2)}`;
    await type(page, `${stepper}-input`, '5');
    await page.getByText('تعداد تخصیص مورد قبول سیستم نمی‌باشد.').waitFor();
    await says(inFront(page, 'allocation-total'), '4');
    await platform.refuse(ASSIGN, 422, 'انبار بسته است.', 1);
    await press(page, `${stepper}-minus`);
    await page.getByText('انبار بسته است.').waitFor();
    await says(inFront(page, 'allocation-total'), '4');
    // This reduction from 4 to 3 does reach the platform although its answer is lost. The line has
    // to show 3 of 4 after the sheet is closed.
    await platform.loseAnswer(ASSIGN, { status: 502 });
    await press(page, `${stepper}-minus`);
    await press(page, 'btn-allocation-close');
    await says(inFront(page, /^btn-line-allocate-/), 'تخصیص 3 از 4');
    assert.equal((await platform.bodies(ADD_LINE)).length, 1);

    // The percentage is typed while the new price is still being saved, and applies to that price.
    const release = await platform.hold(CHANGE_LINE, 1);
    await type(page, /^input-line-price-/, '1000001');
    await type(page, /^input-line-discount-/, '۱۲/۵');
    await release();
    await says(inFront(page, /^sale-line-/), '2,625,003');
    await press(page, 'sale-invoice-totals');
    // A tenth is added to the lines' total: 2,625,003 + 262,500 gives 2,887,503. With the 10
    // percent header discount below, 2,625,003 − 262,500 is 2,362,503, and a tenth of that,
    // 236,250, brings it to 2,598,753.
    await says(inFront(page, 'sale-invoice-payable'), '2,887,503');
    await platform.loseAnswer('PUT /api/sal/order/orderUpdateBySeller', { status: 502 });
    await inFront(page, 'input-header-discount').fill('10');
    await press(page, 'btn-header-discount-save');
    await says(inFront(page, 'sale-invoice-payable'), '2,598,753');

    // A discount that was typed but not saved doesn't count for the proforma.
    await inFront(page, 'input-header-discount').fill('15');
    await press(page, 'btn-sale-proforma');
    await says(inFront(page, 'sheet-proforma'), '2,598,753');
    await press(page, 'proforma-send-mode-sms');
    // The change of state arrives, but its answer is lost. The second press has to carry on with
    // the report without changing the state again: in the end there is one forward change, one
    // back, and one report.
    await platform.loseAnswer(CHANGE_STATE, { status: 502 });
    await press(page, 'btn-proforma-print-novat');
    await inFront(page, 'proforma-error').waitFor();
    await press(page, 'btn-proforma-print-novat');
    await page.getByText('درخواست ارسال پیامک ثبت شد.').waitFor();
    assert.deepEqual(
      (await platform.bodies(REPORT)).map(body => body.reportName),
      ['sal_draft_invoiceWithoutVat'],
    );
    // The message above has been waited for, so the proforma is in place and its line fields must
    // be gone. The header shows the saved 10, not the 15 that was typed.
    assert.equal(await page.getByTestId(/^input-line-/).count(), 0);
    assert.equal(await inFront(page, 'input-header-discount').inputValue(), '۱۰');

    await press(page, 'btn-sale-return-to-draft');
    await inFront(page, /^input-line-qty-/).waitFor();
    assert.deepEqual(
      (await platform.bodies(CHANGE_STATE)).map(body => [body.stateForward, body.validTime]),
      [
        [true, 24],
        [false, undefined],
      ],
    );
  },
);

flow(
  'an invoice tells what couldn’t be read, and reads it again when the user comes back',
  TAB,
  async ({ page, platform }) => {
    // The summary can't be read while the new invoice opens, yet the helper waits for the empty
    // editor, so this failure mustn't keep the editor from appearing.
    const mendSummary = await platform.refuse(SUMMARY, 500);
    await sellToFirstBuyer(page);
    await mendSummary();
    await goBackFrom(page, 'header-sale-invoice');

    const mendLines = await platform.refuse(LINES, 500);
    await platform.refuse(HEADER, 500, undefined, 1);
    await press(page, `sale-${sampleId('order', 9_001)}`);
    await inFront(page, 'sale-invoice-error').waitFor();
    // The event alone stands for coming back to the app. The header's single refusal has been used
    // up by now, so the header can be read, while the lines are still refused and show their own
    // error.
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
    await inFront(page, 'sale-lines-error').waitFor();
    await mendLines();
    await press(page, 'btn-retry');
    await inFront(page, /^sale-line-/).waitFor();
  },
);

flow(
  'few of 300 lines are rendered, their totals are visible, and each change of a line is sent once',
  { as: 'seller', path: LONG_INVOICE },
  async ({ page, platform }) => {
    const card = inFront(page, /^sale-line-/);
    // The digit at the end tells the input from its plus and minus buttons, whose test ids begin
    // the same way.
    const qty = /^input-line-qty-.*\d$/;
    await page.getByText('اقلام (۳۰۰)').waitFor();
    // A bound rather than an exact number, as how many lines are rendered depends on the screen's
    // height.
    assert.ok((await page.getByTestId(/^sale-line-/).count()) < 30);
    const totals = (await page.getByTestId('sale-invoice-totals').boundingBox())!;
    assert.ok(totals.y + totals.height <= page.viewportSize()!.height);

    // Three quick taps raise the quantity from 6 to 9 and are sent as one change. The 0 typed
    // further down is missing from the list of changes, so it isn't sent at all.
    await inFront(page, /^input-line-qty-.*-plus$/).click({ clickCount: 3 });
    await says(card, 'تخصیص 6 از 9');
    await platform.refuse(CHANGE_LINE, 422, undefined, 1);
    await type(page, qty, '12');
    await page.getByText('ثبت انجام نشد؛ تعداد به مقدار قبلی برگشت: ۹').waitFor();
    assert.equal(await inFront(page, qty).inputValue(), '۹');
    await type(page, qty, '0');

    // The discount is refused, and the error names it. The second tap sends only the discount.
    await press(page, /^btn-line-edit-/);
    await type(page, 'input-line-qty', '8');
    await type(page, 'input-line-price', '1');
    await type(page, 'input-line-discount', '500');
    await press(page, 'btn-line-save');
    await says(inFront(page, 'line-edit-error'), 'تخفیف ثبت نشد.');
    await says(card, '(8 × 1)');
    // 50 is taken as a percentage, whereas 500 went out as an amount. Half of the six allocated
    // pieces at a price of 1 is 3, hence 'discount 3' in the list; the quantity of 8 would have
    // given 4.
    await type(page, 'input-line-discount', '50');
    await press(page, 'btn-line-save');
    await page.getByTestId('sheet-line-edit').waitFor({ state: 'detached' });

    // A typed 12 means 12 percent, here 1 Rial. A quantity changed just before leaving is sent.
    await press(page, /^input-line-discount-/);
    await type(page, /^input-line-discount-/, '12');
    await press(page, /^input-line-qty-.*-minus$/);
    // The wait begins before the screen is left, since leaving is what has to get the pending
    // quantity sent. Requests without a body give no text to search, so they count as no match.
    const lastChange = page.waitForResponse(
      answer => answer.request().postData()?.includes('"orderQty":7') ?? false,
    );
    await goBackFrom(page, 'header-sale-invoice');
    await lastChange;
    const changes = await platform.bodies(CHANGE_LINE);
    // Reads the second entry of each body as the changed field, so it relies on the order of the
    // keys. The refused changes, 12 and 500, are listed too.
    assert.deepEqual(
      changes.map(body => Object.entries(body)[1].join(' ')),
      [
        'orderQty 9',
        'orderQty 12',
        'orderQty 8',
        'price 1',
        'discount 500',
        'discount 3',
        'discount 1',
        'orderQty 7',
      ],
    );
    assert.equal(new Set(changes.map(body => body.orderDetailId)).size, 1);
  },
);

flow(
  'goods without a base price get a price field once the seller has set that price in the app',
  { as: 'seller', path: LONG_INVOICE },
  async ({ page }) => {
    // A locator looks for its element anew at each use, so the same constant serves before the
    // price is set and after the invoice is opened again.
    const price = inFront(page, `input-line-price-${sampleId('orderLine', 9_001_001)}`);
    await page.getByText('قیمت پایه ثبت نشده است.').waitFor();
    assert.equal(await price.count(), 0);
    await goBackFrom(page, 'header-sale-invoice');

    await press(page, 'tab-products');
    await type(page, 'input-products-search', 'BPF-405');
    await page.getByText(/۱ کالا برای/).waitFor();
    await inFront(page, 'products-list').getByText('پژو ۴۰۵').click();
    await press(page, 'btn-change-price');
    await type(page, 'input-sale-price', '5000000');
    await press(page, 'btn-save-pricing');
    await page.getByTestId('screen-pricing').waitFor({ state: 'detached' });

    await press(page, 'btn-back');
    await openFromMore(page, 'sale');
    await press(page, `sale-${sampleId('order', 9_001)}`);
    await price.waitFor();
  },
);

flow(
  'an allocation whose answer got lost stays as the line has shown it since',
  { as: 'seller', path: LONG_INVOICE },
  async ({ page, platform }) => {
    await press(page, /^btn-line-allocate-/);
    const minus = page.getByRole('button', { name: /: کاهش$/, disabled: false }).first();
    await minus.waitFor();
    // Reads fail along with the lost answer, so the app can't ask the platform what became of the
    // allocation. failedRead makes sure that such a read has been tried before the sheet is
    // closed.
    const mendReads = await platform.refuse('GET /api/sal/**', 500);
    await platform.loseAnswer(ASSIGN, { status: 502 });
    const failedRead = page.waitForResponse(/orderHeaderListSummery/);
    await minus.click();
    await failedRead;
    await press(page, 'btn-allocation-close');
    await page.getByTestId('sheet-allocation').waitFor({ state: 'detached' });
    await mendReads();

    // The quantity goes from 6 to 7, while the allocation shows the 5 left by the one tap on
    // minus. Both numbers have to be right without sending the allocation again.
    await press(page, /^input-line-qty-.*-plus$/);
    await says(inFront(page, /^btn-line-allocate-/), 'تخصیص 5 از 7');
    // If the allocation were still in doubt, opening the sheet would send it again.
    await press(page, /^btn-line-allocate-/);
    await minus.waitFor();
    assert.equal((await platform.bodies(ASSIGN)).length, 1);
  },
);

flow(
  'a buyer account can’t open the invoice editor',
  { as: 'buyer', path: LONG_INVOICE },
  async ({ page, platform }) => {
    await inFront(page, 'sale-no-access').waitFor();
    assert.deepEqual(await platform.requests('/api/sal/order/**'), []);
  },
);

flow(
  'a service order is confirmed directly, and an error shows if its deletion is refused',
  { as: 'seller', path: SERVICE_INVOICE },
  async ({ page, platform }) => {
    // The quantity doesn't fall below one.
    await inFront(page, /^input-line-qty-.*-minus$/).click({ clickCount: 4 });
    await press(page, 'sale-invoice-totals');
    await press(page, 'btn-sale-confirm-service');
    await press(page, 'btn-sale-return-to-draft');
    await inFront(page, 'btn-sale-confirm-service').waitFor();
    assert.ok((await platform.bodies(CHANGE_LINE)).every(({ orderQty }) => orderQty !== 0));

    // Deleting is a change of state as well, like confirming and returning to draft. The refusal
    // is set after those two, or one of them would use it up.
    await platform.refuse(CHANGE_STATE, 422, 'این فاکتور پرداخت دارد.', 1);
    await press(page, 'btn-sale-delete-invoice');
    await press(page, 'sheet-delete-invoice-confirm');
    await page.getByText('این فاکتور پرداخت دارد.').waitFor();
    // The refused deletion leaves the invoice in the list, where it can be opened and deleted once
    // more, this time with success.
    await press(page, `sale-${sampleId('order', 9_002)}`);
    await press(page, 'btn-sale-delete-invoice');
    await press(page, 'sheet-delete-invoice-confirm');
    await inFront(page, 'sale-empty').waitFor();
  },
);
