import type { RequisitionRow } from '../rules';

export interface OpenRowSheet<Kind> {
  kind: Kind;
  row: RequisitionRow;
}

/** For a sheet about one requisition. The sheet keeps the row, even if it leaves the list before the sheet closes. */
export interface RowSheetProps {
  visible: boolean;
  row: RequisitionRow;
  onClose: () => void;
}

/** For a sheet that takes the requisition out of its list. */
export interface StepSheetProps extends RowSheetProps {
  /** Called instead of `onClose` if the step has succeeded. */
  onDone: () => void;
}
