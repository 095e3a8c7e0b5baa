/*
 * Holds the credit types and the pure rules that screens, queries and sample data share. Status,
 * permissions and row actions are worked out from server fields, which are often optional, so the
 * functions settle what a missing value means. `customerName` and `statusOf` are the base for
 * sorting and filtering, which keeps those in line with what the customer header shows.
 */
import { matchesSearch } from '@/core/format/matchesSearch';
import { MISSING } from '@/core/format/money';
import { CONFIRMED_RECEIPT_STATE } from '@/core/server/receiptStates';
import { textOf } from '@/core/server/records';

export const CREDIT_MENU_PATH = '/accounting/credit-management';
export const CREDIT_TYPE_DOMAIN = 'Credits.CreditType';
export const GUARANTEE_CHEQUE_CREDIT_TYPE = '3042e4f9-bd36-4c16-8299-20299cc12b72';

export const CREDIT_ROLES = {
  addCredit: 'CreditManagementAddCredit',
  editCredit: 'CreditManagementEditCredit',
  deleteCredit: 'CreditManagementDeleteCredit',
  endCredit: 'CreditManagementEndCredit',
};

export type CreditFigure =
  | 'activeCredit'
  | 'remainingActiveCredit'
  | 'creditorBalance'
  | 'usedCredit'
  | 'reservedCredit'
  | 'debtWithUnclearedCheque';

/** The server sends each figure twice: in Rial, and as text to show, under the same name with "Str". */
type CreditFigures = Partial<
  Record<CreditFigure, number | null> & Record<`${CreditFigure}Str`, string | null>
>;

/**
 * Only the id is certain to be there. Code that reads the other fields must handle both null and
 * undefined.
 */
export interface CustomerCredit extends CreditFigures {
  ownerNetworkId: string;
  detailOwnerBusinessName?: string | null;
  detailOwnerFullDesc?: string | null;
  detailCode?: number | string | null;
  isActive?: boolean | null;
}

export interface CreditRecord {
  creditId: string;
  ownerNetworkId: string;
  creditType?: string | null;
  creditTypeDesc?: string | null;
  /**
   * Can be a number or text such as '5000000.00', so convert it before calculating.
   */
  amount?: number | string | null;
  fromDate?: string | null;
  toDate?: string | null;
  creditDesc?: string | null;
  isActive?: boolean | null;
  /** The receipt of the guarantee cheque. */
  receiptId?: string | null;
  receiptNo?: number | string | null;
  /**
   * Read together with `receiptId`: without a receipt id, the state has no effect on the row
   * actions.
   */
  receiptState?: string | null;
}

export type CreditStatus = 'active' | 'limited' | 'inactive';
export type StatusFilter = CreditStatus | 'all';
export type CreditSort = 'balance' | 'name';
export type CreditPermissions = Record<'canAdd' | 'canEdit' | 'canDelete' | 'canEnd', boolean>;

export const STATUS_LABELS: Record<CreditStatus, string> = {
  active: 'فعال',
  limited: 'محدود',
  inactive: 'غیرفعال',
};

/**
 * Trimming before `||` matters: a business name of spaces only would otherwise win over the full
 * description. If both are blank, `MISSING` is shown.
 */
export function customerName({ detailOwnerBusinessName, detailOwnerFullDesc }: CustomerCredit): string {
  return textOf(detailOwnerBusinessName).trim() || textOf(detailOwnerFullDesc).trim() || MISSING;
}

export function statusOf({ isActive, activeCredit, remainingActiveCredit }: CustomerCredit): CreditStatus {
  // Only an explicit false counts; a null or absent `isActive` falls through to the figures.
  if (isActive === false) return 'inactive';
  // 'limited' needs a credit that is used up: 100 active with 0 remaining is limited, 100 with 1
  // remaining is active. Without active credit the customer is 'active', whatever the remainder.
  return (activeCredit ?? 0) > 0 && (remainingActiveCredit ?? 0) <= 0 ? 'limited' : 'active';
}

/** All other rights also require the right to add. */
export function creditPermissions(hasRole: (role: string) => boolean): CreditPermissions {
  const canAdd = hasRole(CREDIT_ROLES.addCredit);
  return {
    canAdd,
    canEdit: canAdd && hasRole(CREDIT_ROLES.editCredit),
    canDelete: canAdd && hasRole(CREDIT_ROLES.deleteCredit),
    canEnd: canAdd && hasRole(CREDIT_ROLES.endCredit),
  };
}

/** With a confirmed guarantee, a credit can only be ended; with an unconfirmed one, it can only be deleted. */
export function creditRowActions({ receiptId, receiptState, isActive }: CreditRecord) {
  // Without a receipt, deleting is allowed and ending depends on `isActive`. An unconfirmed
  // receipt gives `canDelete` true and so blocks ending. A confirmed one gives `canDelete` false,
  // and an active credit can then be ended.
  const hasReceipt = !!receiptId;
  const canDelete = !(hasReceipt && receiptState === CONFIRMED_RECEIPT_STATE);
  return { hasReceipt, canDelete, canEnd: !!isActive && !(hasReceipt && canDelete) };
}

/**
 * Sorts a copy, because `sort` works in place and the caller's list must stay as it is. Balances
 * run from high to low with missing ones as 0, so 50, null, -1 is already in order.
 */
export function sortCustomers(customers: readonly CustomerCredit[], sort: CreditSort): CustomerCredit[] {
  // Plain string comparison follows character codes, which do not match the Persian alphabet; the
  // collator does.
  const { compare } = new Intl.Collator('fa');
  return [...customers].sort((one, other) =>
    sort === 'name'
      ? compare(customerName(one), customerName(other))
      : (other.remainingActiveCredit ?? 0) - (one.remainingActiveCredit ?? 0),
  );
}

/**
 * A customer must pass both the status and the search. Name and code are joined into one text, so
 * a search can hit either.
 */
export function filterCustomers(
  customers: readonly CustomerCredit[],
  status: StatusFilter,
  search: string,
): CustomerCredit[] {
  return customers.filter(
    customer =>
      (status === 'all' || statusOf(customer) === status) &&
      matchesSearch(search, [`${customerName(customer)} ${customer.detailCode ?? ''}`]),
  );
}
