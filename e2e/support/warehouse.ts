import type { Locator, Page } from 'playwright-core';

export { showcaseId } from '@/features/warehouse/sample/seeds';

export const MOVE = 'PUT /api/inv/requisition/stateChange';
export const SET_QTY = 'PUT /api/inv/requisitionDetail';
export const REPORT = 'POST /api/user/report';

/** Presses a print button, and returns the titles in the document that opens. */
export async function printedTitles(page: Page, button: Locator): Promise<string[]> {
  const [document] = await Promise.all([page.context().waitForEvent('page'), button.click()]);
  await document.getByRole('table').last().waitFor();
  return document.getByRole('heading').allInnerTexts();
}

/** Waits until the field shows the value and can be edited again. */
export async function waitForValue(field: Locator, value: string): Promise<void> {
  await field.and(field.page().locator(`[value="${value}"]:not([readonly])`)).waitFor();
}
