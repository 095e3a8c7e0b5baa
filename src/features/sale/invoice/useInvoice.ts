import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useAwaitValues, useRenewOnReturn } from '@/patterns';

import { saleKeys } from '../keys';
import { useInvoiceHeader } from '../queries';
import type { OrderLine } from '../records';
import { saleRules } from '../rules';
import { useCatalogPrices, useInvoiceLines, useInvoiceSummary } from './queries';

/** More lines than these would put the totals, and the way on from them, over twenty screens down. */
const MOST_LINES_ABOVE_TOTALS = 30;

export type Invoice = ReturnType<typeof useInvoice>;

/** One invoice as the editor knows it, from whichever of its reads have come. */
export function useInvoice(id: string) {
  const header = useInvoiceHeader(id);
  const summary = useInvoiceSummary(id);
  const lines = useInvoiceLines(id);
  const lineCount = lines.data?.total ?? 0;
  const rules = saleRules(header.data, summary.data, lineCount);
  const isLocked = !rules.editable || rules.itemsLocked;
  const basePrices = useCatalogPrices(!isLocked);
  useRenewOnReturn(basePrices);
  useListRenewalOnLeaving(id);

  return {
    id,
    reads: { header, summary, lines },
    header: header.data,
    summary: summary.data,
    rows: lines.data?.rows ?? [],
    lineCount,
    // By the summary, which the totals wait for: they are in their place before they are first asked for.
    isLong: (summary.data?.itemCount ?? lineCount) > MOST_LINES_ABOVE_TOTALS,
    rules,
    isLocked,
    poNo: String(header.data?.poNo ?? summary.data?.poNo ?? ''),
    basePriceOf: ({ itemNumber }: OrderLine) => basePrices.data?.[itemNumber ?? ''],
  };
}

/** The list's cards show counts and amounts: once at the end, when the last change has arrived, is enough for all. */
function useListRenewalOnLeaving(id: string) {
  const queryClient = useQueryClient();
  const awaitValues = useAwaitValues(saleKeys.edits(id));
  const renewList = useEffectEvent(async () => {
    await awaitValues();
    await queryClient.invalidateQueries({ queryKey: saleKeys.pendingLists });
  });
  useEffect(() => () => void renewList(), []);
}
