import { living } from '@/features/sampleBusiness/living/living';
import { allOrders, type LivingOrder } from '@/features/sampleBusiness/living/orderBook';
import { moveStock, stockOf } from '@/features/sampleBusiness/living/stockBook';
import type { SampleOrderLine } from '@/features/sampleBusiness/orders';
import { warehouses } from '@/features/sampleBusiness/warehouses';

type Shares = Map<string, number>;

const sharesByLine = living(() => new Map<SampleOrderLine, Shares>());

/** The line's quantity from each warehouse. Seeded lines have only the total, so it is taken where there is stock. */
export function sharesOf(line: SampleOrderLine): Shares {
  const known = sharesByLine().get(line);
  if (known) return known;
  const shares: Shares = new Map();
  let rest = line.good.kind === 'goods' ? line.assignmentQty : 0;
  warehouses.forEach(({ warehouseId }, place) => {
    const share = place === warehouses.length - 1 ? rest : Math.min(rest, stockOf(line.good, warehouseId));
    shares.set(warehouseId, share);
    rest -= share;
  });
  sharesByLine().set(line, shares);
  return shares;
}

/** The warehouse's stock, less the quantities that are allocated to unfinished sales. */
export function freeStock({ good }: SampleOrderLine, warehouseId: string): number {
  const held = allOrders()
    .filter(({ kind, state }) => kind === 'sale' && (state === 'draft' || state === 'proforma'))
    .flatMap(({ lines }) => lines.filter(line => line.good === good))
    .reduce((sum, line) => sum + (sharesOf(line).get(warehouseId) ?? 0), 0);
  return Math.max(stockOf(good, warehouseId) - held, 0);
}

function setShare(line: SampleOrderLine, warehouseId: string, qty: number): void {
  const shares = sharesOf(line).set(warehouseId, qty);
  line.assignmentQty = [...shares.values()].reduce((sum, share) => sum + share, 0);
  line.discount = Math.min(line.discount, line.assignmentQty * line.price);
}

/** Returns the accepted quantity: at most the free stock, and at most what the line still needs. */
export function allocate(line: SampleOrderLine, warehouseId: string, qty: number): number {
  const held = sharesOf(line).get(warehouseId) ?? 0;
  const accepted = Math.min(qty, held + freeStock(line, warehouseId), held + line.qty - line.assignmentQty);
  setShare(line, warehouseId, accepted);
  return accepted;
}

/** A service is always fully allocated. For goods, what exceeds the new quantity is released. */
export function setQty(line: SampleOrderLine, qty: number): void {
  line.qty = qty;
  if (line.good.kind === 'service') {
    line.assignmentQty = qty;
    return;
  }
  for (const [warehouseId, share] of [...sharesOf(line)].reverse()) {
    setShare(line, warehouseId, Math.max(share - Math.max(line.assignmentQty - qty, 0), 0));
  }
}

/** Takes the sold goods out of stock. */
export function handOver({ lines, invoiceNo }: LivingOrder): void {
  for (const line of lines) {
    for (const [warehouseId, qty] of sharesOf(line)) {
      if (qty > 0)
        moveStock({ good: line.good, warehouseId, qty: -qty, cause: 'sale', reference: invoiceNo });
    }
  }
}
