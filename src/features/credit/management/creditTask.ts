import type { CreditRecord, CustomerCredit } from '../rules';

/** What the user has asked to do with a credit; each has its sheet. */
export type CreditTask =
  | { kind: 'form'; customer: CustomerCredit; record?: CreditRecord }
  | { kind: 'delete' | 'end'; record: CreditRecord };
