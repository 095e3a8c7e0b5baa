/*
 * Answers the receivables report from sample data. Each customer's open items and cheques are
 * gathered into one flat list with a kind, filtered by the request, and grouped by the chosen
 * dimension. `figuresOf` computes the figures for each group and again for the whole list, so the
 * summary and the rows follow the same rules. Cheques are kept apart from debts throughout: they
 * have their own amount and count and stay out of totals, buckets and penalties.
 */
import type { SampleCustomer } from '@/features/sampleBusiness/businesses';
import { pickBy } from '@/features/sampleBusiness/chance';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';
import {
  agingBucketOf,
  chequeItemsOf,
  delayCountsOf,
  type OpenItem,
  openItemsOf,
  overdueOf,
  totalOf,
} from '@/features/sampleBusiness/living/openItems';
import { fullName, staff } from '@/features/sampleBusiness/people';

import {
  AGING_BUCKETS,
  type Dimension,
  type FollowupRequest,
  type ReceivableFollowupRow,
} from '../receivables/rules';
import { PENALTY_RATE, penaltyOf } from './penalty';

/**
 * The numbers must equal the codes in `KIND_OPTIONS`, because the request's `kind` is compared
 * with them directly.
 */
const KIND = { invoice: 0, cheque: 1, carriedOver: 2 };

interface Receivable extends OpenItem {
  customer: SampleCustomer;
  kind: number;
}

/**
 * Typed by `Dimension`, so a new dimension doesn't compile until it has a grouping here. The
 * result is both the group's key and, except for customers, its label; two entries with the same
 * text would merge into one group.
 */
const GROUP_OF: Record<Dimension, (customer: SampleCustomer) => string> = {
  customer: ({ detailId }) => detailId,
  seller: ({ detailCode }) => fullName(pickBy(detailCode, staff.slice(1, 5))),
  salegroup: ({ grade }) => grade.name,
  province: ({ province }) => province,
  city: ({ city }) => city,
};

export function followupAnswer({ groupBy, kind, onlyOverdue }: FollowupRequest) {
  // The check against null matters, since kind 0 is a real filter for invoices.
  const receivables = allCustomers()
    .flatMap(receivablesOf)
    .filter(item => (kind === null || item.kind === kind) && (!onlyOverdue || item.overdueDays > 0));
  const keyOf = ({ customer }: Receivable) => GROUP_OF[groupBy](customer);

  // Keys come from the filtered items themselves, so each group has at least one item and
  // `group[0]` exists.
  const list = [...new Set(receivables.map(keyOf))].map((groupKey): ReceivableFollowupRow => {
    const group = receivables.filter(item => keyOf(item) === groupKey);
    // A group with cheques alone has no debts, so its `oldestDueDate` is undefined although the
    // row is still listed.
    const debts = group.filter(item => item.kind !== KIND.cheque);
    const { businessName, detailCode } = group[0].customer;
    const buckets = AGING_BUCKETS.map(({ field, code }) => [
      field,
      totalOf(debts.filter(item => agingBucketOf(item) === code)),
    ]);
    return {
      groupBy,
      groupKey,
      ...(groupBy === 'customer' ? { groupLabel: businessName, detailCode } : { groupLabel: groupKey }),
      oldestDueDate: debts.map(({ dueDate }) => dueDate).sort()[0],
      ...figuresOf(group),
      ...Object.fromEntries(buckets),
    };
  });
  // Largest total first. When only cheques are asked for, there are no debts to tell the groups
  // apart, and the stable sort leaves them in the order they were found.
  list.sort((one, other) => (other.totalAmount ?? 0) - (one.totalAmount ?? 0));
  return { header: { list: [{ ...figuresOf(receivables), penaltyRate: PENALTY_RATE }] }, list };
}

/**
 * An open item with an order is an invoice; one without is a balance carried over.
 */
function receivablesOf(customer: SampleCustomer): Receivable[] {
  return [
    ...openItemsOf(customer).map(item => ({
      ...item,
      customer,
      kind: item.order ? KIND.invoice : KIND.carriedOver,
    })),
    ...chequeItemsOf(customer).map(item => ({ ...item, customer, kind: KIND.cheque })),
  ];
}

/**
 * `partyCount` looks at debts and cheques together, so a customer with cheques alone is still
 * counted. The set compares customer objects by identity, which works because `receivablesOf` puts
 * the same object on each of a customer's items.
 */
function figuresOf(receivables: Receivable[]) {
  const cheques = receivables.filter(({ kind }) => kind === KIND.cheque);
  const debts = receivables.filter(({ kind }) => kind !== KIND.cheque);
  return {
    totalAmount: totalOf(debts),
    ...delayCountsOf(debts),
    overdueAmount: totalOf(overdueOf(debts)),
    openChequeAmount: totalOf(cheques),
    openChequeCount: cheques.length,
    partyCount: new Set(receivables.map(({ customer }) => customer)).size,
    penaltyAmount: debts.reduce((sum, debt) => sum + penaltyOf(debt), 0),
  };
}
