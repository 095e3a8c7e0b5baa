/*
 * Collects the transport details of a bill and sends them with `stateForward: true` to register
 * its permanent receipt. The form starts with the values of the row, and the change reports its
 * progress and errors to the sheet.
 */
import { useChangeRequisitionState } from '../../requisitions/changes';
import { isInitialStock } from '../../requisitions/rules';
import { permanentBodyOf, transportValuesFromRow } from '../../requisitions/transport';
import type { StepSheetProps } from '../../requisitions/widgets/rowSheet';
import { TransportSheet } from '../../requisitions/widgets/TransportSheet';
import { permanentConfirmText } from '../rules';

const TITLE = 'رسید دائم';

export function PermanentReceiptSheet({ row, onDone, ...sheet }: StepSheetProps) {
  const change = useChangeRequisitionState(
    { row, stage: 'permanent', title: TITLE, doneText: 'رسید دائم ثبت شد.' },
    { onDone },
  );
  // The description is set after the spread, so it starts empty whatever the row's values hold. A
  // bill number that the row already has is locked. Initial stock hides the shipping fields.
  return (
    <TransportSheet
      {...sheet}
      title={TITLE}
      warning="قبل از رسید دائم توجه فرمایید که شمارش کالا را بدرستی انجام داده باشید."
      message={permanentConfirmText(row, isInitialStock(row))}
      initial={{ ...transportValuesFromRow(row), description: '' }}
      showShipping={!isInitialStock(row)}
      billLocked={!!row.billOfLanding}
      billRequiredMessage="شماره بارنامه الزامی است."
      confirmLabel={TITLE}
      change={change}
      onSubmit={values => void change.run({ ...permanentBodyOf(row, values), stateForward: true })}
      testID="sheet-permanent-receipt"
    />
  );
}
