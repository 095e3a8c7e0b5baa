/*
 * Checks the texts for a finished run and an empty list, and the search over reminder rows.
 */
import { EMPTY_REMINDER_FILTERS, filterReminders, reminderEmptyText, runResultMessageOf } from './rules';

/**
 * The base of each run case, which overrides just the counts that matter to it. With no override,
 * the run found nothing.
 */
const NOTHING = { ownersScanned: 1, remindersCreated: 0, alreadySent: 0, messagesCreated: 0, smsSent: 0 };
/**
 * The nine items already sent are there to show that new reminders take precedence in the message.
 */
const CREATED = { remindersCreated: 2, messagesCreated: 5, alreadySent: 9 };

it.each([
  [CREATED, true, 'پیش‌نمایش: ۲ یادآور تازه ثبت خواهد شد و ۵ پیام برای کاربران ساخته خواهد شد.'],
  [CREATED, false, '۲ یادآور تازه ثبت شد و ۵ پیام برای کاربران ساخته شد.'],
  [
    { alreadySent: 1200 },
    false,
    'همه ۱٬۲۰۰ قلم سررسیددار از قبل اعلام شده‌اند؛ یادآور تکراری فرستاده نمی‌شود.',
  ],
  [{}, true, 'پیش‌نمایش: هیچ قلمی در پنجره یادآوری نیست.'],
])('a run with %j, as a trial: %s', (counts, dryRun, text) => {
  expect(runResultMessageOf({ ...NOTHING, ...counts }, dryRun).text).toBe(text);
});

it.each([
  [' 1405/02 ', ['a']],
  ['۷۵۰', ['b']],
  ['  ', ['a', 'b']],
  ['null', []],
])('the search "%s" finds %j, whatever the digits', (search, ids) => {
  // Row a has a null amount, so the search "null" proves that missing values aren't searched as
  // text. Its date has Persian digits and is found with Latin ones; the amount of row b is found
  // the other way round.
  const rows = [
    { reminderId: 'a', dueDateStr: '۱۴۰۵/۰۲/۱۱', amount: null },
    { reminderId: 'b', amount: 750_000 },
  ];
  expect(filterReminders(rows, search).map(({ reminderId }) => reminderId)).toEqual(ids);
});

// With rows loaded, only the search can have emptied the list, even though a severity is set as
// well.
it.each([
  [3, 4, 'یادآوری با این جست‌وجو پیدا نشد.'],
  [0, 4, 'در این بازه و شدت یادآوری فرستاده نشده است.'],
  [0, null, 'در ۳۰ روز اخیر یادآوری فرستاده نشده است.'],
])('%i loaded at severity %s: an empty list says why', (loaded, severity, text) => {
  expect(reminderEmptyText(loaded, { ...EMPTY_REMINDER_FILTERS, severity })).toBe(text);
});
