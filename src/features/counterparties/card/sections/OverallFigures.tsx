/*
 * Lays out the figures across a counterparty's roles: the overall balance, the year's turnover,
 * one balance per visible role, then overdue sums, cheques and available credit. The data comes
 * from three places, as our overdue claim is read from financial, the available credit from
 * credit, and the rest from the counterparty.
 */
import { View } from 'react-native';

import { FactRows } from '@/patterns';

import { countOf, rialOf, textOf } from '../display';
import { BalanceFigure } from '../parts/BalanceFigure';
import { Note } from '../parts/Note';
import { type CardCounterparty, type CardCredit, type CardFinancial, ROLE } from '../records';

interface OverallFiguresProps {
  counterparty: CardCounterparty;
  financial: CardFinancial;
  credit: CardCredit;
}

export function OverallFigures({ counterparty: { overall, roles }, financial, credit }: OverallFiguresProps) {
  // Undefined if there is no supplier role. Without purchases the list below gets an empty entry
  // in place of the row for our own overdue debt. The search ignores isVisible, so a hidden
  // supplier role still supplies this row.
  const purchases = roles.find(({ role }) => role === ROLE.supplier)?.purchases;
  // With 12 days the text is a space and countOf(12) with the word for days in brackets, added
  // after the amount. With 0 or no value it is empty.
  const lateDays = purchases?.maxOverdueDays ? ` (${countOf(purchases.maxOverdueDays)} روز)` : '';
  // Shown after the number of cheques in one row, where a missing count is read as 0.
  const cheques = rialOf(overall.unclearedCheques, overall.unclearedChequesVal);

  return (
    <>
      <View>
        <Note text="مانده کل" />
        <BalanceFigure testID="customer-card-overall-balance" of={overall} isLarge />
        <Note text={overall.summary} />
      </View>
      <FactRows
        facts={[
          {
            label: 'گردش سال: بدهکار',
            value: rialOf(overall.yearDebitTurnover, overall.yearDebitTurnoverVal),
          },
          {
            label: 'گردش سال: بستانکار',
            value: rialOf(overall.yearCreditTurnover, overall.yearCreditTurnoverVal),
          },
          ...roles
            .filter(({ isVisible }) => isVisible)
            .map(role => ({ label: `مانده ${textOf(role.roleDesc)}`, value: <BalanceFigure of={role} /> })),
          { label: 'طلب سررسیدشدهٔ ما', value: rialOf(financial.overdueAmount, financial.overdueAmountVal) },
          purchases && {
            label: 'بدهی سررسیدشدهٔ ما',
            value: `${rialOf(purchases.overdue, purchases.overdueVal)}${lateDays}`,
          },
          { label: 'چک وصول‌نشده', value: `${countOf(overall.unclearedChequeCount ?? 0)} فقره · ${cheques}` },
          { label: 'اعتبار قابل استفاده', value: rialOf(credit.availableCredit, credit.availableCreditVal) },
        ]}
      />
      <Note text={overall.excludedNote} />
    </>
  );
}
