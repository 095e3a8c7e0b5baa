/*
 * Works on one received cheque and on the reminders for cheques that fall due, as the seller. Most
 * flows disturb the server's answers, by losing, holding or overtaking them, and then check that
 * the cheque ends in the right state. They share a helper that opens the cheque and one of its
 * sheets, so a flow must close the current sheet before using it again on the same page. The last
 * flow leaves the cheque alone and runs the reminders three times.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { sampleId } from '@/features/sampleBusiness/ids';

import { flow } from './support/flow';

const OPERATION = 'PUT /api/fin/cheque/operation';
const REMINDER_LIST = 'POST /api/fin/receivable/reminder/list';
const ALREADY_MOVED = 'وضعیت چک در این فاصله تغییر کرده است.';
/**
 * The test id of the cheque's card, and also the prefix of its parts, such as its state and
 * amount.
 */
const RECEIVED_CHEQUE = `cheque-${sampleId('cheque', 1)}`;

async function openOnCheque(page: Page, entry: string): Promise<void> {
  await page.getByTestId(RECEIVED_CHEQUE).click();
  await page.getByTestId(`btn-cheque-${entry}`).click();
  // Handing over is the one action that needs a bank, and it can't be confirmed without choosing
  // one.
  if (entry !== 'action-handover') return;
  await page.getByTestId('select-cheque-bank').click();
  await page.getByText(/^بانک سپهر - /).click();
}

flow(
  'a cheque goes to the bank, back and there again; each step counts once, although it is repeated after a lost answer',
  { as: 'seller', path: '/search-checks' },
  async ({ page, platform }) => {
    // Each action with the state it leads to. The order is fixed, since each action starts from
    // the state that the one before it reached.
    const steps = [
      ['handover', 'واگذار به بانک'],
      ['reject', 'مستردشده'],
      ['receive', 'دریافت‌شده'],
      ['handover', 'واگذار به بانک'],
    ];
    for (const [action, state] of steps) {
      // Set anew in each round, so that every action loses its first answer.
      await platform.loseAnswer(OPERATION, { status: 504 });
      await openOnCheque(page, `action-${action}`);
      await page.getByTestId('btn-cheque-action-confirm').click();
      await page.getByTestId('cheque-action-error').waitFor();
      await page.getByTestId('btn-cheque-action-confirm').click();
      // The same element shows both errors, so the retry is recognised by its text. It says that
      // the cheque has already moved, which proves that the first attempt was carried out.
      await page.getByTestId('cheque-action-error').getByText(ALREADY_MOVED).waitFor();
      await page.getByTestId('btn-cheque-action-cancel').click();
      await page.getByTestId(`${RECEIVED_CHEQUE}-state`).getByText(state).waitFor();
    }
    await openOnCheque(page, 'history');
    // Four steps and the one event from before make five. Had the repeats counted as well, there
    // would be nine.
    await page.getByTestId('cheque-history').getByText('۵ رویداد').waitFor();
  },
);

flow(
  'an edit sheet stays open until the server has answered, and only the server’s message shows',
  { as: 'seller', path: '/search-checks' },
  async ({ page, platform }) => {
    await openOnCheque(page, 'edit');
    await page.getByTestId('btn-cheque-edit-save').click();
    await page.getByText('تغییری در چک داده نشده است.').waitFor();

    const release = await platform.hold('PUT /api/fin/cheque');
    await page.getByTestId('input-cheque-amount').fill('7500000');
    await page.getByTestId('btn-cheque-edit-save').click();
    await page.getByTestId('sheet-cheque-edit-close').click();
    // The close button was pressed while the answer was held back. The sheet has to ignore it: a
    // closed sheet would have no cancel button to find, and a disabled one shows that saving still
    // goes on.
    assert.ok(await page.getByTestId('btn-cheque-edit-cancel').isDisabled());
    await release();

    await page.getByTestId(`${RECEIVED_CHEQUE}-amount`).getByText('۷٬۵۰۰٬۰۰۰').waitFor();
    await page.getByText('چک ویرایش شد.').waitFor();
    // count doesn't wait, so this makes sense only after the server's message has appeared.
    assert.equal(await page.getByText('تغییرات چک ثبت شد.').count(), 0);
  },
);

flow(
  'saving a note keeps the amount that a colleague has corrected meanwhile',
  { as: 'seller', path: '/search-checks' },
  async ({ page, platform, openPage }) => {
    // Waits for the sheet to close, so the two saves reach the server one after the other and the
    // order of their bodies is certain.
    const save = async (phone: Page, field: string, text: string) => {
      await phone.getByTestId(`input-cheque-${field}`).fill(text);
      await phone.getByTestId('btn-cheque-edit-save').click();
      await phone.getByTestId('sheet-cheque-edit').waitFor({ state: 'detached' });
    };
    await openOnCheque(page, 'edit');
    const colleague = await openPage({ as: 'seller', path: '/search-checks' });
    // Both sheets are open before either is saved, so the first page still holds the old amount
    // when it saves its note.
    await openOnCheque(colleague, 'edit');
    await save(colleague, 'amount', '75000000');
    await save(page, 'description', 'بابت قسط دوم');

    // Index 1 is the second save, the one with the note. It has to carry the colleague's
    // 75,000,000, not the amount its own sheet was opened with.
    const { amount, chequeDescription } = (await platform.bodies('PUT /api/fin/cheque'))[1];
    assert.deepEqual([amount, chequeDescription], [75_000_000, 'بابت قسط دوم']);
  },
);

flow(
  'a trial run of the reminders changes nothing, a real one adds each reminder once',
  { as: 'seller', path: '/due-reminders' },
  async ({ page, platform }) => {
    await page.getByTestId('reminders-summary').waitFor();
    const countBefore = await page.getByTestId('reminder-count').innerText();
    await page.getByTestId('btn-run-reminders').click();
    await page.getByTestId('btn-run-reminders-submit').click();
    await page.getByText(/^پیش‌نمایش: ۲ یادآور تازه/).waitFor();
    // One request means that the list wasn't loaded again after the trial run, as nothing in it
    // had changed.
    assert.equal((await platform.requests(REMINDER_LIST)).length, 1);

    // The trial option is on at first; this click turns it off.
    await page.getByTestId('check-run-reminders-dry').click();
    await page.getByTestId('btn-run-reminders-submit').click();
    await page.getByTestId('reminder-count').filter({ hasNotText: countBefore }).waitFor();
    // A second real run finds the same reminders and has to report them as already sent.
    await page.getByTestId('btn-run-reminders-submit').click();
    await page.getByTestId('run-result-alreadySent').waitFor();
  },
);
