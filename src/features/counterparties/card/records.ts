type Texts<Name extends string> = { [Field in Name]?: string | null };
type Numbers<Name extends string> = { [Field in Name]?: number | null };

/** Each amount comes as text under its name, and mostly also as a number in Rial, under its name with "Val". */
type Amounts<Name extends string> = Texts<Name> & Numbers<`${Name}Val`>;

/** An amount that either the counterparty or the business owes. */
export type Balance = Amounts<'balance'> & Numbers<'balanceType'> & Texts<'balanceTypeDesc'>;

export const BALANCE_TYPE = { none: 0, debtor: 1, creditor: 2 } as const;
export const CREDIT_STATUS = { valid: 1, expired: 2, inactive: 3 } as const;
export const ROLE = { all: 0, customer: 1, supplier: 2 } as const;

export type CardHeader = Numbers<'detailCode'> &
  Texts<
    'businessName' | 'detailName' | 'nationalId' | 'nationalCode' | 'detailCodeStr' | 'city' | 'printDateStr'
  >;

export type CardFinancial = Balance &
  Amounts<'purchaseTotal' | 'availableCredit' | 'creditLimit' | 'overdueAmount'> &
  Numbers<'invoiceCount'>;

export type CardCredit = Amounts<'creditLimit' | 'usedCredit' | 'availableCredit'> &
  Numbers<'creditStatus' | 'paymentTermMaxPeriodMonths'> &
  Texts<'creditStatusDesc' | 'paymentTermDesc' | 'settlementTerms'>;

type CounterpartyOverall = Balance &
  Amounts<'yearDebitTurnover' | 'yearCreditTurnover' | 'unclearedCheques'> &
  Numbers<'unclearedChequeCount'> &
  Texts<'summary' | 'excludedNote'>;

export interface RoleAccount extends Texts<
  'accountCodeStr' | 'accountName' | 'debit' | 'credit' | 'balance' | 'balanceTypeDesc'
> {
  isUnclearedCheque?: boolean | null;
}

/** A role of the counterparty, such as customer or supplier. */
export interface CounterpartyRole
  extends Balance, Texts<'roleDesc' | 'yearCreditTurnover' | 'yearDebitTurnover' | 'lastTransactionDateStr'> {
  role: number;
  /** Whether the role is active for this counterparty. */
  isVisible?: boolean | null;
  isLinked?: boolean | null;
  hasActivity?: boolean | null;
  transactionCount?: number | null;
  accounts?: RoleAccount[] | null;
  /** Only for a supplier: the overdue debts of the business. */
  purchases?: (Amounts<'overdue'> & Numbers<'maxOverdueDays'>) | null;
}

export interface CardCounterparty {
  overall: CounterpartyOverall;
  roles: CounterpartyRole[];
}

export type CardPerformance = Texts<'lastPurchaseDateStr'> &
  Numbers<'purchaseCount' | 'returnCount'> &
  Amounts<'purchaseTotal' | 'purchaseAvg' | 'maxOrderAmount' | 'returnTotal' | 'discountTotal'>;

export interface CardAging
  extends
    Amounts<'notDue' | 'bucket1To30' | 'bucket31To60' | 'bucket60Plus'>,
    Numbers<'itemCount' | 'overdueCount' | 'maxOverdueDays'> {
  isAvailable?: boolean | null;
  ledgerVsItemsNote?: string | null;
}

export type OpenInvoiceItem = Amounts<'remainAmount' | 'returnAmount'> &
  Numbers<'overdueDays'> &
  Texts<'sourceId' | 'kindDesc' | 'chequeStateDesc' | 'description' | 'dueDateStr' | 'overdueDaysStr'>;

/** Without an order and a number, it is a cheque that belongs to no invoice. */
export interface OpenInvoice
  extends
    Amounts<'totalAmount' | 'paidAmount' | 'remainAmount'>,
    Texts<'orderHeaderId' | 'invoiceNoStr' | 'invoiceDateStr' | 'dueDateStr' | 'overdueDaysStr'> {
  maxOverdueDays?: number | null;
  items?: OpenInvoiceItem[] | null;
}

export interface StatementRow
  extends
    Balance,
    Amounts<'debit' | 'credit'>,
    Texts<
      'regDateStr' | 'documentTypeDesc' | 'documentNoStr' | 'description' | 'accountCodeStr' | 'accountName'
    > {
  rowNumber: number;
}

/** The ledger of one period and role. */
export interface CardStatement
  extends
    Amounts<'openingBalance' | 'closingBalance' | 'sumDebit' | 'sumCredit'>,
    Numbers<'role' | 'closingBalanceType'>,
    Texts<
      'roleDesc' | 'fromDateStr' | 'toDateStr' | 'openingBalanceTypeDesc' | 'closingBalanceTypeDesc' | 'note'
    > {
  rows: StatementRow[];
}

export interface CustomerCardSummary {
  header: CardHeader;
  financial: CardFinancial;
  credit: CardCredit;
  counterparty?: CardCounterparty | null;
}

export interface CustomerCardDetails extends Omit<CustomerCardSummary, 'counterparty'> {
  performance?: CardPerformance | null;
  aging?: CardAging | null;
  openInvoices?: OpenInvoice[] | null;
  statement?: CardStatement | null;
}

export type CustomerCard = CustomerCardSummary & CustomerCardDetails;
