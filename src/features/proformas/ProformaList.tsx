/*
 * Reads the proformas of one tab and lists them as cards. `returned` goes to the query, the cards
 * and the empty text alike, so the three agree.
 */
import { EmptyState } from '@/design';
import { RowList } from '@/patterns';

import { ProformaCard } from './ProformaCard';
import { useProformaList } from './queries';
import type { OrderSummaryRow } from './rules';

interface ProformaListProps {
  returned: boolean;
  onOpen: (row: OrderSummaryRow) => void;
}

export function ProformaList({ returned, onOpen }: ProformaListProps) {
  const proformas = useProformaList(returned);
  // `rows` is also empty before the first answer and after a failed first read, so `read` is
  // passed along to tell these from a list without proformas.
  return (
    <RowList
      testID="proforma-list"
      read={proformas}
      rows={proformas.data ?? []}
      keyOf={row => row.orderHeaderId}
      renderRow={row => <ProformaCard row={row} returned={returned} onOpen={() => onOpen(row)} />}
      empty={
        <EmptyState
          testID="proforma-empty"
          title={returned ? 'پیش فاکتور بازگشت خورده‌ای ندارید.' : 'پیش فاکتوری در انتظار بررسی ندارید.'}
        />
      }
      heights={[96, 96]}
      failureText="دریافت پیش فاکتورها انجام نشد."
      hasOwnWords
      loadingTestID="proforma-loading"
      errorTestID="proforma-error"
    />
  );
}
