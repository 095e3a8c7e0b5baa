import { useState } from 'react';

import { formatMoney } from '@/core/format/money';
import { AppText, DateField, SelectField, type SelectOption } from '@/design';
import { choicesState, FormSheet } from '@/patterns';

import {
  ACTION_LABELS,
  actionHasDate,
  actionNeedsBank,
  actionNeedsDate,
  buildOperationBody,
  confirmTextOf,
  operationProblem,
} from '../actions';
import { type ChequeStep, useChangeChequeState } from '../changes';
import { useBankAccounts } from '../queries';
import { bankAccountDetailOf, bankAccountTitleOf, type OwnerBankAccount } from '../rules';

interface ChequeActionSheetProps extends ChequeStep {
  visible: boolean;
  onClose: () => void;
}

export function ChequeActionSheet({ visible, onClose, ...step }: ChequeActionSheetProps) {
  const { cheque, action } = step;
  const [date, setDate] = useState(() => (actionNeedsDate(action) ? new Date() : null));
  const [chosenAccount, setChosenAccount] = useState<string | null>(null);
  const [problem, setProblem] = useState<string | null>(null);
  const accounts = useBankAccounts(actionNeedsBank(action));
  const change = useChangeChequeState(step, { onDone: onClose });

  const label = ACTION_LABELS[action];
  const options = (accounts.data ?? []).map(optionOf);
  const account = chosenAccount ?? (options.length === 1 ? options[0].value : null);

  function confirm() {
    const found = operationProblem(action, account, date);
    setProblem(found);
    if (!found) void change.run(buildOperationBody(action, cheque, account, date));
  }

  return (
    <FormSheet
      visible={visible}
      title={label}
      saveLabel={label}
      saveAccessibilityLabel={`تایید ${label}`}
      change={change}
      problem={problem}
      onSave={confirm}
      onClose={onClose}
      testID="sheet-cheque-action"
      saveTestID="btn-cheque-action-confirm"
      cancelTestID="btn-cheque-action-cancel"
      failureTestID="cheque-action-error"
    >
      <AppText>{confirmTextOf(action, cheque, formatMoney)}</AppText>
      {actionHasDate(action) && (
        <DateField
          testID="input-cheque-action-date"
          label={`تاریخ ${label}${actionNeedsDate(action) ? ' *' : ''}`}
          accessibilityLabel={`تاریخ ${label}`}
          value={date}
          onChange={setDate}
        />
      )}
      {actionNeedsBank(action) && (
        <SelectField
          testID="select-cheque-bank"
          label="انتخاب حساب"
          required
          options={options}
          value={account}
          onChange={setChosenAccount}
          {...choicesState(accounts)}
        />
      )}
    </FormSheet>
  );
}

function optionOf(account: OwnerBankAccount): SelectOption<string> {
  return {
    value: account.detailId,
    label: bankAccountTitleOf(account) || account.detailId,
    detail: bankAccountDetailOf(account) || undefined,
  };
}
