/*
 * Checks who gets into the app and what they meet there: signing in by password or one-time code,
 * choosing a business, signing out, the bars of seller and buyer, an unknown address and a forced
 * update. The flows without an account start signed out and go through the form; the others begin
 * as a given user. Taps, lost connections and late answers are timed so that a second request or a
 * wrong user would show up, either in the platform's list of requests or after a reload.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { accounts } from '../local-platform/accounts';
import { flow } from './support/flow';
import { openFromMore } from './support/front';

flow(
  'a wrong password shows the server’s message, the right one signs in until the user signs out',
  {},
  async ({ page, platform }) => {
    await page.getByTestId('input-mobile').fill('+989121110001');
    await page.getByTestId('input-password').fill('wrong');
    await page.getByTestId('btn-login').click();
    await page.getByTestId('login-error').waitFor();

    await page.getByTestId('input-password').fill('123456');
    // The double click has to send one request. Together with the wrong password that makes two
    // attempts, both with the country code replaced by a 0.
    await page.getByTestId('btn-login').dblclick();
    await page.getByTestId('app-header').waitFor();
    const attempts = await platform.requests('POST /api/sec/login');
    assert.deepEqual(
      attempts.map(({ body }) => body),
      [
        { mobileNumber: '09121110001', password: 'wrong' },
        { mobileNumber: '09121110001', password: '123456' },
      ],
    );
    assert.equal((await platform.requests('GET /api/user/menus')).length, 0, 'the menus came with the login');

    // The sign-in screen must not appear, not even for a moment.
    await page.addInitScript(() => {
      const observer = new MutationObserver(() => {
        if (!document.querySelector('[data-testid="screen-login"]')) return;
        // Setting the title changes the document too, so the observer stops first and doesn't
        // react to its own mark.
        observer.disconnect();
        document.title = 'flashed';
      });
      observer.observe(document, { childList: true, subtree: true });
    });
    await page.reload();
    await page.getByTestId('app-header').waitFor();
    assert.notEqual(await page.title(), 'flashed');

    await openFromMore(page, 'signOut');
    await page.getByTestId('screen-login').waitFor();
    // Neither the browser's history nor a fresh load may bring the session back after signing out.
    await page.goBack();
    await page.reload();
    await page.getByTestId('screen-login').waitFor();
  },
);

flow(
  'a one-time code, after a captcha and a lost connection, opens one of two businesses',
  {},
  async ({ page, platform }) => {
    await page.getByTestId('login-method-otp').click();
    await page.getByTestId('input-mobile').fill('09121110004');
    await page.getByTestId('input-captcha').fill('0000');
    await page.getByTestId('btn-send-otp').click();
    await page.getByTestId('otp-error').waitFor();
    assert.equal(await page.getByTestId('input-captcha').inputValue(), '', 'a refusal brings a new captcha');

    // The refused captcha has been replaced, so the new picture has to be there before its answer
    // is asked for.
    await page.getByRole('img', { name: 'تصویر کد امنیتی' }).waitFor();
    await page.getByTestId('input-captcha').fill(await platform.captchaAnswer());
    await page.getByTestId('btn-send-otp').click();
    await page.getByTestId('screen-otp').waitFor();

    await page.getByTestId('btn-change-mobile').click();
    await page.getByTestId('screen-otp').waitFor({ state: 'detached' });
    assert.equal(await page.getByTestId('screen-login').count(), 1);
    assert.equal(await page.getByTestId('input-captcha').inputValue(), '', 'a captcha serves once');
    await page.getByRole('img', { name: 'تصویر کد امنیتی' }).waitFor();
    await page.getByTestId('input-captcha').fill(await platform.captchaAnswer());
    await page.getByTestId('btn-send-otp').click();
    await page.getByTestId('screen-otp').waitFor();

    // The code is filled in and sent without a connection. The screen has to keep it, because the
    // press after reconnecting sends it without any new input.
    await page.context().setOffline(true);
    await page.getByTestId('btn-dev-otp').click();
    await page.getByTestId('btn-login-otp').click();
    await page.getByTestId('login-error').getByText('اتصال اینترنت را بررسی کنید').waitFor();
    await page.context().setOffline(false);
    await page.getByTestId('btn-login-otp').click();

    await page.getByTestId('profile-picker').waitFor();
    // The picker's own test id begins with 'profile-' as well. Asking for the button role leaves
    // the two businesses.
    const profiles = page.locator('[data-testid^="profile-"][role="button"]');
    assert.equal(await profiles.count(), 2);
    await profiles.nth(1).click();
    await page.getByTestId('app-header').waitFor();
    // The offline try never reached the platform, so the first request is the one that brought up
    // the picker. The second repeats the same code and adds the chosen business.
    const [first, chosen] = (await platform.requests('POST /api/sec/login')).map(
      ({ body }) => body as Record<string, string>,
    );
    assert.equal(chosen.otp, first.otp);
    assert.ok(chosen.shopId && chosen.ownerUserInfoId);
  },
);

/** A double tap so fast that the app can't render between the taps. */
function tapTwice(button: Locator): Promise<void> {
  // Both clicks run in one synchronous script inside the page. Unlike Playwright's own click, this
  // doesn't wait for the button to be visible or enabled, so the form has to be ready before.
  return button.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
}

flow(
  'a late answer to a cancelled sign-in doesn’t replace the next user, and a double tap signs in once',
  {},
  async ({ page, platform }) => {
    await page.getByTestId('login-method-otp').click();
    await page.getByTestId('input-mobile').fill(accounts.seller.mobileNumber);
    await page.getByRole('img', { name: 'تصویر کد امنیتی' }).waitFor();
    await page.getByTestId('input-captcha').fill(await platform.captchaAnswer());
    await tapTwice(page.getByTestId('btn-send-otp'));
    await page.getByTestId('screen-otp').waitFor();
    assert.equal((await platform.requests('POST /api/sec/sentOtp')).length, 1);

    // Holds back the answer to the seller's sign-in, which is sent as soon as the code is
    // complete: no button is pressed. The digits go to whatever has the focus, so the code field
    // must have it when its screen opens.
    const answerSeller = await platform.hold('POST /api/sec/login', 1);
    await page.keyboard.type(await platform.oneTimeCode(accounts.seller.mobileNumber));
    await page.getByTestId('btn-change-mobile').click();
    await page.getByTestId('login-method-password').click();
    await page.getByTestId('input-mobile').fill(accounts.buyer.mobileNumber);
    await page.getByTestId('input-password').fill(accounts.buyer.password);
    await tapTwice(page.getByTestId('btn-login'));
    await page.getByTestId('tab-sellerCatalog').waitFor();
    // One request is the seller's, still held, and the other is the buyer's. A third would mean
    // that the double tap was sent twice.
    assert.equal((await platform.requests('POST /api/sec/login')).length, 2);

    const answered = page.waitForResponse('**/api/sec/login');
    await answerSeller();
    await answered;
    // After the seller's late answer, the reload shows whose session was kept. It has to be the
    // buyer's, not just a buyer's screen that was still standing.
    await page.reload();
    await page.getByTestId('tab-sellerCatalog').waitFor();
  },
);

async function barItems(page: Page): Promise<string[]> {
  const tabs = page.getByTestId('app-bottom-bar').getByRole('tab');
  // evaluateAll takes the tabs that exist at that moment without waiting, so callers first wait
  // for something that belongs to the finished screen.
  return tabs.evaluateAll(items => items.map(item => item.getAttribute('data-testid') ?? ''));
}

flow('a seller has the seller’s bottom bar', { as: 'seller', path: '/more' }, async ({ page }) => {
  await page.getByTestId('more-item-sale').waitFor();
  assert.deepEqual(await barItems(page), [
    'tab-home',
    'tab-products',
    'tab-orders',
    'tab-assistant',
    'tab-more',
  ]);
});

flow('a buyer starts in the catalogue, with the buyer’s bar', { as: 'buyer' }, async ({ page }) => {
  await page.getByTestId('tab-sellerCatalog').waitFor();
  await page.waitForURL('**/seller-catalog');
  // Just the first three tabs and their order are fixed here, so the tabs after them may change
  // without breaking this flow.
  assert.deepEqual((await barItems(page)).slice(0, 3), [
    'tab-sellerCatalog',
    'tab-basket',
    'tab-buyerProforma',
  ]);
});

flow(
  'an unknown address shows an error and a button to home',
  { as: 'seller', path: '/no/such/page' },
  async ({ page }) => {
    await page.getByTestId('btn-not-found-home').click();
    await page.getByTestId('app-header').waitFor();
  },
);

const ORDER = { as: 'seller', path: '/orders/00000020-0000-4000-8000-000000000005' } as const;

flow('the update sheet of an outdated version can’t be closed', ORDER, async ({ page }) => {
  const data = {
    latestVersion: '2.0.0',
    minSupportedVersion: '2.0.0',
    downloadUrl: '',
    storeUrl: 'https://store.test/',
  };
  // The page has already loaded with the platform's own answer, so the reload is needed for this
  // one to take effect.
  await page.route('**/api/public/app/version*', route => route.fulfill({ json: { success: true, data } }));
  await page.reload();
  const sheet = page.getByTestId('sheet-app-update');
  await sheet.waitFor();
  // The close button, a click near the top of the page and Escape are each tried. The pause gives
  // a sheet that is closing time to go, since isVisible answers at once.
  await page.getByTestId('sheet-app-update-close').click();
  await page.mouse.click(195, 60);
  await page.keyboard.press('Escape');
  await page.waitForTimeout(600);
  assert.ok(await sheet.isVisible());
  assert.ok(await page.getByTestId('btn-app-update-download').isEnabled());
  assert.equal(await page.getByTestId('sheet-whats-new').count(), 0);
});

flow(
  'the user can go on after a captcha that didn’t load, a wrong captcha and a wrong code',
  {},
  async ({ page, platform }) => {
    // An HTML page in place of the captcha's data, as a network with its own login page would
    // send. It is given once, so the refresh gets a real captcha.
    await platform.answerWith('GET /api/sec/captcha', '<html>Hotel Wi-Fi</html>', 1);
    await page.getByTestId('login-method-otp').click();
    await page.getByTestId('captcha-error').waitFor();
    await page.getByTestId('btn-captcha-refresh').click();
    const picture = page.getByRole('img', { name: 'تصویر کد امنیتی' });
    await picture.waitFor();

    // Typing key by key runs the field's conversion on each character, which fill would do in one
    // go. The digits after it are typed without a click, so a complete number has to move the
    // focus to the captcha.
    await page.getByTestId('input-mobile').pressSequentially('+989121110001');
    assert.equal(await page.getByTestId('input-mobile').inputValue(), '09121110001');
    await page.keyboard.type('0000');
    await page.getByTestId('btn-send-otp').click();
    await page.getByTestId('otp-error').waitFor();
    await picture.waitFor();
    // One alert is left: the error of the failed loading has to be gone when the wrong captcha is
    // reported.
    assert.equal(await page.getByRole('alert').count(), 1);

    await page.getByTestId('input-captcha').fill(await platform.captchaAnswer());
    await page.getByTestId('btn-send-otp').click();
    await page.getByTestId('screen-otp').waitFor();
    const code = await platform.oneTimeCode('09121110001');
    // The wrong code must differ from the real one, so 2222 is used if that happens to be 1111.
    // The right code is then typed without clearing the field, which the app has to empty and keep
    // focused.
    await page.getByTestId('input-otp').pressSequentially(code === '1111' ? '2222' : '1111');
    await page.getByTestId('login-error').waitFor();
    await page.keyboard.type(code);
    await page.getByTestId('app-header').waitFor();
  },
);

// The address names the code screen and gives its parameter twice, yet the sign-in form has to
// appear, as the flow goes on to fill it.
flow(
  'choosing one of many businesses sends the accepted password again, and its error shows without scrolling',
  { path: '/otp?mobile=1&mobile=2', width: 320 },
  async ({ page, platform }) => {
    const LOGIN = 'POST /api/sec/login';
    await page.setViewportSize({ width: 320, height: 568 });
    const profiles = [1, 2, 3, 4, 5, 6].map(id => ({
      shopId: `s${id}`,
      ownerUserInfoId: `u${id}`,
      title: null,
    }));
    let answer = () => {};
    // The promise's function runs at once, so answer is already the real resolver when it is
    // called. Until then the route keeps the first sign-in waiting, which leaves time to change
    // the password field.
    const typed = new Promise<void>(resolve => (answer = resolve));
    await page.route(
      '**/api/sec/login',
      route => typed.then(() => route.fulfill({ json: { success: true, data: [null, ...profiles] } })),
      { times: 1 },
    );
    await page.getByTestId('input-mobile').fill('09121110004');
    await page.getByTestId('input-password').fill('123456');
    await page.getByTestId('btn-login').click();
    await page.getByTestId('input-password').fill('typed meanwhile');
    answer();

    await platform.refuse(LOGIN, 400, 'این حساب غیرفعال است.');
    await page.getByTestId('profile-u2').click();
    const message = await page.getByTestId('login-error').boundingBox();
    // The box is measured from the top of the visible area, so an error outside the 568 pixels of
    // height fails here.
    assert.ok(message && message.y >= 0 && message.y + message.height <= 568);
    // The platform lists a single request, as the first was answered in the browser. It carries
    // the password that was accepted, not the text typed while the answer was pending.
    assert.deepEqual(await platform.bodies(LOGIN), [
      { mobileNumber: '09121110004', shopId: 's2', password: '123456', ownerUserInfoId: 'u2' },
    ]);
  },
);
