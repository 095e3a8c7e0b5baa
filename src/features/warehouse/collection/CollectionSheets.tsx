import { SheetSlot } from '@/patterns';

import { AcceptCollectionSheet } from './AcceptCollectionSheet';
import { ReturnCollectionSheet } from './ReturnCollectionSheet';
import type { RequisitionRow } from '../requisitions/rules';

export interface CollectionAction {
  kind: 'accept' | 'return';
  row: RequisitionRow;
}

interface CollectionSheetsProps {
  action: CollectionAction | null;
  onClose: () => void;
  /** After a change that succeeded, once the sheet has been closed. */
  onDone?: () => void;
}

export function CollectionSheets({ action, onClose, onDone }: CollectionSheetsProps) {
  function finish() {
    onClose();
    onDone?.();
  }

  return (
    <SheetSlot sheet={action}>
      {({ kind, row }, visible) => {
        const Sheet = kind === 'accept' ? AcceptCollectionSheet : ReturnCollectionSheet;
        return <Sheet visible={visible} row={row} onClose={onClose} onDone={finish} />;
      }}
    </SheetSlot>
  );
}
