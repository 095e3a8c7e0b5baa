/*
 * Checks the row texts against real specs: the fallback of the headline when parts are blank, and
 * the choice, order and format of the summary lines.
 */
import { EDUCATION_SPEC, FAMILY_SPEC, JOB_CHANGE_SPEC } from '../schema/subRecords';
import { headlineOf, summaryOf } from './rowTexts';

test.each([
  [FAMILY_SPEC, { firstName: null, lastName: 'نوری' }, 'نوری'],
  [EDUCATION_SPEC, { institutionName: 'البرز' }, 'البرز'],
  [EDUCATION_SPEC, { fieldOfStudy: 'آمار', institutionName: 'البرز' }, 'آمار - البرز'],
  [EDUCATION_SPEC, {}, 'مدرک تحصیلی'],
])('headline, case %#', (spec, row, headline) => {
  expect(headlineOf(spec, row)).toBe(headline);
});

test('a summary has the first three texts and dates that are filled in', () => {
  // The select is skipped by its kind and the null date as blank. Two dates and the transfer text
  // fill the three lines, so the promotion, a fourth candidate, is cut off.
  const row = {
    changeTypeId: 'id',
    effectiveDate: '2026-03-21T00:00:00',
    leaveAnnouncementDate: null,
    leaveReturnDate: '2026-03-22',
    transferDetails: 'شعبهٔ 2',
    promotionDetails: 'مدیر',
  };
  expect(summaryOf(JOB_CHANGE_SPEC, row)).toEqual([
    'تاریخ اجرا: ۱۴۰۵/۰۱/۰۱',
    'تاریخ بازگشت: ۱۴۰۵/۰۱/۰۲',
    'جزئیات انتقال: شعبهٔ ۲',
  ]);
});
