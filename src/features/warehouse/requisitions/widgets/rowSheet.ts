import type { RequisitionRow } from '../rules';

export interface OpenRowSheet<Kind> {
  kind: Kind;
  row: RequisitionRow;
}

/** Of a sheet about one requisition. It keeps its row, which the list may lose before the sheet closes. */
export interface RowSheetProps {
  visible: boolean;
  row: RequisitionRow;
  onClose: () => void;
}

/** Of one that takes the requisition out of its list. */
export interface StepSheetProps extends RowSheetProps {
  /** In place of `onClose`, when the step has been taken. */
  onDone: () => void;
}
