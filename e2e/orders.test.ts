/*
 * Follows sellers and buyers through the order list and a single order in a browser page, while
 * `platform` counts requests and replaces an answer. A wait is also a check here: a text or card
 * that doesn't appear fails the test. Where requests for the list are counted, the place of the
 * count among the steps decides what it proves.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { seller } from '@/features/sampleBusiness/businesses';
import { sampleId } from '@/features/sampleBusiness/ids';

import { flow } from './support/flow';
import { goBackFrom, openFromMore } from './support/front';
import { scrollUntil } from './support/scroll';

const LIST = 'POST /api/sal/order/orderStateSellerList';
const ORDERS = { as: 'seller', path: '/orders' } as const;

/**
 * The digit in the pattern is needed: `order-tabs-items`, `order-detail` and `order-item-0` begin
 * with the same word but aren't cards.
 */
const firstCard = (page: Page) => page.getByTestId(/^order-\d/).first();

flow(
  'among 3,000 orders, one is found by its number, and a buyer by a misspelt name',
  ORDERS,
  async ({ page, platform }) => {
    await page.getByTestId('orders-range-last12m').click();
    await page.getByTestId('orders-total').getByText(/^۳٬۰/).waitFor();

    // Typed with the Arabic forms of kaf and yeh, and with ض for ظ. The search has to bridge both
    // differences to reach the Persian spelling.
    await page.getByTestId('input-orders-search').fill('كاضمي');
    await firstCard(page).getByText('کاظمی').waitFor();

    // Four digits in Persian script have to find SO-12345 alone: the total falls to one.
    await page.getByTestId('input-orders-search').fill('۲۳۴۵');
    await page
      .getByTestId('orders-total')
      .getByText(/^۱ درخواست/)
      .waitFor();
    // Counted once the search has settled, so the comparison at the end covers just opening the
    // order and going back.
    const { length } = await platform.requests(LIST);
    await firstCard(page).click();
    await page.getByTestId('card-order-header').getByText('SO-12345').waitFor();
    await page.getByTestId('order-tabs-items').click();
    await page.getByText('مبلغ کل (ریال)').first().waitFor();
    assert.equal(await page.getByTestId('order-item-0').getByText('عملیات').count(), 0);

    await goBackFrom(page, 'header-order');
    await page.getByTestId('screen-order-detail').waitFor({ state: 'detached' });
    assert.equal((await platform.requests(LIST)).length, length);
  },
);

flow(
  'a link opens its order with a single request for the list',
  { as: 'seller', path: `/orders/${sampleId('order', 1_001)}?kind=purchase` },
  async ({ page, platform }) => {
    await page.getByTestId('card-order-header').getByText('PO-5023').waitFor();
    assert.equal((await platform.requests(LIST)).length, 1);
    await page.getByTestId('order-tabs-history').click();
    await page.getByTestId('order-history').waitFor();
    await page.getByTestId('btn-back').click();
    await page.getByTestId('orders-list').waitFor();
  },
);

flow(
  'a long order renders only the items near the screen',
  { as: 'seller', path: `/orders/${sampleId('order', 9_001)}` },
  async ({ page }) => {
    await page.getByTestId('order-tabs-items').click();
    await scrollUntil(page.getByTestId('order-detail'), page.getByTestId('order-item-60'));
    // Items are numbered from 0, so keeping each one on the way to item 60 would leave 61
    // rendered.
    assert.ok((await page.getByTestId(/^order-item-/).count()) < 60);
  },
);

flow('a new sale is the first of the orders', ORDERS, async ({ page }) => {
  await firstCard(page).waitFor();
  await openFromMore(page, 'sale');
  await page.getByTestId('btn-sale-start').click();
  await page.getByTestId('select-new-sale-buyer').click();
  await page
    .getByTestId(/^buyer-option-/)
    .first()
    .click();
  await page.getByTestId('btn-new-sale-submit').click();
  await page.getByTestId('sale-lines-empty').waitFor();
  const id = new URL(page.url()).pathname.split('/').pop();

  await goBackFrom(page, 'header-sale-invoice');
  await page.getByTestId('tab-orders').click();
  // Both locators must match the same element: the first card has to be the new order.
  await firstCard(page)
    .and(page.getByTestId(`order-${id}`))
    .waitFor();
});

flow(
  'a buyer tracks purchases, even if a row lacks fields',
  { ...ORDERS, as: 'buyer' },
  async ({ page, platform }) => {
    await page.getByTestId('orders-range-last12m').click();
    await firstCard(page).getByText(seller.businessName).waitFor();
    assert.equal(await page.getByTestId('orders-kind').count(), 0);

    // One row is null and the other has hardly any fields. The next change of range asks for the
    // list and gets this answer.
    const row = { orderHeaderId: '1', orderState: null, orderStateStr: null };
    await platform.answerWith(LIST, { list: [null, row], summary: {}, statusOptions: null });
    await page.getByTestId('orders-range-last3m').click();
    await page.getByTestId('order-1').click();
    await page.getByTestId('card-order-summary').getByText('— ندارد —').waitFor();
  },
);
