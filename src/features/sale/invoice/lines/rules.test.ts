/*
 * Checks how `extendedLine` finds the line that took an added quantity, by comparing an item's
 * lines with those from before.
 */
import { extendedLine } from './rules';

const line = (orderDetailId: string, qty: number, itemNumber = 'pads') => ({
  orderDetailId,
  qty,
  itemNumber,
});
/**
 * The leading discs line shows that the fallback is the item's first line, not the invoice's.
 */
const before = [line('discs', 4, 'discs'), line('one', 2), line('two', 5)];

test.each([
  ['a new line', [...before, line('three', 1)], 'three'],
  ['the line that has grown', [before[0], before[1], line('two', 6)], 'two'],
  ['the first one, where none has grown', before, 'one'],
])('an added quantity belongs to %s of its item', (_, lines, id) => {
  expect(extendedLine(lines, before, { ownerMarketSourceBaseItemId: 'pads' })?.orderDetailId).toBe(id);
});
