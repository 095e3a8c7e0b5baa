import assert from 'node:assert/strict';
import { test } from 'node:test';

import { accounts } from '../local-platform/accounts';
import { findFeatureRegistrars } from '../local-platform/featureRegistrars';
import { flow } from './support/flow';

test('the sample answers of every feature can be read', async () => {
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
  await page.keyboard.type(await platform.oneTimeCode(mobileNumber));
  await page.getByTestId('screen-otp').waitFor({ state: 'detached' });
});

flow(
  'a seller comes back with an expired token and stays signed in',
  { as: 'seller' },
  async ({ page, platform }) => {
    const serverAnswer = page.getByTestId('app-header-unread');
    await serverAnswer.waitFor();
    await platform.expireTokens();
    await page.reload();
    await serverAnswer.waitFor();
    const refreshes = await platform.requests('POST /api/sec/refreshToken');
    assert.equal(refreshes.length, 1);
    assert.equal(await page.getByTestId('screen-login').count(), 0);
  },
);
