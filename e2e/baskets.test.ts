import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { flow } from './support/flow';

const SEND = 'PUT /api/sal/order/orderStateChange';
const SAVE_WAREHOUSE = 'PUT /api/sal/order';
const CHANGE_QTY = 'PUT /api/sal/order/orderDetail';

async function openMonthlyBasket(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'سبد خرید ماهانهٔ مغازه' }).click();
  await page.getByTestId('basket-lines').waitFor();
}

async function pickWarehouse(page: Page): Promise<void> {
  await page.getByTestId('basket-send-warehouse-search').click();
  await page
    .getByTestId(/^basket-send-warehouse-option-/)
    .first()
    .click();
}

/** What the page sends still arrives, but no answer comes back. */
async function loseAnswers(page: Page, urlPattern: string): Promise<() => Promise<unknown>> {
  const network = await page.context().newCDPSession(page);
  network.on('Fetch.requestPaused', ({ requestId, request }) => {
    // The browser first asks whether it may send; without that answer nothing would arrive.
    void (request.method === 'OPTIONS'
      ? network.send('Fetch.continueRequest', { requestId })
      : network.send('Fetch.failRequest', { requestId, errorReason: 'ConnectionClosed' }));
  });
  await network.send('Fetch.enable', { patterns: [{ urlPattern, requestStage: 'Response' }] });
  return () => network.send('Fetch.disable');
}

flow(
  'a basket whose sending got no answer reaches its seller once',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    const qty = page.getByTestId(/^line-qty-.*-input$/).first();
    await qty.fill('9999');
    await page.getByTestId('btn-basket-send').click();
    await page.getByText(/فقط .* عدد موجود است/).waitFor();

    // The new quantity still waits for a pause when the buyer turns to sending.
    await qty.fill('8');
    await page.getByTestId('btn-basket-send').click();
    await pickWarehouse(page);

    const send = page.getByTestId('btn-basket-send-confirm');
    const failure = page.getByTestId('basket-send-error');
    const letThrough = await platform.breakOff(SEND);
    await send.click();
    await failure.waitFor();
    await letThrough();

    const restoreNetwork = await loseAnswers(page, '*/orderStateChange');
    await send.click();
    await failure.waitFor();
    await restoreNetwork();

    await send.click();
    await page.getByTestId('screen-basket').waitFor();
    await page.getByText('خرید ماهانهٔ مغازه').waitFor({ state: 'detached' });
    const arrived = (await platform.requests(SEND)).filter(({ status }) => status !== undefined);
    assert.deepEqual(
      arrived.map(({ status }) => status),
      [200],
    );
    const savedQtys = (await platform.requests(CHANGE_QTY)).filter(({ status }) => status === 200);
    assert.deepEqual(
      savedQtys.map(({ body }) => (body as { orderQty: number }).orderQty),
      [8],
    );
  },
);

flow(
  'a basket leaves only with the warehouse that was picked',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await page
      .getByTestId(/^btn-basket-send-/)
      .first()
      .click();
    const send = page.getByTestId('btn-basket-send-confirm');
    await send.click();
    await page.getByText('انتخاب انبار الزامی است.').waitFor();

    await platform.refuse(SAVE_WAREHOUSE, 503, 'انبار پاسخ نمی‌دهد.', 2);
    await pickWarehouse(page);
    await page.getByText('انبار پاسخ نمی‌دهد.').waitFor();
    const secondRefusal = page.waitForResponse(response => response.status() === 503);
    await send.click();
    await secondRefusal;
    await page.getByText('انبار پاسخ نمی‌دهد.').waitFor();
    assert.equal((await platform.requests(SEND)).length, 0);

    await send.click();
    await page.getByTestId('sheet-basket-send').waitFor({ state: 'detached' });
    assert.equal((await platform.requests(SAVE_WAREHOUSE)).length, 3);
    assert.equal((await platform.requests(SEND)).length, 1);
  },
);

flow(
  'quick presses are sent once, also when the buyer leaves at once',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    // A quantity of 0 is neither sent nor taken for a deletion.
    await page
      .getByTestId(/^line-qty-.*-input$/)
      .first()
      .fill('0');
    await page.waitForTimeout(1_000);
    const plus = page.getByTestId(/^line-qty-.*-plus$/).first();
    for (let press = 0; press < 4; press++) await plus.click();
    await page.getByTestId('btn-back').click();
    await page.getByTestId('screen-basket').waitFor();
    await page.getByText('خرید ماهانهٔ مغازه').waitFor();
    assert.deepEqual(
      (await platform.requests(CHANGE_QTY)).map(({ body }) => (body as { orderQty: number }).orderQty),
      [5],
    );
  },
);

flow(
  'a press counts while earlier ones are still being saved',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    const qty = page.getByTestId(/^line-qty-.*-input$/).first();
    const plus = page.getByTestId(/^line-qty-.*-plus$/).first();
    await platform.slow(CHANGE_QTY, 1_200);
    const firstSaving = page.waitForRequest(request => request.method() === 'PUT');
    await plus.click();
    await firstSaving;
    const secondSaving = page.waitForRequest(request => request.method() === 'PUT');
    await plus.click();
    await secondSaving;
    // The list has been read again with the first quantity only.
    await plus.click();
    assert.equal(await qty.inputValue(), '۵');
  },
);

flow(
  'quick add refuses less than the minimum and stays open for the next item',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    await page.getByTestId('btn-basket-quick').click();
    await page.getByTestId('input-quick-search').fill('لنت');
    await page
      .getByTestId(/^quick-item-/)
      .first()
      .click();
    await page.getByTestId('quick-add-qty-input').fill('1');
    await page.getByTestId('btn-quick-add').click();
    await page.getByText('حداقل سفارش ۲ می‌باشد.').waitFor();
    assert.equal((await platform.requests('POST /api/sal/order/*')).length, 0);

    await page.getByTestId('quick-add-qty-plus').click();
    await page.getByTestId('btn-quick-add').dblclick();
    await page.getByTestId('quick-add-done').waitFor();
    assert.equal((await platform.requests('POST /api/sal/order/*')).length, 1);
    assert.equal(await page.getByTestId('input-quick-search').inputValue(), '');
  },
);

flow(
  'on a bad network quick add keeps what it has found, and adds it once',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    await page.getByTestId('btn-basket-quick').click();
    await page.getByTestId('input-quick-search').fill('پژو');
    await page.getByTestId('btn-quick-more').waitFor();
    await platform.refuse('POST /api/inv/msbiomsbi', 503, 'جستجو پاسخ نمی‌دهد.', 2);
    await page.getByTestId('btn-quick-more').click();
    await page.getByText('جستجو پاسخ نمی‌دهد.').waitFor();
    await page
      .getByTestId(/^quick-item-/)
      .first()
      .click();

    const add = page.getByTestId('btn-quick-add');
    const restoreNetwork = await loseAnswers(page, '*/api/sal/order/*');
    await add.click();
    await page.getByText(/امکان برقراری ارتباط/).waitFor();
    await restoreNetwork();
    await add.click();
    await page.getByTestId('quick-add-done').waitFor();
    assert.equal((await platform.requests('POST /api/sal/order/*')).length, 1);
  },
);
