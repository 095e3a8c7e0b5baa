/*
 * Picks the layout for a dashboard kind and passes it the loaded data, plus the extras that this
 * layout can show. Several kinds share a layout and differ only in the props they get, such as
 * `staffView` for the warehouse.
 */
import { useSession } from '@/core/session/SessionProvider';

import { AccountantDashboard } from './accountant/AccountantDashboard';
import { ExecutiveDashboard } from './executive/ExecutiveDashboard';
import { HomeDashboardKind } from './kinds';
import type { SalesPeriod } from './records';
import { SalesDashboard } from './sales/SalesDashboard';
import type { DashboardData } from './service';
import { WarehouseDashboard } from './warehouse/WarehouseDashboard';

/** Data of further reads. The dashboard is shown without waiting for them. */
export interface DashboardExtras {
  /**
   * Read by the executive layout only, which has to draw itself while this is null.
   */
  today: DashboardData | null;
  /**
   * This and `myCommission` reach the sales layout for the supervisor kind only.
   */
  mySeries?: SalesPeriod[];
  myCommission: number | null;
}

interface DashboardProps extends DashboardExtras {
  kind: HomeDashboardKind;
  data: DashboardData;
}

/** Nine kinds share four layouts. */
export function Dashboard({ kind, data, today, mySeries, myCommission }: DashboardProps) {
  // Undefined while the session has no user.
  const userId = useSession().user?.userId;

  // There is no default case, so a new kind needs its own case here to be drawn.
  switch (kind) {
    case HomeDashboardKind.Executive:
      return <ExecutiveDashboard data={data} today={today} />;
    case HomeDashboardKind.SaleManager:
    case HomeDashboardKind.Seller:
      return <SalesDashboard kind={kind} data={data} />;
    case HomeDashboardKind.SaleSupervisor:
      return <SalesDashboard kind={kind} data={data} mySeries={mySeries} myCommission={myCommission} />;
    case HomeDashboardKind.Accountant:
      return <AccountantDashboard data={data} />;
    case HomeDashboardKind.Warehouse:
    case HomeDashboardKind.WarehouseKeeper:
      return <WarehouseDashboard data={data} staffView="self" currentUserId={userId} />;
    case HomeDashboardKind.WarehouseManager:
    case HomeDashboardKind.WarehouseSupervisor:
      return <WarehouseDashboard data={data} staffView="team" currentUserId={userId} />;
  }
}
