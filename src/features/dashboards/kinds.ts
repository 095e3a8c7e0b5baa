import type { PeriodRange } from '@/core/format/periods';

/** The values are the server's numbers. */
export enum HomeDashboardKind {
  Executive = 1,
  SaleManager = 2,
  SaleSupervisor = 3,
  Seller = 4,
  Accountant = 5,
  Warehouse = 6,
  WarehouseManager = 7,
  WarehouseSupervisor = 8,
  WarehouseKeeper = 9,
}

export const KIND_TITLES: Record<HomeDashboardKind, string> = {
  1: 'داشبورد مدیریت',
  2: 'داشبورد مدیر فروش',
  3: 'داشبورد سرپرست فروش',
  4: 'داشبورد عملکرد فروشنده',
  5: 'داشبورد حسابداری',
  6: 'داشبورد انبار',
  7: 'داشبورد مدیر انبار',
  8: 'داشبورد سرپرست انبار',
  9: 'داشبورد انباردار',
};

export const KIND_PATHS: Record<HomeDashboardKind, string> = {
  1: 'executive',
  2: 'saleManager',
  3: 'saleSupervisor',
  4: 'seller',
  5: 'accountant',
  6: 'warehouse',
  7: 'warehouseManager',
  8: 'warehouseSupervisor',
  9: 'warehouseKeeper',
};

const SALES_KINDS: readonly HomeDashboardKind[] = [1, 2, 3, 4];
const WAREHOUSE_KINDS: readonly HomeDashboardKind[] = [6, 7, 8, 9];

/** The server's answer about the user's dashboards. */
export interface HomeResolve {
  /** The kind that the server has chosen for the user. */
  kind: number;
  kindTitle: string;
  /** The kinds that the user's roles allow. */
  allowed: number[];
  /** The kinds that the business has. */
  available: number[];
}

export interface DashboardRequest {
  fromDate: string;
  toDate: string;
  compareWithPrevious?: true;
  /** Null for all warehouses. */
  warehouseIds?: string[] | null;
}

export function kindLabel(kind: HomeDashboardKind): string {
  return KIND_TITLES[kind].replace('داشبورد ', '');
}

function hasComparison(kind: HomeDashboardKind | null): boolean {
  return SALES_KINDS.some(each => each === kind);
}

export function isWarehouseKind(kind: HomeDashboardKind | null): boolean {
  return WAREHOUSE_KINDS.some(each => each === kind);
}

/** The kinds that the user may switch between, in the server's order. */
export function viewsOf({
  allowed,
  available,
}: Pick<HomeResolve, 'allowed' | 'available'>): HomeDashboardKind[] {
  return [...new Set(allowed)].filter(kind => available.includes(kind) && kind in KIND_TITLES);
}

export function pickView(
  remembered: number | null,
  views: readonly HomeDashboardKind[],
  serverKind: number,
): HomeDashboardKind {
  if (remembered !== null && views.includes(remembered)) return remembered;
  return views.length === 0 || views.includes(serverKind) ? serverKind : views[0];
}

export function dashboardRequest(
  kind: HomeDashboardKind | null,
  { fromDate, toDate }: PeriodRange,
  warehouseIds: string[] = [],
): DashboardRequest {
  return {
    fromDate,
    toDate,
    ...(hasComparison(kind) && { compareWithPrevious: true }),
    ...(isWarehouseKind(kind) && { warehouseIds: warehouseIds.length > 0 ? warehouseIds : null }),
  };
}

export function isNoDashboardMessage(message: string | null | undefined): boolean {
  return holdsPhrase(message, 'داشبوردی تعریف نشده');
}

export function isNotAllowedMessage(message: string | null | undefined): boolean {
  return holdsPhrase(message, 'برای نقش شما مجاز نیست');
}

/** Only the text tells these refusals apart, and the server varies its vowel marks and spaces. */
function holdsPhrase(message: string | null | undefined, phrase: string): boolean {
  const bare = (text: string) => text.replace(/[\u064B-\u0652]|\u200C|\s/g, '');
  return bare(message ?? '').includes(bare(phrase));
}
