import { useState } from 'react';

import { amountText, type TypedAmount } from '../rules';

/** The amount of a payment draft, and the props of its field. */
export function useDraftAmount(remain: number) {
  const [value, onChange] = useState<TypedAmount>('');
  const amount = amountText(value, remain);
  return {
    amount,
    field: { value, remain, onChange },
    /** Keeps the amount while it is sent: the remainder shrinks as soon as the payment is recorded. */
    hold: () => onChange(amount),
  };
}
