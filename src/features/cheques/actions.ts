/*
 * Decides which steps a cheque can take and prepares the chosen one for the server. The rule
 * tables match the cheque's direction and state to actions; the action then gets its confirm text,
 * a check for the bank account and date it needs, and a request body. The body builder doesn't
 * repeat that check, so operationProblem has to return null first.
 */
import { toServerDayStart } from '@/core/format/dates';
import { isolateCode, toPersianDigits } from '@/core/format/digits';

import {
  BLANK_STATE,
  chequeAmountOf,
  type ChequeDirection,
  type ChequeRow,
  DEPOSITED_TO_BANK_STATE,
  ENDORSED_STATE,
  GUARANTEE_RECEIPT_KIND,
  ISSUED_STATE,
  RECALLED_STATE,
  RECEIVED_STATE,
} from './rules';

/** The app sends only the operation. The server decides which state follows. */
export const OPERATION_OF = {
  reject: 0,
  handover: 1,
  accept: 2,
  passed: 3,
  returned: 4,
  removed: 5,
  receive: 6,
  revert: 7,
} as const;

/**
 * Taken from the keys of OPERATION_OF, so a new operation doesn't compile until ACTION_LABELS has
 * a label for it.
 */
export type ChequeAction = keyof typeof OPERATION_OF;

export const ACTION_LABELS: Record<ChequeAction, string> = {
  reject: 'استرداد چک',
  handover: 'واگذاری چک به بانک',
  accept: 'وصول چک',
  passed: 'پاس شدن چک',
  returned: 'برگشت چک',
  removed: 'ابطال چک',
  receive: 'دریافت مجدد چک',
  revert: 'بازگشت به مرحله قبل',
};

export interface ChequeOperationBody {
  chequeId: string;
  operation: number;
  bankDetailId: string | null;
  passedDate?: string;
  /** The state that the user has seen. */
  currentState: ChequeRow['chequeState'];
}

/**
 * An action is offered if it is always visible or lists the cheque's state. `hiddenState` wins
 * over both.
 */
interface ChequeActionRule {
  name: ChequeAction;
  visibleState?: string[];
  alwaysVisible?: boolean;
  hiddenState?: string[];
}

/**
 * Shared by both tables, so a change here affects incoming and outgoing cheques alike.
 */
const REVERT: ChequeActionRule = { name: 'revert', alwaysVisible: true, hiddenState: [ENDORSED_STATE] };

const INCOMING_CHEQUE_ACTIONS: ChequeActionRule[] = [
  { name: 'reject', visibleState: [DEPOSITED_TO_BANK_STATE, RECEIVED_STATE] },
  { name: 'accept', visibleState: [DEPOSITED_TO_BANK_STATE] },
  { name: 'handover', visibleState: [RECEIVED_STATE] },
  { name: 'receive', visibleState: [RECALLED_STATE] },
  REVERT,
];

const OUTGOING_CHEQUE_ACTIONS: ChequeActionRule[] = [
  { name: 'passed', visibleState: [ISSUED_STATE] },
  { name: 'returned', visibleState: [ISSUED_STATE] },
  { name: 'removed', visibleState: [BLANK_STATE] },
  REVERT,
];

/**
 * This only narrows what the tables allow. An outgoing cheque has no 'reject' in its table, so at
 * most 'revert' is left for it.
 */
const GUARANTEE_RECEIPT_ACTIONS: ChequeAction[] = ['reject', 'revert'];

/**
 * Keeps the order of the table. An incoming cheque in RECEIVED_STATE gets reject, handover and
 * revert; if its receipt is a guarantee, handover goes too.
 */
export function chequeActionsFor(cheque: ChequeRow, direction: ChequeDirection): ChequeAction[] {
  const state = cheque.chequeState ?? '';
  return (direction === 'incoming' ? INCOMING_CHEQUE_ACTIONS : OUTGOING_CHEQUE_ACTIONS)
    .filter(
      rule =>
        !rule.hiddenState?.includes(state) && (rule.alwaysVisible || rule.visibleState?.includes(state)),
    )
    .map(({ name }) => name)
    .filter(
      name => cheque.receiptKind !== GUARANTEE_RECEIPT_KIND || GUARANTEE_RECEIPT_ACTIONS.includes(name),
    );
}

/**
 * There are three cases: 'revert' never sends a date, 'accept' and 'reject' can't go without one,
 * and the other actions send a date if there is one.
 */
export const actionHasDate = (action: ChequeAction) => action !== 'revert';
export const actionNeedsDate = (action: ChequeAction) => action === 'accept' || action === 'reject';
export const actionNeedsBank = (action: ChequeAction) => action === 'handover';

export function confirmTextOf(
  action: ChequeAction,
  cheque: ChequeRow,
  format: (amount: number) => string,
): string {
  const amount = chequeAmountOf(cheque);
  // A missing or zero amount is left out of the question.
  const amountPart = amount ? ` و مبلغ ${format(amount)} ریال` : '';
  return `از ${ACTION_LABELS[action]} با شماره ${isolateCode(toPersianDigits(cheque.chequeSerial ?? ''))}${amountPart} اطمینان دارید؟`;
}

/**
 * Returns the message for the first thing that is missing, or null if the action can be sent. The
 * bank account is checked before the date.
 */
export function operationProblem(
  action: ChequeAction,
  bankDetailId: string | null,
  date: Date | null,
): string | null {
  if (actionNeedsBank(action) && !bankDetailId) return 'حساب بانکی را انتخاب کنید.';
  if (actionNeedsDate(action) && !date) return `تاریخ ${ACTION_LABELS[action]} را وارد کنید.`;
  return null;
}

export function buildOperationBody(
  action: ChequeAction,
  { chequeId, chequeState }: ChequeRow,
  bankDetailId: string | null,
  date: Date | null,
): ChequeOperationBody {
  // A bank account left over from another action is sent as null. Spreading false or null adds
  // nothing, so without a date the body has no `passedDate` field at all.
  return {
    chequeId,
    operation: OPERATION_OF[action],
    bankDetailId: actionNeedsBank(action) ? bankDetailId : null,
    ...(actionHasDate(action) && date && { passedDate: toServerDayStart(date) }),
    currentState: chequeState,
  };
}
