/*
 * Lays out the accountant's financial summary: a stack of KPI tiles followed by cards for cash
 * flow, documents, payment methods, debtors, receivables and cheques. One `data` object feeds the
 * tiles and the cards, and one money formatter is shared by the tiles and the chart. The component
 * decides here when the chart and document cards are empty; the method, debtor and cheque widgets
 * decide that for themselves.
 */
import { Card, useMoneyFormat } from '@/design';

import { count, knownEntries } from '../rules';
import { CardStack } from '../widgets/CardStack';
import { CountBars } from '../widgets/CountBars';
import { DatedChart } from '../widgets/DatedChart';
import { ReceivableWidget } from '../widgets/ReceivableWidget';
import { ChequesWidget } from './ChequesWidget';
import { DebtorsWidget } from './DebtorsWidget';
import { MethodMixWidget } from './MethodMixWidget';
import { type AccountantDashboardData, DOCUMENT_TONES } from './rules';
import { accountantTiles } from './tiles';

/**
 * The ids must match the value names "receipt" and "payment" in each point of `data.series`.
 */
const CASH_LINES = [
  { id: 'receipt', name: 'دریافت', tone: 'success' },
  { id: 'payment', name: 'پرداخت', tone: 'danger' },
] as const;

export function AccountantDashboard({ data }: { data: AccountantDashboardData }) {
  const money = useMoneyFormat();
  // The keys of `DOCUMENT_TONES` are passed as the known states, so a new state needs an entry
  // there first.
  const documents = knownEntries(data.documentStates, Object.keys(DOCUMENT_TONES));
  // A null count is treated like 0. With 0 receipts and 3 payments this is false, and the chart is
  // shown if the series has points.
  const hasNoMoves = !data.receiptCount && !data.paymentCount;
  return (
    <CardStack
      subject={data}
      title="خلاصه مالی"
      testID="accountant-kpis"
      tiles={accountantTiles(data, money)}
    >
      <Card
        testID="widget-cash-trend"
        title="روند دریافت و پرداخت"
        subtitle="بدون پیش‌نویس‌ها و جابه‌جایی داخلی نقد و بانک (ریال)"
        isEmpty={hasNoMoves || data.series.length === 0}
      >
        <DatedChart points={data.series} lines={CASH_LINES} formatValue={money.display} />
      </Card>
      <Card
        testID="widget-documents"
        title="وضعیت اسناد"
        subtitle={`${count(data.documentCount)} سند در بازه`}
        isEmpty={documents.length === 0}
      >
        <CountBars entries={documents} tones={DOCUMENT_TONES} />
      </Card>
      <MethodMixWidget testID="widget-receipt-mix" title="ترکیب دریافت‌ها" entries={data.receiptMethodMix} />
      <MethodMixWidget testID="widget-payment-mix" title="ترکیب پرداخت‌ها" entries={data.paymentMethodMix} />
      <DebtorsWidget debtors={data.topDebtors} />
      <ReceivableWidget receivable={data.receivable} title="خلاصه وصول و سررسید" />
      <ChequesWidget cheques={data.upcomingCheques} />
    </CardStack>
  );
}
