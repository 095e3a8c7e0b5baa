import type { Locator, Page } from 'playwright-core';

const MOST_STEPS = 150;

/** Scrolls until the wanted element exists, because a long list renders only the rows near the screen. */
export async function scrollUntil(list: Locator, wanted: Locator): Promise<void> {
  await list.waitFor();
  for (let step = 0; step < MOST_STEPS && (await wanted.count()) === 0; step++) {
    await list.evaluate(element => void (element.scrollTop += 3 * element.clientHeight));
    await list.page().waitForTimeout(100);
  }
  await wanted.first().scrollIntoViewIfNeeded();
}

/**
 * Scrolling a list closes the keyboard, and the field that is being filled loses the focus. This makes the screen so
 * tall that a short list needn't scroll.
 */
export async function makeRoomForTyping(page: Page): Promise<void> {
  await page.setViewportSize({ width: page.viewportSize()!.width, height: 1_800 });
}
