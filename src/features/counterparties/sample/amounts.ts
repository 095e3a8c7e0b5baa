import { moneyText } from '@/features/sampleBusiness/serverTexts';

import { BALANCE_TYPE } from '../card/records';

type Pairs<Name extends string> = Record<Name, string> & Record<`${Name}Val`, number>;

/** Each amount as the card sends it: the text under its name, the number under the name with "Val". */
export function pairs<Name extends string>(amounts: Record<Name, number>): Pairs<Name> {
  const entries = Object.entries<number>(amounts).flatMap(([name, amount]) => [
    [name, moneyText(amount)],
    [`${name}Val`, amount],
  ]);
  return Object.fromEntries(entries);
}

/** The balance is sent without its sign; the balance type tells who owes it. */
export function balanceFields(amount: number) {
  const balance = pairs({ balance: Math.abs(amount) });
  if (amount === 0) return { ...balance, balanceType: BALANCE_TYPE.none, balanceTypeDesc: null };
  return amount > 0
    ? { ...balance, balanceType: BALANCE_TYPE.debtor, balanceTypeDesc: 'بدهکار' }
    : { ...balance, balanceType: BALANCE_TYPE.creditor, balanceTypeDesc: 'بستانکار' };
}
