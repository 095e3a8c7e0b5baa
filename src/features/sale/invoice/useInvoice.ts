import { useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';

import { useAwaitChanges, useSettleValues } from '@/patterns';

import { saleKeys } from '../keys';
import { useCatalogPrices, useInvoiceHeader, useInvoiceLines, useInvoiceSummary } from '../queries';
import type { OrderLine } from '../records';
import { saleRules } from '../rules';

export type Invoice = ReturnType<typeof useInvoice>;

/** One invoice as the editor knows it, from whichever of its reads have come. */
export function useInvoice(id: string) {
  const header = useInvoiceHeader(id);
  const summary = useInvoiceSummary(id);
  const lines = useInvoiceLines(id);
  const lineCount = lines.data?.total ?? 0;
  const rules = saleRules(header.data, summary.data, lineCount);
  const isLocked = !rules.editable || rules.itemsLocked;
  const basePrices = useCatalogPrices(!isLocked).data;
  useListRenewalOnLeaving();

  return {
    id,
    reads: { header, summary, lines },
    header: header.data,
    summary: summary.data,
    rows: lines.data?.rows ?? [],
    lineCount,
    rules,
    isLocked,
    poNo: String(header.data?.poNo ?? summary.data?.poNo ?? ''),
    basePriceOf: ({ itemNumber }: OrderLine) => basePrices?.[itemNumber ?? ''],
  };
}

/** The list's cards show counts and amounts: once at the end is enough for all the changes of lines. */
function useListRenewalOnLeaving() {
  const queryClient = useQueryClient();
  useEffect(
    () => () => void queryClient.invalidateQueries({ queryKey: saleKeys.pendingLists }),
    [queryClient],
  );
}

/** Gives the function that sends and waits for every change still on its way; false when one of them failed. */
export function useSettleEdits(id: string): () => Promise<boolean> {
  const settleValues = useSettleValues(saleKeys.edits(id));
  const awaitChanges = useAwaitChanges(saleKeys.edits(id));
  return async () => (await Promise.all([settleValues(), awaitChanges()])).every(Boolean);
}
