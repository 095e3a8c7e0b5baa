/*
 * Builds the sample data for the summary of one party's card from the sample books. Balance,
 * turnover and invoice count are read from the same account, starting at the first day of the
 * fiscal year, so they agree with each other. isCustomer decides which side is filled: a customer
 * gets purchases, uncleared cheques and credit figures, while another party gets zeros or empty
 * lists there and has its overdue debts shown under its role instead.
 */
import { creditFiguresOf } from '@/features/sampleBusiness/living/creditBook';
import { ACCOUNTS } from '@/features/sampleBusiness/living/documentBook';
import {
  debtsTo,
  longestDelayOf,
  openItemsOf,
  overdueOf,
  totalOf,
  unclearedChequesOf,
} from '@/features/sampleBusiness/living/openItems';
import { dayText, moneyText } from '@/features/sampleBusiness/serverTexts';

import {
  type CardCredit,
  type CounterpartyRole,
  CREDIT_STATUS,
  type CustomerCardSummary,
  ROLE,
} from '../card/records';
import { accountOf, FISCAL_YEAR, isCustomer, type Party } from './accounts';
import { balanceFields, pairs } from './amounts';

/**
 * The index is the role number. summaryOf uses 1 to 4, so the name at index 0 gets no entry of its
 * own.
 */
export const ROLE_NAMES = ['همه', 'مشتری', 'تامین‌کننده', 'کارکنان', 'سایر'];

/**
 * Every party that isn't a customer counts as a supplier here, so the last two roles never become
 * active.
 */
export function roleOf(party: Party) {
  return isCustomer(party)
    ? { role: ROLE.customer, account: ACCOUNTS.customers }
    : { role: ROLE.supplier, account: ACCOUNTS.suppliers };
}

/** What the party has bought this year. */
export function purchasesOf(party: Party) {
  // An entry with debit 0 is dropped, so the count of invoices leaves out the entries that only
  // credit the account.
  return isCustomer(party) ? accountOf(party, FISCAL_YEAR.from).entries.filter(({ debit }) => debit > 0) : [];
}

/**
 * Each of the four roles gets its number and name, and only the one that roleOf gives is filled by
 * activeRoleOf.
 */
export function summaryOf(party: Party): CustomerCardSummary {
  // The credit side of the account is renamed, because credit below holds the figures of the
  // credit limit.
  const { closing, debit, credit: paid } = accountOf(party, FISCAL_YEAR.from);
  // Read once, so that the total and the count below describe the same cheques.
  const cheques = isCustomer(party) ? unclearedChequesOf(party) : [];
  const credit = creditOf(party);

  return {
    header: {
      businessName: party.businessName,
      nationalId: party.nationalId,
      detailCodeStr: String(party.detailCode),
      city: party.city,
      printDateStr: dayText(new Date()),
    },
    financial: {
      ...balanceFields(closing),
      ...pairs({
        purchaseTotal: isCustomer(party) ? debit : 0,
        overdueAmount: isCustomer(party) ? totalOf(overdueOf(openItemsOf(party))) : 0,
        availableCredit: credit.availableCreditVal ?? 0,
        creditLimit: credit.creditLimitVal ?? 0,
      }),
      invoiceCount: purchasesOf(party).length,
    },
    credit,
    counterparty: {
      overall: {
        ...balanceFields(closing),
        ...pairs({ yearDebitTurnover: debit, yearCreditTurnover: paid, unclearedCheques: totalOf(cheques) }),
        unclearedChequeCount: cheques.length,
        excludedNote: 'چک‌های تضمینی در این ارقام نیامده است.',
      },
      roles: [1, 2, 3, 4].map(role => ({
        role,
        roleDesc: ROLE_NAMES[role],
        ...(role === roleOf(party).role && activeRoleOf(party)),
      })),
    },
  };
}

/**
 * A party without credit gets only a description, which is why summaryOf falls back to 0 for the
 * limit and the available credit.
 */
function creditOf(party: Party): CardCredit {
  if (!isCustomer(party)) return { creditStatusDesc: 'بدون اعتبار' };
  const { activeCredit, usedCredit, remainingActiveCredit } = creditFiguresOf(party);
  return {
    ...pairs({ creditLimit: activeCredit, usedCredit, availableCredit: remainingActiveCredit }),
    creditStatus: activeCredit > 0 ? CREDIT_STATUS.valid : CREDIT_STATUS.inactive,
    creditStatusDesc: activeCredit > 0 ? 'معتبر' : 'غیرفعال',
    paymentTermMaxPeriodMonths: 1,
    settlementTerms: 'نقد، حواله یا چک',
  };
}

function activeRoleOf(party: Party): Partial<CounterpartyRole> {
  const { entries, debit, credit, closing } = accountOf(party, FISCAL_YEAR.from);
  const { account } = roleOf(party);
  // Without entries this is undefined, and so is the date below. It relies on the entries being in
  // order of day.
  const last = entries.at(-1);
  // Null for a customer, which also makes purchases null below.
  const late = isCustomer(party) ? null : overdueOf(debtsTo(party));
  return {
    isVisible: true,
    isLinked: true,
    hasActivity: entries.length > 0,
    ...balanceFields(closing),
    transactionCount: entries.length,
    yearDebitTurnover: moneyText(debit),
    yearCreditTurnover: moneyText(credit),
    lastTransactionDateStr: last && dayText(last.day),
    accounts: [
      {
        accountCodeStr: String(account.code),
        accountName: account.name,
        ...pairs({ debit, credit }),
        ...balanceFields(closing),
      },
    ],
    purchases: late && { ...pairs({ overdue: totalOf(late) }), maxOverdueDays: longestDelayOf(late) },
  };
}
