import { isolateCode } from '@/core/format/digits';

import { fitColumns } from './columns';

const NAME = 'لنت ترمز جلو پژو ۴۰۵ با سنسور اصلی کروز';
const AMOUNT = '۱٬۳۱۲٬۵۰۰٬۰۰۰';
const PHONE_ROOM = 264;

test.each([
  ['a name makes room for the amount', [NAME, AMOUNT], 2],
  ['and for a quantity', [NAME, '۳', AMOUNT], 3],
  ['a code’s marks take no room', [isolateCode('58101-2SA70'), '۳', AMOUNT], 3],
  ['two long texts share', [NAME, NAME], 2],
  ['columns without room are hidden as a whole', [NAME, '58101-2SA70', '۳', AMOUNT, AMOUNT], 2],
  ['nothing at all', [], 1],
])('%s', (_, cells, inView) => {
  const fit = fitColumns([cells.map(() => 'مبلغ'), cells], PHONE_ROOM);
  expect(fit.inView).toBe(inView);
  const shown = fit.widths.slice(0, inView).reduce((sum, width) => sum + width, 0);
  expect(shown).toBeLessThanOrEqual(PHONE_ROOM + 0.01);
  // The long name beside it must not make the amount narrower.
  if (cells.at(-1) === AMOUNT) expect(fit.widths.at(-1)).toBeGreaterThan(110);
});
