/*
 * Checks how the seller's commission page loads its data and how it copes with a server that
 * refuses or answers with gaps. The overview, its pooled part and the monthly statement are
 * separate calls, so each can fail or be counted alone. The flows prepare the server's behaviour
 * first and then open the page, since opening it already triggers the overview call.
 */
import assert from 'node:assert/strict';

import { flow } from './support/flow';
import { openFromMore } from './support/front';

const OVERVIEW = 'POST /api/sal/commission/my';
const STATEMENT = 'POST /api/sal/commission/my/statement';

flow(
  'a statement loads only when the user asks for it, and only once',
  { as: 'seller', path: '/my-commission' },
  async ({ page, platform }) => {
    await page
      .getByTestId('commission-pooled-3-0')
      .getByText('سهم شما ۶۰٪ از استخر ۸٬۰۰۰٬۰۰۰ ریال')
      .waitFor();
    await page.getByTestId('btn-commission-statement').click();
    await page.getByTestId('select-commission-month').waitFor();
    // Opening the sheet and showing the month field must not load anything yet.
    assert.deepEqual(await platform.requests(STATEMENT), []);

    // The locator is looked up afresh at each use, so it serves for the statement appearing,
    // disappearing and appearing again.
    const payable = page
      .getByTestId('commission-statement-line-0-detail-payable')
      .getByText('۱۴٬۰۰۰٬۰۰۰ ریال');
    await page.getByTestId('btn-commission-statement-show').click();
    await payable.waitFor();
    await page.getByTestId('sheet-commission-statement-close').click();
    await payable.waitFor({ state: 'detached' });
    await page.getByTestId('btn-commission-statement').click();
    await payable.waitFor();
    // The sheet was opened a second time without pressing the show button, so the statement came
    // from what had been kept.
    assert.equal((await platform.requests(STATEMENT)).length, 1);
  },
);

flow(
  'a commission that couldn’t be read is read again when the user comes back',
  { as: 'seller', path: '/more' },
  async ({ page, platform }) => {
    // The last argument limits the refusal to one call, so the second visit succeeds without a
    // press on retry.
    await platform.refuse(OVERVIEW, 500, undefined, 1);
    await openFromMore(page, 'myCommission');
    await page.getByTestId('commission-error').waitFor();
    await openFromMore(page, 'myCommission');
    await page.getByTestId('commission-kpis').waitFor();
  },
);

flow(
  'a missing service and missing fields break nothing',
  { as: 'seller', path: '/more' },
  async ({ page, platform }) => {
    // Nulls stand where the page would expect a name, a list, a step or a reason. The amount of -5
    // is the one thing left to display.
    const line = {
      planName: null,
      variables: null,
      steps: [null],
      adjustments: [{ amount: -5, reason: null }],
    };
    await platform.refuse(OVERVIEW, 403, 'فعلاً مجاز نیست.', 1);
    await platform.refuse(`${OVERVIEW}/pooled`, 404);
    await page.getByTestId('screen-more').getByText('پورسانت من').click();
    // The message is expected without the mark that the server's text has on its first word, so
    // the page tidies the text before showing it.
    await page.getByTestId('commission-error').getByText('فعلا مجاز نیست.').waitFor();
    assert.equal(await page.getByTestId('btn-commission-statement').count(), 0);

    await platform.answerWith(OVERVIEW, { live: { lines: null }, locked: [line] });
    // The wait is set up before the click, because a response that came earlier would be missed.
    const forecast = page.waitForResponse(response => response.status() === 404);
    await page.getByTestId('btn-retry').click();
    await forecast;
    await page.getByTestId('commission-locked-0-toggle').click();
    await page.getByTestId('commission-locked-0-detail').getByText('-۵').waitFor();
    // Checked after the 404 has arrived; before that, the section would be absent in any case.
    assert.equal(await page.getByTestId('commission-pooled').count(), 0);
  },
);
