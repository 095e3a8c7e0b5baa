/*
 * Walks through receipts, documents, cheques and the financial reports, checking that figures stay
 * visible while others load and that a failure in one part leaves the rest usable. Requests are
 * held or refused through `platform`, and their recorded numbers show what was loaded, when, and
 * how often. Several scenarios leave a screen and come back, to see that its tab, search or
 * filters are still there. On a narrow phone, `textsCutOff` measures the drawn texts, which a
 * check of their content alone couldn't do.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { sampleId } from '@/features/sampleBusiness/ids';

import { flow } from './support/flow';
import { goBackFrom, openFromMore } from './support/front';
import { scrollUntil } from './support/scroll';

const RECEIPT = `/receipts/${sampleId('receipt', 4_060)}`;
const JOURNAL = 'POST /api/fin/journal/doc';
const CASH_FLOW = 'POST /api/fin/report/cashflow';
const FOLLOWUP = 'POST /api/fin/receivable/followup';
const DEBTS = 'POST /api/fin/receipt/repCredit';

/**
 * Opens the calendar by its "from" field, goes back the given number of months, then clicks the
 * eleventh and the sixteenth day cell. The two clicks set both ends of the range, so "to" needn't
 * be opened. With 0 it stays in the month that the calendar opens on.
 */
async function pickDays(page: Page, field: string, monthsAgo: number): Promise<void> {
  await page.getByTestId(`${field}-from`).click();
  for (let month = 0; month < monthsAgo; month++) {
    await page.getByTestId(`${field}-calendar-prev-month`).click();
  }
  const days = page.getByTestId(new RegExp(`^${field}-calendar-day-`));
  await days.nth(10).click();
  await days.nth(15).click();
  await page.getByTestId(`${field}-confirm`).click();
}

/** The texts that reach beyond the edges of the screen or of their own box. */
function textsCutOff(place: Locator): Promise<string[]> {
  // The function runs inside the page, so it can use only what the browser offers and has to
  // return plain strings.
  return place.evaluate(element =>
    [...element.querySelectorAll('[dir]')]
      .filter(text => {
        const { left, right } = text.getBoundingClientRect();
        // Both widths are rounded to whole pixels, so a difference of one is allowed: 101 in a box
        // of 100 passes, 102 is reported.
        return left < 0 || right > window.innerWidth || text.scrollWidth > text.clientWidth + 1;
      })
      .map(text => text.textContent ?? ''),
  );
}

flow(
  'from a receipt to its document and back; the document’s header shows even if its journal fails',
  { as: 'seller', path: RECEIPT },
  async ({ page, platform }) => {
    await page.getByTestId('receipt-amounts').waitFor();
    // The cheques may be loaded only when their tab is opened, and this has to be checked before
    // the next click does that.
    assert.deepEqual(await platform.requests('POST /api/fin/chequeByReceipt/list'), []);
    await page.getByTestId('tab-receipt-instruments').click();
    // The cheque's own picture, and the one attached to it.
    await page.getByTestId('receipt-instruments-cheque').getByRole('img').nth(1).waitFor();

    // Limited to one refusal, so the retry button below gets the real journal.
    await platform.refuse(JOURNAL, 403, undefined, 1);
    await page.getByTestId('btn-receipt-document').click();
    await page.getByTestId('card-document').getByText('۱۲۱٬۰۰۰٬۰۰۰').waitFor();
    await page.getByTestId('journal-error').getByTestId('btn-retry').click();
    await page.getByTestId('journal-row-0').getByText('حساب · نام').waitFor();
    assert.equal(await page.getByText('عملیات').count(), 0);

    await goBackFrom(page, 'header-document');
    // The tab isn't clicked again: going back must return to the tab the user had left.
    await page.getByTestId('receipt-instruments-cheque').waitFor();
    await page.getByTestId('btn-receipt-full').click();
    await page.getByTestId('card-receipt-full').getByText('صندوق فروشگاه مرکزی').waitFor();
  },
);

flow(
  'without access rights, the full view loads nothing more, and a payment plan shows instead of the order',
  { as: 'seller', path: '/more' },
  async ({ page, platform }) => {
    // The answer has to be set before `goto`, which starts the app afresh and makes it ask for the
    // roles again.
    await platform.answerWith('POST /api/sec/check', { roleList: [] });
    await page.goto(new URL(`${RECEIPT}/full`, page.url()).href);
    await page.getByTestId('receipt-full-denied').waitFor();

    await page.goto(new URL(RECEIPT, page.url()).href);
    await page.getByTestId('btn-receipt-payments').click();
    await page.getByTestId('sheet-payment-history').getByText('چک‌های مدت‌دار').waitFor();
    assert.equal(await page.getByTestId('btn-receipt-full').count(), 0);
    // Checked at the end, so it covers both the full view that was denied and the receipt with its
    // payment plan.
    for (const path of ['account/list', 'cash/list', 'chequeByReceipt/list']) {
      assert.deepEqual(await platform.requests(`POST /api/fin/${path}`), []);
    }
  },
);

flow(
  'the follow-up keeps its figures while another dimension loads, and its state while a cheque’s document is open',
  { as: 'seller', path: '/reports-receivables' },
  async ({ page, platform }) => {
    await page.getByTestId('receivables-count').waitFor();
    const release = await platform.hold(FOLLOWUP);
    await page.getByTestId('receivables-dimension-province').click();
    // Row 0 must be found inside a list marked as busy, which means that the old rows are still
    // shown while the held request is pending.
    await page
      .locator('[data-testid=receivables-list][aria-busy=true]')
      .getByTestId('receivable-0')
      .waitFor();
    await release();
    // Typed with the Arabic letter yeh, while the list is expected to show the Persian one. The
    // search has to treat the two as the same letter.
    await page.getByTestId('input-receivables-search').fill('گيلان');
    await page.getByTestId('receivable-0').getByText('گیلان').waitFor();

    await goBackFrom(page, 'header-receivables');
    await page.getByTestId('more-item-searchCheques').click();
    await page.getByTestId(`cheque-${sampleId('cheque', 140_603)}`).click();
    await page.getByTestId('link-cheque-document').click();
    await page.getByTestId('card-document').getByText('رسید دریافت 4060').waitFor();
    await goBackFrom(page, 'header-document');
    await openFromMore(page, 'receivables');
    // Nothing is typed or chosen after coming back, so the row shows that the dimension and the
    // search were both kept.
    await page.getByTestId('receivable-0').getByText('گیلان').waitFor();
    // One request for the first dimension and one for the provinces. Searching and coming back
    // must not add a third.
    assert.equal((await platform.requests(FOLLOWUP)).length, 2);
  },
);

flow(
  'a forecast over 24 months on a narrow phone',
  { as: 'seller', path: '/reports-cash-flow', width: 320 },
  async ({ page, platform }) => {
    // The pattern ends after the digits, so test ids with a further suffix aren't counted as
    // buckets.
    const buckets = page.getByTestId(/^cash-flow-bucket-\d+$/);
    await buckets.nth(11).waitFor();
    const release = await platform.hold(CASH_FLOW);
    await page.getByTestId('btn-cash-flow-filters').click();
    await page.getByTestId('cash-flow-months-24').click();
    await page.getByTestId('sheet-cash-flow-filters-apply').click();
    await page.getByText('در حال به‌روزرسانی…').waitFor();
    // While the new forecast is held, the twelve old months must stay on screen.
    assert.equal(await buckets.count(), 12);

    await release();
    await page.getByText('بازه ۲۴ ماهه').waitFor();
    assert.equal(await buckets.count(), 24);
    assert.deepEqual(await textsCutOff(page.getByTestId('screen-cash-flow')), []);
  },
);

flow(
  'a long statement is rendered in part; last year’s balance sheet beside this year’s fits a narrow phone',
  { as: 'seller', path: '/reports-financial-statements', width: 320 },
  async ({ page, platform }) => {
    const lines = page.getByTestId('statement-lines');
    await page.getByTestId('statement-line-SALES_0').waitFor();
    // Counts only the lines present in the page. Rendering the whole statement would go over the
    // limit.
    assert.ok((await page.getByTestId(/^statement-line-/).count()) < 150);

    await page.getByTestId('tab-statement-balance').click();
    await page.getByTestId('btn-statements-filters').click();
    await page.getByTestId('input-statement-compare').click();
    await page.getByTestId('sheet-statements-filters-apply').click();
    // Applying without dates must be refused with this message and leave the sheet open, because
    // the dates are picked in it next.
    await page.getByText('برای بازه مقایسه هر دو تاریخ لازم است.').waitFor();
    // Only the comparison must lie in the fiscal year, so the main period is last year.
    await pickDays(page, 'input-statement-range', 12);
    await pickDays(page, 'input-statement-compare-range', 0);
    await page.getByTestId('sheet-statements-filters-apply').click();
    await page.getByTestId('statement-line-CASH').getByText('دورهٔ مقایسه').waitFor();
    assert.deepEqual(await textsCutOff(lines), []);

    // The button is below a list that is still growing, so a normal click would miss it.
    await page.getByTestId('btn-statement-hidden-lines').dispatchEvent('click');
    // The button now offers to hide the control lines, so they are showing on the balance sheet.
    await page.getByText('پنهان کردن خطوط کنترلی').waitFor();
    await page.getByTestId('tab-statement-income').click();
    await page.getByTestId('statement-line-SALES_0').getByText('دورهٔ مقایسه').waitFor();
    const asked = await platform.requests('POST /api/fin/statement/incomestatement');
    // The latest request for the income statement must not carry over the choice made on the
    // balance sheet. If there was no such request, reading the property throws, so the check can't
    // pass by accident.
    assert.equal((asked.at(-1)?.body as { includeHiddenLines: boolean }).includeHiddenLines, false);
  },
);

flow(
  'a page of debts that failed loads again only when the user asks for it',
  { as: 'seller', path: '/reports-debts' },
  async ({ page, platform }) => {
    await page.getByTestId('debt-0').waitFor();
    // Set after the first page has loaded, so the refusal meets the page that scrolling asks for.
    const mend = await platform.refuse(DEBTS, 503);
    await scrollUntil(page.getByTestId('debts-list'), page.getByTestId('btn-debts-retry-page'));
    await mend();
    await page.getByTestId('btn-debts-retry-page').click();
    await page.getByTestId('debt-20').waitFor();
    // The first page, the failed one and the retry make three. Any automatic attempt in between
    // would raise the number.
    assert.equal((await platform.requests(DEBTS)).length, 3);

    await page.getByTestId('debts-flag-today').click();
    await page.getByTestId('debt-0').getByText('امروز').waitFor();
    await page.getByTestId('input-debts-search').fill('هیچ‌کس');
    await page.getByTestId('debts-empty').waitFor();
    // One click has to clear both the "today" flag and the search. If either stayed, the list
    // couldn't return to all 55 open items.
    await page.getByTestId('btn-clear-filters').click();
    await page.getByText('۵۵ قلم بدهی باز').waitFor();
  },
);
