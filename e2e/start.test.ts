/*
 * Checks the ways into the app: that the sample answers load, that a one-time code lets a buyer
 * in, and that an expired token doesn't throw a seller out. The flows act through the page and use
 * `platform` to read codes, expire tokens and look at the requests that arrived.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';

import { accounts } from '../local-platform/accounts';
import { findFeatureRegistrars } from '../local-platform/featureRegistrars';
import { flow } from './support/flow';

test('the sample answers of every feature can be loaded', async () => {
  // The stage for the flows only logs these problems and goes on, so this test turns them into a
  // failure.
  const { problems } = await findFeatureRegistrars();
  assert.deepEqual(problems, []);
});

flow('a buyer signs in with a one-time code', {}, async ({ page, platform }) => {
  const { mobileNumber } = accounts.buyer;
  await page.getByTestId('input-mobile').waitFor();
  await page.getByText('رمز یک‌بار مصرف', { exact: true }).click();
  await page.getByTestId('input-mobile').fill(mobileNumber);
  await page.getByTestId('input-captcha').fill(await platform.captchaAnswer());
  await page.getByTestId('btn-send-otp').click();
  await page.getByTestId('screen-otp').waitFor();
  // Types into whatever has the focus, so the code screen must focus its field by itself.
  await page.keyboard.type(await platform.oneTimeCode(mobileNumber));
  await page.getByTestId('screen-otp').waitFor({ state: 'detached' });
});

flow(
  'a seller comes back with an expired token and stays signed in',
  { as: 'seller' },
  async ({ page, platform }) => {
    const serverAnswer = page.getByTestId('app-header-unread');
    await serverAnswer.waitFor();
    // The page is closed first: a request that is still under way would also renew the token.
    const address = page.url();
    await page.goto('about:blank');
    await platform.expireTokens();
    await page.goto(address);
    await serverAnswer.waitFor();
    // At least one renewal is needed: an empty list would give [] instead of [200] below.
    const refreshes = await platform.requests('POST /api/sec/refreshToken');
    // Usually there is one, but a 401 that arrives after the renewal starts another.
    assert.deepEqual([...new Set(refreshes.map(({ status }) => status))], [200]);
    assert.equal(await page.getByTestId('screen-login').count(), 0);
  },
);
