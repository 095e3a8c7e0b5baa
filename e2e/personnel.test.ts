/*
 * Registers, changes and deletes employees through the personnel screens, with answers that get
 * lost or come late. Forms are filled through `field`, and lists of choices through `choose`. The
 * tests check two things above all: a repeated save adds nobody and nothing twice, and a late
 * answer or a change made elsewhere doesn't overwrite what has been typed. The release of a held
 * answer therefore has to come after the typing it could disturb.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';

import { sampleId } from '@/features/sampleBusiness/ids';

import { flow } from './support/flow';
import { choose, goBackFrom } from './support/front';

/**
 * Registering and changing share a path and differ only in the method, which is why the method is
 * part of the key.
 */
const REGISTER = 'POST /api/hr/employee';
const CHANGE = 'PUT /api/hr/employee';
const EMPLOYEE = sampleId('person', 30_002);
const RECORD = `/personnel-management/${EMPLOYEE}`;

/** The field, a wrong value, its error message, and a correct value. */
const MISTAKES = [
  ['national-code', '123', 'کدملی باید ۱۰ رقم باشد', '۰۰۱۲۳۴۵۶۷۸'],
  ['first-name', ' ', 'نام را وارد کنید', 'نیلوفر'],
  ['last-name', 'ب'.repeat(101), 'نام خانوادگی حداکثر ۱۰۰ نویسه است', 'بختیاری'],
  ['personnel-number', '', 'شماره پرسنلی را وارد کنید', '2001'],
  ['phone-number', '09412345678', 'شماره موبایل معتبر نیست', '۰۹۱۲ ۳۴۵-۶۷۸۹'],
  ['company-email', 'n@b', 'ایمیل سازمانی معتبر نیست', 'n@b.test'],
  ['bank-iban', 'IR12', 'شماره شبا باید ۲۴ رقم باشد', `IR${'12'.repeat(12)}`],
];
/**
 * Each field with its message when nothing is chosen. These three and the seven above make the ten
 * mistakes of the first test.
 */
const CHOICES = [
  ['gender-id', 'جنسیت را وارد کنید'],
  ['birth-place', 'محل تولد را وارد کنید'],
  ['work-office-id', 'محل خدمت را وارد کنید'],
];

flow(
  'an employee is registered once, after ten mistakes and a lost answer',
  { as: 'seller', path: '/personnel-management' },
  async ({ page, platform }) => {
    await page.getByText('۴۶ نفر').waitFor();
    await page.getByTestId('btn-personnel-new').click();
    for (const [name, wrong] of MISTAKES) await field(page, name).fill(wrong);
    // Wrong values alone bring up no message; the first attempt to save does.
    assert.equal(await page.getByText(MISTAKES[0][2]).count(), 0);
    await page.getByTestId('btn-personnel-save').click();

    for (const [name, , message, right] of MISTAKES) {
      await page.getByText(message, { exact: true }).waitFor();
      // Some of the right values are written loosely: Persian digits, or a phone number with a
      // space and a hyphen. The message must go away on correction, without another save.
      await field(page, name).fill(right);
      await page.getByText(message, { exact: true }).waitFor({ state: 'detached' });
    }
    for (const [name, message] of CHOICES) {
      await page.getByText(message).waitFor();
      // No option is named, as it doesn't matter here which one is chosen.
      await choose(page, `field-${name}`);
    }
    await page.getByTestId('personnel-form-errors').waitFor({ state: 'detached' });

    // The person is registered, but the page sees a failure. The second press must lead to that
    // record instead of registering the person again.
    await platform.loseAnswer(REGISTER, { status: 502 });
    await page.getByTestId('btn-personnel-save').click();
    await page.getByTestId('personnel-save-error').waitFor();
    await page.getByTestId('btn-personnel-save').click();
    await page.getByTestId('header-personnel-record').getByText('نیلوفر بختیاری').waitFor();

    const registrations = await platform.requests(REGISTER);
    assert.equal(registrations.length, 1);
    // Ten fields were filled in, yet the body has 43: those left empty are sent too.
    assert.equal(Object.keys(registrations[0].body as object).length, 43);
    // The form has turned into the record of the new person: its address no longer ends in `new`,
    // and the national code is locked.
    assert.doesNotMatch(page.url(), /new$/);
    assert.equal(await field(page, 'national-code').isEditable(), false);

    await page.getByTestId('btn-personnel-delete').click();
    await page.getByTestId('sheet-personnel-delete-confirm').click();
    await page.getByTestId('screen-personnel-record').waitFor({ state: 'detached' });
    // The same count as at the start, so the list has been renewed and the new person is gone.
    await page.getByText('۴۶ نفر').waitFor();
  },
);

flow(
  'if a person can’t be deleted, the platform’s message says what happened instead',
  { as: 'seller', path: `/personnel-management/${sampleId('person', 30_001)}` },
  async ({ page }) => {
    await page.getByTestId('btn-personnel-delete').click();
    await page.getByTestId('sheet-personnel-delete-confirm').click();
    await page.getByText('حذف ممکن نبود؛ پرسنل غیرفعال شد.').waitFor();
  },
);

flow(
  'a slow registration doesn’t change the next form',
  { as: 'seller', path: '/personnel-management' },
  async ({ page, platform }) => {
    await page.getByTestId('btn-personnel-new').click();
    for (const [name, , , right] of MISTAKES) await field(page, name).fill(right);
    for (const [name] of CHOICES) await choose(page, `field-${name}`);
    // The answer is held until another form is open and has a name in it. Released earlier, it
    // couldn't meet the second form at all.
    const release = await platform.hold(REGISTER);
    await page.getByTestId('btn-personnel-save').click();

    await goBackFrom(page, 'header-personnel-record');
    await page.getByTestId('btn-personnel-new').click();
    await field(page, 'first-name').fill('کاوه');
    await release();
    // This message shows that the late answer has arrived. Checking the form before it would prove
    // nothing.
    await page.getByText('پرسنل ثبت شد.').waitFor();
    await page.getByTestId('btn-personnel-save').getByText('ثبت پرسنل').waitFor();
    assert.equal(await field(page, 'first-name').inputValue(), 'کاوه');
  },
);

flow(
  'a record that is changed in two places keeps both changes',
  { as: 'seller', path: RECORD },
  async ({ page, platform }) => {
    // Not saved yet: the visit to another tab and back must keep this text.
    await field(page, 'father-name').fill('کاوه');
    await page.getByTestId('personnel-tabs-family').click();
    await page.getByTestId('section-dependent').waitFor();
    await page.getByTestId('personnel-tabs-basic').click();

    // A page of the same context shares the session. It loads the record without the unsaved
    // father's name and saves only a mother's name, which the first page doesn't know.
    const elsewhere = await page.context().newPage();
    await elsewhere.goto(page.url());
    await field(elsewhere, 'mother-name').fill('پروین');
    await elsewhere.getByTestId('btn-personnel-save').click();
    await elsewhere.getByText('اطلاعات پایه ذخیره شد.').waitFor();
    await elsewhere.close();

    const release = await platform.hold(CHANGE);
    await page.getByTestId('btn-personnel-save').click();
    // Typed while the save is under way, so the answer must not put the older address back.
    await field(page, 'address').fill('کرج');
    await release();
    await page.getByText('اطلاعات پایه ذخیره شد.').waitFor();

    const values = ['father-name', 'mother-name', 'address'].map(name => field(page, name).inputValue());
    // One value was saved here, one came from the other page and one was typed during the save.
    assert.deepEqual(await Promise.all(values), ['کاوه', 'پروین', 'کرج']);
  },
);

flow(
  'a medical record is added once, corrected and deleted',
  { as: 'seller', path: RECORD },
  async ({ page, platform }) => {
    await page.getByTestId('personnel-tabs-health').click();
    await page.getByTestId('btn-medicalRecord-add').click();
    await field(page, 'title').fill('کمر');
    // The record is added with the first title although its answer is lost. Saving the corrected
    // title must then report this and not add a second record, so the correction is made by
    // editing the row.
    await platform.loseAnswer('POST /api/hr/medicalRecord', { status: 502 });
    await page.getByTestId('btn-sub-record-save').click();
    await page.getByTestId('sub-record-error').waitFor();
    await field(page, 'title').fill('کمردرد');
    await page.getByTestId('btn-sub-record-save').click();
    await page.getByText(/با مقادیر قبلی انجام شده است/).waitFor();
    await page.getByTestId('sheet-sub-record-close').click();

    await page.getByTestId('medicalRecord-row-0-edit').click();
    await field(page, 'title').fill('کمردرد');
    await page.getByTestId('btn-sub-record-save').click();
    await page.getByText('سابقه پزشکی ویرایش شد.').waitFor();
    await page.getByText('۱ مورد').waitFor();
    await page.getByTestId('medicalRecord-row-0-delete').click();
    await page.getByText('«کمردرد» حذف شود؟').waitFor();
    await page.getByTestId('sheet-sub-record-delete-confirm').click();
    await page.getByText('سابقه پزشکی ثبت نشده').waitFor();
    const [deletion] = await platform.bodies('POST /api/hr/medicalRecord/delete');
    assert.equal(deletion.employeeId, EMPLOYEE);
  },
);

/**
 * Takes the name without its prefix. `choose` expects a whole test id, so its callers add `field-`
 * themselves.
 */
function field(page: Page, name: string) {
  return page.getByTestId(`field-${name}`);
}
