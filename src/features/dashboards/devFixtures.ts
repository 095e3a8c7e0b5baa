/*
 * Registers sample answers for the home dashboard requests: one that tells which dashboards an
 * account may open, and one for each kind's data. Both rest on `kindsOf`, so the kinds offered to
 * an account are the ones it is then allowed to read.
 */
import { DevFixtureRefusal, registerDevFixture } from '@/core/server/devFixtures';
import { staff } from '@/features/sampleBusiness/people';

import { type DashboardRequest, HomeDashboardKind, type HomeResolve, KIND_PATHS, KIND_TITLES } from './kinds';
import { accountantAnswer } from './sample/accountant';
import { executiveAnswer } from './sample/executive';
import { managerAnswer, sellerAnswer, supervisorAnswer } from './sample/salesTeam';
import { warehouseAnswer } from './sample/warehouse';

/**
 * Typed as a full record, so a new kind doesn't compile without an answer here. The keys also
 * decide which paths are registered.
 */
const ANSWERS: Record<HomeDashboardKind, (request: DashboardRequest, userId: string) => unknown> = {
  [HomeDashboardKind.Executive]: executiveAnswer,
  [HomeDashboardKind.SaleManager]: managerAnswer,
  [HomeDashboardKind.SaleSupervisor]: supervisorAnswer,
  [HomeDashboardKind.Seller]: sellerAnswer,
  [HomeDashboardKind.Accountant]: accountantAnswer,
  [HomeDashboardKind.Warehouse]: warehouseAnswer,
  [HomeDashboardKind.WarehouseManager]: warehouseAnswer,
  [HomeDashboardKind.WarehouseSupervisor]: warehouseAnswer,
  [HomeDashboardKind.WarehouseKeeper]: warehouseAnswer,
};

/** The sample accounts together see all kinds: the manager, the head of sales, and all others as warehouse staff. */
function kindsOf(userId: string): HomeDashboardKind[] {
  // Relies on the order of `staff`: the first entry is the manager, the second the head of sales.
  const [manager, salesLead] = staff;
  // The first kind in each list is the one that opens by default, such as 8 for the warehouse
  // staff.
  if (userId === manager.userId) return [1, 2, 5, 7];
  return userId === salesLead.userId ? [3, 4] : [8, 6, 9];
}

export function registerHomeDevFixtures(): void {
  registerDevFixture('sal', 'POST', 'home/dashboard/resolve', (_body, _path, { userId }): HomeResolve => {
    const kinds = kindsOf(userId);
    return { kind: kinds[0], kindTitle: KIND_TITLES[kinds[0]], allowed: kinds, available: kinds };
  });

  // Object keys are strings, so they are turned back into numbers before they can match the lists
  // of `kindsOf`.
  for (const kind of Object.keys(ANSWERS).map(Number) as HomeDashboardKind[]) {
    registerDevFixture<DashboardRequest>(
      'sal',
      'POST',
      `home/dashboard/${KIND_PATHS[kind]}`,
      (body, _path, { userId }) => {
        // The head of sales has 3 and 4, so a request for kind 1 ends here with 403.
        if (!kindsOf(userId).includes(kind))
          throw new DevFixtureRefusal(403, 'این داشبورد برای نقش شما مجاز نیست.');
        return ANSWERS[kind](body, userId);
      },
    );
  }
}
