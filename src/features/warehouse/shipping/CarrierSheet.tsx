/*
 * Fills the shared transport form with the carrier details of one row and saves them through
 * useSaveTransport. The sheet closes when that change reports that it is done, not when the user
 * submits. A row that already has a billOfLanding gets the title for editing, otherwise the one
 * for registering.
 */
import { useSaveTransport } from '../requisitions/changes';
import { requisitionTitleOf } from '../requisitions/rules';
import { transportValuesFromRow } from '../requisitions/transport';
import type { RowSheetProps } from '../requisitions/widgets/rowSheet';
import { TransportSheet } from '../requisitions/widgets/TransportSheet';

export function CarrierSheet({ row, ...sheet }: RowSheetProps) {
  const change = useSaveTransport(row, { onDone: () => sheet.onClose() });
  return (
    <TransportSheet
      {...sheet}
      title={`${row.billOfLanding ? 'ویرایش' : 'ثبت'} اطلاعات باربری`}
      subtitle={requisitionTitleOf(row)}
      initial={transportValuesFromRow(row)}
      confirmLabel="ثبت"
      change={change}
      onSubmit={(_, edits) => void change.run(edits)}
      testID="sheet-transport"
    />
  );
}
