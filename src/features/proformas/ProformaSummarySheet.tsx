/*
 * Shows one proforma's facts in a bottom sheet that is open exactly while `row` is not null.
 */
import { AppText, BottomSheet } from '@/design';
import { FactRows, useLastShown } from '@/patterns';

import { type OrderSummaryRow, proformaTexts, summaryRows } from './rules';

interface ProformaSummarySheetProps {
  /** Null keeps the sheet closed. */
  row: OrderSummaryRow | null;
  onClose: () => void;
}

export function ProformaSummarySheet({ row, onClose }: ProformaSummarySheetProps) {
  // On closing, `row` becomes null while the sheet is still rendered, so the title and facts read
  // the last row instead. Before any row has been chosen, nothing is rendered.
  const shownRow = useLastShown(row);
  if (!shownRow) return null;

  return (
    <BottomSheet
      testID="sheet-proforma-summary"
      visible={row !== null}
      title={`پیش فاکتور شماره ${proformaTexts(shownRow).number}`}
      onClose={onClose}
    >
      <FactRows facts={summaryRows(shownRow)} isRuled />
      {!!shownRow.editStateBackDesc && (
        <AppText variant="label" tone="danger">
          {`توضیح فروشنده: ${shownRow.editStateBackDesc}`}
        </AppText>
      )}
    </BottomSheet>
  );
}
