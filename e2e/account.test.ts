/*
 * Checks what a seller's account screens remember and what they forget: read messages, a
 * half-finished password change and the order of the bottom bar. The flows work the real page,
 * while the platform control refuses, holds or loses single answers and supplies the captcha
 * answer and the one-time code. Where a state must survive or disappear, the flow leaves the
 * screen or reloads the page and then looks again.
 */
import assert from 'node:assert/strict';

import { accounts } from '../local-platform/accounts';
import { flow } from './support/flow';

flow(
  'a message shows as unread again if marking it fails; once read, it stays in view until the user leaves',
  { as: 'seller', path: '/notifications' },
  async ({ page, platform }) => {
    const unreadMark = page.getByTestId('notification-unread-message-1');
    const message = page.getByTestId('notification-message-1');
    await page.getByTestId('notifications-tab-unread').click();

    // The refusal lasts until it is ended below. The message must be marked unread again, or the
    // user would believe that it was saved as read.
    const endRefusal = await platform.refuse('PUT /api/user/message/seen/*', 500);
    await message.click();
    await page.getByText('علامت‌گذاری پیام به‌عنوان خوانده‌شده انجام نشد').waitFor();
    await unreadMark.waitFor();
    await endRefusal();

    // While the answer is held, the mark can disappear only because the app doesn't wait for the
    // server. The tab's count of 2 is checked after the release.
    const release = await platform.hold('PUT /api/user/message/seen/*');
    await message.click();
    await unreadMark.waitFor({ state: 'detached' });
    await release();
    await page.getByRole('tab', { name: 'خوانده‌نشده، ۲' }).waitFor();
    assert.ok(await message.isVisible());

    await page.getByTestId('btn-header-user').click();
    await page.getByTestId('btn-header-notifications').click();
    await page.getByTestId('notifications-tab-unread').click();
    // A count doesn't wait, and a list that is still loading has no messages either. Waiting for
    // the second message first proves that the list is there without the first.
    await page.getByTestId('notification-message-2').waitFor();
    assert.equal(await message.count(), 0);
  },
);

flow(
  'a seller visits another screen between requesting the code and changing the password',
  { as: 'seller', path: '/settings-password' },
  async ({ page, platform }) => {
    await page.getByAltText('تصویر کد امنیتی').waitFor();
    await page.getByTestId('input-captcha').fill(await platform.captchaAnswer());
    await page.getByTestId('btn-password-send-code').click();
    await page.getByTestId('input-password-new').fill('typed before leaving');
    await page.clock.install();

    await page.getByTestId('btn-header-notifications').click();
    await page.clock.fastForward(40_000);
    await page.getByTestId('btn-header-user').click();
    await page.getByTestId('btn-settings-password').click();
    // The pattern accepts 01:00 to 01:19. The countdown has thus gone on during the 40 seconds on
    // the other screen, instead of starting again.
    await page.getByText(/^ارسال دوباره کد تا ۰۱:[۰۱]/).waitFor();
    // The requested code outlives the visit to another screen, but a typed password must not.
    assert.equal(await page.getByTestId('input-password-new').inputValue(), '');

    const code = await platform.oneTimeCode(accounts.seller.mobileNumber);
    await page.getByTestId('input-password-otp').fill(code);
    await page.getByTestId('input-password-new').fill('a new one');
    await page.getByTestId('input-password-repeat').fill('a new one');
    await page.getByTestId('btn-password-submit').click();
    await page.getByText('رمز عبور شما با موفقیت تغییر کرد.').waitFor();

    const [change] = await platform.requests('POST /api/sec/changePassword');
    // The code is typed as text but sent as a number.
    assert.deepEqual(change.body, {
      otp: Number(code),
      newPassword: 'a new one',
      confirmPassword: 'a new one',
    });
    // After a success the form begins again with requesting a code, since the old one has been
    // used.
    await page.getByTestId('btn-settings-password').click();
    await page.getByTestId('card-password-send').waitFor();
  },
);

flow(
  'a seller rearranges the bottom bar, and it stays so after a restart',
  { as: 'seller', path: '/settings' },
  async ({ page }) => {
    const bar = () => page.getByTestId('app-bottom-bar').getByRole('tab').allInnerTexts();
    const reset = page.getByTestId('btn-bottom-bar-reset');
    await page.getByTestId('settings-tabs-layout').click();
    const [first, second, third, ...others] = await bar();
    assert.ok(await reset.isDisabled());

    await page.getByTestId('bottom-bar-slot-1').click();
    await page.getByTestId('bottom-bar-option-orders').click();
    await page.getByTestId('sheet-bottom-bar-slot').waitFor({ state: 'detached' });
    // The chosen tab was already in the bar, so the two change places and neither appears twice:
    // first, second, third becomes third, second, first.
    assert.deepEqual(await bar(), [third, second, first, ...others]);

    await page.reload();
    await page.getByTestId('settings-tabs-layout').click();
    assert.deepEqual(await bar(), [third, second, first, ...others]);
    await reset.click();
    assert.deepEqual(await bar(), [first, second, third, ...others]);
  },
);

flow(
  'if the answer to a password change gets lost, the message says that the new password may be valid',
  { as: 'seller', path: '/settings-password' },
  async ({ page, platform }) => {
    await page.getByAltText('تصویر کد امنیتی').waitFor();
    await page.getByTestId('input-captcha').fill(await platform.captchaAnswer());
    await page.getByTestId('btn-password-send-code').click();
    await page.getByTestId('input-password-new').fill('a new one');
    await page.getByTestId('input-password-repeat').fill('a new one');
    await page
      .getByTestId('input-password-otp')
      .fill(await platform.oneTimeCode(accounts.seller.mobileNumber));

    // The platform handles the request but its answer never arrives, so the app can claim neither
    // success nor failure.
    await platform.loseAnswer('POST /api/sec/changePassword');
    await page.getByTestId('btn-password-submit').click();
    await page.getByText('معلوم نیست تغییر رمز عبور انجام شده باشد.').waitFor();
  },
);
