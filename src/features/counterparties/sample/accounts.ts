/*
 * Builds the sample accounts of customers and suppliers from which the sample list and card are
 * answered. An account joins generated settled deals with, for customers, the sales and receipts
 * of the living ledger. accountOf sorts these entries by day, cuts them to a period and sums them.
 * The sign convention holds throughout: debit raises the balance, credit lowers it, and a negative
 * balance means that the business owes the party.
 */
import { addDays, differenceInCalendarDays } from 'date-fns-jalali';

import { toServerDate } from '@/core/format/dates';
import { DevFixtureRefusal } from '@/core/server/devFixtures';
import {
  customers,
  type SampleCustomer,
  type SampleSupplier,
  suppliers,
} from '@/features/sampleBusiness/businesses';
import { wholeBy } from '@/features/sampleBusiness/chance';
import { fiscalYears } from '@/features/sampleBusiness/fiscalYears';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';
import { ledgerOf } from '@/features/sampleBusiness/living/ledger';
import { totalOf } from '@/features/sampleBusiness/living/openItems';
import { paymentText, receiptOf, receiptsOnAccount } from '@/features/sampleBusiness/living/receiptBook';

/** The customer with a ledger of 2,000 rows. */
const BUSIEST_CODE = customers[2].detailCode;
const [{ startFiscalDate, finishFiscalDate }] = fiscalYears;

export const FISCAL_YEAR = { from: startFiscalDate, to: finishFiscalDate };

export type Party = SampleCustomer | SampleSupplier;

/** One row of a ledger, in Rial. */
interface Entry {
  /**
   * Must be a day without a time, such as "2026-03-05", because accountOf sorts and compares it as
   * text.
   */
  day: string;
  kind: string;
  number: string;
  description: string;
  debit: number;
  credit: number;
}

export function allParties(): Party[] {
  // Sorting happens in a new array, so the shared suppliers list keeps its order.
  return [...allCustomers(), ...suppliers].sort((one, other) => one.detailCode - other.detailCode);
}

export function partyOf(detailId: string): Party {
  const party = allParties().find(each => each.detailId === detailId);
  if (!party) throw new DevFixtureRefusal(404);
  return party;
}

/**
 * Tells the types apart by a field that only customers have, not by the code or name.
 */
export function isCustomer(party: Party): party is SampleCustomer {
  return 'shopNetworkId' in party;
}

/** The party's account between two days, both included, or all of it. A positive balance is the party's debt. */
export function accountOf(party: Party, from = '', to = '9999') {
  // The sort is stable, so a deal's charge stays ahead of its payment on the same day and the
  // running balance rises before it falls back.
  const all = [...settledDealsOf(party), ...(isCustomer(party) ? livingEntriesOf(party) : [])].sort(
    (one, other) => one.day.localeCompare(other.day),
  );
  // The default bounds '' and '9999' sort before and after the days used here, so they leave all
  // entries in.
  const entries = all.filter(({ day }) => from <= day && day <= to);
  // The debt is the balance before any entry, negative for a supplier. A customer with a debt of
  // 1,000 and earlier entries of 300 debit and 100 credit opens at 1,200.
  const opening = all
    .filter(({ day }) => day < from)
    .reduce((sum, { debit, credit }) => sum + debit - credit, isCustomer(party) ? party.debt : -party.debt);
  const debit = entries.reduce((sum, entry) => sum + entry.debit, 0);
  const credit = entries.reduce((sum, entry) => sum + entry.credit, 0);
  return { entries, opening, debit, credit, closing: opening + debit - credit };
}

function livingEntriesOf(customer: SampleCustomer): Entry[] {
  // A ledger row with a payment becomes a receipt, one without it a sales invoice. Receipts on
  // account come from a separate source below, and are credit only.
  const ofSales = ledgerOf(customer).map(({ date, order, payment, debit, credit }) => ({
    day: date.slice(0, 10),
    kind: payment ? 'رسید دریافت' : 'فاکتور فروش',
    number: payment ? String(receiptOf(order).receiptNo) : order.invoiceNo,
    description: payment ? paymentText(payment) : `سفارش ${order.poNo}`,
    debit,
    credit,
  }));
  const onAccount = receiptsOnAccount(customer).map(({ date, receiptNo, payments }) => ({
    day: date.slice(0, 10),
    kind: 'رسید دریافت',
    number: String(receiptNo),
    description: payments.map(paymentText).join('، '),
    debit: 0,
    credit: totalOf(payments),
  }));
  return [...ofSales, ...onAccount];
}

/** This year's fully paid deals. They add rows to a ledger without changing its balance. */
function settledDealsOf(party: Party): Entry[] {
  const { detailCode, debt } = party;
  const usualCount = debt === 0 ? 0 : wholeBy(detailCode, 2, 24);
  // Each deal makes two rows, so 1,000 deals give the 2,000 rows. A party without debt gets none,
  // unless it is the busiest one.
  const count = detailCode === BUSIEST_CODE ? 1_000 : usualCount;
  const start = new Date(`${FISCAL_YEAR.from}T12:00:00`);
  // Grows with today's date, so the days of the deals move as time passes.
  const daysSoFar = differenceInCalendarDays(new Date(), start);

  return Array.from({ length: count }, (_, place) => {
    // Code and place together make a separate seed for each deal of a party.
    const amount = wholeBy(detailCode * 1_009 + place, 900, 60_000) * 1_100;
    // Spreads the deals evenly from the start of the year: 4 deals over 100 days fall on days 0,
    // 25, 50 and 75. The numbers of code 12 begin at 12000, and even 1,000 deals end at 12999,
    // before those of code 13.
    const deal = {
      day: toServerDate(addDays(start, Math.floor((daysSoFar * place) / count))),
      number: String(detailCode * 1_000 + place),
    };
    // Both sides carry the same amount, which is why a deal leaves the balance unchanged. For
    // suppliers the sides swap: the purchase is the credit and the payment the debit.
    const [charge, payment] = [
      { debit: amount, credit: 0 },
      { debit: 0, credit: amount },
    ];
    const description = `تسویهٔ فاکتور ${deal.number}`;
    return isCustomer(party)
      ? [
          { ...deal, kind: 'فاکتور فروش', description: '', ...charge },
          { ...deal, kind: 'رسید دریافت', description, ...payment },
        ]
      : [
          { ...deal, kind: 'فاکتور خرید', description: '', ...payment },
          { ...deal, kind: 'رسید پرداخت', description, ...charge },
        ];
  }).flat();
}
