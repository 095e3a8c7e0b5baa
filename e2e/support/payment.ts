/*
 * Provides the steps for paying a known proforma by cheque. `typeCheque` fills in the texts, then
 * the date through `pickDay` and the bank through `choose`; `attachToLastCheque` needs a cheque
 * that is already listed. The steps wait until a sheet has gone, so that it can't catch the next
 * click.
 */
import type { Page } from 'playwright-core';

import { sampleId } from '@/features/sampleBusiness/ids';

import { choose } from './front';

/** A proforma in the sample data, over 448,907,800 Rial. Its goods are handed over in the shop. */
export const PROFORMA_PATH = `/create-invoice/${sampleId('order', 32)}`;
export const PROFORMA_CUSTOMER = { id: sampleId('customer', 1_055), code: '1055' };

/** Picks the first day of the month that the calendar shows at first, or of the next one. */
export async function pickDay(page: Page, field: string, month: 'this' | 'next'): Promise<void> {
  await page.getByTestId(field).click();
  if (month === 'next') await page.getByTestId(`${field}-calendar-next-month`).click();
  await page.getByTestId(new RegExp(`^${field}-calendar-day-.*-01$`)).click();
  await page.getByTestId(`${field}-confirm`).click();
  await page.getByTestId(`${field}-sheet`).waitFor({ state: 'detached' });
}

export async function typeCheque(page: Page, serial: string, amount: string): Promise<void> {
  // The keys complete the fields' test ids, so they can't be renamed freely. The serial is filled
  // up with zeros to 16 digits: '123456' gives '1234560000000000'.
  const texts = {
    amount,
    chequeSeries: 'A/12',
    chequeSerial: serial,
    chequeSayadi: serial.padEnd(16, '0'),
    branchCode: '214',
    branchName: 'بازار',
  };
  for (const [name, text] of Object.entries(texts)) await page.getByTestId(`input-cheque-${name}`).fill(text);
  await pickDay(page, 'input-cheque-date', 'next');
  await choose(page, 'select-cheque-bank', /سپهر/);
}

export async function attachToLastCheque(page: Page, slot: number): Promise<void> {
  await page
    .getByTestId(new RegExp(`^cheque-.*-attach-${slot}$`))
    .last()
    .click();
  // Waiting starts before the click, or the event could pass unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId(/-source-gallery$/).click();
  await (await chooser).setFiles('assets/images/favicon.png');
  await page.getByTestId(/-cropper-whole$/).click();
  await page.getByTestId(/-cropper$/).waitFor({ state: 'detached' });
}
