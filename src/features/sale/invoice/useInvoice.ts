import { useQueryClient } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { useAwaitChanges, useAwaitValues, useRenewOnReturn } from '@/patterns';

import { saleKeys } from '../keys';
import { useInvoiceHeader } from '../queries';
import type { OrderLine } from '../records';
import { saleRules } from '../rules';
import { useCatalogPrices, useInvoiceLines, useInvoiceSummary } from './queries';

/** With more lines, the user would have to scroll too far to the totals and the next step. */
const MOST_LINES_ABOVE_TOTALS = 30;

export type Invoice = ReturnType<typeof useInvoice>;

/** The editor's data of one invoice, from those reads that have loaded. */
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
    // The totals wait for the summary, too. So they are in the right place before they are first requested.
    isLong: (summary.data?.itemCount ?? lineCount) > MOST_LINES_ABOVE_TOTALS,
    rules,
    isLocked,
    poNo: String(header.data?.poNo ?? summary.data?.poNo ?? ''),
    basePriceOf: ({ itemNumber }: OrderLine) => basePrices.data?.[itemNumber ?? ''],
  };
}

/** The list shows counts and amounts. It is renewed only once, after the last change has arrived. */
function useListRenewalOnLeaving(id: string) {
  const queryClient = useQueryClient();
  const awaitChanges = useAwaitChanges(saleKeys.edits(id));
  const awaitValues = useAwaitValues(saleKeys.edits(id));
  const renewList = useEffectEvent(async () => {
    await Promise.all([awaitChanges(), awaitValues()]);
    await queryClient.invalidateQueries({ queryKey: saleKeys.pendingLists });
  });
  useEffect(() => () => void renewList(), []);
}
