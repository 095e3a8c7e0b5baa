import { allOf, type Read } from '@/core/server/read';
import { useReadError } from '@/patterns';

import { useCustomerCardDetails, useCustomerCardPrint, useCustomerCardSummary } from '../queries';
import type { CardRange } from './period';
import type { CustomerCard } from './records';
import { mergeCustomerCard } from './rules';

/** Makes one card from two reads. Only if both have failed, the card for printing is read and shown instead. */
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
    // If only one read has failed, the card hasn't: the other answer may be enough for it.
    ...(hasOneFailed && { error: null, errorUpdateCount: 0 }),
  };

  // The errors are kept during a retry, so that the content below an error card doesn't move.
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
