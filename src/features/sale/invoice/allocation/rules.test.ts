/*
 * Checks the errors of a typed row range, with the warehouse fixed so that only the two row fields
 * can fail.
 */
import { bulkRowErrors } from './rules';

// The pair 9 and 10 needs a numeric comparison, since "9" sorts after "10" as text.
test.each([
  ['', '', { fromRowNumber: 'از ردیف الزامی است.', toRowNumber: 'ابتدا «از ردیف» را وارد کنید.' }],
  ['5', '', { toRowNumber: 'تا ردیف الزامی است.' }],
  ['5', '3', { toRowNumber: '«تا ردیف» باید بزرگ‌تر باشد.' }],
  ['5', '5', {}],
  ['9', '10', {}],
])('the range from "%s" to "%s"', (fromRowNumber, toRowNumber, errors) => {
  expect(bulkRowErrors({ fromRowNumber, toRowNumber, warehouseId: 'w' })).toEqual(errors);
});
