import type { CreditRecord, CustomerCredit } from '../rules';

/** The open sheet: which action, and on which credit. */
export type CreditTask =
  | { kind: 'form'; customer: CustomerCredit; record?: CreditRecord }
  | { kind: 'delete' | 'end'; record: CreditRecord };
