/*
 * Fetches the pooled lines for the current Jalali month and shows a card for each, under a badge
 * which says that the figures still change.
 */
import { useToday } from '@/core/device/useToday';
import { Badge, ErrorState } from '@/design';
import { useReadError, useRenewOnReturn } from '@/patterns';

import { failureText, isNotDeployed } from '../failures';
import { currentShamsiYearMonth, shamsiMonthRange } from '../months';
import { useMyPooledCommission } from '../queries';
import { PooledCard } from './PooledCard';
import { Section } from './Section';

const POOLED_TITLE = 'استخر ناحیه و قطعه‌محور (پیش‌بینی)';
const FORECAST_LABEL = 'پیش‌بینی — تا پایان دوره تغییر می‌کند';

/** This month's share of the pools. Hidden if there is none, or if the server doesn't know pools. */
export function PooledForecast() {
  // The range follows from the day that useToday gives, and the query key contains its dates, so a
  // day in a new month leads to a request for that month.
  const range = shamsiMonthRange(currentShamsiYearMonth(useToday()));
  const pooled = useMyPooledCommission(range);
  const error = useReadError(pooled);
  useRenewOnReturn(pooled);
  const { list = [], meta = [] } = pooled.data ?? {};
  // With an error, the section is hidden only if isNotDeployed accepts it; other failures get a
  // retry button. Without one, an empty list hides it, which covers the first load too, as list is
  // [] until data arrives.
  if (error ? isNotDeployed(error) : list.length === 0) return null;

  return (
    <Section testID="commission-pooled" title={POOLED_TITLE}>
      <Badge label={FORECAST_LABEL} tone="warning" />
      {error ? (
        <ErrorState
          testID="commission-pooled-error"
          message={failureText(error, 'پیش‌بینی استخر دریافت نشد.')}
          retrying={pooled.isFetching}
          onRetry={() => void pooled.refetch()}
        />
      ) : (
        list.map((line, place) => (
          <PooledCard
            key={place}
            testID={`commission-pooled-${line.kind ?? 0}-${place}`}
            line={line}
            meta={meta}
          />
        ))
      )}
    </Section>
  );
}
