/*
 * Takes a seller through the stock screens and checks at the end that a buyer can't open them. The
 * flows act through the page, while `platform` makes chosen calls fail, wait or lose their answer
 * and tells which requests arrived. Ids and opening quantities come from the imported sample data.
 * The platform is reset before each flow, so no flow sees the changes of another, but the steps
 * within a flow build on each other.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { fiscalYears } from '@/features/sampleBusiness/fiscalYears';
import { goods } from '@/features/sampleBusiness/goods';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import { flow } from './support/flow';
import { goBackFrom } from './support/front';

const [central, , isfahan] = warehouses;
/**
 * This is compared with the app's requests, so the spelling must stay as the app sends it.
 */
const ADD_MEMBER = 'POST /api/inv/wrehouseOwnerUser';
const LOCATIONS = 'POST /api/inv/warehouseOmsbi/list';

const radio = (page: Page, name: string) => page.getByRole('radio', { name, exact: true });

/**
 * Earlier screens stay mounted, so the last back button is the one of the current screen. Going
 * back must lead to the menu, because the title is looked up there.
 */
async function leaveFor(page: Page, title: string): Promise<void> {
  await page.getByRole('button', { name: 'بازگشت' }).last().click();
  await page.getByTestId('screen-more').getByText(title, { exact: true }).click();
}

/**
 * Counts rows from 0 in the order shown. It leaves the review open, so that the caller can add a
 * description and approve or reject.
 */
async function chooseReason(page: Page, rowIndex: number, reason: string): Promise<void> {
  await page
    .getByTestId(/^discrepancy-row-/)
    .nth(rowIndex)
    .click();
  await page.getByTestId('select-review-reason').click();
  await page.getByRole('button', { name: reason, exact: true }).click();
}

flow(
  'three missing pieces are explained and approved, and then the stock report and the stock card agree',
  { as: 'seller', path: '/warehouse/inventory' },
  async ({ page, platform }) => {
    // `stock[0]` is the quantity in the first warehouse, `central`, which is why the report and
    // the card are both opened for that one.
    const good = goods.find(({ stock }) => stock[0].qty >= 24)!;
    const before = good.stock[0].qty;
    // Returns a locator, not a result, so that each caller can wait for its own quantity. The
    // match is exact: otherwise 24 would also be found in 124.
    const shownStock = (qty: number) =>
      page
        .getByTestId(`inventory-row-${good.ownerMarketSourceBaseItemId}`)
        .getByTestId('inventory-invQty')
        .getByText(toPersianDigits(qty), { exact: true });
    async function findInReport() {
      await radio(page, central.warehouseName).click();
      await page.getByTestId('input-inventory-search').fill(good.partNumber);
    }
    await findInReport();
    await shownStock(before).waitFor();
    // There is a single body and it has no search text: typing the part number must filter the
    // rows already loaded and not call the platform again.
    assert.deepEqual(await platform.bodies('/api/inv/warehouse/repInv'), [
      {
        fiscalYearId: fiscalYears[0].fiscalYearId,
        warehouseId: central.warehouseId,
        withoutSource: true,
        onlyInStock: false,
        includeImage: true,
      },
    ]);

    await leaveFor(page, 'اصلاح مغایرت‌ها');
    await page.getByRole('button', { name: 'جزئیات مغایرت رسید خرید' }).click();
    // Tried too early on purpose: the whole discrepancy can't be approved while its rows are
    // undecided.
    await page.getByTestId('btn-discrepancy-approve').click();
    await page.getByTestId('discrepancy-blocked').waitFor();

    await chooseReason(page, 0, 'سایر');
    await page.getByTestId('btn-review-approve').click();
    await page.getByText('برای دلیل «سایر» توضیحات الزامی است.').waitFor();
    await page.getByTestId('input-review-description').fill(' سه عدد در کارتن نبود ');
    // Refuses one call only. The first press must show the message and open no decision sheet; the
    // second press, with the same reason and description, gets through to the confirmation.
    await platform.refuse('PUT /api/inv/discrepancy/detail/*/reason', 400, 'دلیل پذیرفته نشد.', 1);
    await page.getByTestId('btn-review-approve').click();
    await page.getByText('دلیل پذیرفته نشد.').waitFor();
    const decision = page.getByTestId('sheet-discrepancy-decision');
    const confirm = page.getByTestId('sheet-discrepancy-decision-confirm');
    assert.equal(await decision.count(), 0);
    await page.getByTestId('btn-review-approve').click();
    await confirm.click();
    await decision.waitFor({ state: 'detached' });

    await chooseReason(page, 1, 'اشتباه در کالا');
    await page.getByTestId('btn-review-reject').click();
    await confirm.click();
    await decision.waitFor({ state: 'detached' });

    await page.getByTestId('btn-discrepancy-approve').click();
    // The approval is carried out, but the page never hears of it. Confirming again therefore
    // meets a decision that is already made, and the user must be told so instead of seeing a
    // second approval.
    await platform.loseAnswer('PUT /api/inv/discrepancy/*/approve');
    await confirm.click();
    await page.getByTestId('sheet-discrepancy-decision-error').waitFor();
    await confirm.click();
    await page.getByText('دربارهٔ این مورد قبلاً تصمیم گرفته شده است.').waitFor();
    await page.getByTestId('sheet-discrepancy-decision-close').click();
    await decision.waitFor({ state: 'detached' });
    await goBackFrom(page, 'discrepancy-header');
    await page.getByText('۱ مغایرت در انتظار بررسی').waitFor();

    await leaveFor(page, 'موجودی انبار');
    await findInReport();
    // Only the three missing pieces may be taken off: a stock of 24 must now show 21. Approving
    // twice would show up here as a wrong figure.
    await shownStock(before - 3).waitFor();

    await leaveFor(page, 'کاردکس کالا');
    await radio(page, central.warehouseName).click();
    await page.getByTestId('btn-cardex-product').click();
    await page.getByTestId('sheet-cardex-product-search').fill(good.partNumber);
    await page.getByTestId(`sheet-cardex-product-option-${good.ownerMarketSourceBaseItemId}`).click();
    const correction = page.getByTestId('cardex-row').filter({ hasText: 'اصلاح مغایرت' });
    // Reading the text fails if several rows match, so this also proves that the correction was
    // entered once.
    assert.equal(await correction.getByTestId('cardex-out').innerText(), '۳');
    assert.equal(
      toLatinDigits(await correction.getByTestId('cardex-balance').innerText()),
      String(before - 3),
    );
  },
);

flow(
  'the stock card keeps its item when the kind changes, or opens the picker with the item’s code',
  { as: 'seller', path: '/warehouse-cardex' },
  async ({ page, platform }) => {
    const [good] = goods;
    const rows = page.getByTestId('cardex-list');
    await radio(page, central.warehouseName).click();
    await page.getByTestId('btn-cardex-product').click();
    await page.getByTestId(`sheet-cardex-product-option-${good.ownerMarketSourceBaseItemId}`).click();
    await rows.waitFor();

    const part = { partNumber: good.partNumber, baseItemName: good.name };
    // The first two entries share the part number and name, so only the brand can tell them apart:
    // 'batch' has the brand of the chosen item and must be picked. The third has a part number of
    // its own, for the way back to the combined card.
    await platform.answerWith('/api/sal/PurchaseOwnerMarketSourceBaseItem/owner', [
      { purchaseOwnerMarketSourceBaseItemId: 'another brand', ...part, sourceName: 'برند دیگر' },
      { purchaseOwnerMarketSourceBaseItemId: 'batch', ...part, sourceName: good.brand.title },
      { purchaseOwnerMarketSourceBaseItemId: 'other', partNumber: 'ZZ-9', baseItemName: 'کالای حذف‌شده' },
    ]);
    await radio(page, 'به تفکیک تامین کننده').click();
    await page.getByTestId('cardex-empty').waitFor();
    const { fiscalYearId } = fiscalYears[0];
    const { warehouseId } = central;
    // The two kinds of card send their ids differently: one in the body with capitalised names,
    // the other in `params`. Both must keep the fiscal year and the warehouse, and only the item's
    // id changes.
    const [whole] = await platform.requests('/api/inv/omsbiCardex');
    const [batch] = await platform.requests('/api/inv/cardex');
    assert.deepEqual(whole.body, {
      FiscalYearId: fiscalYearId,
      WarehouseId: warehouseId,
      OwnerSourceBaseItemId: good.ownerMarketSourceBaseItemId,
    });
    assert.deepEqual(batch.params, { fiscalYearId, warehouseId, purchaseOwnerSourceBaseItemId: 'batch' });

    await page.getByTestId('btn-cardex-product').click();
    await page.getByTestId('sheet-cardex-product-option-other').click();
    await radio(page, 'تجمیعی').click();
    await page.getByText('کالایی پیدا نشد').waitFor();
    // 'ZZ-9' has no counterpart in the combined list, so the picker opens with that code already
    // typed in.
    assert.equal(await page.getByTestId('sheet-cardex-product-search').inputValue(), 'ZZ-9');
  },
);

flow(
  'new storekeepers get access to one warehouse, each once, although adding them fails halfway',
  { as: 'seller', path: '/warehouse/accessibility' },
  async ({ page, platform }) => {
    await page.getByRole('button', { name: `اعضای ${isfahan.warehouseName}` }).click();
    await page.getByTestId('btn-members-add').click();
    for (const place of [0, 1])
      await page
        .getByTestId(/-warehouseman$/)
        .nth(place)
        .click();
    // This is the third person, as places 0 and 1 are already storekeepers. Together they make the
    // three members, one supervisor and two storekeepers expected at the end.
    await page
      .getByTestId(/-supervisor$/)
      .nth(2)
      .click();

    // The first call succeeds, the answer to the second gets lost, and the members can't be renewed.
    const release = await platform.hold(ADD_MEMBER, 1);
    await platform.loseAnswer(ADD_MEMBER);
    const restoreList = await platform.breakOff(`${ADD_MEMBER}/list`);
    const submit = page.getByTestId('sheet-add-members-confirm');
    await submit.click();
    // Pressed while a call is still held back: the sheet must stay open, or the error and the
    // button below couldn't be found.
    await page.keyboard.press('Escape');
    await release();
    await page.getByTestId('add-members-error').waitFor();
    // The first person is done and no longer counted. The second still is, because neither the
    // lost answer nor the member list could confirm the access.
    assert.equal(await submit.innerText(), 'افزودن (۲)');

    await restoreList();
    await submit.click();
    await page.getByTestId('sheet-add-members').waitFor({ state: 'detached' });
    await page.getByText('۳ عضو، ۱ سرپرست و ۲ انباردار').waitFor();
    // One call for each person: the renewed list shows that the second was added, so only the
    // third is sent. Sending the second again would make four.
    assert.equal((await platform.requests(ADD_MEMBER)).length, 3);
  },
);

flow(
  'an item’s place is saved without spaces; a page that failed loads again only when the user asks for it',
  { as: 'seller', path: '/warehouse/allocate' },
  async ({ page, platform }) => {
    await radio(page, central.warehouseName).click();
    const list = page.getByTestId('allocate-list');
    await list.waitFor();
    // Set only after the list has appeared, so that the first page loads and the next one fails,
    // once.
    await platform.refuse(LOCATIONS, 500, undefined, 1);
    const retry = page.getByTestId('btn-list-retry');
    await list.hover();
    while (!(await retry.isVisible())) await page.mouse.wheel(0, 2_000);
    // Moves away from the end and back to it, which must not load the failed page again. The count
    // stays at two: the first page and the refused one.
    for (const step of [-600, 2_000]) await page.mouse.wheel(0, step);
    assert.equal((await platform.requests(LOCATIONS)).length, 2);
    await retry.click();
    await retry.waitFor({ state: 'detached' });

    const good = goods.find(({ stock }) => stock[0].qty === 0)!;
    const card = page.getByTestId(`allocate-item-${good.ownerMarketSourceBaseItemId}`);
    await page.getByTestId('input-allocate-search').fill(good.partNumber);
    // Exact, because the text for 11 items contains the text for one.
    await page.getByText('۱ کالا', { exact: true }).waitFor();
    await card.click();
    await page.getByTestId('slot-0-row').fill(' C ');
    await page.getByTestId('slot-0-column').fill('7 ');
    await page.getByTestId('btn-location-save').click();
    await page.getByText('آدرس کالا ذخیره شد.').waitFor();
    await card.getByText('آدرس‌دهی شده').click();
    await page.getByTestId('slot-0-row').fill('C  ');
    await page.getByTestId('btn-location-save').click();
    await page.getByText('آدرس تغییری نکرده است.').waitFor();

    // ' C ' and '7 ' lose their spaces and become 'C-7-'. The single body also proves that saving
    // 'C  ' sent nothing, since it is the same place once trimmed.
    assert.deepEqual(await platform.bodies('/api/inv/warehouseOmsbi'), [
      {
        warehouseId: central.warehouseId,
        ownerMarketSourceBaseItemId: good.ownerMarketSourceBaseItemId,
        omsbiLocation: 'C-7-',
      },
    ]);
  },
);

flow(
  'a link doesn’t open a stock screen that the account’s menu lacks',
  { as: 'buyer', path: '/warehouse-cardex' },
  async ({ page, platform }) => {
    const refusal = page.getByTestId('warehouse-no-access');
    await refusal.waitFor();
    await page.goto(new URL(`/warehouse/accessibility/${central.warehouseId}`, page.url()).href);
    await refusal.waitFor();
    // The screens must be refused before they ask for stock data, not merely covered afterwards.
    assert.deepEqual(await platform.requests('/api/inv/**'), []);
  },
);
