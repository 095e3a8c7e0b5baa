/*
 * Drives the support ticket screens and checks both what the user sees and which requests reach
 * the platform. Failures are arranged before the click that runs into them, and the number of
 * requests then shows whether a retry or a deletion caused a call too many. Two flows start at the
 * ticket list, and the last one at the contact page.
 */
import assert from 'node:assert/strict';
import type { Locator, Page } from 'playwright-core';

import { sampleId } from '@/features/sampleBusiness/ids';

import { flow } from './support/flow';

const TICKETS = { as: 'seller', path: '/support-tickets' } as const;
const DRAFT = sampleId('ticket', 1024);

flow(
  'a ticket is created although its photos fail, and is answered and closed',
  TICKETS,
  async ({ page, platform }) => {
    await page.getByTestId('btn-ticket-new').click();
    await page.getByTestId('input-ticket-title').fill('بارکد خوانده نمی‌شود');
    await attachTwoPhotos(page, page.getByTestId('sheet-ticket-new'));
    // Set before the ticket is created: the ticket itself must succeed and only its photos fail.
    await platform.breakOff('POST /api/support/message/*/attachment');
    await page.getByTestId('btn-ticket-create').click();
    await page
      .getByTestId('toast-host')
      .getByText(/TK-1027.* ثبت شد، ولی عکس‌ها فرستاده نشدند/)
      .waitFor();

    await page.getByTestId('input-ticket-reply').fill('این هم عکس‌ها');
    await attachTwoPhotos(page, page.getByTestId('card-ticket-reply'));
    await platform.loseAnswer('POST /api/support/message/*/reply', { status: 502 });
    await page.getByTestId('btn-ticket-reply').click();
    await page.getByTestId('ticket-reply-error').waitFor();
    await page.getByTestId('btn-ticket-reply').click();
    // A count of 0 of 5 photos shows that the second press has emptied the reply form.
    await page.getByText('پیوست عکس (۰ از ۵)').waitFor();
    // Two presses, one request: the first reply had arrived although its answer was a 502, so
    // sending it again would duplicate it.
    assert.equal((await platform.requests('POST /api/support/message/*/reply')).length, 1);

    await page.getByRole('button', { name: 'نمایش تصویر' }).last().click();
    // An image's naturalWidth is 0 until it has loaded, so this waits for the picture itself, not
    // just its element.
    await page.waitForFunction(
      () => document.querySelector<HTMLImageElement>('[data-testid=attachment-viewer] img')?.naturalWidth,
    );
    await page.getByTestId('attachment-viewer-close').click();

    await page.getByTestId('btn-ticket-status').click();
    await page.getByRole('radio', { name: 'رد' }).click();
    await page.getByTestId('btn-ticket-status-save').click();
    // A rejection without a reason keeps the sheet open, so another status can be chosen in it.
    await page.getByText('برای «رد» علت را بنویسید.').waitFor();
    await page.getByRole('radio', { name: 'بسته' }).click();
    await page.getByTestId('btn-ticket-status-save').click();
    await page.getByTestId('card-ticket-summary').getByText('بسته').waitFor();
    // count doesn't wait, so the closed status has to be on the page first.
    assert.equal(await page.getByTestId('card-ticket-reply').count(), 0);
  },
);

flow(
  'a draft is found by its number and deleted, and isn’t loaded again',
  TICKETS,
  async ({ page, platform }) => {
    await page.getByTestId('input-tickets-search').fill('۱۰۲۴');
    await page.getByText('۱ درخواست', { exact: true }).waitFor();
    await page.getByTestId(`ticket-${DRAFT}`).click();
    await page.getByTestId('btn-draft-delete').click();
    await page.getByTestId('sheet-draft-delete-confirm').click();
    await page.getByTestId('tickets-empty').waitFor();
    // The one request is from opening the draft; a second would ask for a deleted ticket.
    assert.equal((await platform.requests(`GET /api/support/ticket/${DRAFT}`)).length, 1);
  },
);

flow(
  'support staff are told to use the web panel, and no tickets are loaded',
  { as: 'seller', path: '/support-contact' },
  async ({ page, platform }) => {
    await platform.answerWith('GET /api/support/scope/me', { kind: 'Agent', canApprove: true });
    await page.getByTestId('btn-support-tickets').click();
    await page.getByTestId('tickets-web-only').waitFor();
    assert.deepEqual(await platform.requests('/api/support/ticket/list'), []);
  },
);

async function attachTwoPhotos(page: Page, place: Locator): Promise<void> {
  for (const number of [1, 2]) {
    // Listening starts before the click, or the event could be missed.
    const chooser = page.waitForEvent('filechooser');
    await place.getByTestId('btn-photo-gallery').click();
    await (await chooser).setFiles('assets/images/favicon.png');
    await place.getByTestId(`photo-${number}`).waitFor();
  }
}
