/*
 * Shows what stands above the rows of the order list: the summary tiles, the chips for the state
 * and the line with the total. The figures come from the first page, and choices go back through
 * `onStatus` and `onClearFilters`, so the header keeps no filter state of its own. After a failure
 * the tiles and the total are hidden, but the chips remain as the way to another state.
 */
import { formatMoney } from '@/core/format/money';
import { ChipGroup, type StatTile, StatTiles, useMoneyFormat } from '@/design';
import { CountLine } from '@/patterns';

import type { OrderListSummary, OrderPage } from '../rules';
import { facetOptions } from './facetOptions';

/**
 * Stands for the null status, because a chip needs a string as its value. It's translated in both
 * directions at the `ChipGroup`, so `__all` doesn't get into the filters.
 */
const EVERY_STATUS = { value: '__all', label: 'همه وضعیت‌ها' };

interface ListHeaderProps {
  /** The first page. Its sums and counts cover the whole list. */
  page: OrderPage;
  /** If the rows of a status can't be loaded, only the status chips show, so that the error stays in view. */
  hasFailed: boolean;
  status: string | null;
  onStatus: (status: string | null) => void;
  /**
   * Leaves the status out, so a list that is narrowed by its status alone gets no `onClear`. The
   * first chip undoes that choice.
   */
  filterCount: number;
  onClearFilters: () => void;
}

export function ListHeader({
  page,
  hasFailed,
  status,
  onStatus,
  filterCount,
  onClearFilters,
}: ListHeaderProps) {
  const { display } = useMoneyFormat();
  const { summary, statusOptions, totalRecords } = page;
  // Empty without a summary, so that the line then gives the number of requests alone.
  const worth = summary ? ` · ارزش خالص ${display(summary.sumNetAmount)} ریال` : '';

  return (
    <>
      {summary && !hasFailed && (
        <StatTiles testID="orders-summary" tiles={tilesOf(summary, display(summary.invoicedNetAmount))} />
      )}
      {statusOptions.length > 0 && (
        <ChipGroup
          testID="orders-status"
          accessibilityLabel="وضعیت"
          options={[EVERY_STATUS, ...facetOptions(statusOptions)]}
          value={status ?? EVERY_STATUS.value}
          onChange={value => onStatus(value === EVERY_STATUS.value ? null : value)}
        />
      )}
      <CountLine
        text={hasFailed ? undefined : `${formatMoney(totalRecords)} درخواست${worth}`}
        onClear={filterCount > 0 ? onClearFilters : undefined}
        testID="orders-total"
        clearTestID="btn-orders-clear"
      />
    </>
  );
}

/**
 * The invoiced amount comes in already formatted, because `display` belongs to a hook, which only
 * the component may call. The counts use `formatMoney`, a plain function that works here too.
 */
function tilesOf(summary: OrderListSummary, invoicedAmount: string): StatTile[] {
  const { totalCount, todayCount, openCount, stuckCount, invoicedCount } = summary;
  return [
    {
      key: 'total',
      label: 'درخواست‌ها',
      value: formatMoney(totalCount),
      note: `امروز ${formatMoney(todayCount)}`,
      tone: 'info',
    },
    { key: 'open', label: 'در جریان', value: formatMoney(openCount), tone: 'accent' },
    {
      key: 'stuck',
      label: 'معطل‌مانده',
      value: formatMoney(stuckCount),
      note: 'بیش از ۵ روز در وضعیت فعلی',
      tone: 'warning',
    },
    {
      key: 'invoiced',
      label: 'فاکتور شده',
      value: formatMoney(invoicedCount),
      note: `${invoicedAmount} ریال`,
      tone: 'success',
    },
  ];
}
