import type { WarehouseRecord } from '@/core/server/warehouses';

export type Route = Record<'sender' | 'receiver', string | null>;

function onlyOf(warehouses: readonly WarehouseRecord[]): string | null {
  return warehouses.length === 1 ? warehouses[0].warehouseId : null;
}

/**
 * What the form shows for the user's choices. Where there is only one warehouse to choose, it is chosen; a receiver that
 * equals the sender is hidden, not forgotten.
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
