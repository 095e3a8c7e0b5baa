import { formatMoney } from '@/core/format/money';
import type { KpiItem } from '@/design';

/** Earnings are always shown in full Rial, whatever display of amounts the user has chosen. */
export function rialKpi(amount: number | null | undefined, item: Omit<KpiItem, 'value' | 'unit'>): KpiItem {
  return { ...item, value: formatMoney(amount ?? 0), unit: 'ریال' };
}
