/*
 * Drives the assistant as a seller: questions, charts, orders that need a confirmation, and
 * photographed receipts. A flow asks through the helpers below, then acts on the cards that the
 * answers bring. The platform control breaks, holds, refuses or loses the requests for questions
 * and decisions, to show that an order is neither lost nor made twice. Flows that depend on
 * deadlines or on ageing data install a fake clock and move it forward.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { flow } from './support/flow';

/**
 * The constant type keeps the account name a literal; as a plain string it wouldn't fit a
 * parameter that accepts certain names.
 */
const ASSISTANT = { as: 'seller', path: '/assistant' } as const;
const ASK = 'POST /api/chat/messages';
const DECIDE = 'POST /api/chat/actions/**';
const UPLOAD = 'POST /api/chat/attachments';

/**
 * Returns as soon as the question shows in the conversation, while the answer may still be
 * arriving. Flows that act during an answer call this directly.
 */
async function send(page: Page, question: string): Promise<void> {
  await page.getByTestId('input-assistant-question').fill(question);
  // The second tap of a double tap hits the stop button, but must not stop the answer.
  await page.getByTestId('btn-assistant-send').dblclick();
  // The same question may have been asked before, so the latest one counts.
  await page
    .getByRole('group', { name: `شما: ${question}` })
    .last()
    .waitFor();
}

/**
 * The stop button is there only during an answer, so its disappearance marks the end. Don't use
 * this while the answer is held or cut off: it would wait in vain.
 */
async function ask(page: Page, question: string): Promise<void> {
  await send(page, question);
  await page.getByTestId('btn-assistant-stop').waitFor({ state: 'detached' });
}

/** The sample service judges a photo only by its size. */
async function photograph(page: Page, width: number, height: number): Promise<void> {
  await page.getByTestId('btn-assistant-menu').click();
  // A piece of the current page serves as the photo, cut to the wanted size.
  const buffer = await page.screenshot({ type: 'jpeg', clip: { x: 0, y: 0, width, height } });
  // The wait must begin before the tap that opens the chooser, or the event could pass unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await page.getByTestId('btn-assistant-camera').click();
  await (await chooser).setFiles({ name: 'photo.jpg', mimeType: 'image/jpeg', buffer });
  await page.getByTestId('receipt-crop-tl').waitFor();
}

flow(
  'best sellers show as a chart; two products go into the cart, and their order is confirmed on a bad network',
  ASSISTANT,
  async ({ page, platform }) => {
    await ask(page, 'پرفروش‌ترین کالاها');
    await page.getByRole('tab', { name: 'نمودار' }).click();
    await page
      .getByTestId(/-chart$/)
      .locator('rect')
      .first()
      .click();
    await page
      .getByTestId(/-chart-values$/)
      .getByRole('button', { pressed: true })
      .waitFor();

    await ask(page, '۱۰ تا لنت ترمز پژو ۴۰۵ و ۱۲ تا فیلتر روغن پراید به سبد اضافه کن');
    await page.getByRole('button', { name: 'سبد خرید، ۲ ردیف' }).waitFor();
    await ask(page, 'سبد را سفارش بده');
    await page.getByRole('button', { name: 'خرید داخل شبکه' }).click();

    const confirm = page.getByTestId('assistant-pinned-card-confirm');
    const notice = page.getByTestId('assistant-pinned-card-notice');
    // Three taps on the same card meet three outcomes: one refusal because the order is still
    // being saved, one lost answer, and then a success. After the first two, the card must stay
    // and remain confirmable.
    await platform.refuse(DECIDE, 409, '', 1);
    await confirm.click();
    await notice.getByText('در حال ثبت است').waitFor();
    await platform.loseAnswer(DECIDE);
    await confirm.click();
    await notice.getByText('دریافت نشد').waitFor();
    await confirm.click();

    await page.getByTestId('assistant-pinned').waitFor({ state: 'detached' });
    await page.getByRole('button', { name: /نمایش درخواست خرید .*PO-/ }).click();
    await page.getByText('تامین‌کننده: قطعه‌سازان سپاهان').waitFor();
    // The link must open the order itself, and as a purchase.
    assert.match(page.url(), /\/orders\/[\w-]+\?kind=purchase/);
  },
);

flow(
  'an order stays if the answer breaks off; after a lost answer, it can be confirmed again, even past its deadline',
  ASSISTANT,
  async ({ page, platform }) => {
    await page.clock.install();
    const confirm = page.getByTestId('assistant-pinned-card-confirm');
    const toast = page.getByTestId('toast-host').getByText('درخواست خرید ثبت شد');

    await ask(page, '۴ تا فیلتر هوا سمند سفارش بده');
    // The order is proposed before the answer ends. The seller confirms it while the stream is
    // still open, and the break comes only afterwards, so it must not take the order along.
    const breakOff = await platform.breakStream(ASK, 8);
    await send(page, 'از منبع بیرونی');
    await confirm.click();
    await toast.waitFor();
    await breakOff();
    await page.getByTestId('assistant-error').waitFor();
    await page.getByRole('button', { name: /نمایش درخواست خرید/ }).waitFor();
    // Asking again could propose an order that has already been made, so no retry is offered here,
    // unlike after a broken greeting.
    assert.equal(await page.getByTestId('btn-assistant-retry').count(), 0);
    // The next order shows the same words. If this message were still there, the last wait would
    // pass without a second order.
    await toast.waitFor({ state: 'detached' });

    await ask(page, '۵ تا فیلتر هوا سمند سفارش بده');
    await ask(page, 'از منبع بیرونی');
    await platform.loseAnswer(DECIDE);
    await confirm.click();
    await page.getByTestId('assistant-pinned-card-notice').getByText('دوباره «تأیید»').waitFor();
    // Sixteen minutes take the proposal past its deadline. As its first confirmation may have
    // reached the server, the card must still allow asking for the result.
    await page.clock.fastForward('16:00');
    // The card's copy in the conversation can be confirmed, too.
    await page.getByTestId(/-confirm-.*-confirm$/).waitFor();
    await confirm.click();
    await toast.waitFor();
  },
);

flow(
  'a typed quantity is used as typed; an expired proposal can no longer be confirmed',
  ASSISTANT,
  async ({ page, platform }) => {
    await ask(page, 'لنت ترمز پژو ۲۰۶ داری؟');
    await page
      .getByTestId(/^btn-assistant-add-/)
      .first()
      .click();
    const field = page.getByTestId('sheet-assistant-add-qty-input');
    await field.clear();
    // Typed key by key, the field passes through 1 on its way to 12. A correction of the
    // unfinished value would spoil the result.
    await field.pressSequentially('12');
    // The double tap must add 12 pieces, not 24.
    await page.getByTestId('sheet-assistant-add-confirm').dblclick();
    await page.getByText('۱۲ قلم در سبد').waitFor();
    await field.waitFor({ state: 'detached' });

    await ask(page, '۴ تا فیلتر هوا سمند سفارش بده');
    await ask(page, 'از منبع بیرونی');
    // This status tells the app that the proposal has expired. The card shows the server's words
    // and loses its confirm button, but can still be put aside.
    await platform.refuse(DECIDE, 410, 'مهلت گذشت');
    await page.getByTestId('assistant-pinned-card-confirm').click();
    await page.getByTestId('assistant-pinned-card-notice').getByText('مهلت گذشت').waitFor();
    assert.equal(await page.getByTestId('assistant-pinned-card-confirm').count(), 0);
    await page.getByTestId('btn-pinned-later').click();
    await page.getByTestId('assistant-pinned').waitFor({ state: 'detached' });
  },
);

flow(
  'after a lost connection, the question is sent again, and its answer is still there after a reload',
  ASSISTANT,
  async ({ page, platform }) => {
    await page.getByTestId('assistant-welcome-dashboard').waitFor();
    const breakOff = await platform.breakStream(ASK, 5);
    await send(page, 'سلام');
    // The pattern ends with the text, so it matches the part received before the break and not a
    // longer answer.
    const begun = page.getByText(/من دستیار نمونه‌ام$/);
    await begun.waitFor();
    await breakOff();
    await page.getByTestId('assistant-error').getByText('اتصال اینترنت').waitFor();
    assert.ok(await begun.isVisible());

    // The retry now meets expired tokens as well. The app must renew them and repeat the question
    // without the user's help.
    await platform.expireTokens();
    await page.getByTestId('btn-assistant-retry').click();
    await page.getByTestId(/-like$/).waitFor();
    // The broken answer counts as 200 because its status came before the break. The 401 is the
    // retry with the old token, and the last 200 is its repetition.
    assert.deepEqual(
      (await platform.requests(ASK)).map(({ status }) => status),
      [200, 401, 200],
    );

    await page.reload();
    await page.getByText('برای دیدن سقف پیام‌ها').waitFor();
    // One question and one answer: the retry has replaced the broken attempt instead of adding to
    // it.
    assert.equal(await page.getByTestId(/^assistant-message-/).count(), 2);
    await page.getByTestId('btn-assistant-new').click();
    await page.getByTestId('assistant-welcome').waitFor();
  },
);

flow(
  'an answer continues while another tab is open; a failed request for the capabilities removes nothing',
  ASSISTANT,
  async ({ page, platform }) => {
    await page.clock.install();
    // Loading the page again lets it start under the fake clock.
    await page.reload();
    const release = await platform.hold(ASK);
    await send(page, 'سلام');
    // This draft, typed during the answer, must survive both the change of tab and the failed
    // request below.
    await page.getByTestId('input-assistant-question').fill('نیمه‌کاره');
    await page.getByTestId('tab-more').click();
    await release();
    await page.getByTestId('tab-assistant').click();
    await page.getByText('برای دیدن سقف پیام‌ها').waitFor();

    await platform.refuse('GET /api/chat/capabilities', 500);
    // After six minutes the capabilities are old enough for the app to request them again once the
    // page reports that it is visible.
    await page.clock.fastForward('06:00');
    const refused = page.waitForResponse(/chat\/capabilities/);
    await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
    // The checks below prove something only once the refusal has arrived in full.
    await (await refused).finished();
    assert.equal(await page.getByTestId('input-assistant-question').inputValue(), 'نیمه‌کاره');
    assert.equal(await page.getByTestId('assistant-error').count(), 0);
  },
);

flow('a receipt is photographed, rotated, cropped and saved', ASSISTANT, async ({ page, platform }) => {
  // Answers the questions between the form and the final card: a search text, a customer by
  // position in the options, counted from 0, and a bank.
  async function answerQuestions(customer: number) {
    await page.getByRole('textbox', { name: 'پاسخ' }).fill('فروشگاه');
    await page.getByRole('button', { name: 'ادامه' }).click();
    await page
      .getByTestId(/-option-/)
      .nth(customer)
      .click();
    await page.getByRole('button', { name: 'بانک سپهر' }).click();
  }

  await photograph(page, 380, 240);
  // The first attempt goes without a frame, and the error asks the user to draw one. This upload
  // is the reason why the one examined later has index 1.
  await page.getByTestId('btn-receipt-no-box').click();
  await page.getByTestId('receipt-cropper-error').getByText('کادر بکشید').waitFor();

  const suggested = page.waitForResponse(/suggest-box/);
  await page.getByTestId('btn-receipt-rotate').click();
  // A suggestion that arrived during the drag could move the corners again.
  await (await suggested).finished();
  await page.getByTestId('receipt-crop-tl').hover();
  await page.mouse.down();
  // The target is the corner of the page, outside the picture, so the drag also tests the limit.
  await page.mouse.move(0, 0, { steps: 4 });
  await page.mouse.up();
  await page.getByTestId('btn-receipt-send').click();
  await page.getByTestId('assistant-receipt-codes').waitFor();
  // The dragged corner stops at the rotated picture's edge. The opposite one stays as the server suggested it.
  const { body } = (await platform.requests(UPLOAD))[1];
  assert.deepEqual((body as { fields: object }).fields, { kind: 'auto', box: '0,0,192,350' });

  await page.getByTestId('btn-assistant-send').click();
  // Separators and decimals must be understood: the saved receipt shows 12,500,000.
  await page.getByTestId(/-prepare-.*-amount$/).fill('12,500,000.00');
  await page.getByRole('button', { name: 'تأیید پیش‌نمایشِ ثبت' }).click();
  await answerQuestions(0);
  // The request itself succeeds, but its content reports a failure. The app must look at the
  // content, and return the user to the form with the reason.
  await platform.answerWith(DECIDE, { status: 'failed', message: 'سال مالی بسته است' }, 1);
  await page.getByTestId(/-card-confirm$/).click();
  await page
    .getByTestId(/-prepare-.*-error$/)
    .getByText('سال مالی بسته است')
    .waitFor();
  await page.getByRole('button', { name: 'تأیید پیش‌نمایشِ ثبت' }).click();
  await page.getByRole('button', { name: 'ویرایش دوباره' }).click();
  // This time, the user can choose another customer.
  await page.getByRole('button', { name: 'تأیید پیش‌نمایشِ ثبت' }).click();
  await answerQuestions(1);
  const release = await platform.hold(DECIDE);
  await page.getByTestId(/-card-confirm$/).click();
  // The way back to the form is closed, or the user could send the same payment twice.
  await page.getByRole('button', { name: 'ویرایش دوباره' }).waitFor({ state: 'detached' });
  await release();
  await page.getByRole('button', { name: 'نمایش رسید دریافت' }).click();
  await page.waitForURL(/\/receipts\//);
  // The amount may appear in Latin or Persian digits, with any separator.
  await page
    .getByText(/(12|۱۲).(500|۵۰۰).(000|۰۰۰)/)
    .filter({ visible: true })
    .first()
    .waitFor();
});

flow(
  'a user who starts a new conversation while an order is being saved still sees its result',
  ASSISTANT,
  async ({ page, platform }) => {
    await ask(page, '۴ تا فیلتر هوا سمند سفارش بده');
    await ask(page, 'از منبع بیرونی');
    const release = await platform.hold(DECIDE);
    await page.getByTestId('assistant-pinned-card-confirm').click();
    // The decision is still held, so its card leaves the view before the result is known.
    await page.getByTestId('btn-assistant-new').click();
    await page.getByTestId('assistant-welcome').waitFor();
    await release();
    await page.getByText(/ثبت شد/).waitFor();
  },
);

flow('a poor photo is sent only if the user insists', ASSISTANT, async ({ page }) => {
  await photograph(page, 100, 150);
  // The first tap only brings a warning about the small picture; the second button sends it
  // regardless.
  await page.getByTestId('btn-receipt-send').click();
  await page.getByTestId('btn-receipt-force').click();
  // Tapping the only receipt removes it, and the empty list goes with it.
  await page.getByTestId('assistant-receipt-0').click();
  await page.getByTestId('assistant-receipts').waitFor({ state: 'detached' });
});
