/*
 * Checks the tones of states and waiting times, above all at the limits where the tone changes.
 */
import { ORDER_STATE } from '@/core/server/orderStates';

import { daysInStateView, stateTone } from './tones';

test('a state is known in either letter case, and an unknown one is neutral', () => {
  expect([ORDER_STATE.proforma.toUpperCase(), 'other', null].map(stateTone)).toEqual([
    'accent',
    'neutral',
    'neutral',
  ]);
});

// Covers both sides of each limit: 1 and 2 days, 5 and 6. A closed row has no view, so its tone is
// undefined.
test.each([
  [null, undefined, 'neutral'],
  [1, true, 'neutral'],
  [2, true, 'warning'],
  [5, true, 'warning'],
  [6, true, 'danger'],
  [6, false, undefined],
])('%s days in a state, open: %s', (daysInCurrentState, isOpen, tone) => {
  const row = { orderHeaderId: 'o', daysInCurrentState, isOpen, daysInCurrentStateStr: 'چند روز' };
  expect(daysInStateView(row)?.tone).toBe(tone);
});
