/*
 * Lays out the money figures of a single account, with the balance large on top and labelled rows
 * below it. Amounts go through rialOf as a pair of fields, the amount and its Val partner, while
 * the invoice count goes through countOf.
 */
import { View } from 'react-native';

import { countOf, rialOf } from '../display';
import { BalanceFigure } from '../parts/BalanceFigure';
import { InfoRow } from '../parts/InfoRow';
import { Note } from '../parts/Note';
import type { CardFinancial } from '../records';

/**
 * isPending reaches the purchase total, the overdue amount and the invoice count. The balance, the
 * available credit and the credit limit are shown at once, whatever its value.
 */
export function AccountFigures({ financial, isPending }: { financial: CardFinancial; isPending: boolean }) {
  return (
    <>
      <View>
        <Note text="مانده حساب" />
        <BalanceFigure testID="customer-card-balance" of={financial} isLarge />
      </View>
      <InfoRow
        label="مجموع خرید"
        value={rialOf(financial.purchaseTotal, financial.purchaseTotalVal)}
        isPending={isPending}
      />
      <InfoRow
        label="اعتبار قابل استفاده"
        value={rialOf(financial.availableCredit, financial.availableCreditVal)}
      />
      <InfoRow label="سقف اعتبار" value={rialOf(financial.creditLimit, financial.creditLimitVal)} />
      <InfoRow
        label="مانده بدهی سررسیدشده"
        value={rialOf(financial.overdueAmount, financial.overdueAmountVal)}
        isPending={isPending}
      />
      <InfoRow label="تعداد فاکتور" value={countOf(financial.invoiceCount)} isPending={isPending} />
    </>
  );
}
