/*
 * Lists the open invoices of a counterparty in a collapsible card, one page at a time. The raw
 * records are first turned into views with finished texts, which the items then only lay out.
 */
import { useState } from 'react';

import { CollapsibleCard } from '@/design';
import { TextLink } from '@/patterns';

import { countOf } from '../display';
import { Note } from '../parts/Note';
import type { OpenInvoice } from '../records';
import { InvoiceItem } from './InvoiceItem';
import { INVOICES_PAGE_SIZE, openInvoiceViews } from './rules';

export function CustomerCardOpenInvoicesCard({ invoices }: { invoices: readonly OpenInvoice[] }) {
  // Grows by one page at each press. With 23 invoices the card shows 10, then 20, then all 23, and
  // the link offers 13, then 3 more, before it disappears.
  const [shownCount, setShownCount] = useState(INVOICES_PAGE_SIZE);
  const views = openInvoiceViews(invoices);

  return (
    <CollapsibleCard
      testID="customer-card-open-invoices"
      title="فاکتورهای باز"
      subtitle={views.length > 0 ? `${countOf(views.length)} فاکتور` : undefined}
    >
      {views.length === 0 && <Note text="فاکتور باز یا بدهی سررسیدشده‌ای ثبت نشده است." />}
      {views.slice(0, shownCount).map(view => (
        <InvoiceItem key={view.key} view={view} />
      ))}
      {views.length > shownCount && (
        <TextLink
          testID="customer-card-invoices-more"
          label={`نمایش بیشتر (${countOf(views.length - shownCount)} فاکتور دیگر)`}
          onPress={() => setShownCount(count => count + INVOICES_PAGE_SIZE)}
        />
      )}
    </CollapsibleCard>
  );
}
