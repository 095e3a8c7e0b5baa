/*
 * Fetches the home dashboard from the server and evens out its gaps before the screens read it.
 * One call finds which dashboard the user gets, a second loads the data for a kind, and a third
 * reads the user's commission total. Lists go through arrayOf and missing commission and
 * receivable amounts become 0, so that tiles and charts need no checks of their own for these.
 */
import type { PeriodRange } from '@/core/format/periods';
import { api } from '@/core/server/api';
import { arrayOf } from '@/core/server/lists';
import { recordOf, textOf } from '@/core/server/records';

import type { AccountantDashboardData } from './accountant/rules';
import type { ExecutiveDashboardData } from './executive/rules';
import { type DashboardRequest, HomeDashboardKind, type HomeResolve, KIND_PATHS } from './kinds';
import type { CommissionSummary, ReceivableSummary } from './records';
import type { SalesDashboardData } from './sales/rules';
import type { WarehouseDashboardData } from './warehouse/rules';

/** The answer for one kind of dashboard. The lists of the other kinds are empty, and their other fields are missing. */
export type DashboardData = ExecutiveDashboardData &
  SalesDashboardData &
  AccountantDashboardData &
  WarehouseDashboardData;

/**
 * The satisfies clause rejects a name that is not a field of DashboardData, but it can't notice a
 * forgotten one. A new list field must be added here, or it stays exactly as the server sent it.
 */
const LISTS = [
  'series',
  'saleTypeMix',
  'topCustomers',
  'provinceMix',
  'saleVsPurchase',
  'orderPipeline',
  'queues',
  'sellers',
  'regions',
  'team',
  'brandMix',
  'documentStates',
  'receiptMethodMix',
  'paymentMethodMix',
  'topDebtors',
  'upcomingCheques',
  'warehouses',
  'requisitionStates',
  'activityMix',
  'priorityOrders',
  'lowStock',
  'staff',
] as const satisfies (keyof DashboardData)[];

export async function fetchHomeResolve(): Promise<HomeResolve> {
  const { data } = await api.sal.post<Partial<HomeResolve> | null>('home/dashboard/resolve', {});
  // Only a missing answer means "no dashboard"; a web page instead of an answer is an error.
  const { kind, kindTitle, allowed, available } = recordOf(data ?? {});
  // An answer without a kind falls back to the seller's dashboard.
  return {
    kind: kind ?? HomeDashboardKind.Seller,
    kindTitle: textOf(kindTitle),
    allowed: arrayOf(allowed),
    available: arrayOf(available),
  };
}

export async function fetchHomeDashboard(
  kind: HomeDashboardKind,
  body: DashboardRequest,
): Promise<DashboardData> {
  const { data } = await api.sal.post<DashboardData | null>(`home/dashboard/${KIND_PATHS[kind]}`, body);
  const answer = recordOf(data);
  // The order matters: the raw answer is spread first so that the cleaned fields replace it. Other
  // fields, such as kpi and target, pass through and may be missing. today stays missing if it was
  // not sent, instead of becoming an object with just an empty task list.
  return {
    ...answer,
    ...Object.fromEntries(LISTS.map(name => [name, arrayOf(answer[name])])),
    commission: commissionOf(answer.commission),
    receivable: receivableOf(answer.receivable),
    today: answer.today && { ...answer.today, remainingTasks: arrayOf(answer.today.remainingTasks) },
  };
}

/** The total of the user's own statement for the period; null if it has none. */
export async function fetchCommissionTotal(period: PeriodRange): Promise<number | null> {
  const { data } = await api.sal.post<{ totalPayable?: number | null } | null>(
    'commission/my/statement',
    period,
  );
  // Keeps a total of 0 apart from no statement, the same distinction that supervisorTiles makes
  // when it drops the commission tile for null.
  return data?.totalPayable ?? null;
}

function commissionOf(sent?: Partial<CommissionSummary> | null): CommissionSummary {
  // sellerTiles reads commission.collected without a check, so the object must exist even when the
  // server sends none. Only these five fields are kept.
  return {
    approvedAmount: sent?.approvedAmount ?? 0,
    pendingAmount: sent?.pendingAmount ?? 0,
    netSales: sent?.netSales ?? 0,
    collected: sent?.collected ?? 0,
    planCount: sent?.planCount ?? 0,
  };
}

function receivableOf(sent?: Partial<ReceivableSummary> | null): ReceivableSummary {
  // The spread comes first so that the defaults win over null amounts. Counts such as partyCount
  // pass through as sent and can be undefined. Spreading a null or undefined value adds nothing,
  // so a missing summary still gives four zeros.
  return {
    ...sent,
    totalAmount: sent?.totalAmount ?? 0,
    overdueAmount: sent?.overdueAmount ?? 0,
    dueTodayAmount: sent?.dueTodayAmount ?? 0,
    collectedAmount: sent?.collectedAmount ?? 0,
  };
}
