import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { flow } from './support/flow';
import { Inspection } from './support/Inspection';
import { passFrames } from './support/rest';
import { addressOf, findRoutes } from './support/routes';
import { findSpills } from './support/spills';
import { allowTextScale, setTextScale } from './support/textScale';

/** The narrowest comes last, since the inspection continues at that width. */
const PHONES = [
  { width: 360, textScale: 1.5 },
  { width: 412, textScale: 1 },
  { width: 360, textScale: 1 },
  { width: 320, textScale: 1 },
];
/** The services with the business's own data. The others provide menus, access rights and the account. */
const SERVICES = ['sal', 'inv', 'fin', 'buz', 'shop', 'prd', 'cor', 'support', 'hr'];

async function spillsOnEachPhone(page: Page): Promise<string[]> {
  const spills: string[] = [];
  for (const { width, textScale } of PHONES) {
    await setTextScale(page, textScale);
    await page.setViewportSize({ width, height: 844 });
    await passFrames(page);
    // On a busy machine, a text may need more time to adapt to the new width.
    if ((await findSpills(page)).length === 0) continue;
    await passFrames(page, 30);
    spills.push(
      ...(await findSpills(page)).map(
        spill => `at ${width}${textScale > 1 ? ` with text of ${textScale}` : ''}, ${spill}`,
      ),
    );
  }
  return spills;
}

flow(
  'every screen, and every sheet with a form, has room for long names, amounts of fifteen digits and grouped codes',
  { as: 'seller', path: '/more', width: 320 },
  async ({ page, platform }) => {
    const inspection = new Inspection(page, spillsOnEachPhone);
    await allowTextScale(page);
    await page.reload();
    await page.getByTestId('screen-more').waitFor();
    await page.getByTestId('app-intro').waitFor({ state: 'detached' });
    for (const service of SERVICES) await platform.exaggerate(`/api/${service}/**`, 'long');

    for (const route of findRoutes().filter(({ isSignIn }) => !isSignIn)) {
      await inspection.goTo(addressOf(route));
      await inspection.examineWithSheets();
    }
    assert.deepEqual(inspection.findings, []);
  },
);
