/*
 * Shows the report's summary, legend, row count and row cards in one list, with texts for the
 * empty and failed cases. The query result supplies the header and rows; the search then narrows
 * the rows on the device, while the summary tiles keep the figures of the whole answer. Whether a
 * search or filter is active decides both the clear action and which empty state appears.
 */
import type { UseQueryResult } from '@tanstack/react-query';

import { formatMoney } from '@/core/format/money';
import { AppText, EmptyState } from '@/design';
import { CountLine, RowList, SummaryTiles } from '@/patterns';

import { NoMatches } from '../parts/NoMatches';
import { AgingLegend } from './AgingLegend';
import { FollowupRowCard } from './FollowupRowCard';
import { activeFilterCount, type FollowupFilters, type FollowupReport, rowsMatchingLabel } from './rules';
import { summaryTilesOf } from './summaryTiles';
import { FAILURE_TEXT, noMatchTitleOf } from './texts';

interface FollowupListProps {
  report: UseQueryResult<FollowupReport>;
  filters: FollowupFilters;
  search: string;
  onClear: () => void;
}

export function FollowupList({ report, filters, search, onClear }: FollowupListProps) {
  // Before data arrives the header is null and the rows are empty, so the tiles can still be built
  // with placeholders.
  const { header = null, rows = [] } = report.data ?? {};
  const shown = rowsMatchingLabel(rows, search);
  // Blank search text doesn't count as a filter, in line with `rowsMatchingLabel`, which trims the
  // query and then keeps every row. The title for no matches looks at `rows`, not `shown`: loaded
  // rows with none shown mean that the search hid them.
  const isFiltered = search.trim() !== '' || activeFilterCount(filters) > 0;

  return (
    <RowList
      testID="receivables-list"
      read={report}
      rows={shown}
      keyOf={() => null}
      renderRow={(row, index) => <FollowupRowCard testID={`receivable-${index}`} row={row} />}
      refreshing={report.isRefetching}
      header={
        <>
          <SummaryTiles testID="receivables-summary" tiles={summaryTilesOf(header, report.isPending)} />
          <AppText variant="caption" tone="muted">
            جمع مطالبات شامل ماندهٔ حساب است؛ چک‌های وصول‌نشده و جریمه در آن نیستند.
          </AppText>
          <AgingLegend />
          {shown.length > 0 && (
            <CountLine
              testID="receivables-count"
              text={`${formatMoney(shown.length)} ردیف`}
              onClear={isFiltered ? onClear : undefined}
            />
          )}
        </>
      }
      empty={
        isFiltered ? (
          <NoMatches
            testID="receivables-empty"
            title={noMatchTitleOf(rows.length > 0, filters.onlyOverdue)}
            onClear={onClear}
          />
        ) : (
          <EmptyState testID="receivables-empty" title="مطالبه‌ای ثبت نشده است." />
        )
      }
      heights={[170, 170, 170]}
      failureText={FAILURE_TEXT}
      canRetryForbidden
      errorTestID="receivables-error"
      scrollTopTestID="receivables-scroll-top"
    />
  );
}
