/*
 * Runs axe on the screens of a signed-in seller, on a buyer's view of a seller's catalogue, and on
 * the sign-in screens. Each flow waits for its first screen, then brings the page into one state
 * after another and has the same inspection examine it. The findings gather in that inspection and
 * are compared with an empty list at the end, so examining a state doesn't by itself fail the
 * flow.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { seriousFindings } from './support/axe';
import { flow } from './support/flow';
import { Inspection } from './support/Inspection';
import { addressOf, findRoutes } from './support/routes';

/** Waits until the intro no longer covers the first screen. */
async function inspect(page: Page, firstScreen: string): Promise<Inspection> {
  const inspection = new Inspection(page, seriousFindings);
  await page.getByTestId(firstScreen).waitFor();
  await page.getByTestId('app-intro').waitFor({ state: 'detached' });
  return inspection;
}

flow(
  'axe finds nothing serious on any screen, nor in any sheet with a form',
  { as: 'seller' },
  async ({ page }) => {
    const inspection = await inspect(page, 'screen-home');
    // The seller is already signed in here, so the sign-in routes are left to the last flow.
    for (const route of findRoutes().filter(({ isSignIn }) => !isSignIn)) {
      await inspection.goTo(addressOf(route));
      await inspection.examineWithSheets();
    }
    assert.deepEqual(inspection.findings, []);
    // Sheets that never open yield no findings, so without this check the flow would pass while
    // skipping them.
    assert.ok(inspection.sheetCount > 0, 'the buttons that open forms are no longer recognised');
  },
);

flow('axe finds nothing serious in a seller’s catalogue', { as: 'buyer' }, async ({ page }) => {
  const inspection = await inspect(page, 'btn-catalog-seller');
  await page.getByTestId('btn-catalog-seller').click();
  await page.getByTestId('catalog-seller-list-search').click();
  await inspection.examine();
  await page.getByTestId('catalog-seller-list').getByText('یدک‌گستر البرز').click();
  // Otherwise the closing search dialog could be examined in place of the catalogue.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await inspection.examineWithSheets();
  // Picks the layout not in use, so that both get examined.
  await page.getByTestId('catalog-layout').getByRole('radio', { checked: false }).click();
  await inspection.examine();
  await page
    .getByRole('button', { name: /^اطلاعات / })
    .first()
    .click();
  await inspection.examine();
  assert.deepEqual(inspection.findings, []);
});

flow('axe finds nothing serious on the sign-in screens', {}, async ({ page }) => {
  const inspection = await inspect(page, 'screen-login');
  await inspection.examine();
  await page.getByTestId('login-method-otp').click();
  await inspection.examine();

  await page.getByTestId('login-method-password').click();
  await page.getByTestId('input-mobile').fill('09121110004');
  await page.getByTestId('input-password').fill('123456');
  await page.getByTestId('btn-login').click();
  // The sign-in stops at the choice of a profile, which is a screen to examine too.
  await page.getByTestId('profile-picker').waitFor();
  await inspection.examine();

  for (const route of findRoutes().filter(({ isSignIn }) => isSignIn)) {
    await inspection.goTo(addressOf(route));
    await inspection.examine();
  }
  assert.deepEqual(inspection.findings, []);
});
