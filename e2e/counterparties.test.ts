/*
 * Covers the customer card: the list of parties, the summary, the ledger and the printed card that
 * stands in for them. The first two flows fail or hold single calls to show that the parts of the
 * card load independently of each other. The last one finishes an invoice and then follows its
 * payment into the ledger. Expected values are written in Persian digits as the screen shows them,
 * while request bodies are checked in the format of each call.
 */
import { addDays, format } from 'date-fns-jalali';
import assert from 'node:assert/strict';

import { sampleId } from '@/features/sampleBusiness/ids';

import { flow } from './support/flow';
import { choose, goBackFrom, openFromMore } from './support/front';
import { PROFORMA_CUSTOMER, PROFORMA_PATH } from './support/payment';

const LIST = 'POST /api/fin/credit/remain';
const SUMMARY = 'POST /api/fin/credit/customerCard/summary';
const DETAILS = 'POST /api/fin/credit/customerCard/details';
const PRINT = 'POST /api/fin/credit/customerCard/print';
const BUSIEST = { code: '1003', balance: '۱۶۳٬۰۰۰٬۰۰۰' };
/**
 * The const assertion keeps the role as the literal seller instead of any string.
 */
const LIST_TAB = { as: 'seller', path: '/customer-card' } as const;

flow(
  'a ledger of 2,000 rows is searched on the phone, and stays while the summary loads again',
  LIST_TAB,
  async ({ page, platform }) => {
    await page.getByTestId('input-customer-card-search').fill(BUSIEST.code);
    await page.getByText('۱ طرف حساب', { exact: true }).waitFor();
    // Only the first summary call fails, so the retry further down can succeed. It has to be set
    // before the card opens.
    await platform.refuse(SUMMARY, 503, undefined, 1);
    await page.getByTestId('customer-card-row-0-view').click();

    const ledger = page.getByTestId('customer-card-ledger');
    const rows = page.getByTestId(/^ledger-row-/);
    await ledger.getByText('۲۰۰۰ ردیف').click();
    await page.getByTestId('customer-card-closing-balance').getByText(BUSIEST.balance).waitFor();
    await page.getByTestId('customer-card-ledger-more').click();
    // Rows count from 0, so this is the 41st row, which the button before it brings in.
    await page.getByTestId('ledger-row-40').waitFor();
    // Takes the first number with at least one group of three digits, such as ۱٬۲۵۰٬۰۰۰, which
    // skips short numbers. It is searched as ۱,۲۵۰,۰۰۰, so the search has to accept another
    // separator than the one on the screen.
    const [amount] = /[۰-۹]+(?:٬[۰-۹]{3})+/.exec(await page.getByTestId('ledger-row-39').innerText()) ?? [''];
    await page.getByTestId('customer-card-ledger-search').fill(amount.replaceAll('٬', ','));
    // allInnerTexts reads at once, so the filter must have taken effect first.
    await page.getByTestId('ledger-row-1').waitFor({ state: 'detached' });
    const found = await rows.allInnerTexts();
    assert.ok(found.length > 0 && found.every(text => text.includes(amount)));

    await page.getByTestId('customer-card-summary-error').getByTestId('btn-retry').click();
    await page.getByTestId('counterparty-role-1-balance').getByText(BUSIEST.balance).waitFor();
    // The retried summary must neither reset the search nor load the ledger again, hence the same
    // rows and a single details call.
    assert.deepEqual(await rows.allInnerTexts(), found);
    assert.equal((await platform.requests(DETAILS)).length, 1);
    assert.deepEqual(await platform.requests(PRINT), []);

    const release = await platform.hold(DETAILS);
    await page.getByTestId('customer-card-role-0').click();
    // While the new role's answer is held back, the old ledger stays on the page, marked as busy
    // and still with the label of the old role.
    await page.locator('[aria-busy=true]').getByText('مانده پایان دوره (مشتری)').waitFor();
    await release();
    await ledger.getByText('مانده پایان دوره (همه)').waitFor();

    await goBackFrom(page, 'header-customer-card');
    await page.getByTestId('customer-card-row-0-view').click();
    await ledger.waitFor();
    // After going back and opening the card again, the ledger is there but closed, without the
    // rows or the search from before.
    assert.equal(await rows.count(), 0, 'a card starts afresh');
  },
);

flow(
  'the printed card shows if summary and details fail; each request has its own date format',
  LIST_TAB,
  async ({ page, platform }) => {
    await page.getByTestId('btn-customer-card-filters').click();
    await page.getByTestId('input-customer-card-range-from').click();
    await page
      .getByTestId(/^input-customer-card-range-calendar-day-/)
      .nth(10)
      .click();
    await page.getByTestId('input-customer-card-range-confirm').click();
    await page.getByTestId('customer-card-party-supplier').click();
    await page.getByTestId('btn-customer-card-filters-apply').click();
    await page.getByText('۱۴ طرف حساب').waitFor();
    // The list takes a plain date of ten characters; the print call further down adds a time of
    // midnight to it. The last request is the one made with the filters applied.
    assert.match(
      JSON.stringify((await platform.requests(LIST)).at(-1)?.body),
      /"filters":{"fromDate":"[\d-]{10}",/,
    );

    // Without a limit, both calls keep failing, so the balance below can't come from them, and no
    // retry button may appear.
    await platform.refuse(SUMMARY, 500);
    await platform.refuse(DETAILS, 500);
    await page.getByTestId('customer-card-row-0-view').click();
    await page.getByTestId('counterparty-role-2-balance').waitFor();
    assert.equal(await page.getByTestId('btn-retry').count(), 0);

    // The list's own filter button can still be in the page behind the card, so the last visible
    // one is taken.
    await page.getByTestId('btn-customer-card-filters').filter({ visible: true }).last().click();
    await page.getByTestId('customer-card-range-last30').click();
    // Dates in this format sort correctly as text, so a later day compares as greater. An empty
    // string is below any date and accepts the first print request that has one.
    const printedSince = (day: string) =>
      page.waitForRequest(
        request => request.url().endsWith('/print') && request.postDataJSON()?.fromDate > day,
      );
    const printed = printedSince('');
    await page.getByTestId('btn-customer-card-range-apply').click();
    const { detailId, fromDate } = (await printed).postDataJSON();
    assert.equal(detailId, sampleId('account', 1_001));
    assert.match(fromDate, /^[\d-]{10}T00:00:00$/);

    // Needs a later start than the first request had. The clock moves on by one day and the page
    // is told that its visibility changed, so the last 30 days have to be worked out again and
    // start a day later.
    const renewed = printedSince(fromDate);
    await page.clock.setFixedTime(addDays(new Date(), 1));
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    await renewed;
  },
);

flow(
  'a payment in the invoice editor shows in the ledger and in the balance',
  { as: 'seller', path: `${PROFORMA_PATH}/payment` },
  async ({ page }) => {
    await choose(page, 'select-payment-term', /^نقدی$/);
    await page.getByTestId('input-pos-amount').fill('148907800');
    await page.getByTestId('input-pos-tracking').fill('440012');
    await page.getByTestId('pos-draft-save').click();
    // 148,907,800 by card leaves 300,000,000, so the whole invoice is 448,907,800.
    await page.getByTestId('payment-remainder').getByText('۳۰۰٬۰۰۰٬۰۰۰').waitFor();
    await page.getByTestId('input-nesieh-date').click();
    // format comes from the Jalali version of date-fns, so the test id carries today's Jalali
    // date.
    await page.getByTestId(`input-nesieh-date-calendar-day-${format(new Date(), 'yyyy-MM-dd')}`).click();
    await page.getByTestId('input-nesieh-date-confirm').click();
    await page.getByTestId('btn-nesieh-save').click();
    await page.getByTestId('btn-payment-finalize').click();
    await page.getByTestId('finalize-send-mode-sms').click();
    await page.getByTestId('btn-finalize-vat').click();
    await page.getByTestId('screen-sale-payment').waitFor({ state: 'detached' });

    await openFromMore(page, 'customerCard');
    await page.getByTestId('input-customer-card-search').fill(PROFORMA_CUSTOMER.code);
    await page.getByText('۱ طرف حساب', { exact: true }).waitFor();
    await page.getByTestId('customer-card-row-0-view').click();
    // 68 million from before, and the 300 million that were left to pay.
    await page.getByTestId('counterparty-role-1-balance').getByText('۳۶۸٬۰۰۰٬۰۰۰').waitFor();
    await page.getByTestId('customer-card-ledger-toggle').click();
    await page.getByTestId('customer-card-ledger-search').fill('۱۴۸۹۰۷۸۰۰');
    // The card payment's row shows the balance after it: 68,000,000 and 448,907,800 less
    // 148,907,800 make 368,000,000.
    await page
      .getByTestId(/^ledger-row-/)
      .filter({ hasText: 'کارتخوان ۴۴۰۰۱۲' })
      .getByText('۳۶۸٬۰۰۰٬۰۰۰')
      .waitFor();
  },
);
