import { SheetSlot } from '@/patterns';

import { ChequeActionSheet } from './ChequeActionSheet';
import { type ChequeChoice, ChequeDetailSheet } from './ChequeDetailSheet';
import { ChequeEditSheet } from './ChequeEditSheet';
import { ChequeHistorySheet } from './ChequeHistorySheet';
import type { ChequeDirection, ChequeRow } from '../rules';

export interface OpenCheque {
  cheque: ChequeRow;
  direction: ChequeDirection;
  choice: 'detail' | ChequeChoice;
}

interface ChequeSheetsProps {
  open: OpenCheque | null;
  onChange: (open: OpenCheque | null) => void;
}

/** A cheque's details, or the one sheet that they lead to. Closing any of them returns to the list. */
export function ChequeSheets({ open, onChange }: ChequeSheetsProps) {
  return (
    <SheetSlot sheet={open}>
      {({ cheque, direction, choice }, visible) => {
        const sheet = { cheque, visible, onClose: () => onChange(null) };
        if (choice === 'edit') return <ChequeEditSheet {...sheet} />;
        if (choice === 'history') return <ChequeHistorySheet {...sheet} />;
        if (choice !== 'detail')
          return <ChequeActionSheet {...sheet} direction={direction} action={choice} />;
        return (
          <ChequeDetailSheet
            {...sheet}
            direction={direction}
            onChoose={next => onChange({ cheque, direction, choice: next })}
          />
        );
      }}
    </SheetSlot>
  );
}
