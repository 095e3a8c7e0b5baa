/*
 * Builds the executive dashboard from two reads: `data` for the chosen period and `today` for the
 * current day. A marquee on top shows today's sales and the open orders, and a stack of tiles and
 * widgets follows. Only today's sales in the marquee and `TodayWidget` use `today`; everything
 * else is drawn from `data`, so the page is usable before the second read ends.
 */
import { Marquee, useMoneyFormat, useTheme } from '@/design';

import { count } from '../rules';
import { CardStack } from '../widgets/CardStack';
import { SaleTypeMixWidget } from '../widgets/SaleTypeMixWidget';
import { TopCustomersWidget } from '../widgets/TopCustomersWidget';
import { ExecutiveCommissionWidget } from './ExecutiveCommissionWidget';
import { OrderPipelineWidget } from './OrderPipelineWidget';
import { ProvinceWidget } from './ProvinceWidget';
import { QueuesWidget } from './QueuesWidget';
import { ReceivablesWidget } from './ReceivablesWidget';
import { type ExecutiveDashboardData, ordersInProgress } from './rules';
import { SaleVsPurchaseWidget } from './SaleVsPurchaseWidget';
import { executiveTiles } from './tiles';
import { TodayWidget } from './TodayWidget';

interface ExecutiveDashboardProps {
  data: ExecutiveDashboardData;
  /** The same data for today only; null until it is loaded. */
  today: ExecutiveDashboardData | null;
}

export function ExecutiveDashboard({ data, today }: ExecutiveDashboardProps) {
  const { color } = useTheme();
  const money = useMoneyFormat();
  // While `today` is null the chain gives undefined, and the marquee shows whatever `kpi` makes of
  // a missing amount.
  const todaySale = money.kpi(today?.kpi?.current?.saleAmount);
  // Counts the open states only: 2 drafts, 3 collecting and 4 invoices give 5.
  const inProgress = count(ordersInProgress(data.orderPipeline));
  return (
    <>
      <Marquee
        testID="executive-marquee"
        surface={color.bgCanvas}
        items={[
          { id: 'today-sale', label: `فروش امروز: ${todaySale.value} ${todaySale.unit}`, tone: 'success' },
          { id: 'in-progress', label: `سفارش‌های در جریان: ${inProgress} سفارش`, tone: 'warning' },
        ]}
      />
      <CardStack
        subject={data}
        title="خلاصه عملکرد کسب‌وکار"
        testID="executive-kpis"
        tiles={executiveTiles(data, money)}
      >
        <TodayWidget kpi={today?.kpi} />
        <SaleVsPurchaseWidget data={data} />
        <OrderPipelineWidget items={data.orderPipeline} />
        <ReceivablesWidget data={data} />
        <ExecutiveCommissionWidget data={data} />
        <ProvinceWidget data={data} />
        <SaleTypeMixWidget rows={data.saleTypeMix} />
        <QueuesWidget data={data} />
        <TopCustomersWidget rows={data.topCustomers} />
      </CardStack>
    </>
  );
}
