/*
 * Chooses the tiles and cards for the three sales kinds from one shared data shape. The manager
 * and the seller return early, and what remains is the supervisor, who may get an empty card
 * instead. Each branch passes its parts of the data to widgets that are shared with the others
 * where possible, and sets other titles where the same widget needs another meaning.
 */
import { Card, useMoneyFormat } from '@/design';

import { HomeDashboardKind, KIND_TITLES } from '../kinds';
import type { SalesPeriod } from '../records';
import { CardStack } from '../widgets/CardStack';
import { CommissionWidget } from '../widgets/CommissionWidget';
import { ReceivableWidget } from '../widgets/ReceivableWidget';
import { SalesTrendWidget } from '../widgets/SalesTrendWidget';
import { SaleTypeMixWidget } from '../widgets/SaleTypeMixWidget';
import { TargetWidget } from '../widgets/TargetWidget';
import { TopCustomersWidget } from '../widgets/TopCustomersWidget';
import { BrandsWidget } from './BrandsWidget';
import { RegionsWidget } from './RegionsWidget';
import type { SalesDashboardData } from './rules';
import { TeamWidget } from './TeamWidget';
import { managerTiles, sellerTiles, supervisorTiles } from './tiles';

interface SalesDashboardProps {
  /**
   * Narrowed to the three sales kinds, so that the code after the two early returns can only be
   * for the supervisor. A further kind added here would silently get the supervisor's layout.
   */
  kind: HomeDashboardKind.SaleManager | HomeDashboardKind.SaleSupervisor | HomeDashboardKind.Seller;
  data: SalesDashboardData;
  /** The supervisor's own sales and commission, if they are loaded. */
  mySeries?: SalesPeriod[];
  /**
   * Separate from `data` and used only in the supervisor's tiles. It is null until a value is
   * passed, which keeps it distinct from a commission of 0.
   */
  myCommission?: number | null;
}

export function SalesDashboard({ kind, data, mySeries, myCommission = null }: SalesDashboardProps) {
  // A hook, so it has to run before the first early return to keep the same hook order when `kind`
  // changes.
  const money = useMoneyFormat();

  if (kind === HomeDashboardKind.SaleManager) {
    return (
      <CardStack subject={data} title="خلاصه فروش" testID="sales-kpis" tiles={managerTiles(data, money)}>
        <SalesTrendWidget series={data.series} />
        <TargetWidget target={data.target} />
        <TeamWidget members={data.sellers} />
        <RegionsWidget data={data} />
        <SaleTypeMixWidget rows={data.saleTypeMix} />
        <TopCustomersWidget rows={data.topCustomers} />
        <CommissionWidget commission={data.commission} title="پورسانت" />
      </CardStack>
    );
  }
  if (kind === HomeDashboardKind.Seller) {
    // The seller sees only their own figures: there is no team or region card, and the brands take
    // that place.
    return (
      <CardStack subject={data} title="خلاصه عملکرد من" testID="sales-kpis" tiles={sellerTiles(data, money)}>
        <SalesTrendWidget series={data.series} />
        <TargetWidget target={data.target} title="پیشرفت هدف ماهانه" />
        <SaleTypeMixWidget rows={data.saleTypeMix} title="ترکیب فروش" />
        <BrandsWidget rows={data.brandMix} />
        <TopCustomersWidget rows={data.topCustomers} title="پنج مشتری برتر من" />
        <CommissionWidget commission={data.commission} />
      </CardStack>
    );
  }
  // Both conditions are needed: a supervisor with figures but no members, or with members but no
  // figures, still gets the full stack. The check has to stay below the other two kinds, since
  // `team` is filled only for the supervisor and tells nothing about them.
  if (!data.kpi && data.team.length === 0) {
    return <Card title={KIND_TITLES[kind]} isEmpty emptyMessage="گروه فروشی به شما اختصاص داده نشده است" />;
  }
  // Only here do figures of two sources meet: the group's series and the supervisor's own are
  // drawn in one trend, and the own commission joins the tiles.
  return (
    <CardStack
      subject={data}
      title="خلاصه عملکرد من و تیم"
      testID="sales-kpis"
      tiles={supervisorTiles(data, money, myCommission)}
    >
      <SalesTrendWidget series={data.series} mine={mySeries} title="روند عملکرد من و تیم" />
      <TargetWidget target={data.target} title="پیشرفت هدف ماهانه" />
      <TeamWidget members={data.team} />
      <SaleTypeMixWidget rows={data.saleTypeMix} title="ترکیب کانال فروش" />
      <TopCustomersWidget rows={data.topCustomers} title="مشتریان برتر" />
      <ReceivableWidget receivable={data.receivable} title="مطالبات گروه" />
    </CardStack>
  );
}
