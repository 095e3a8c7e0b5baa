import type { Locator, Page } from 'playwright-core';

/** Screens that were left stay mounted, hidden from screen readers. A test id that ends in "-" stands for all that begin so. */
export function inFront(page: Page, testId: string): Locator {
  const test = testId.endsWith('-') ? '^=' : '=';
  return page.locator(`[data-testid${test}"${testId}"]:not([aria-hidden="true"] *):visible`).first();
}

export function press(page: Page, testId: string): Promise<void> {
  return inFront(page, testId).click();
}

export function fill(page: Page, testId: string, text: string | number): Promise<void> {
  return inFront(page, testId).fill(String(text));
}
