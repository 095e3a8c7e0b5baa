/*
 * Defines the cheque data and the rules for requesting and describing it. buildChequeListBody
 * turns the user's choices into the body that is both sent to the server and used in the query
 * key, so equal choices should give equal bodies. The text functions accept rows with missing
 * fields: the small helpers at the end return '' for a missing value, and joined drops those
 * parts, so no stray labels or separators appear.
 */
import { isolateCode } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import type { DomainLookupItem } from '@/core/server/lookups';
import type { Maybe } from '@/core/server/records';

export const CHEQUE_STATE_DOMAIN = 'Cheques.ChequeState';

/**
 * The state ids are compared with chequeState of a row, so rules don't depend on the displayed
 * description.
 */
export const RECALLED_STATE = '25c613d2-e855-4fed-9164-a8f3fb212629';
export const RECEIVED_STATE = '00eef2eb-8371-4d25-91ab-82311bda1ffd';
export const DEPOSITED_TO_BANK_STATE = '33a14c78-0a1d-4100-a9e4-96e9a98a6e41';
export const ENDORSED_STATE = '39f18969-15cd-4738-a004-642b1e3e6f97';
export const ISSUED_STATE = 'e5a234c8-6eb7-4afb-957e-a6806f6b5f4d';
export const BLANK_STATE = 'ec891617-5ea2-4560-99f1-30a87c5ed5d6';

export const GUARANTEE_RECEIPT_KIND = '1fc79f6c-48da-40d7-ab83-7752929cb9a0';

/** Rows don't contain their direction: it is the one that was requested for their list. */
export type ChequeDirection = 'incoming' | 'outgoing';

/**
 * Only the id is certain to be there. Code that reads other fields has to handle both undefined
 * and null.
 */
export interface ChequeRow {
  chequeId: string;
  chequeSerial?: string | null;
  chequeSeries?: string | null;
  chequeSayadi?: string | null;
  /** The due date. */
  chequeDate?: string | null;
  chequeAmount?: number | null;
  amount?: number | null;
  chequeAmountStr?: string | null;
  chequeState?: string | null;
  chequeStateDesc?: string | null;
  receiptKind?: string | null;
  detailName?: string | null;
  detailCode?: number | string | null;
  chequeDescription?: string | null;
  documentId?: string | null;
  documentNoStr?: string | null;
  bankAccountBankName?: string | null;
  bankAccountTitle?: string | null;
  bankAccountBranchName?: string | null;
  bankAccountBranchNo?: string | null;
  bankAccountNo?: string | null;
}

export interface OwnerBankAccount {
  detailId: string;
  bankName?: string | null;
  branchName?: string | null;
  branchNo?: string | null;
  bankAccountOwnerName?: string | null;
  accountNo?: string | null;
  sheba?: string | null;
  cardNo?: string | null;
}

export interface ChequeListBody {
  isReceipt: boolean;
  /** Empty for all states. */
  chequeState: string[];
  detailId: string | null;
  /**
   * Left out, not sent empty, when the search is blank.
   */
  searchText?: string;
}

interface ChequeBankLines {
  bank: string;
  account: string | null;
}

/**
 * Takes the first field that holds a number, so zero counts: 0 and 7 give 0, while null and 7000
 * give 7000. A fallback with || would skip the zero.
 */
export function chequeAmountOf({ chequeAmount, amount }: ChequeRow): number | null {
  return [chequeAmount, amount].find(value => typeof value === 'number') ?? null;
}

/**
 * Without a name there is no text, even if a code exists. The code is tested against null and ''
 * so that a code of 0 is still shown.
 */
export function partyOf({ detailName, detailCode }: ChequeRow): string {
  if (!detailName) return '';
  return detailCode == null || detailCode === '' ? detailName : `${detailName} (${formatCode(detailCode)})`;
}

/**
 * Here || is right, as an empty bank name should also fall back to the account title. The account
 * is null, not '', when neither a branch nor a number is known, so callers can leave out the line.
 */
export function chequeBankLinesOf(cheque: ChequeRow): ChequeBankLines {
  const branch = branchText(cheque.bankAccountBranchName, cheque.bankAccountBranchNo);
  return {
    bank: cheque.bankAccountBankName || cheque.bankAccountTitle || '',
    account: joined([branch, numbered('حساب', cheque.bankAccountNo)], ' · ') || null,
  };
}

export function bankAccountTitleOf({
  bankName,
  branchName,
  branchNo,
  bankAccountOwnerName,
}: OwnerBankAccount): string {
  return joined([bankName, branchText(branchName, branchNo), bankAccountOwnerName], ' - ');
}

export function bankAccountDetailOf({ accountNo, sheba, cardNo }: OwnerBankAccount): string {
  return joined([numbered('حساب', accountNo), numbered('شبا', sheba), numbered('کارت', cardNo)], ' · ');
}

/** Requests only states of the lookup. Until that has loaded, it requests all states. */
export function buildChequeListBody(
  direction: ChequeDirection,
  chosenStateIds: readonly string[],
  stateLookup: readonly DomainLookupItem[],
  detailId: string | null,
  searchText = '',
): ChequeListBody {
  // Filters the lookup rather than the chosen ids, so the order in which the user picked them
  // doesn't matter: c, x, a gives a, c. The query key depends on this order. Spreading the '' of a
  // blank search adds no property.
  return {
    isReceipt: direction === 'incoming',
    chequeState: stateLookup.map(({ id }) => id).filter(id => chosenStateIds.includes(id)),
    detailId,
    ...(searchText.trim() && { searchText: searchText.trim() }),
  };
}

/**
 * The number only completes the name. With a number alone, name is passed on empty and the result
 * is ''.
 */
function branchText(name: Maybe<string>, number: Maybe<string>): string {
  return named('شعبه', name && number ? `${name} (${isolateCode(number)})` : name);
}

function numbered(name: string, number: Maybe<string>): string {
  return named(name, isolateCode(number));
}

/**
 * Puts the label in front only if there is a value, so a label never stands alone.
 */
function named(name: string, value: Maybe<string>): string {
  return value ? `${name} ${value}` : '';
}

/**
 * Empty parts go before joining: '', 'a' and null give 'a' with no separator.
 */
function joined(parts: Maybe<string>[], separator: string): string {
  return parts.filter(Boolean).join(separator);
}
