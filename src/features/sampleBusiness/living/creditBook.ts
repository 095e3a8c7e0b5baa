/*
 * Keeps the credits granted to customers and works out how much of them is left. The seeded
 * credits are built from the customers' limits and tied to their guarantee cheques, so the
 * customer and cheque books are read first. The figures are computed anew on each call from
 * ledger, cheques and orders, and so follow any change there.
 */
import { customers, type SampleCustomer } from '../businesses';
import { serverDay } from '../days';
import { sampleId } from '../ids';
import { allCheques, type LivingCheque } from './chequeBook';
import { findCustomer } from './customerBook';
import { balanceOf } from './ledger';
import { living } from './living';
import { totalOf, unclearedChequesOf } from './openItems';
import { allOrders, totalsOf } from './orderBook';

export const CREDIT_KINDS = {
  open: { id: sampleId('other', 301), meaning: 'اعتبار باز' },
  promissoryNote: { id: sampleId('other', 302), meaning: 'سفته' },
  guaranteeCheque: { id: '3042e4f9-bd36-4c16-8299-20299cc12b72', meaning: 'چک تضمین' },
};

export interface LivingCredit {
  creditId: string;
  customer: SampleCustomer;
  kind: { id: string; meaning: string };
  /** Rial. */
  amount: number;
  /** Both days are included. */
  fromDay: string;
  toDay: string;
  description: string;
  isActive: boolean;
  guarantee?: { cheque: LivingCheque; receiptNo: number; isConfirmed: boolean };
}

/** One credit for each seeded customer's `creditLimit`, and all credits granted since. */
export const allCredits = living(() =>
  customers.flatMap(({ shopId, creditLimit }, index): LivingCredit[] => {
    const customer = findCustomer(shopId);
    if (!customer) return [];
    // Matches by identity, which works because the seeded cheques take their party from
    // `findCustomer` too.
    const cheque = allCheques().find(({ party, isGuarantee }) => isGuarantee && party === customer);
    // Used only without a guarantee cheque: the customers at index 0, 3, 6 and so on get a
    // promissory note, the others open credit.
    const plainKind = index % 3 === 0 ? CREDIT_KINDS.promissoryNote : CREDIT_KINDS.open;
    return [
      {
        creditId: sampleId('other', 3_000 + index),
        customer,
        kind: cheque ? CREDIT_KINDS.guaranteeCheque : plainKind,
        amount: creditLimit,
        fromDay: serverDay(60 + index),
        toDay: serverDay(index - 300),
        description: index % 2 === 0 ? 'مصوب کمیتهٔ اعتبارات' : '',
        isActive: true,
        guarantee: cheque && { cheque, receiptNo: 7_001 + index, isConfirmed: index !== 1 },
      },
    ];
  }),
);

export function creditsOf(customer: SampleCustomer): LivingCredit[] {
  return allCredits().filter(credit => credit.customer === customer);
}

export function isInForce({ isActive, fromDay, toDay }: LivingCredit): boolean {
  // The days are texts with the year first, so comparing them as text gives their order in time.
  return isActive && fromDay <= serverDay(0) && serverDay(0) <= toDay;
}

/** The credit figures for all screens, in Rial and with the server's field names. */
export function creditFiguresOf(customer: SampleCustomer) {
  const balance = balanceOf(customer);
  const activeCredit = totalOf(creditsOf(customer).filter(isInForce));
  const debtWithUnclearedCheque = totalOf(unclearedChequesOf(customer));
  // A positive balance is debt. A negative one counts as zero here and appears as
  // `creditorBalance`, so it doesn't raise the remaining credit. With a credit of 1000, a debt of
  // 300, uncleared cheques of 200 and 100 reserved, 400 remains. The result can fall below zero.
  const usedCredit = Math.max(balance, 0) + debtWithUnclearedCheque;
  // Orders in financial review hold back their payable amount until they leave that state.
  const reservedCredit = allOrders()
    .filter(order => order.customer === customer && order.state === 'financialReview')
    .reduce((sum, order) => sum + totalsOf(order).payable, 0);
  return {
    activeCredit,
    creditorBalance: Math.max(-balance, 0),
    usedCredit,
    debtWithUnclearedCheque,
    reservedCredit,
    remainingActiveCredit: activeCredit - usedCredit - reservedCredit,
  };
}
