import { useDeferredValue } from 'react';

import { useToday } from '@/core/device/useToday';
import { type PeriodRange, periodOf } from '@/core/format/periods';
import type { Read } from '@/core/server/read';
import { Dashboard, type DashboardExtras } from '@/features/dashboards/Dashboard';
import { dashboardRequest, HomeDashboardKind } from '@/features/dashboards/kinds';
import { useHomeDashboard, useMyCommission } from '@/features/dashboards/queries';
import { HomeUpdatedAtContext } from '@/features/dashboards/updatedAt';
import { ErrorBoundary, OutdatedNotice, useRenewOnReturn } from '@/patterns';

import { NoDashboardYet } from './NoDashboardYet';
import { useRefusalRecovery } from './useRefusalRecovery';

const { Executive, SaleSupervisor, Seller } = HomeDashboardKind;

interface HomeFiguresProps {
  kind: HomeDashboardKind;
  views: HomeDashboardKind[];
  period: PeriodRange;
  warehouseIds: string[];
}

/** Drops data that couldn't be renewed: the time above the figures is that of the newer main answer. */
function presentDataOf<Data>({ data, error }: Read<Data>): Data | undefined {
  return error ? undefined : data;
}

/** Loads and shows the chosen dashboard. */
export function HomeFigures({ kind, views, period, warehouseIds }: HomeFiguresProps) {
  const main = useHomeDashboard(kind, dashboardRequest(kind, period, warehouseIds));
  useRefusalRecovery(kind, main);

  const hasCommission = kind === SaleSupervisor;
  const hasOwnSales = hasCommission && views.includes(Seller);
  const day = periodOf('today', useToday());
  const today = useHomeDashboard(Executive, dashboardRequest(Executive, day), kind === Executive);
  const ownSales = useHomeDashboard(Seller, dashboardRequest(Seller, period), hasOwnSales);
  const commission = useMyCommission(period, hasCommission);
  const reads = [main, today, ownSales, commission].filter(({ isEnabled }) => isEnabled);
  useRenewOnReturn(...reads);

  const extras: DashboardExtras = {
    // Deferred, so that the main figures render first: both answers often arrive together.
    today: useDeferredValue(presentDataOf(today)) ?? null,
    mySeries: hasOwnSales ? presentDataOf(ownSales)?.series : undefined,
    myCommission: presentDataOf(commission) ?? null,
  };

  // Each choice has its own key: the cards or the error of the last one must not stay.
  const question = [kind, period.fromDate, period.toDate, ...warehouseIds].join(' ');
  if (!main.data) return <NoDashboardYet key={question} read={main} />;
  return (
    <HomeUpdatedAtContext key={question} value={main.dataUpdatedAt}>
      <OutdatedNotice read={main} />
      <ErrorBoundary
        subject={main.data}
        render={data => <Dashboard kind={kind} data={data} {...extras} />}
        onRetry={() => void main.refetch()}
      />
    </HomeUpdatedAtContext>
  );
}
