/*
 * Drives the product search, an item's detail screen and its price form in a browser, against a
 * platform object that can refuse requests and list what was sent. Four of the five flows open the
 * same item through openBrakePads, while the last one scrolls the unfiltered list. They follow a
 * price from the form to the places that show it again, and check which saves and reads go out.
 * Where a flow waits for a request or an answer, the wait is set up before the step that causes
 * it, because one that has already gone by isn't noticed.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { flow } from './support/flow';
import { inFront, press } from './support/front';
import { scrollUntil } from './support/scroll';

const PRICE_VIEW = 'POST /api/inv/omsbi/prc';
const SAVE = 'PUT /api/inv/ownerMarketSourceBaseItem';
const BRAKE_PADS = 'لنت ترمز جلو پژو ۲۰۶';
const FAILED_PAGE = 'دریافت ادامهٔ فهرست ناموفق بود — تلاش دوباره';

flow('a seller changes a price', { as: 'seller', path: '/products' }, async ({ page, platform }) => {
  await openBrakePads(page);
  await page.getByTestId('btn-change-price').click();

  const price = page.getByTestId('input-sale-price');
  await price.fill('۱٬۲۵۰');
  await page.getByTestId('btn-times-thousand').click();
  await page.getByText('یک میلیون و دویست و پنجاه هزار ریال', { exact: true }).waitFor();
  assert.equal(await price.inputValue(), '۱٬۲۵۰٬۰۰۰');
  await page.getByTestId('pricing-loss-warning').waitFor();

  // The refusal counts for one request. The double click on the next save may then send a single
  // request, so the platform lists two saves: the refused one and the accepted one.
  await platform.refuse(SAVE, 403, 'ثبت قیمت بسته است.', 1);
  await page.getByTestId('btn-save-pricing').click();
  await page.getByTestId('pricing-error').getByText('ثبت قیمت بسته است.').waitFor();
  await page.getByTestId('btn-save-pricing').dblclick();
  await page.getByTestId('screen-pricing').waitFor({ state: 'detached' });

  const saves = await platform.requests(SAVE);
  assert.equal(saves.length, 2);
  assert.deepEqual(Object.keys(saves[1].body as object), ['ownerMarketSourceBaseItemId', 'salePrice']);

  await page.getByTestId('card-summary').getByText('۱٬۲۵۰٬۰۰۰', { exact: true }).waitFor();
  await page.getByTestId('btn-change-price').click();
  await page.getByTestId('price-log').getByText('۴٬۸۵۰٬۰۰۰ ← ۱٬۲۵۰٬۰۰۰ ریال').waitFor();
  await page.getByTestId('btn-back').last().click();
  await page.getByTestId('screen-pricing').waitFor({ state: 'detached' });
  await page.getByTestId('btn-back').last().click();
  await page.getByTestId('products-list').getByText('۱٬۲۵۰٬۰۰۰', { exact: true }).waitFor();
});

flow(
  'an item opened from an old list shows its current price',
  { as: 'seller', path: '/products' },
  async ({ page, openPage }) => {
    await page.getByTestId('input-products-search').fill('BPF-۲۰۶');
    await page.getByText(BRAKE_PADS).waitFor();

    const colleague = await openPage({ as: 'seller', path: '/products' });
    await openBrakePads(colleague);
    await colleague.getByTestId('btn-change-price').click();
    await colleague.getByTestId('input-sale-price').fill('7000000');
    await colleague.getByTestId('btn-save-pricing').click();
    await colleague.getByTestId('screen-pricing').waitFor({ state: 'detached' });

    // The clock jumps an hour ahead after the list was read, so the row dates from before the
    // colleague's change. The form has to show the 7,000,000 saved since.
    await page.clock.install();
    await page.clock.fastForward('01:00:00');
    await page.getByText(BRAKE_PADS).click();
    await press(page, 'btn-change-price');
    await page.getByTestId('card-pricing-form').getByText('۷٬۰۰۰٬۰۰۰').waitFor();
  },
);

flow(
  'reads that failed after a save are renewed later',
  { as: 'seller', path: '/products' },
  async ({ page, platform }) => {
    await openBrakePads(page);
    await page.getByTestId('btn-change-price').click();
    await page.getByTestId('input-sale-price').fill('5000000');
    // Without a count, this refusal lasts until endOutage is called. The save goes to another
    // address and succeeds, while the price reads after it fail.
    const endOutage = await platform.refuse(PRICE_VIEW, 503);
    await page.getByTestId('btn-save-pricing').click();
    await page.getByTestId('screen-pricing').waitFor({ state: 'detached' });
    await page.getByTestId('btn-back').last().click();
    await inFront(page, 'btn-read-again').waitFor();

    const itemRead = page.waitForRequest(request => !!request.postDataJSON()?.omsbiId);
    await page.getByTestId('products-list').getByText(BRAKE_PADS).click();
    await itemRead;
    // Going back renews the list, and this answer has to arrive before endOutage. Otherwise the
    // renewal could succeed and leave no btn-read-again to press.
    const renewal = page.waitForResponse(
      response => response.request().postDataJSON()?.searchString === 'BPF-206',
    );
    await page.getByTestId('btn-back').last().click();
    await renewal;
    await endOutage();

    const listRead = page.waitForRequest(request => request.postDataJSON()?.searchString === 'BPF-206');
    await press(page, 'btn-read-again');
    await listRead;
    await page.getByText('پایان فهرست').waitFor();
  },
);

flow(
  'a seller who may not change prices sees the item, but can’t open its price form',
  { as: 'sellerWithoutPricing', path: '/products' },
  async ({ page }) => {
    await openBrakePads(page);
    await page.getByTestId('card-sales').getByText('آخرین فروش‌ها').waitFor();
    // count() doesn't wait, so the sales card has to be visible first. On a page that is still
    // empty this check would pass as well.
    assert.equal(await page.getByTestId('btn-change-price').count(), 0);

    await page.goto(page.url().replace('?', '/pricing?'));
    await page.getByTestId('card-summary').getByText(BRAKE_PADS).waitFor();
    assert.equal(await page.getByTestId('screen-pricing').count(), 0);
  },
);

flow(
  'the list keeps its rows when the next page fails, and can load that page again',
  { as: 'seller', path: '/products' },
  async ({ page, platform }) => {
    const list = page.getByTestId('products-list');
    await list.getByText('۴۰۲ کالا').waitFor();
    // Set once the first page is there, so the refusal hits page 2. The retry asks for page 2
    // again, which gives 1, 2, 2; slice leaves out pages that further scrolling may load.
    await platform.refuse(PRICE_VIEW, 503, undefined, 1);
    const retry = page.getByText(FAILED_PAGE);
    await scrollUntil(list, retry);
    await retry.click();
    await retry.waitFor({ state: 'detached' });

    const pages = await platform.bodies(PRICE_VIEW);
    assert.deepEqual(
      pages.slice(0, 3).map(({ pageNumber }) => pageNumber),
      [1, 2, 2],
    );
    assert.ok(pages.every(request => !('agGridRequest' in request)));
  },
);

async function openBrakePads(page: Page): Promise<void> {
  await page.getByTestId('input-products-search').fill('BPF-۲۰۶');
  // The count of one item shows that the search has been applied. Without this wait, the double
  // click could land on a row that is about to move.
  await page.getByText(/۱ کالا برای .*BPF-۲۰۶/).waitFor();
  await page.getByText(BRAKE_PADS).dblclick();
  await page.getByTestId('screen-product-detail').waitFor();
}
