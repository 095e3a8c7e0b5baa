import { groupDigits } from '@/core/format/money';
import { DevFixtureRefusal, registerDevFixture } from '@/core/server/devFixtures';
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
import { allCustomers, findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { freshNumber } from '@/features/sampleBusiness/living/living';
import { registerLookupDevFixture } from '@/features/sampleBusiness/lookupFixture';
import { fullName } from '@/features/sampleBusiness/people';

import type { AddCreditBody, UpdateCreditBody } from './form/rules';
import { CREDIT_TYPE_DOMAIN, type CreditRecord, creditRowActions, type CustomerCredit } from './rules';

function figuresEntry(customer: SampleCustomer): CustomerCredit {
  const figures = creditFiguresOf(customer);
  const texts = Object.entries(figures).map(([name, amount]) => [
    `${name}Str`,
    groupDigits(String(amount), ','),
  ]);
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

function creditRecord({ creditId, customer, kind, guarantee, ...credit }: LivingCredit): CreditRecord {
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

function termsOf(body: AddCreditBody): Omit<LivingCredit, 'creditId'> {
  const customer = findCustomer(body.ownerNetworkId);
  const kind = Object.values(CREDIT_KINDS).find(({ id }) => id === body.creditType);
  const amount = Number(body.amount);
  if (!customer || !kind || !(amount > 0) || body.toDate < body.fromDate) throw new DevFixtureRefusal(400);
  const { fromDate: fromDay, toDate: toDay, creditDesc: description, isActive } = body;
  return { customer, kind, amount, fromDay, toDay, description, isActive };
}

function creditBy(creditId: string): LivingCredit {
  const credit = allCredits().find(each => each.creditId === creditId);
  if (!credit) throw new DevFixtureRefusal(404);
  return credit;
}

function remove(credit: LivingCredit): void {
  if (!creditRowActions(creditRecord(credit)).canDelete)
    throw new DevFixtureRefusal(409, 'رسید تضمین این اعتبار تأیید شده است.');
  allCredits().splice(allCredits().indexOf(credit), 1);
}

function end(credit: LivingCredit): void {
  if (!creditRowActions(creditRecord(credit)).canEnd)
    throw new DevFixtureRefusal(409, 'این اعتبار را نمی‌توان پایان داد.');
  Object.assign(credit, { isActive: false, toDay: serverDay(0) });
  if (credit.guarantee) moveCheque(credit.guarantee.cheque, 'recalled', 'پایان اعتبار');
}

export function registerCreditDevFixtures(): void {
  registerLookupDevFixture(CREDIT_TYPE_DOMAIN, Object.values(CREDIT_KINDS));
  registerDevFixture<{ ownerNetworkId?: string }>(
    'buz',
    'GET',
    'ownerNetworkCredit',
    ({ ownerNetworkId }) => ({
      list: allCustomers()
        .filter(({ shopNetworkId }) => !ownerNetworkId || shopNetworkId === ownerNetworkId)
        .map(figuresEntry),
    }),
  );
  registerDevFixture('fin', 'POST', 'credit/list', ({ ownerNetworkId }) => ({
    list: allCredits()
      .filter(({ customer }) => customer.shopNetworkId === ownerNetworkId)
      .map(creditRecord),
  }));
  registerDevFixture<AddCreditBody>('fin', 'POST', 'credit', body => {
    allCredits().unshift({ creditId: sampleId('other', freshNumber()), ...termsOf(body) });
  });
  registerDevFixture<UpdateCreditBody>('fin', 'PUT', 'credit', body => {
    Object.assign(creditBy(body.creditId), termsOf(body));
  });
  registerDevFixture<{ creditIds: string[] }>('fin', 'POST', 'credit/del', ({ creditIds }) =>
    creditIds.map(creditBy).forEach(remove),
  );
  registerDevFixture('fin', 'POST', 'credit/end', ({ creditId }) => end(creditBy(creditId)));
}
