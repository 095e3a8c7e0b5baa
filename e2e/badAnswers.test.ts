/*
 * Shows how the app behaves when answers come late, fail or have the wrong form. The platform
 * control spoils chosen requests, and the flows check that typed values stay, that errors are
 * shown, and that reading resumes without a tap. The last two flows feed the app malformed data
 * and a crafted link, which must neither break a screen nor reach an address that the link
 * smuggles in.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { flow } from './support/flow';

const RIGHTS = 'POST /api/sec/check';
const SAVE_PRICE = 'PUT /api/inv/ownerMarketSourceBaseItem';

async function openPricing(page: Page): Promise<void> {
  await page.getByTestId('products-list').getByRole('button').first().click();
  await page.getByTestId('btn-change-price').click();
}

flow('a price is never lost silently', { as: 'seller', path: '/products' }, async ({ page, platform }) => {
  await openPricing(page);
  const price = page.getByTestId('input-sale-price');
  const save = page.getByTestId('btn-save-pricing');

  // The user corrects the price while the first one is being saved.
  const release = await platform.hold(SAVE_PRICE, 1);
  await price.fill('7000000');
  await save.click();
  await price.fill('7100000');
  // The answer confirms 7,000,000, while the field already holds 7,100,000. The newer price must
  // stay, with a message that it isn't saved yet.
  await release();
  await page.getByText(/تغییر تازه هنوز ثبت نشده/).waitFor();
  assert.equal(await price.inputValue(), '7100000');

  // The access rights can't be renewed while the user is editing.
  await platform.refuse(RIGHTS, 503);
  await page.clock.install();
  await page.clock.fastForward('11:00');
  // The waits end when the platform has counted its second, third and fourth request for the
  // rights. They are set up before the event below, so that no refusal is missed.
  const refusals = [1, 2, 3].map(count =>
    page.waitForResponse(async () => (await platform.requests(RIGHTS)).length > count),
  );
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange', { bubbles: true })));
  await Promise.all(refusals);
  // The field may show plain Latin digits or grouped Persian ones; the value matters here, not its
  // form.
  assert.match(await price.inputValue(), /^(7100000|۷٬۱۰۰٬۰۰۰)$/);

  // The server refuses the price after the user has left.
  const refuse = await platform.holdAndRefuse(SAVE_PRICE, 422, 'ثبت قیمت بسته است.');
  await save.click();
  await page.getByTestId('btn-back').last().click();
  await page.getByTestId('screen-pricing').waitFor({ state: 'detached' });
  await refuse();
  await page.getByText('ثبت قیمت انجام نشد. ثبت قیمت بسته است.').waitFor();
});

flow(
  'if the access rights fail at the start, an error shows until they load by themselves',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await page.getByTestId('basket-list').waitFor();
    const endOutage = await platform.refuse(RIGHTS, 500, 'سرور پاسخ نمی‌دهد.');
    await page.reload();
    await page.getByText('سرور پاسخ نمی‌دهد.').waitFor();
    await endOutage();
    // No button is tapped after the outage, so the app itself must have asked again.
    await page.getByTestId('basket-list').waitFor();
  },
);

flow(
  'a read without a network says so, and continues when the network is back',
  { as: 'buyer', path: '/basket' },
  async ({ page }) => {
    await page.getByTestId('basket-list').waitFor();
    await page.context().setOffline(true);
    // Another kind of basket needs a new read, which is made without a network.
    await page.getByTestId('basket-kind').getByText('خدمت').click();
    await page.getByText('اتصال اینترنت را بررسی کنید').waitFor();
    await page.context().setOffline(false);
    await page.getByText('سرویس خودروی پخش').waitFor();
  },
);

flow('wrong fields in answers break nothing', { as: 'buyer', path: '/more' }, async ({ page, platform }) => {
  await page.getByTestId('screen-more').waitFor();
  // Each answer breaks a different expectation: numbers and objects in place of text, empty
  // entries in lists, missing fields, and null in place of a list.
  await platform.answerWith('GET /api/user/profile', {
    firstName: 5,
    ownerBusinessName: {},
    profileImage: 7,
  });
  await platform.answerWith('GET /api/user/menus', [null, { path: null }, { path: '/buyer/basket' }]);
  await platform.answerWith('GET /api/user/message/list', [null]);
  await platform.answerWith('GET /api/buz/ownerNetwork', [{ ownerNetworkId: 'only' }]);
  await platform.answerWith('GET /api/inv/items/catalog-brands', [{ ownerNetworkId: 'only', cards: null }]);
  await platform.answerWith('GET /api/inv/items/search', {
    list: [null, { itemId: '1', title: 'لنت ترمز' }],
    facets: { categories: null, brands: null, attributes: [{ id: 'a', values: null }] },
  });
  // A full page load makes the app request everything again and so receive the answers prepared
  // above.
  await page.goto(page.url().replace('/more', '/seller-catalog'));
  await page.getByTestId('catalog-list').getByText('لنت ترمز').first().waitFor();
  // The first name came as the number 5 and must appear as text.
  await page.getByTestId('btn-header-user').getByText('5').waitFor();
});

flow(
  'a link from outside opens only what the user’s rights allow',
  { as: 'buyer', path: '/basket/..%2F..%2Fsec%2Flogout?kind=a&kind=b' },
  async ({ page, platform }) => {
    // Decoded, the basket's id contains steps upwards that would lead a carelessly built request
    // to the logout address. The repeated kind can reach the screen as a list. The app must show
    // an error and request nothing of the sort.
    await page.getByTestId('btn-retry').waitFor();
    assert.deepEqual(
      (await platform.requests()).filter(({ path }) => path.includes('logout')),
      [],
    );

    // Without any menu entry, the same link must end at the refusal of access.
    await platform.answerWith('GET /api/user/menus', []);
    await page.reload();
    await page.getByText('دسترسی ندارید').waitFor();
  },
);
