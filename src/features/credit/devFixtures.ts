/*
 * Registers sample answers for the credit requests, so that the feature can be used in
 * development. The reads build their lists from the sample books at each request, and the writes
 * change the records of those books, so a later read shows the change.
 */
import { registerDevFixture } from '@/core/server/devFixtures';
import { sampleId } from '@/features/sampleBusiness/ids';
import { allCredits, CREDIT_KINDS } from '@/features/sampleBusiness/living/creditBook';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';
import { freshNumber } from '@/features/sampleBusiness/living/living';
import { registerLookupDevFixture } from '@/features/sampleBusiness/lookupFixture';

import type { AddCreditBody, UpdateCreditBody } from './form/rules';
import { CREDIT_TYPE_DOMAIN } from './rules';
import { creditBy, creditRecord, endCredit, figuresEntry, removeCredit, termsOf } from './sample/credits';

export function registerCreditDevFixtures(): void {
  registerLookupDevFixture(CREDIT_TYPE_DOMAIN, Object.values(CREDIT_KINDS));
  // Without an ownerNetworkId, every customer gets an entry.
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
  // The new credit goes to the front, so credit/list returns it before the older ones.
  registerDevFixture<AddCreditBody>('fin', 'POST', 'credit', body => {
    allCredits().unshift({ creditId: sampleId('other', freshNumber()), ...termsOf(body) });
  });
  // The record is changed in place and keeps the fields that termsOf doesn't give.
  registerDevFixture<UpdateCreditBody>('fin', 'PUT', 'credit', body => {
    Object.assign(creditBy(body.creditId), termsOf(body));
  });
  // All ids are looked up before the first credit is removed.
  registerDevFixture<{ creditIds: string[] }>('fin', 'POST', 'credit/del', ({ creditIds }) =>
    creditIds.map(creditBy).forEach(removeCredit),
  );
  registerDevFixture('fin', 'POST', 'credit/end', ({ creditId }) => endCredit(creditBy(creditId)));
}
