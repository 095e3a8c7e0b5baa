/*
 * Turns credits of the sample business into the shapes the server would send, and applies changes
 * to them. `termsOf` checks a request body, `creditBy` finds a credit, and `removeCredit` and
 * `endCredit` change the shared book in place. Bad requests end in a `DevFixtureRefusal` with a
 * status number. Permission to delete or end comes from `creditRowActions`, the rule the app
 * itself uses.
 */
import { DevFixtureRefusal } from '@/core/server/devFixtures';
import { CONFIRMED_RECEIPT_STATE } from '@/core/server/receiptStates';
import type { SampleCustomer } from '@/features/sampleBusiness/businesses';
import { serverDay } from '@/features/sampleBusiness/days';
import { sampleId } from '@/features/sampleBusiness/ids';
import { moveCheque } from '@/features/sampleBusiness/living/chequeBook';
import {
  allCredits,
  CREDIT_KINDS,
  creditFiguresOf,
  type LivingCredit,
} from '@/features/sampleBusiness/living/creditBook';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { fullName } from '@/features/sampleBusiness/people';
import { moneyText } from '@/features/sampleBusiness/serverTexts';

import type { AddCreditBody } from '../form/rules';
import { type CreditRecord, creditRowActions, type CustomerCredit } from '../rules';

export function figuresEntry(customer: SampleCustomer): CustomerCredit {
  const figures = creditFiguresOf(customer);
  // Adds the text twin of each figure under the name the types expect, such as `usedCreditStr`
  // next to `usedCredit`.
  const texts = Object.entries(figures).map(([name, amount]) => [`${name}Str`, moneyText(amount)]);
  return {
    ownerNetworkId: customer.shopNetworkId,
    detailOwnerBusinessName: customer.businessName,
    detailOwnerFullDesc: fullName(customer.person),
    detailCode: customer.detailCode,
    isActive: customer.isActive,
    ...figures,
    ...Object.fromEntries(texts),
  };
}

/**
 * The amount becomes text with two decimals, so 5000000 is sent as '5000000.00', and days get a
 * midnight time. Without a guarantee the spread adds nothing; the receipt fields are then absent
 * and `creditRowActions` sees no receipt.
 */
export function creditRecord({ creditId, customer, kind, guarantee, ...credit }: LivingCredit): CreditRecord {
  return {
    creditId,
    ownerNetworkId: customer.shopNetworkId,
    creditType: kind.id,
    creditTypeDesc: kind.meaning,
    amount: credit.amount.toFixed(2),
    fromDate: `${credit.fromDay}T00:00:00`,
    toDate: `${credit.toDay}T00:00:00`,
    creditDesc: credit.description,
    isActive: credit.isActive,
    ...(guarantee && {
      receiptId: sampleId('receipt', guarantee.receiptNo),
      receiptNo: guarantee.receiptNo,
      receiptState: guarantee.isConfirmed ? CONFIRMED_RECEIPT_STATE : sampleId('other', 310),
    }),
  };
}

export function termsOf(body: AddCreditBody): Omit<LivingCredit, 'creditId'> {
  const customer = findCustomer(body.ownerNetworkId);
  const kind = Object.values(CREDIT_KINDS).find(({ id }) => id === body.creditType);
  const amount = Number(body.amount);
  // `!(amount > 0)` also refuses NaN, which `amount <= 0` would let through. The dates are
  // compared as text, which is right only while they are written year first with padded parts;
  // equal days pass.
  if (!customer || !kind || !(amount > 0) || body.toDate < body.fromDate) throw new DevFixtureRefusal(400);
  const { fromDate: fromDay, toDate: toDay, creditDesc: description, isActive } = body;
  return { customer, kind, amount, fromDay, toDay, description, isActive };
}

/**
 * Returns the object from the book, not a copy, so a later `endCredit` on it changes the book.
 */
export function creditBy(creditId: string): LivingCredit {
  const credit = allCredits().find(each => each.creditId === creditId);
  if (!credit) throw new DevFixtureRefusal(404);
  return credit;
}

/**
 * Pass the object that `creditBy` returned: `indexOf` compares identity, and for a copy it gives
 * -1, which makes `splice` drop the last credit.
 */
export function removeCredit(credit: LivingCredit): void {
  if (!creditRowActions(creditRecord(credit)).canDelete)
    throw new DevFixtureRefusal(409, 'رسید تضمین این اعتبار تأیید شده است.');
  allCredits().splice(allCredits().indexOf(credit), 1);
}

export function endCredit(credit: LivingCredit): void {
  // The check must come before the change below. Once ended, `isActive` is false, so a second
  // attempt is refused with 409.
  if (!creditRowActions(creditRecord(credit)).canEnd)
    throw new DevFixtureRefusal(409, 'این اعتبار را نمی‌توان پایان داد.');
  Object.assign(credit, { isActive: false, toDay: serverDay(0) });
  // A guarantee that gets this far is confirmed, since `canEnd` is false for an unconfirmed one.
  if (credit.guarantee) moveCheque(credit.guarantee.cheque, 'recalled', 'پایان اعتبار');
}
