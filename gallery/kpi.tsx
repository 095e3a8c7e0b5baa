/*
 * Draws the same set of key figures twice, first in the surrounding amount format and then in the
 * exact one. The format travels through AmountDisplayContext: each Figures reads it with the hook,
 * itemsOf builds the items from it, and KpiGrid draws them.
 */
import { KpiGrid } from '@/design/components/display/KpiGrid';
import type { KpiItem } from '@/design/components/display/kpiRows';
import { Screen } from '@/design/components/frame/Screen';
import {
  AmountDisplayContext,
  type MoneyFormat,
  useMoneyFormat,
} from '@/design/components/money/amountDisplay';

/**
 * The const assertion keeps tone as the literal 'success'; as a plain string it would not fit a
 * union of tones.
 */
const up = { text: '▲ ۱۲٫۴٪ افزایش', tone: 'success' } as const;
const down = { text: '▼ ۳٫۱٪ کاهش', tone: 'danger' } as const;

/**
 * Money items spread the result of kpi first, so the key and label written after it win over any
 * fields of the same name. Counts such as '۴۸' are ready-made texts and look the same in both
 * grids.
 */
function itemsOf({ kpi }: MoneyFormat): KpiItem[] {
  return [
    { key: 'debt', label: 'مطالبات سررسیدگذشته', value: '۴۸', unit: 'فاکتور', wide: true, change: down },
    {
      ...kpi(12_345_678_900),
      key: 'sales',
      label: 'فروش خالص',
      icon: 'cash-multiple',
      hero: true,
      live: true,
      change: up,
      note: 'نسبت به ماه گذشته',
      trend: [3, 4, 0, 6, 5, 7, 9, 8, 11, 10, 12, 9, 14, 15, 13, 16],
    },
    { key: 'orders', label: 'سفارش‌های باز', value: '۱۲۷', unit: 'سفارش', live: true, note: 'تا این لحظه' },
    { ...kpi(87_654_321), key: 'cash', label: 'موجودی نقد' },
    {
      ...kpi(1_234_567_890),
      key: 'average',
      label: 'میانگین هر فاکتور در همهٔ شعبه‌ها',
      change: { text: 'بدون تغییر', tone: 'muted' },
    },
    { key: 'c1', group: 'چک‌ها', label: 'سررسید امروز', value: '۳', unit: 'چک' },
    { ...kpi(842_561_000), key: 'c2', group: 'چک‌ها', label: 'در جریان وصول', live: true },
    { key: 'c3', group: 'چک‌ها', label: 'برگشتی', value: '۱', unit: 'چک', change: up },
    { key: 'c4', group: 'چک‌ها', label: 'وصول‌شده در این بازه', value: '۵۶', unit: 'چک' },
  ];
}

export default function KpiPage() {
  return (
    <Screen>
      <Figures />
      <AmountDisplayContext value="exact">
        <Figures />
      </AmountDisplayContext>
    </Screen>
  );
}

/**
 * Must be a component of its own: a hook called in KpiPage would not see the provider that KpiPage
 * itself renders.
 */
function Figures() {
  return <KpiGrid items={itemsOf(useMoneyFormat())} />;
}
