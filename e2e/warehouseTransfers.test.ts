/*
 * Drives the warehouse transfer screens in a browser as a seller, while the local platform loses,
 * holds or replaces chosen answers. The first flow creates a transfer, edits its lines, finalizes
 * it and sends it to collection, comparing the quantities along the way. The second works on an
 * existing draft and checks messages and kept input when adding or changing a line goes wrong.
 * Both depend on step order: an answer is rigged before the click that triggers its request, and a
 * held request is released before its outcome is awaited.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { flow } from './support/flow';
import { choose, openFromMore } from './support/front';
import { makeRoomForTyping } from './support/scroll';
import { waitForValue } from './support/warehouse';

const CREATE = 'POST /api/inv/transferbetweenwarehouses';
const ADD_LINE = 'POST /api/inv/transferbetweenwarehousesdetails';
const SET_QTY = 'PUT /api/inv/transferbetweenwarehousesdetails';
const DRAFT = '/warehouse/transfer/00000033-0000-4000-8000-000000000102';

/**
 * Leaves the sheet open and doesn't wait for the answer, so a caller can add again or look for an
 * error. No product name is passed to `choose`, so both flows rely on its default choice.
 */
async function addFirstProduct(page: Page, qty: string): Promise<void> {
  await choose(page, 'select-transfer-item');
  await page.getByTestId('input-transfer-item-qty').fill(qty);
  await page.getByTestId('btn-transfer-add-item-submit').click();
}

/** Waits until the sheet is gone, because it keeps the focus until then. */
async function closeAddSheet(page: Page): Promise<void> {
  await page.getByTestId('btn-transfer-add-item-close').click();
  await page.getByTestId('sheet-transfer-add-item').waitFor({ state: 'detached' });
}

flow(
  'the warehouse is asked to collect the same quantities as the transfer showed',
  { as: 'seller', path: '/warehouse/transfer' },
  async ({ page, platform }) => {
    await makeRoomForTyping(page);
    await page.getByTestId('btn-transfer-new').click();
    await choose(page, 'select-transfer-sender', 'تهران');
    await choose(page, 'select-transfer-receiver', 'اصفهان');
    // Must come before the submit click, so that the first create request is the one that gets the
    // 503.
    await platform.loseAnswer(CREATE, { status: 503 });
    await page.getByTestId('btn-transfer-new-submit').click();
    await page.getByTestId('transfer-new-error').waitFor();
    await page.getByTestId('btn-transfer-new-submit').click();

    await page.getByTestId('btn-transfer-add-item').click();
    for (let line = 0; line < 5; line++) {
      await addFirstProduct(page, '۲');
      // The field empties once the line is added. Without this wait, the next round's `fill` could
      // be wiped by the late reset.
      await waitForValue(page.getByTestId('input-transfer-item-qty'), '');
    }
    await closeAddSheet(page);
    // Submit was pressed twice, the first time without a usable answer, yet the platform may have
    // just one create body.
    assert.equal((await platform.bodies(CREATE)).length, 1);

    // The closing `$` keeps out the `-qty-plus` buttons. The locator is looked up anew at each
    // use, so it also finds fields rendered later.
    const qty = page.getByTestId(/^transfer-item-.*-qty$/);
    // Quantity updates stay pending until `release()`, so finalizing is pressed while both edits
    // are still unsaved. The busy button shows that it waits for them.
    const release = await platform.hold(SET_QTY);
    await qty.first().fill('9999');
    await page
      .getByTestId(/-qty-plus$/)
      .nth(1)
      .click();
    await page.getByTestId('btn-transfer-finalize').click();
    await page.locator('[data-testid="btn-transfer-finalize"][aria-busy="true"]').waitFor();
    await release();
    await page.getByTestId('sheet-transfer-confirm').waitFor();
    // Read after the release, when the sheet shows the settled quantities. Of the five lines of 2,
    // the first was cut down from 9999 and the second went from 2 to 3.
    const shown = await Promise.all((await qty.all()).map(field => field.inputValue()));
    assert.notEqual(shown[0], '۹۹۹۹');
    assert.deepEqual(shown.slice(1), ['۳', '۲', '۲', '۲']);
    await page.getByTestId('sheet-transfer-confirm-confirm').click();
    await page.getByText('۲ حواله نهایی').waitFor();

    await openFromMore(page, 'transfersInProgress');
    await page.getByRole('button', { name: /^درخواست .*RH-۷۱۲.$/ }).click();
    await page.getByText('اقلام (۵)').waitFor();
    // The position in `shown` is also the position in the warehouse's list, so this checks the
    // order of the lines as well as their quantities.
    for (const [place, count] of shown.entries()) {
      await page
        .getByTestId(/^in-progress-item-/)
        .nth(place)
        .getByText(`تعداد درخواست${count}`, { exact: true })
        .waitFor();
    }
    await page.getByTestId('btn-in-progress-collect').click();
    await page.getByTestId('sheet-in-progress-collect-confirm').click();
    await page.getByText(/درخواست .*RH-۷۱۲.* به جمع‌آوری رفت/).waitFor();
    await page.getByTestId('in-progress-header').getByText('۱ درخواست').waitFor();
  },
);

flow(
  'the user is told what couldn’t be added to a draft, and nothing else is lost',
  { as: 'seller', path: DRAFT },
  async ({ page, platform }) => {
    await makeRoomForTyping(page);
    await page.getByTestId('btn-transfer-add-item').click();
    await platform.answerWith(ADD_LINE, true, 1);
    await addFirstProduct(page, '2');
    await page.getByText('برای این کالا موجودی قابل استفاده‌ای در انبار مبدأ باقی نمانده است.').waitFor();
    const typed = page.getByTestId('input-transfer-item-qty');
    // The refused quantity stays in the field for another try. It was typed as `2` and is shown in
    // Persian digits.
    await waitForValue(typed, '۲');

    await platform.loseAnswer(ADD_LINE, { status: 503 });
    await page.getByTestId('btn-transfer-add-item-submit').click();
    await page.getByTestId('sheet-transfer-add-item-error').waitFor();
    // The quantity changes between the lost answer and the retry, so the retry no longer matches
    // the first request.
    await typed.fill('3');
    await page.getByTestId('btn-transfer-add-item-submit').click();
    await page.getByText('تعداد را در کالاهای حواله اصلاح کنید.').waitFor();
    await closeAddSheet(page);

    const qty = page.getByTestId(/^transfer-item-.*-qty$/);
    // The second line holds 2 from the attempt whose answer was lost, not the 3 of the retry. That
    // is why the message sends the user to the line to correct it.
    await waitForValue(qty.nth(1), '۲');
    const release = await platform.hold(SET_QTY);
    await qty.nth(1).fill('0');
    await qty.nth(0).fill('500');
    await page.getByText('مقدار معتبری جهت انتقال وارد کنید.').waitFor();
    // The invalid 0 goes back to 2, while the unsaved 500 in the other line must survive that
    // reset.
    await waitForValue(qty.nth(1), '۲');
    assert.equal(await qty.nth(0).inputValue(), '۵۰۰');
    await qty.nth(0).press('Enter');
    await release();
    // After the release, 500 is lowered to the 13 that the warehouse can still give, and the field
    // follows the message.
    await page.getByText('تعداد به موجودی قابل استفاده انبار کاهش یافت: ۱۳').waitFor();
    await waitForValue(qty.nth(0), '۱۳');

    await page
      .getByTestId(/^transfer-item-.*-delete$/)
      .first()
      .click();
    await page.getByTestId('sheet-transfer-confirm-confirm').click();
    await page.getByText('کالا از حواله حذف شد.').waitFor();
    await page.getByTestId('btn-transfer-delete').click();
    await page.getByRole('button', { name: 'حذف حواله', exact: true }).click();
    await page.getByText('حواله پیش نویسی ثبت نشده است.').waitFor();
  },
);
