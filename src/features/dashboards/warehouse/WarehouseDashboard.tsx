/*
 * Arranges one warehouse answer as a stack: key figures first, then the cards for trend, mix,
 * orders, requisitions and stock, and last the cards that depend on the data and the viewer. The
 * cards take their figures from the same `data`, which is also the stack's `subject`, so a card
 * that failed is tried again with the next answer.
 */
import { Card } from '@/design';

import { count, knownEntries } from '../rules';
import { CardStack } from '../widgets/CardStack';
import { CountBars } from '../widgets/CountBars';
import { DatedChart } from '../widgets/DatedChart';
import { ActivityMixWidget } from './ActivityMixWidget';
import { MyPerformanceWidget } from './MyPerformanceWidget';
import { PriorityOrdersWidget } from './PriorityOrdersWidget';
import { REQUISITION_TONES, type WarehouseDashboardData } from './rules';
import { StaffWidget } from './StaffWidget';
import { StockAlertsWidget } from './StockAlertsWidget';
import { warehouseTiles } from './tiles';
import { WarehouseTodayWidget } from './WarehouseTodayWidget';

/**
 * Each `id` must be the name of a value in `data.series`, because the chart finds a line's values
 * by it.
 */
const OPERATIONS = [
  { id: 'collecting', name: 'جمع‌آوری' },
  { id: 'sent', name: 'ارسال' },
  { id: 'dispatched', name: 'تحویل' },
  { id: 'receipt', name: 'رسید' },
];

interface WarehouseDashboardProps {
  data: WarehouseDashboardData;
  /** Whose work the last card shows. */
  staffView: 'self' | 'team';
  currentUserId?: string | number;
}

/**
 * The team list needs both the "team" view and `isSupervisor` to be exactly true. With null or
 * false, the team view ends without a staff card.
 */
export function WarehouseDashboard({ data, staffView, currentUserId }: WarehouseDashboardProps) {
  if (data.warehouses.length === 0) {
    return <Card testID="warehouse-none" isEmpty emptyMessage="انباری به شما اختصاص داده نشده است" />;
  }
  // The keys of the tones are also the list of known states, so a state added there gets its bar
  // and its colour together.
  const requisitions = knownEntries(data.requisitionStates, Object.keys(REQUISITION_TONES));
  // `userId` is text, so a numeric id must be converted first: 7 finds "7". Without a match `mine`
  // is undefined, and the card shows its empty message.
  const mine = data.staff.find(({ userId }) => userId === String(currentUserId));
  return (
    <CardStack subject={data} title="خلاصه عملیات انبار" testID="warehouse-kpis" tiles={warehouseTiles(data)}>
      <Card testID="widget-warehouse-trend" title="روند عملیات انبار" isEmpty={data.series.length === 0}>
        <DatedChart points={data.series} lines={OPERATIONS} formatValue={count} />
      </Card>
      <ActivityMixWidget entries={data.activityMix} />
      <PriorityOrdersWidget data={data} />
      <Card testID="widget-requisitions" title="حواله‌های باز" live isEmpty={requisitions.length === 0}>
        <CountBars entries={requisitions} tones={REQUISITION_TONES} />
      </Card>
      <StockAlertsWidget alerts={data.lowStock} />
      {data.today && <WarehouseTodayWidget today={data.today} />}
      {staffView === 'team' && data.isSupervisor === true && <StaffWidget staff={data.staff} />}
      {staffView === 'self' && <MyPerformanceWidget mine={mine} />}
    </CardStack>
  );
}
