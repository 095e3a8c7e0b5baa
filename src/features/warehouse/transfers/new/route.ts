import type { WarehouseRecord } from '@/core/server/warehouses';

export type Route = Record<'sender' | 'receiver', string | null>;

function onlyOf(warehouses: readonly WarehouseRecord[]): string | null {
  return warehouses.length === 1 ? warehouses[0].warehouseId : null;
}

/**
 * The warehouses that the form shows. If there is only one to choose from, it is preselected. A chosen receiver that
 * equals the sender is hidden, but not forgotten.
 */
export function currentRoute(
  chosen: Route,
  sources: readonly WarehouseRecord[],
  all: readonly WarehouseRecord[],
): Route {
  const sender = chosen.sender ?? onlyOf(sources);
  if (chosen.receiver && chosen.receiver !== sender) return { sender, receiver: chosen.receiver };
  return { sender, receiver: sender && onlyOf(all.filter(({ warehouseId }) => warehouseId !== sender)) };
}
