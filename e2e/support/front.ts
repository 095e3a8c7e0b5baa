import type { Locator, Page } from 'playwright-core';

import { toPersianDigits } from '@/core/format/digits';

type TestId = string | RegExp;

/** The first one that the user can see. Earlier screens stay mounted, hidden from screen readers. */
export function inFront(page: Page, testId: TestId): Locator {
  return page
    .getByTestId(testId)
    .and(page.locator('[data-testid]:not([aria-hidden="true"] *):visible'))
    .first();
}

export function press(page: Page, testId: TestId): Promise<void> {
  return inFront(page, testId).click();
}

export function fill(page: Page, testId: TestId, text: string | number): Promise<void> {
  return inFront(page, testId).fill(String(text));
}

/** Waits until the place contains the text. Latin digits in `text` stand for Persian ones. */
export function says(place: Locator, text: string): Promise<void> {
  return place.filter({ hasText: toPersianDigits(text) }).waitFor();
}

/** Picks a select field's first option, or the first that contains the text. */
export async function choose(page: Page, select: string, text?: string | RegExp): Promise<void> {
  await press(page, select);
  const options = page.getByTestId(new RegExp(`^${select}-picker-option-`));
  await (text ? options.getByText(text) : options).first().click();
  await page.getByTestId(`${select}-picker`).waitFor({ state: 'detached' });
}

export function goBackFrom(page: Page, header: string): Promise<void> {
  return page.getByTestId(header).getByTestId('btn-back').click();
}

/** Opens a screen through the menu, like users do, so that the app keeps its cache. */
export async function openFromMore(page: Page, entry: string): Promise<void> {
  await press(page, 'tab-more');
  await press(page, `more-item-${entry}`);
}
