/*
 * Follows a buyer through the baskets: changing quantities, adding items, starting a basket and
 * sending it. The flows disturb requests through the platform control, then compare what the buyer
 * sees with the requests that the platform recorded. The counts matter as much as the screen,
 * because a repeated request could order goods twice. Many numbers below rest on the sample
 * basket, whose first line starts with a quantity of 2, also its minimum.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import type { PlatformControl } from '../local-platform/PlatformControl';
import { flow } from './support/flow';

const SEND = 'PUT /api/sal/order/orderStateChange';
/**
 * Stands for this address alone: the sending and the quantities, whose addresses are longer,
 * aren't counted with it.
 */
const SAVE_WAREHOUSE = 'PUT /api/sal/order';
const CHANGE_QTY = 'PUT /api/sal/order/orderDetail';

async function openMonthlyBasket(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'سبد خرید ماهانهٔ مغازه' }).click();
  await page.getByTestId('basket-lines').waitFor();
}

/**
 * Gives the quantities that the server accepted, in the order of their requests. Refused requests
 * and those that never arrived are left out.
 */
async function savedQtys(platform: PlatformControl): Promise<number[]> {
  const saved = (await platform.requests(CHANGE_QTY)).filter(({ status }) => status === 200);
  return saved.map(({ body }) => (body as { orderQty: number }).orderQty);
}

/**
 * Choosing a warehouse also starts saving it, before the buyer confirms the sending.
 */
async function pickWarehouse(page: Page): Promise<void> {
  await page.getByTestId('basket-send-warehouse-search').click();
  await page
    .getByTestId(/^basket-send-warehouse-option-/)
    .first()
    .click();
}

flow(
  'a basket is sent only once, even if the answer gets lost',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    const qty = page.getByTestId(/^line-qty-.*-input$/).first();
    // More than the stock, so the basket must not be sent and this quantity must not be saved.
    await qty.fill('9999');
    await page.getByTestId('btn-basket-send').click();
    await page.getByText(/فقط .* عدد موجود است/).waitFor();

    // The buyer opens the send sheet before the new quantity has been saved.
    await qty.fill('8');
    await page.getByTestId('btn-basket-send').click();
    await pickWarehouse(page);

    const send = page.getByTestId('btn-basket-send-confirm');
    const failure = page.getByTestId('basket-send-error');
    // This request is cut off before the platform answers it, so the basket stays unsent and the
    // buyer may try again.
    const letThrough = await platform.breakOff(SEND);
    await send.click();
    await failure.waitFor();
    await letThrough();

    // Here the platform does send the basket, but the buyer gets a gateway timeout. The message
    // must therefore leave the outcome open.
    await platform.loseAnswer(SEND, { status: 504 });
    await send.click();
    await failure.getByText('معلوم نیست فرستادن سبد انجام شده باشد.').waitFor();

    // The app finds that the basket is no longer a draft, and says so instead of sending it again.
    await send.click();
    await failure.getByText('این سبد دیگر پیش درخواست نیست').waitFor();
    await page.getByTestId('sheet-basket-send-close').click();
    await page.getByTestId('btn-back').click();
    await page.getByTestId('screen-basket').waitFor();
    await page.getByText('خرید ماهانهٔ مغازه').waitFor({ state: 'detached' });
    // The request that was cut off has no status. What remains is the one with the lost answer, so
    // the basket was sent exactly once.
    const arrived = (await platform.requests(SEND)).filter(({ status }) => status !== undefined);
    assert.deepEqual(
      arrived.map(({ status }) => status),
      [504],
    );
    assert.deepEqual(await savedQtys(platform), [8]);
  },
);

flow(
  'a basket is sent only after its warehouse has been saved',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await page
      .getByTestId(/^btn-basket-send-/)
      .first()
      .click();
    const send = page.getByTestId('btn-basket-send-confirm');
    await send.click();
    await page.getByText('انتخاب انبار الزامی است.').waitFor();

    // The two refusals meet the saving on choice and the saving that the confirmation repeats. The
    // third attempt passes.
    await platform.refuse(SAVE_WAREHOUSE, 503, 'انبار پاسخ نمی‌دهد.', 2);
    await pickWarehouse(page);
    await page.getByText('انبار پاسخ نمی‌دهد.').waitFor();
    // The message of the first refusal may still be showing, so the flow waits for the second
    // response itself before it looks at the text.
    const secondRefusal = page.waitForResponse(response => response.status() === 503);
    await send.click();
    await secondRefusal;
    await page.getByText('انبار پاسخ نمی‌دهد.').waitFor();
    assert.equal((await platform.requests(SEND)).length, 0);

    await send.click();
    await page.getByTestId('sheet-basket-send').waitFor({ state: 'detached' });
    // Two refused attempts and one accepted, followed by a single sending.
    assert.equal((await platform.requests(SAVE_WAREHOUSE)).length, 3);
    assert.equal((await platform.requests(SEND)).length, 1);
  },
);

flow(
  'quick taps make one request, even if the buyer leaves right after them',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    // A quantity of 0 is neither sent nor treated as a deletion: the field returns to the saved quantity.
    const qty = page.getByTestId(/^line-qty-.*-input$/).first();
    await qty.fill('0');
    await page.getByText('حداقل سفارش ۲ می‌باشد.').waitFor();
    await qty.blur();
    assert.equal(await qty.inputValue(), '۲');
    const plus = page.getByTestId(/^line-qty-.*-plus$/).first();
    // Four taps raise the quantity from 2 to 6. The platform must see one request with 6, not one
    // for each step.
    for (let press = 0; press < 4; press++) await plus.click();
    // Leaving at once must not drop the change that is still waiting to be saved.
    await page.getByTestId('btn-back').click();
    await page.getByTestId('screen-basket').waitFor();
    await page.getByText('خرید ماهانهٔ مغازه').waitFor();
    assert.deepEqual(await savedQtys(platform), [6]);
  },
);

flow(
  'a tap counts even while earlier ones are still being saved',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    const qty = page.getByTestId(/^line-qty-.*-input$/).first();
    const plus = page.getByTestId(/^line-qty-.*-plus$/).first();
    // The delay keeps the first savings under way during the next taps. The quantity goes from 2
    // to 3 and 4, and then the renewed list brings back 3. A third tap counted from the list would
    // give 4, but the buyer must see 5.
    await platform.slow(CHANGE_QTY, 1_200);
    // The wait starts before the tap, as the request may follow at once.
    const firstSaving = page.waitForRequest(request => request.method() === 'PUT');
    await plus.click();
    await firstSaving;
    const secondSaving = page.waitForRequest(request => request.method() === 'PUT');
    await plus.click();
    await secondSaving;
    // The list has been renewed, but only with the first quantity.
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
    // The app itself refuses the quantity, without asking the server.
    assert.equal((await platform.requests('POST /api/sal/order/*')).length, 0);

    // One step up from 1 reaches the minimum of 2. The double tap that follows must still add the
    // item once.
    await page.getByTestId('quick-add-qty-plus').click();
    await page.getByTestId('btn-quick-add').dblclick();
    await page.getByTestId('quick-add-done').waitFor();
    assert.equal((await platform.requests('POST /api/sal/order/*')).length, 1);
    // The empty search field is ready for the next item.
    assert.equal(await page.getByTestId('input-quick-search').inputValue(), '');
  },
);

flow(
  'on a bad network, quick add keeps its results, and adds only what the buyer asked for',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    await page.getByTestId('btn-basket-quick').click();
    await page.getByTestId('input-quick-search').fill('پژو');
    await page.getByTestId('btn-quick-more').waitFor();
    await platform.refuse('POST /api/inv/msbiomsbi', 503, 'جستجو پاسخ نمی‌دهد.', 2);
    // Further results fail to load, yet those already found must stay and remain usable.
    await page.getByTestId('btn-quick-more').click();
    await page.getByText('جستجو پاسخ نمی‌دهد.').waitFor();
    const found = page.getByTestId(/^quick-item-/).first();
    await found.click();

    const add = page.getByTestId('btn-quick-add');
    const qty = page.getByTestId('quick-add-qty-input');
    await qty.fill('8');
    await platform.loseAnswer('POST /api/sal/order/*');
    await add.click();
    await page.getByText('معلوم نیست افزودن به سبد انجام شده باشد.').waitFor();
    // The 8 pieces may already be in the basket. Changing the quantity and tapping again must not
    // add 3 more: the app finds the earlier addition and reports it with its old values.
    await qty.fill('3');
    await add.click();
    await page.getByText(/با مقادیر قبلی انجام شده است/).waitFor();
    assert.equal((await platform.requests('POST /api/sal/order/*')).length, 1);

    // Closing the sheet ends the unclear addition. The same item with 3 pieces is now a new wish
    // and must be added.
    await page.getByTestId('sheet-basket-quick-add-close').click();
    await page.getByTestId('btn-basket-quick').click();
    await page.getByTestId('input-quick-search').fill('پژو');
    await found.click();
    await qty.fill('3');
    await add.click();
    await page.getByTestId('quick-add-done').waitFor();
    await page.getByTestId('sheet-basket-quick-add-close').click();
    // The basket had 2 before; 8 and 3 were added.
    await page.locator('[data-testid^=line-qty-][data-testid$=-input][value="۱۳"]').waitFor();
    // Quick add has its own request, so no quantity of an existing line was changed on the way.
    assert.deepEqual(await savedQtys(platform), []);
  },
);

flow(
  'a basket isn’t sent if a quantity can’t be saved, and its sheet closes even while a request hangs',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    const qty = page.getByTestId(/^line-qty-.*-input$/).first();
    // A network's login page arrives in place of the answer. Its status doesn't show a failure, so
    // the app must notice that the content isn't what it expects.
    await platform.answerWith(CHANGE_QTY, '<html>ورود به شبکه</html>', 1);
    await qty.fill('9');
    await page.getByTestId('btn-basket-send').click();
    await page.getByText(/امکان برقراری ارتباط/).waitFor();
    await page.getByTestId('sheet-basket-send').waitFor({ state: 'detached' });
    // The field returns to the saved quantity, since 9 was not accepted.
    assert.equal(await qty.inputValue(), '۲');

    await page.getByTestId('btn-basket-send').click();
    // This read belongs to the choice of the warehouse. It has to finish before the hold below,
    // which is meant for the read after the confirmation.
    const warehouseRead = page.waitForResponse(/orderHeaderSummery/);
    await pickWarehouse(page);
    await warehouseRead;
    await platform.hold('GET /api/sal/order/orderHeaderSummery');
    const reading = page.waitForRequest(/orderHeaderSummery/);
    await page.getByTestId('btn-basket-send-confirm').click();
    await reading;
    await page.getByTestId('sheet-basket-send-close').click();
    await page.getByTestId('sheet-basket-send').waitFor({ state: 'detached' });
    // The sending went out before the read that hangs. The one request belongs to this second
    // attempt; the first, with its unsaved quantity, made none.
    assert.equal((await platform.requests(SEND)).length, 1);
  },
);

flow(
  'a second tap on a delete button doesn’t delete the next line',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    await openMonthlyBasket(page);
    const bins = page.getByTestId(/^btn-line-delete-/);
    // Bound to the id of this one line. The general locator would move on to the next line once
    // this one is gone.
    const first = page.getByTestId((await bins.first().getAttribute('data-testid')) ?? '');
    // The position is taken now, because a deleted line no longer has one.
    const { x = 0, y = 0 } = (await first.boundingBox()) ?? {};
    await first.click();
    await first.waitFor({ state: 'detached' });
    // Taps the same spot as before, where the next line's button may have moved.
    await page.mouse.click(x + 20, y + 20);
    // A trial run waits until the button can be tapped, without tapping it. The next line must
    // become deletable again after the short block.
    await bins.first().click({ trial: true });
    assert.equal((await platform.requests('DELETE /api/sal/order/orderDetail')).length, 1);
  },
);

flow(
  'a new basket whose answer got lost keeps its title, and the next one is a separate basket',
  { as: 'buyer', path: '/basket' },
  async ({ page, platform }) => {
    const title = page.getByTestId('input-basket-add-title');
    const save = page.getByTestId('btn-basket-add-save');
    // Opens the sheet, picks the first store and types a title, but leaves the saving to the
    // caller.
    async function startBasket(typed: string) {
      await page.getByTestId('btn-basket-add').click();
      await page.getByTestId('basket-add-store-search').click();
      await page
        .getByTestId(/^basket-add-store-option-/)
        .first()
        .click();
      await title.fill(typed);
    }

    await startBasket('سبد اول');
    // The first basket is created although the buyer sees an error.
    await platform.loseAnswer('POST /api/sal/order');
    await save.click();
    await page.getByTestId('basket-add-error').waitFor();
    await title.fill('سبد دوم');
    // Saving under another title must not create a second basket in place of the answer. The app
    // reports that the first one exists with its former values.
    await save.click();
    await page.getByText(/با مقادیر قبلی انجام شده است/).waitFor();
    await page.getByTestId('sheet-basket-add-close').click();

    await startBasket('سبد دوم');
    await save.click();
    const list = page.getByTestId('basket-list');
    await list.getByText('سبد دوم').waitFor();
    assert.ok(await list.getByText('سبد اول').isVisible());
    // Three taps on save made two requests: one for each basket, and none for the retry.
    assert.equal((await platform.requests('/api/sal/order')).length, 2);
  },
);
