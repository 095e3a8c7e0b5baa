import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { MISSING } from '@/core/format/money';
import { amountViewOf } from '@/core/format/rial';
import { SummaryTile, useTheme } from '@/design';

import type { CustomerCardListSummary } from './page';

export function CustomerCardSummaryTiles({ summary }: { summary: CustomerCardListSummary }) {
  const gap = useTheme().space[2];
  const money = (text: string) => ({ value: MISSING, money: amountViewOf(text) });

  return (
    <View testID="customer-card-summary" style={{ gap }}>
      <View style={[styles.pair, { gap }]}>
        <SummaryTile
          testID="customer-card-summary-count"
          label="تعداد طرف حساب"
          note="با فیلترهای فعلی"
          icon="users"
          tone="accent"
          value={toPersianDigits(summary.counterpartyCount)}
        />
        <SummaryTile
          testID="customer-card-summary-debtor"
          label="جمع بدهکار"
          note="مجموع مانده‌های بدهکار"
          icon="arrowTrendUp"
          tone="danger"
          {...money(summary.debtorTotalStr)}
        />
      </View>
      <View style={[styles.pair, { gap }]}>
        <SummaryTile
          testID="customer-card-summary-creditor"
          label="جمع بستانکار"
          note="مجموع مانده‌های بستانکار"
          icon="arrowTrendDown"
          tone="success"
          {...money(summary.creditorTotalStr)}
        />
        <SummaryTile
          testID="customer-card-summary-activeCredit"
          label="جمع اعتبار فعال"
          note="اعتبار تخصیص‌یافته به مشتریان"
          icon="shieldCheck"
          tone="info"
          {...money(summary.activeCreditTotalStr)}
        />
      </View>
      <SummaryTile
        testID="customer-card-summary-net"
        label="مانده خالص"
        note="مثبت: بدهکار، منفی: بستانکار"
        icon="wallet"
        tone="warning"
        wide
        {...money(summary.netBalanceStr)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ pair: { flexDirection: 'row' } });
