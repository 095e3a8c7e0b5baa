/*
 * Sums up a statement above its rows: opening and closing balance, then total debit and credit.
 * All figures are taken as the server sent them and are not added up from the rows.
 */
import { FactRow } from '@/patterns';

import { rialOf, textOf, withKind } from '../display';
import { BalanceFigure } from '../parts/BalanceFigure';
import type { Balance, CardStatement } from '../records';
import { ToneRow } from './ToneRow';

export function LedgerTotals({ statement }: { statement: CardStatement }) {
  // The opening balance has no type number to choose a tone by, so its kind is appended as plain
  // text.
  const { openingBalance, openingBalanceVal, openingBalanceTypeDesc, roleDesc } = statement;
  // BalanceFigure reads the general balance fields, so the closing ones are renamed to fit.
  const closing: Balance = {
    balance: statement.closingBalance,
    balanceVal: statement.closingBalanceVal,
    balanceType: statement.closingBalanceType,
    balanceTypeDesc: statement.closingBalanceTypeDesc,
  };
  return (
    <>
      <FactRow
        label="مانده اول دوره"
        value={withKind(rialOf(openingBalance, openingBalanceVal), openingBalanceTypeDesc)}
      />
      <FactRow
        label={roleDesc ? `مانده پایان دوره (${textOf(roleDesc)})` : 'مانده پایان دوره'}
        value={<BalanceFigure testID="customer-card-closing-balance" of={closing} />}
      />
      <ToneRow label="جمع بدهکار" text={statement.sumDebit} value={statement.sumDebitVal} tone="danger" />
      <ToneRow
        label="جمع بستانکار"
        text={statement.sumCredit}
        value={statement.sumCreditVal}
        tone="success"
      />
    </>
  );
}
