/*
 * Drives the customer, supplier and credit screens in a browser, with scenarios in which the
 * server's answers fail, arrive late or get lost. `flow` hands each scenario a `page` to act on
 * and a `platform` that bends chosen requests and reports the ones sent. A fault is set up before
 * the click or reload that triggers the request, and the scenario then waits for something visible
 * before it takes the next step. What was saved is checked on screen, and in several scenarios
 * also by counting requests, which is how a duplicate save would be noticed.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { customers } from '@/features/sampleBusiness/businesses';

import { flow } from './support/flow';
import { choose, openFromMore } from './support/front';
import { pickDay, PROFORMA_CUSTOMER, PROFORMA_PATH } from './support/payment';

const PLACES = 'GET /api/public/**';
const ADD_BUYER = 'POST /api/shop/buyer';
const COMPANY = 'حمل‌ونقل آفتاب جنوب';

/**
 * Opens the list through its search box and clicks the matching radio button. Playwright matches a
 * plain string name as a substring, so a name that also occurs inside another option's name would
 * match twice and make the click fail.
 */
async function pickFrom(page: Page, list: string, name: string): Promise<void> {
  await page.getByTestId(`${list}-search`).click();
  await page.getByTestId(list).getByRole('radio', { name }).click();
}

flow(
  'a company is added although the provinces load late, and an edit without them keeps its address',
  { as: 'seller', path: '/buyer-info' },
  async ({ page, platform }) => {
    // The refusal has to be in place before the form opens, so that the first load of the
    // provinces fails. `refuse` returns the function that ends it.
    const mend = await platform.refuse(PLACES, 500);
    await page.getByTestId('buyer-tabs-legal').click();
    await page.getByTestId('btn-buyer-add').click();
    // Waiting for the "no province found" text proves that the load has failed. Without this wait,
    // `mend` could run early enough for the first load to succeed.
    await page.getByText('استانی پیدا نشد.').waitFor();
    await mend();

    // The keys are the ends of test ids, so `shop` fills `input-buyer-shop`.
    const texts = {
      shop: COMPANY,
      'national-id': '10990011223',
      registered: '5500112233',
      economic: '411100990011223',
      address: 'بلوار زند',
    };
    for (const [id, text] of Object.entries(texts)) await page.getByTestId(`input-buyer-${id}`).fill(text);
    // Typed key by key, unlike the other fields, and with the country code. The details must later
    // show it in local form: 989171234567 becomes 09171234567.
    await page.getByTestId('input-buyer-mobile').pressSequentially('989171234567');
    // The page hasn't been reloaded since the failure, so the open form itself has to obtain the
    // provinces once they are available again.
    await pickFrom(page, 'buyer-province', 'فارس');
    await pickFrom(page, 'buyer-city', 'شیراز');

    // Three saves follow. The first gets a 504 and leaves the form open with an error. The second
    // carries a changed nickname and is told that the action was already done with the earlier
    // values. The third has the original values again and closes the form.
    await platform.loseAnswer(ADD_BUYER, { status: 504 });
    await page.getByTestId('btn-buyer-save').click();
    await page.getByTestId('buyer-form-error').waitFor();
    await page.getByTestId('input-buyer-nick').fill('آفتاب');
    await page.getByTestId('btn-buyer-save').click();
    await page.getByTestId('buyer-form-error').getByText('با مقادیر قبلی انجام شده است').waitFor();
    await page.getByTestId('input-buyer-nick').fill('');
    await page.getByTestId('btn-buyer-save').click();
    await page.getByTestId('sheet-buyer-form').waitFor({ state: 'detached' });
    // Three clicks on save may leave only one add request on record. A higher number would mean
    // that a retry could create the company twice.
    assert.equal((await platform.requests(ADD_BUYER)).length, 1);

    // This refusal isn't lifted, so after the reload the edit form has to work without the list of
    // provinces.
    await platform.refuse(PLACES, 500);
    await page.reload();
    await page.getByTestId('buyer-tabs-legal').click();
    await page.getByRole('button', { name: COMPANY }).click();
    await page.getByTestId('btn-buyer-edit').click();
    // Only the phone number changes. The province and city are left alone, to see whether saving
    // without their lists would empty them.
    await page.getByTestId('input-buyer-tell').fill('07132221100');
    await page.getByTestId('btn-buyer-save').click();
    await page.getByTestId('sheet-buyer-form').waitFor({ state: 'detached' });

    await page.getByRole('button', { name: COMPANY }).click();
    // The phone number proves that the edit was saved, the province and city that it kept the
    // address, and the mobile number that it was stored in local form.
    for (const fact of ['تلفن، 07132221100', 'استان، فارس', 'شهر، شیراز', 'موبایل، 09171234567']) {
      await page.getByRole('group', { name: fact }).waitFor();
    }
  },
);

flow(
  'after a lost answer, a second customer with the same mobile number doesn’t replace the first',
  { as: 'seller', path: '/buyer-info' },
  async ({ page, platform }) => {
    // Expects the save to end in an error and closes the form by hand, so both calls leave the
    // screen ready for the next one. Only the first name and the national code differ between the
    // calls; the mobile number is the same on purpose.
    async function add(first: string, nationalCode: string) {
      await page.getByTestId('btn-buyer-add').click();
      const texts = {
        first,
        last: 'آفتابی',
        'national-code': nationalCode,
        mobile: '09171234567',
        address: 'زند',
      };
      for (const [id, text] of Object.entries(texts)) await page.getByTestId(`input-buyer-${id}`).fill(text);
      await pickFrom(page, 'buyer-province', 'فارس');
      await pickFrom(page, 'buyer-city', 'شیراز');
      await page.getByTestId('btn-buyer-save').click();
      await page.getByTestId('buyer-form-error').waitFor();
      await page.getByTestId('sheet-buyer-form-close').click();
      await page.getByTestId('sheet-buyer-form').waitFor({ state: 'detached' });
    }
    await platform.loseAnswer(ADD_BUYER, { status: 504 });
    await add('رضا', '2280000001');
    await add('مینا', '2280000002');
    // A PUT here would mean that the second customer was saved as an update of the first, because
    // of their common mobile number.
    assert.deepEqual(await platform.requests('PUT /api/shop/buyer'), []);

    // A locator is looked up again each time it is used, so the same constant finds the card to
    // click and later confirms that it has gone. That the card can be clicked at all shows that
    // the first customer survived the second save.
    const first = page.getByRole('button', { name: 'رضا آفتابی' });
    await first.click();
    await page.getByTestId('btn-buyer-delete').click();
    await page.getByTestId('btn-buyer-delete-confirm').click();
    await first.waitFor({ state: 'detached' });
  },
);

// Both screens use the same pattern of test ids, so `partner` is enough to build them. `update`
// names the request that saves an edit.
for (const [partner, path, update] of [
  ['buyer', '/buyer-info', 'PUT /api/shop/buyer'],
  ['vendor', '/vendor-list', 'PUT /api/buz/ownerSource'],
]) {
  flow(
    `a ${partner}’s details show an edit that was still being saved when they opened, and so does the next edit`,
    { as: 'seller', path },
    async ({ page, platform }) => {
      const card = page.getByTestId(new RegExp(`^${partner}-card-`)).first();
      const nickName = page.getByTestId(`input-${partner}-nick`);
      await card.click();
      await page.getByTestId(`btn-${partner}-edit`).click();
      await nickName.fill('آفتاب');
      // Held before the save, so the update is still on its way when the form is closed and the
      // details are opened.
      const release = await platform.hold(update);
      await page.getByTestId(`btn-${partner}-save`).click();
      await page.getByTestId(`sheet-${partner}-form-close`).click();

      await card.click();
      await page.getByTestId(`sheet-${partner}-detail`).waitFor();
      await release();
      // The details were opened before the update was answered, so they have to change while they
      // are open.
      await page.getByRole('group', { name: 'نام مستعار، آفتاب' }).waitFor();
      await page.getByTestId(`btn-${partner}-edit`).click();
      // `inputValue` reads once and doesn't wait for a particular value, so the form must hold the
      // new nickname as soon as its field exists.
      assert.equal(await nickName.inputValue(), 'آفتاب');
    },
  );
}

flow(
  'a supplier’s name is looked up once by the national id, and cleared when the id changes',
  { as: 'seller', path: '/vendor-list' },
  async ({ page, platform }) => {
    const name = page.getByTestId('input-vendor-name');
    await page.getByTestId('btn-vendor-add').click();
    await page.getByTestId('input-vendor-national-id').fill(customers[0].nationalId);
    await page
      .getByTestId('sheet-vendor-form')
      .locator(`input[value="${customers[0].businessName}"]`)
      .waitFor();

    // The name found for the first id must not stay beside the second one. Both fields are read
    // before the name is typed by hand, as typing would hide a leftover.
    await page.getByTestId('input-vendor-national-id').fill(customers[1].nationalId);
    assert.deepEqual(
      [await name.inputValue(), await page.getByTestId('input-vendor-detail').inputValue()],
      ['', ''],
    );
    await name.fill('فیلترسازی ماهان');
    await page.getByTestId('input-vendor-commission').fill('2.5');
    await pickFrom(page, 'vendor-warehouse', 'انبار اصفهان');
    await page.getByTestId('btn-vendor-save').click();
    await page.getByRole('button', { name: 'فیلترسازی ماهان' }).click();
    // Counted after the save, so neither the second id nor saving the supplier may have sent
    // another of these requests.
    assert.equal((await platform.requests('POST /api/sec/detailCode')).length, 1);

    await page.getByTestId('btn-vendor-delete').click();
    await page.getByTestId('btn-vendor-delete-confirm').click();
    await page.getByRole('button', { name: 'فیلترسازی ماهان' }).waitFor({ state: 'detached' });
  },
);

flow(
  'opening a customer doesn’t scroll the list, and opening the next one shows its first figure',
  { as: 'seller', path: '/credit-management' },
  async ({ page }) => {
    const headers = page.getByTestId(/^btn-credit-customer-/);
    // A phone doesn't adjust the scroll position when something above the screen shrinks.
    await page.addStyleTag({ content: '* { overflow-anchor: none }' });
    const list = page.getByTestId('credits-list');
    // Playwright scrolls the list if a click has to wait.
    await headers.nth(1).waitFor();
    await page.getByTestId('app-intro').waitFor({ state: 'detached' });
    await headers.nth(1).click();
    await page
      .getByTestId(/^credit-row-/)
      .first()
      .waitFor();
    assert.equal(await list.evaluate(({ scrollTop }) => scrollTop), 0);
    // Moves the opened customer's rows partly out of view. When the next customer opens and these
    // rows close, the content below them moves up, and nothing corrects the scroll position by
    // itself.
    await list.evaluate(element => element.scrollBy(0, 800));
    await headers.nth(2).click();
    // Polls until the first credit tile lies below the expanded header. With the header's bottom
    // edge at 120 and the tile's top at 130 it passes; with the tile at 90 it goes on polling
    // until it times out.
    await page.waitForFunction(() => {
      const header = document.querySelector('[data-testid^="btn-credit-customer-"][aria-expanded="true"]');
      const figure = document.querySelector('[data-testid^="credit-tile-"]');
      return header && figure && figure.getBoundingClientRect().top > header.getBoundingClientRect().bottom;
    });
  },
);

flow(
  'a credit of five billion is granted once, used and ended, with the same figures on every screen',
  { as: 'seller', path: '/credit-management' },
  async ({ page, platform }) => {
    const { id, code } = PROFORMA_CUSTOMER;
    async function openCustomer() {
      await page.getByTestId('input-credits-search').fill(code);
      await page.getByTestId(`btn-credit-customer-${id}`).click();
    }
    // An amount may occur more than once in the customer's card, and waiting on several matches
    // would fail, hence `first`.
    const figureShows = (amount: string) =>
      page.getByTestId(`credit-customer-${id}`).getByText(amount).first().waitFor();

    // The checks below compare amounts digit by digit, so they need exact display. The reload
    // makes the app start with the stored setting.
    await page.evaluate(() => localStorage.setItem('korva.pref.amountDisplay', 'exact'));
    await page.reload();
    await openCustomer();
    await page.getByTestId(`btn-credit-add-${id}`).click();
    await page.getByTestId('credit-form-type').getByText('اعتبار باز').click();
    await page.getByTestId('input-credit-amount').fill('5000000000');
    await pickDay(page, 'input-credit-to', 'next');
    await platform.loseAnswer('POST /api/fin/credit', { status: 504 });
    await page.getByTestId('btn-credit-save').click();
    await page.getByTestId('credit-form-error').waitFor();
    // The same values are sent again after the lost answer. The list must then count two credits
    // and the total must be 6,532,000,000, which leaves 1,532,000,000 from before; a double grant
    // would add another five billion.
    await page.getByTestId('btn-credit-save').click();
    await page.getByTestId('sheet-credit-form').waitFor({ state: 'detached' });
    await page.getByText('اعتبارهای تعریف‌شده (۲)').waitFor();
    await figureShows('۶٬۵۳۲٬۰۰۰٬۰۰۰');

    await page.goto(new URL(`${PROFORMA_PATH}/payment`, page.url()).href);
    // This screen separates thousands with a plain comma, while the credit screen uses the Arabic
    // separator, so the same amount needs a different text here.
    await page.getByTestId('payment-credit').getByText('۶,۵۳۲,۰۰۰,۰۰۰').waitFor();
    await choose(page, 'select-payment-term', /یک‌ماهه/);
    await page.getByRole('button', { name: 'ثبت بدون چک' }).click();
    await page.getByTestId('btn-payment-finalize').click();
    await page.getByTestId('finalize-send-mode-sms').click();
    await page.getByTestId('btn-finalize-vat').click();
    // The sale has to be finished before the credit is read again, or the figure could still be
    // the old one.
    await page.getByTestId('screen-sale-payment').waitFor({ state: 'detached' });

    await openFromMore(page, 'creditManagement');
    await openCustomer();
    // The sale used 448,907,800 of the credit: 6,532,000,000 − 448,907,800 = 6,083,092,200.
    await figureShows('۶٬۰۸۳٬۰۹۲٬۲۰۰');
    // Picks the row by the granted amount, which stays the same when the credit ends, so the
    // locator still finds the row afterwards.
    const granted = page.getByTestId(/^credit-row-/).filter({ hasText: '۵٬۰۰۰٬۰۰۰٬۰۰۰' });
    await granted.getByRole('button', { name: 'پایان اعتبار' }).click();
    await page.getByTestId('btn-credit-confirm').click();
    await granted.getByText('غیرفعال').waitFor();
    // Ending the credit takes away the full five billion, and the sale stays deducted:
    // 6,083,092,200 − 5,000,000,000 = 1,083,092,200.
    await figureShows('۱٬۰۸۳٬۰۹۲٬۲۰۰');
  },
);
