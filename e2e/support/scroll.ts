import type { Locator } from 'playwright-core';

const MOST_STEPS = 150;

/** A long list only has what is near the screen: scrolls on, as a finger would, until the wanted thing is there. */
export async function scrollUntil(list: Locator, wanted: Locator): Promise<void> {
  await list.waitFor();
  for (let step = 0; step < MOST_STEPS && (await wanted.count()) === 0; step++) {
    await list.evaluate(element => void (element.scrollTop += 3 * element.clientHeight));
    await list.page().waitForTimeout(100);
  }
  await wanted.first().scrollIntoViewIfNeeded();
}
