/*
 * Registers development answers for the cheque and reminder requests, taken from sample data. Each
 * entry ties a service, a method and a path to a handler, and most handlers pass the work to the
 * sample modules. Where other features use the same address, the handler looks into the body and
 * returns NEXT_DEV_FIXTURE for a request that isn't its own.
 */
import { NEXT_DEV_FIXTURE, registerDevFixture, withServerMessage } from '@/core/server/devFixtures';
import { bankAccounts } from '@/features/sampleBusiness/bankAccounts';
import { registerLookupDevFixture } from '@/features/sampleBusiness/lookupFixture';

import type { ChequeEditBody } from './editForm';
import { RECEIVABLE_SMS_REMINDER_SETTING_ID } from './reminders/rules';
import { CHEQUE_STATE_DOMAIN, type ChequeListBody } from './rules';
import { CHEQUE_STATES, correct, historyOf, listCheques, operate } from './sample/cheques';
import { reminderReport, runJob } from './sample/reminders';

export function registerChecksDevFixtures(): void {
  registerLookupDevFixture(CHEQUE_STATE_DOMAIN, Object.values(CHEQUE_STATES));
  // Receipts request their cheques from the same address, but without states.
  registerDevFixture<ChequeListBody>('fin', 'POST', 'cheque/list', body =>
    'chequeState' in body ? { list: listCheques(body) } : NEXT_DEV_FIXTURE,
  );
  registerDevFixture('fin', 'POST', 'ownerbank/list', () => ({ list: bankAccounts }));
  // The cheque's id is the third part of the path: cheque/stateHistory/42 gives '42'.
  registerDevFixture('fin', 'GET', 'cheque/stateHistory/*', (_, path) => ({
    list: historyOf(path.split('/')[2]),
  }));
  registerDevFixture('fin', 'PUT', 'cheque/operation', operate);
  // The edit is applied to the sample cheques first; the answer then has a message but no data.
  registerDevFixture<ChequeEditBody>('fin', 'PUT', 'cheque', body => {
    correct(body);
    return withServerMessage(null, 'چک ویرایش شد.');
  });

  registerDevFixture('fin', 'POST', 'receivable/reminder/list', reminderReport);
  registerDevFixture<{ dryRun: boolean }>('fin', 'POST', 'receivable/reminder/run', ({ dryRun }) =>
    runJob(dryRun),
  );
  // If the request asks for several settings, this one id is enough to claim it, and only this
  // setting's row comes back.
  registerDevFixture<{ systemSettingIds: string[] }>(
    'buz',
    'POST',
    'ownerSystemSetting/list',
    ({ systemSettingIds }) =>
      systemSettingIds.includes(RECEIVABLE_SMS_REMINDER_SETTING_ID)
        ? [{ systemSettingId: RECEIVABLE_SMS_REMINDER_SETTING_ID, boolValue: false }]
        : NEXT_DEV_FIXTURE,
  );
}
