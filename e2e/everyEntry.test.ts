/*
 * Opens the entries of the "more" menu, and then the options of the bottom bar, for each sample
 * account, and checks that none leads to an error, a missing screen or a refusal. Each visit
 * starts and ends on the menu, which lets the visits run in a loop. The bar has fewer places than
 * there may be options, so it is filled again and again until each option has had a turn. At the
 * end, the recorded requests are searched for failures that the screens didn't show.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { SLOT_COUNT } from '@/features/shell/bottomBar/rules';

import { type AccountName, accounts } from '../local-platform/accounts';
import { flow } from './support/flow';
import { inFront, press } from './support/front';
import { watchRest } from './support/rest';

/** A warning about the sample data, which the financial statements show on purpose. */
const BOOKS_FINDING = 'ثبت مستقیم روی سرگروه';

/** Returns the rest of each test id that begins with the prefix. */
async function idsIn(place: Locator, prefix: string): Promise<string[]> {
  const rows = place.getByTestId(new RegExp(`^${prefix}`));
  // `evaluateAll` doesn't wait and would return an empty list for rows that haven't been drawn
  // yet.
  await rows.first().waitFor();
  const testIds = await rows.evaluateAll(all => all.map(row => row.getAttribute('data-testid') ?? ''));
  // With the prefix `more-item-`, the test id `more-item-settings` gives `settings`.
  return testIds.map(testId => testId.slice(prefix.length));
}

/** Some screens cover the bottom bar. */
async function goToMore(page: Page): Promise<void> {
  // `count` answers at once, so the screen must have settled before this is called.
  const isBarInFront = (await inFront(page, 'tab-more').count()) > 0;
  await press(page, isBarInFront ? 'tab-more' : 'btn-back');
  await page.waitForURL('**/more');
}

/** The messages shown instead of a screen that doesn't work: "not found", an error card, "no access". */
function troublesOn(page: Page): Promise<string[]> {
  // This doesn't wait either: an error that appears later would be missed, so `visit` calls it
  // only after the page has come to rest.
  return page
    .locator('[data-testid="screen-not-found"], [role="alert"]')
    .or(page.getByText('دسترسی ندارید'))
    .filter({ hasNotText: BOOKS_FINDING })
    .allTextContents();
}

async function openBarEditor(page: Page): Promise<void> {
  await page.getByTestId('more-item-settings').click();
  await page.getByTestId('settings-tabs-layout').click();
}

async function offeredOptions(page: Page): Promise<string[]> {
  await openBarEditor(page);
  await page.getByTestId('bottom-bar-slot-1').click();
  const options = await idsIn(page.getByTestId('sheet-bottom-bar-slot'), 'bottom-bar-option-');
  await page.getByTestId('sheet-bottom-bar-slot-close').click();
  await goToMore(page);
  return options;
}

async function fillBar(page: Page, options: string[]): Promise<void> {
  await openBarEditor(page);
  for (const [slot, option] of options.entries()) {
    // `entries` counts from 0 but the slots from 1, so the first option goes to
    // `bottom-bar-slot-1`.
    await page.getByTestId(`bottom-bar-slot-${slot + 1}`).click();
    await page.getByTestId(`bottom-bar-option-${option}`).click();
    // The sheet for one slot has to be gone before the next slot is clicked, or it could cover it.
    await page.getByTestId('sheet-bottom-bar-slot').waitFor({ state: 'detached' });
  }
  await goToMore(page);
}

for (const name of Object.keys(accounts) as AccountName[]) {
  flow(
    `every entry of the menu and the bottom bar opens a working screen, for ${accounts[name].about}`,
    { as: name, path: '/more' },
    async ({ page, platform }) => {
      const cameToRest = watchRest(page);

      async function visit(testId: string): Promise<void> {
        await press(page, testId);
        await page.waitForURL(({ pathname }) => pathname !== '/more');
        await cameToRest();
        // Both sides carry the test id, so a failed comparison names the entry that caused it.
        assert.deepEqual({ [testId]: await troublesOn(page) }, { [testId]: [] });
        await goToMore(page);
      }

      // Everybody may contact support, so once this entry shows, the access rights have been loaded.
      await page.getByTestId('more-item-supportContact').waitFor();
      const entries = await idsIn(page.getByTestId('screen-more'), 'more-item-');
      // Signing out would end the session that the remaining visits need.
      for (const entry of entries.filter(key => key !== 'signOut')) await visit(`more-item-${entry}`);

      const options = await offeredOptions(page);
      while (options.length > 0) {
        // `splice` also removes the options it returns, which is what ends the loop. With ten
        // options and four slots, the rounds would take 4, 4 and 2; the last round changes only
        // the first slots.
        const barful = options.splice(0, SLOT_COUNT);
        await fillBar(page, barful);
        for (const option of barful) await visit(`tab-${option}`);
      }

      // A request recorded without a status counts as successful.
      const refused = (await platform.requests()).filter(({ status = 200 }) => status >= 400);
      assert.deepEqual(
        refused.map(({ method, path, status }) => `${method} ${path}: ${status}`),
        [],
      );
    },
  );
}
