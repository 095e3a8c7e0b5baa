import { useState } from 'react';

import { AppText, BottomSheet } from '@/design';
import { FactRow } from '@/features/shell/about/FactRow';

import { type OrderSummaryRow, proformaTexts, summaryRows } from './rules';

interface ProformaSummarySheetProps {
  /** Null keeps the sheet closed. */
  row: OrderSummaryRow | null;
  onClose: () => void;
}

export function ProformaSummarySheet({ row, onClose }: ProformaSummarySheetProps) {
  // The sheet still shows its proforma while it slides out.
  const [shownRow, setShownRow] = useState(row);
  if (row && row !== shownRow) setShownRow(row);
  if (!shownRow) return null;

  return (
    <BottomSheet
      testID="sheet-proforma-summary"
      visible={row !== null}
      title={`پیش فاکتور شماره ${proformaTexts(shownRow).number}`}
      onClose={onClose}
    >
      {summaryRows(shownRow).map(({ label, value }, index) => (
        <FactRow key={label} label={label} value={value} ruled={index > 0} />
      ))}
      {!!shownRow.editStateBackDesc && (
        <AppText variant="label" tone="danger">
          {`توضیح فروشنده: ${shownRow.editStateBackDesc}`}
        </AppText>
      )}
    </BottomSheet>
  );
}
