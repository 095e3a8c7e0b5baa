import { formatMoney } from '@/core/format/money';
import type { KpiItem } from '@/design';

/** What somebody earns is shown to the Rial, whichever display of amounts they chose. */
export function rialKpi(amount: number | null | undefined, item: Omit<KpiItem, 'value' | 'unit'>): KpiItem {
  return { ...item, value: formatMoney(amount ?? 0), unit: 'ریال' };
}
