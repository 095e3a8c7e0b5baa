import type { Locator, Page } from 'playwright-core';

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

/**
 * A list that scrolls puts the keyboard away, which leaves the field that is being filled. On a screen this tall, no
 * field of a short list has to be scrolled to.
 */
export async function makeRoomForTyping(page: Page): Promise<void> {
  await page.setViewportSize({ width: page.viewportSize()!.width, height: 1_800 });
}
