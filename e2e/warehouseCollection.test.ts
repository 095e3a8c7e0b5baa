/*
 * Works through the list of requests that wait for collection: printing several together,
 * correcting quantities, accepting and returning. Several flows delay, refuse or lose answers of
 * the platform and then compare the recorded requests, so that a double click or a retry can't
 * move a request twice. The list starts with 40 requests, and a count of 39 is the sign that one
 * has left it. The flows share two requests, numbers 702 and 703.
 */
import assert from 'node:assert/strict';

import { flow } from './support/flow';
import { goBackFrom } from './support/front';
import { makeRoomForTyping } from './support/scroll';
import { MOVE, printedTitles, REPORT, SET_QTY, showcaseId, waitForValue } from './support/warehouse';

const LIST = '/warehouse/ready-for-collection';
const [SCARCE, SMALL] = [showcaseId(702), showcaseId(703)];

flow(
  'three requests between the same warehouses are printed together',
  { as: 'seller', path: LIST },
  async ({ page, platform }) => {
    const card = (number: string) => page.getByRole('checkbox', { name: `RH-${number}` });
    await page.getByText('۴۰ درخواست در انتظار جمع‌آوری').waitFor();
    await page.getByTestId('btn-collection-select').click();
    await card('۷۰۳').click();
    // Request 699 has another origin or destination than 703, so it is turned down with a message
    // and is missing from the printed titles below.
    await card('۶۹۹').click();
    await page
      .getByText('فقط درخواست‌های هم‌مبدا و هم‌مقصد با هم انتخاب می‌شوند.', { exact: true })
      .waitFor();
    await card('۷۰۲').click();
    // The search leaves one card in view, yet 703 and 702 have to stay selected: the print button
    // counts three.
    await page.getByTestId('input-collection-search').fill('rh-۶۶۰');
    await page.getByText('۱ از ۴۰ درخواست').waitFor();
    await card('۶۶۰').click();

    assert.deepEqual(
      await printedTitles(page, page.getByRole('button', { name: 'چاپ تجمیعی (۳)' })),
      ['۷۰۳', '۷۰۲', '۶۶۰'].map(number => `انتقال بین انبار RH-${number}`),
    );
    // The report gets all three ids, and headerId repeats the first of them.
    const headerIds = [SMALL, SCARCE, '00000030-0000-4000-8000-000000000660'];
    assert.deepEqual(await platform.bodies(REPORT), [
      { reportName: 'inv_requisition', reportParams: { headerId: SMALL, headerIds } },
    ]);
  },
);

flow(
  'a request is accepted once, after all its quantities have been saved',
  { as: 'seller', path: LIST },
  async ({ page, platform }) => {
    await makeRoomForTyping(page);
    await page.getByTestId(`collection-${SCARCE}`).click();
    const qty = page.getByTestId(/^collection-item-.*-qty$/);
    await qty.nth(1).fill('1');
    await page
      .getByTestId(/-qty-minus$/)
      .nth(2)
      .click();
    await page.getByTestId('btn-collection-restore').click();
    await waitForValue(qty.nth(0), '۴');
    await waitForValue(qty.nth(1), '۴');
    await waitForValue(qty.nth(2), '۲');
    // Restoring has to be over, so that the hold below applies to the quantities typed next.
    await page.locator('[data-testid="btn-collection-restore"][aria-busy="false"]').waitFor();

    // The first quantity is still being saved when the second is answered.
    const releaseQty = await platform.hold(SET_QTY, 1);
    await qty.nth(0).fill('5');
    await qty.nth(1).fill('2');
    await page.getByTestId('btn-collection-accept').click();
    // The button stays busy while a quantity is unsaved. Releasing the answer only after this has
    // been seen shows that accepting waits for it.
    await page.locator('[data-testid="btn-collection-accept"][aria-busy="true"]').waitFor();
    await releaseQty();
    await page.getByText('موجودی آزاد کافی نیست؛ تعداد به ۴ محدود شد.').waitFor();
    // The 5 was limited to the free stock of 4, so the three items add up to 4 + 2 + 2 = 8.
    await page.getByTestId('collection-summary').getByText('۳ قلم، ۸ عدد').waitFor();

    // While the move is unanswered, the double click, the attempt to close the sheet and the
    // further click must not send another one.
    const releaseMove = await platform.hold(MOVE);
    await page.getByTestId('sheet-collection-accept-confirm').dblclick();
    await page.getByTestId('sheet-collection-accept-close').click();
    await page.getByTestId('sheet-collection-accept-confirm').click();
    // With the list request broken off, the count of 39 can't come from a freshly loaded list; the
    // app has to take the request out itself.
    const restoreList = await platform.breakOff('GET /api/inv/sellerRequisition');
    await releaseMove();
    await page.getByText('۳۹ درخواست در انتظار جمع‌آوری').waitFor();
    await restoreList();
    assert.deepEqual(await platform.bodies(MOVE), [{ requisitionHeaderId: SCARCE, stateForward: true }]);

    // The next screen loads the request anew, so the total of 8 is what was really saved.
    await page.goto(new URL(`/warehouse/bill-of-lading/${SCARCE}`, page.url()).href);
    await page.getByText('۳ قلم، ۸ عدد').waitFor();
  },
);

flow(
  'a request is returned once, with its reason, although the answer gets lost',
  { as: 'seller', path: LIST },
  async ({ page, platform }) => {
    await page.getByTestId(`collection-${SMALL}`).click();
    await page.getByTestId(/-qty-minus$/).click();
    await goBackFrom(page, 'collection-detail-header');

    await page.getByTestId(`collection-${SMALL}-more`).click();
    await page.getByTestId('sheet-collection-actions-return').click();
    const confirm = page.getByTestId('sheet-collection-return-confirm');
    // Without a reason nothing may be sent; the single recorded move at the end confirms it.
    await confirm.click();
    await page.getByText('توضیحات برگشت را بنویسید.').waitFor();
    await page.getByTestId('sheet-collection-return-description').fill(' قفسه خالی است ');
    await platform.loseAnswer(MOVE, { status: 503 });
    await confirm.click();
    await page.getByTestId('sheet-collection-return-error').waitFor();
    // The first return was carried out although its answer was lost. The retry finds the request
    // gone from the list and sends no second move.
    await confirm.click();
    await page.getByText('این مورد دیگر در این فهرست نیست.').waitFor();

    // The spaces around the typed reason have been trimmed.
    assert.deepEqual(await platform.bodies(MOVE), [
      { requisitionHeaderId: SMALL, stateForward: false, description: 'قفسه خالی است' },
    ]);
    const [leftBehind] = await platform.bodies<{ qty: number }>(SET_QTY);
    // The one press on minus before leaving the request took its quantity from 4 to 3, and that
    // was still saved.
    assert.equal(leftBehind.qty, 3);
  },
);

flow(
  'a shortage whose answer got lost is sent again before the request is accepted',
  { as: 'seller', path: LIST },
  async ({ page, platform }) => {
    await page.getByTestId(`collection-${SMALL}`).click();
    // Just the first save fails, so the app can't know whether the 3 was stored.
    await platform.refuse(SET_QTY, 503, undefined, 1);
    await page.getByTestId(/-qty-minus$/).click();
    await goBackFrom(page, 'collection-detail-header');
    await page.getByText('معلوم نیست تغییر تعداد').waitFor();
    await page.getByTestId(`collection-${SMALL}-more`).click();
    await page.getByTestId('sheet-collection-actions-accept').click();
    await page.getByTestId('sheet-collection-accept-confirm').click();
    await page.getByText('۳۹ درخواست در انتظار جمع‌آوری').waitFor();

    const sent = await platform.requests('PUT /api/inv/**');
    // A body without a quantity is a move. The order matters: the failed 3, the same 3 again, and
    // only then the acceptance.
    assert.deepEqual(
      sent.map(({ body }) => (body as { qty?: number }).qty ?? 'move'),
      [3, 3, 'move'],
    );
  },
);

flow(
  'a list that is opened from the menu again has no search text',
  { as: 'seller', path: LIST },
  async ({ page }) => {
    await page.getByTestId('input-collection-search').fill('703');
    await page.getByText('۱ از ۴۰ درخواست').waitFor();
    await page.getByTestId('btn-back').click();
    await page.getByTestId('screen-more').getByText('کالاهای آماده جمع‌آوری').click();
    // The match must be exact, because "۱ از ۴۰ درخواست", the count during a search, contains the
    // same words.
    await page.getByText('۴۰ درخواست', { exact: true }).waitFor();
  },
);

flow(
  'a link doesn’t open a warehouse request for a buyer',
  { as: 'buyer', path: `${LIST}/${SCARCE}` },
  async ({ page, platform }) => {
    await page.getByTestId('warehouse-no-access').waitFor();
    // The refusal comes before any inventory data is asked for.
    assert.deepEqual(await platform.requests('/api/inv/**'), []);
  },
);
