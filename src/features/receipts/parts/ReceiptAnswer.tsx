/*
 * Wraps the read of a receipt so that loading, failure and a missing receipt are handled in one
 * place for both receipt screens.
 */
import type { ReactNode } from 'react';

import { flattenMeta, type LeafColumn } from '@/core/server/columns';
import type { Read } from '@/core/server/read';
import { EmptyState } from '@/design';
import { Answer } from '@/patterns';

import type { DescribedReceipt, PaymentReceipt } from '../rules';

interface ReceiptAnswerProps {
  receipt: Read<DescribedReceipt>;
  heights: readonly number[];
  /**
   * Called only when a row exists, and with the column tree already flattened to its leaves.
   */
  children: (row: PaymentReceipt, columns: LeafColumn[]) => ReactNode;
}

/**
 * A successful read without a row is not an error: it shows a not-found message instead of the
 * failure text.
 */
export function ReceiptAnswer({ receipt, heights, children }: ReceiptAnswerProps) {
  return (
    <Answer
      read={receipt}
      heights={heights}
      failureText="دریافت رسید با خطا مواجه شد."
      canRetryForbidden
      errorTestID="receipt-error"
    >
      {({ row, meta }) =>
        row ? (
          children(row, flattenMeta(meta))
        ) : (
          <EmptyState testID="receipt-not-found" title="رسید پیدا نشد" />
        )
      }
    </Answer>
  );
}
