/*
 * Joins two sources of cheques into one list: seeded ones, and those derived from cheque payments
 * of orders. Each cheque carries a stack of states and a log of steps, and `moveCheque` adds to
 * both. The changes are made on the record itself, so both sources must hand out the same objects
 * on every call. For payments, a map from payment to cheque sees to this.
 */
import { banks } from '../banks';
import { customers, type SampleCustomer, type SampleSupplier, suppliers } from '../businesses';
import { pickBy, wholeBy } from '../chance';
import { serverNow, serverTime } from '../days';
import { sampleId } from '../ids';
import { findCustomer } from './customerBook';
import { living } from './living';
import { allPayments, type LivingPayment } from './paymentBook';

export type ChequeState =
  | 'received'
  | 'deposited'
  | 'collected'
  | 'recalled'
  | 'endorsed'
  | 'blank'
  | 'issued'
  | 'passed'
  | 'bounced'
  | 'voided';

export interface ChequeStep {
  from?: ChequeState;
  to: ChequeState;
  at: string;
  reason: string;
}

export interface LivingCheque {
  chequeId: string;
  isIncoming: boolean;
  party?: SampleCustomer | SampleSupplier;
  serial: string;
  series: string;
  sayadi: string;
  /** Rial. */
  amount: number;
  dueDate: string;
  bankName: string;
  branchName: string;
  branchCode: string;
  description: string;
  /** The cheque guarantees a credit, and isn't a payment. */
  isGuarantee: boolean;
  /** The last one is the current state. The cheque can be taken back to those before it. */
  states: ChequeState[];
  /** All changes of its state, oldest first. */
  steps: ChequeStep[];
  /** Set if the cheque was taken for an order. */
  payment?: LivingPayment;
}

/**
 * The lives that seeded cheques are dealt in turn, by index modulo length: the cheque at index 9
 * gets the way at 3, which ends in `collected`. The first state also decides the direction, as
 * only `received` makes a cheque incoming.
 */
const INCOMING_WAYS: ChequeState[][] = [
  ['received'],
  ['received', 'deposited'],
  ['received'],
  ['received', 'deposited', 'collected'],
  ['received', 'recalled'],
  ['received', 'endorsed'],
];
const OUTGOING_WAYS: ChequeState[][] = [
  ['issued'],
  ['issued', 'passed'],
  ['issued'],
  ['blank'],
  ['issued', 'bounced'],
];
const BRANCHES = ['مرکزی', 'میدان آزادی', 'بازار', 'بلوار معلم'];

/**
 * Draws all details from `number`, so they are the same in every run, while the dates move with
 * today. The steps lie 16 days apart: 40, 24 and 8 days ago. `states` is copied because the ways
 * are shared, and a later push would otherwise change them for other cheques.
 */
function seededCheque(number: number, party: LivingCheque['party'], states: ChequeState[]): LivingCheque {
  // An open cheque is due between 50 days ahead and 6 days ago. One whose way has ended was due 8
  // to 20 days ago.
  const isOpen = ['received', 'deposited', 'issued', 'blank'].includes(states[states.length - 1]);
  return {
    chequeId: sampleId('cheque', number),
    isIncoming: states[0] === 'received',
    party,
    serial: String(wholeBy(number * 3, 100_000, 999_999)),
    series: `${wholeBy(number * 5, 1_000, 9_999)}/${wholeBy(number * 7, 10, 99)}`,
    sayadi: `${wholeBy(number * 11, 10_000_000, 99_999_999)}${wholeBy(number * 13, 10_000_000, 99_999_999)}`,
    amount: wholeBy(number * 17, 20, 380) * 500_000,
    dueDate: serverTime(isOpen ? wholeBy(number * 19, -50, 6) : wholeBy(number * 19, 8, 20), '12:00'),
    bankName: pickBy(number * 23, banks).bankName,
    branchName: pickBy(number * 29, BRANCHES),
    branchCode: String(wholeBy(number * 31, 100, 999)),
    description: number % 3 === 0 ? 'بابت تسویهٔ فاکتورهای ماه گذشته' : '',
    isGuarantee: false,
    states: [...states],
    steps: states.map((to, step) => ({
      from: states[step - 1],
      to,
      at: serverTime(40 - step * 16),
      reason: '',
    })),
  };
}

/**
 * The three groups number their cheques from 1, 51 and 101, and the ranges must not overlap, or
 * two cheques would share an id. Customers are looked up with `findCustomer` to get the record in
 * the current books, since other code compares `party` by identity.
 */
const seededCheques = living(() => [
  ...customers
    .slice(0, 24)
    .map(({ shopId }, index) =>
      seededCheque(index + 1, findCustomer(shopId), INCOMING_WAYS[index % INCOMING_WAYS.length]),
    ),
  ...customers.slice(0, 3).map(({ shopId, creditLimit }, index) => ({
    ...seededCheque(index + 51, findCustomer(shopId), ['received']),
    amount: creditLimit,
    dueDate: serverTime(-300, '12:00'),
    description: 'تضمین اعتبار',
    isGuarantee: true,
  })),
  ...suppliers.map((supplier, index) =>
    seededCheque(index + 101, supplier, OUTGOING_WAYS[index % OUTGOING_WAYS.length]),
  ),
]);

/**
 * Keyed by the payment object itself, so a copy of a payment would get a new cheque in its first
 * state.
 */
const takenCheques = new WeakMap<LivingPayment, LivingCheque>();

/** The cheque of a payment. The same payment always gets the same record. */
export function chequeOf(payment: LivingPayment): LivingCheque {
  // Built only on the first call. Building it anew each time would lose the states that
  // `moveCheque` has added.
  const cheque = takenCheques.get(payment) ?? {
    chequeId: payment.paymentId,
    isIncoming: true,
    party: payment.order.customer,
    serial: payment.number,
    series: `${payment.number.slice(0, 4)}/01`,
    sayadi: '',
    amount: payment.amount,
    dueDate: payment.dueDate ?? payment.insertDate,
    bankName: payment.bankName,
    branchName: '',
    branchCode: '',
    description: payment.description,
    isGuarantee: false,
    states: ['received'],
    steps: [{ to: 'received', at: payment.insertDate, reason: '' }],
    payment,
  };
  takenCheques.set(payment, cheque);
  return cheque;
}

/** Incoming and outgoing cheques. Those taken as payments come first, the newest at the top. */
export function allCheques(): LivingCheque[] {
  const taken = allPayments().filter(({ method }) => method === 'cheque');
  return [...taken.map(chequeOf).reverse(), ...seededCheques()];
}

export function stateOf({ states }: LivingCheque): ChequeState {
  // Relies on `states` having at least one entry.
  return states[states.length - 1];
}

export function moveCheque(cheque: LivingCheque, to: ChequeState, reason = ''): void {
  // The step is logged before the new state is pushed, because `stateOf` reads the last state. In
  // the other order, `from` would equal `to`. Whether the move is allowed isn't checked here, so
  // the caller must decide that.
  cheque.steps.push({ from: stateOf(cheque), to, at: serverNow(), reason });
  cheque.states.push(to);
}

/** True for a customer's cheque that no bank has paid yet. */
export function isUncleared(cheque: LivingCheque): boolean {
  return !cheque.isGuarantee && ['received', 'deposited'].includes(stateOf(cheque));
}
