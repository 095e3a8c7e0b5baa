import type { ComponentType } from 'react';

import { SheetSlot } from '@/patterns';

import type { OpenRowSheet, StepSheetProps } from './rowSheet';

interface RowSheetSlotProps<Kind extends string> {
  sheets: Record<Kind, ComponentType<StepSheetProps>>;
  open: OpenRowSheet<Kind> | null;
  onClose: () => void;
  /** Called after a step has succeeded and its sheet was closed. */
  onDone?: () => void;
}

/** Shows one of a screen's sheets about a requisition. */
export function RowSheetSlot<Kind extends string>({
  sheets,
  open,
  onClose,
  onDone,
}: RowSheetSlotProps<Kind>) {
  function finish() {
    onClose();
    onDone?.();
  }

  return (
    <SheetSlot sheet={open}>
      {({ kind, row }, visible) => {
        const Sheet: ComponentType<StepSheetProps> = sheets[kind];
        return <Sheet visible={visible} row={row} onClose={onClose} onDone={finish} />;
      }}
    </SheetSlot>
  );
}
