import type { CardHeader, CustomerCard, CustomerCardDetails, CustomerCardSummary } from './records';

export const CARD_FAILURE_TEXT = 'دریافت کارت طرف مقابل با خطا مواجه شد.';

/** Uses the details if they have loaded, else the summary. The counterparty always comes from the summary. */
export function mergeCustomerCard(
  summary: CustomerCardSummary | undefined,
  details: CustomerCardDetails | undefined,
): CustomerCard | undefined {
  const counterparty = summary?.counterparty ?? null;
  if (details) return { ...details, counterparty };
  return (
    summary && { header: summary.header, financial: summary.financial, credit: summary.credit, counterparty }
  );
}

export function cardNameOf({ businessName, detailName }: CardHeader, listedName: string): string {
  return [businessName, detailName, listedName].find(name => name?.trim()) ?? '';
}
