/*
 * Drives the seller catalogue as a buyer and checks both the screen and the log of requests behind
 * it. The first flow covers text search and category filters; the other two cover adding items
 * while a basket doesn't exist yet. Each flow starts by choosing a seller, since the catalogue has
 * no list before that. The request counts matter as much as the visible result, because a second
 * basket or a needless search could go unnoticed on the screen.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { categories } from '@/features/sampleBusiness/categories';

import { flow } from './support/flow';

const SEARCHES = 'GET /api/inv/items/search';

async function chooseSeller(page: Page, name: string): Promise<void> {
  await page.getByTestId('btn-catalog-seller').click();
  await page.getByTestId('catalog-seller-list-search').click();
  await page.getByTestId('catalog-seller-list').getByText(name).click();
  // The picker has to be gone and the list mounted before a caller goes on, or its next click
  // could still meet the picker.
  await page.getByTestId('catalog-seller-list').waitFor({ state: 'detached' });
  await page.getByTestId('catalog-list').waitFor();
}

flow(
  'a shopkeeper corrects a typing mistake and finds the part, then narrows the catalogue by categories',
  { as: 'buyer', path: '/seller-catalog' },
  async ({ page, platform }) => {
    await page.getByTestId('catalog-pick-seller').waitFor();
    await chooseSeller(page, 'یدک‌گستر البرز');

    const search = page.getByTestId('input-catalog-search');
    // On a busy machine, the pause between two keys can be long enough to start a search.
    await page.clock.install();
    // With the page's clock stopped, no timer between two keys can run out, so the text is
    // searched as a whole after the clock resumes. The target time lies a minute ahead because
    // pauseAt can only move the clock forward.
    await page.clock.pauseAt(Date.now() + 60_000);
    await search.pressSequentially('لنت پژو ۲۰۶۶');
    await page.clock.resume();
    await page.getByText('کالایی با این جستجو یا فیلتر پیدا نشد.').waitFor();
    await search.press('Backspace');
    await page.getByText('لنت ترمز جلو پژو ۲۰۶').first().waitFor();
    // Three searches are expected: the first load without text, the mistyped text and the
    // corrected one. A search for a half-typed text would add an entry and fail the comparison.
    const searches = await platform.requests(SEARCHES);
    assert.deepEqual(
      searches.map(({ params }) => params.searchText),
      [undefined, 'لنت پژو ۲۰۶۶', 'لنت پژو ۲۰۶'],
    );

    // The text is cleared first, so that the results below depend on the categories alone.
    await page.getByTestId('input-catalog-search-clear').click();
    await page.getByTestId('btn-catalog-filter').click();
    const tree = page.getByTestId('catalog-filter-category');
    await tree
      .getByTestId(/-toggle-/)
      .first()
      .click();
    await tree.getByText('ترمز و تعلیق').click();
    await tree.getByText('کمک‌فنر').click();
    await page.getByTestId('btn-catalog-filter-apply').click();
    // The button counts both ticked categories, even though the request carries just the parent's
    // id.
    await page.getByText('فیلتر (۲)').waitFor();
    await page.getByText('دیسک ترمز جلو ساینا').first().waitFor();
    // The parent category includes the other one. If both were sent, the log would show only the last.
    assert.equal((await platform.requests(SEARCHES)).at(-1)?.params.groupIds, categories[0].id);
  },
);

flow(
  'an item that was refused for lack of stock goes into the same new basket at the next try',
  { as: 'buyer', path: '/seller-catalog' },
  async ({ page, platform }) => {
    await chooseSeller(page, 'روان‌کار پارس');
    await page
      .getByTestId(/^btn-catalog-row-add-/)
      .first()
      .click();
    // Shows that there is no basket for this seller yet, so saving has to create one before it can
    // add the item.
    await page.getByTestId('add-to-basket-new').waitFor();

    const qty = page.getByTestId('add-to-basket-qty-input');
    // More than the stock, so the item is refused, but only after the basket has been created.
    // Persian digits are typed here and Latin ones at the next try; the field takes both.
    await qty.fill('۱۰۰۰');
    await page.getByTestId('btn-add-to-basket-save').click();
    const refusal = await page.getByTestId('add-to-basket-error').textContent();
    assert.match(refusal ?? '', /فقط .+ عدد موجود است/);
    // The refused quantity stays in the field, so the user can correct it instead of typing it
    // again.
    assert.equal(await qty.inputValue(), '۱۰۰۰');

    // The sheet also finds the new basket after it has been opened again.
    await page.keyboard.press('Escape');
    await page.getByTestId('sheet-add-to-basket').waitFor({ state: 'detached' });
    await page
      .getByTestId(/^btn-catalog-row-add-/)
      .first()
      .click();
    await qty.fill('4');
    await page.getByTestId('btn-add-to-basket-save').click();
    await page.getByTestId('sheet-add-to-basket').waitFor({ state: 'detached' });
    assert.equal(
      await page
        .getByTestId(/^catalog-row-added-/)
        .first()
        .textContent(),
      '۴ قلم در سبد',
    );
    // Two attempts and one creation: the second one used the basket left by the refused first one.
    assert.equal((await platform.requests('POST /api/sal/order')).length, 1);
  },
);

flow(
  'closing the sheet while the first basket is being created leaves one basket, with each item once',
  { as: 'buyer', path: '/seller-catalog' },
  async ({ page, platform }) => {
    await chooseSeller(page, 'روان‌کار پارس');
    // Keeps the creation of the basket unanswered until release is called, so all three saves
    // below happen while the basket has no id.
    const release = await platform.hold('POST /api/sal/order');
    // Positions of the rows to add: the first item twice, then the second. The repeated item must
    // not lead to a second line.
    for (const place of [0, 0, 1]) {
      await page
        .getByTestId(/^btn-catalog-row-add-/)
        .nth(place)
        .click();
      await page.getByTestId('btn-add-to-basket-save').click();
      await page.getByTestId('sheet-add-to-basket-close').click();
      await page.getByTestId('sheet-add-to-basket').waitFor({ state: 'detached' });
    }
    await release();
    await page.getByText('ذخیره در سبد انجام شد.').waitFor();
    // A second marked row can exist only when both items have arrived, so the counts below are
    // taken after the work is done.
    await page
      .getByTestId(/^catalog-row-added-/)
      .nth(1)
      .waitFor();
    assert.equal((await platform.requests('POST /api/sal/order')).length, 1);
    // Three saves end in two added items, because the repeated one is sent once.
    assert.equal((await platform.requests('POST /api/sal/order/selectedItems/add')).length, 2);
  },
);
