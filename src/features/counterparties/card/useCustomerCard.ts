import { allOf, type Read } from '@/core/server/read';
import { useReadError } from '@/patterns';

import { useCustomerCardDetails, useCustomerCardPrint, useCustomerCardSummary } from '../queries';
import type { CardRange } from './period';
import type { CustomerCard } from './records';
import { mergeCustomerCard } from './rules';

/** One card out of two reads that fail apart; the printed card stands in only when both have failed. */
export function useCustomerCard(detailId: string, range: CardRange, role: number) {
  const summary = useCustomerCardSummary(detailId);
  const details = useCustomerCardDetails(detailId, range, role);
  const haveBothFailed = summary.isLoadingError && details.isLoadingError;
  const hasOneFailed = summary.isLoadingError !== details.isLoadingError;
  const print = useCustomerCardPrint(detailId, range, haveBothFailed);
  const printed = haveBothFailed ? print.data : undefined;

  const card: Read<CustomerCard> = {
    ...allOf({ summary, details }),
    data: printed ?? mergeCustomerCard(summary.data, details.data),
    // One failure alone isn't the card's: the other answer may still make one.
    ...(hasOneFailed && { error: null, errorUpdateCount: 0 }),
  };

  // Kept through a retry, so that what stands below an error card doesn't move.
  const summaryError = useReadError(summary);
  const detailsError = useReadError(details);
  const hasDetailsFailed = !printed && !details.data && !!detailsError;

  return {
    summary,
    details,
    card,
    hasSummaryFailed: !printed && !summary.data && !!summaryError,
    hasDetailsFailed,
    areDetailsPending: details.isPending && !hasDetailsFailed,
  };
}
