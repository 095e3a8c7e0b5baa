import { SheetSlot } from '@/patterns';

import type { ChequeDirection, ChequeRow } from '../rules';
import { ChequeActionSheet } from './ChequeActionSheet';
import { type ChequeChoice, ChequeDetailSheet } from './ChequeDetailSheet';
import { ChequeEditSheet } from './ChequeEditSheet';
import { ChequeHistorySheet } from './ChequeHistorySheet';

export interface OpenCheque {
  cheque: ChequeRow;
  direction: ChequeDirection;
  choice: 'detail' | ChequeChoice;
}

interface ChequeSheetsProps {
  rows: readonly ChequeRow[];
  open: OpenCheque | null;
  onChange: (open: OpenCheque | null) => void;
}

/** The sheet with a cheque's details, or the one opened from there. Closing either returns to the list. */
export function ChequeSheets({ rows, open, onChange }: ChequeSheetsProps) {
  return (
    <SheetSlot sheet={open}>
      {({ cheque, direction, choice }, visible) => {
        const sheet = { cheque, visible, onClose: () => onChange(null) };
        if (choice === 'edit') return <ChequeEditSheet {...sheet} direction={direction} />;
        if (choice === 'history') return <ChequeHistorySheet {...sheet} />;
        if (choice !== 'detail') return <ChequeActionSheet {...sheet} action={choice} />;
        // The details show the list's newest data. The other sheets keep the data that they opened with.
        const listed = rows.find(({ chequeId }) => chequeId === cheque.chequeId) ?? cheque;
        return (
          <ChequeDetailSheet
            {...sheet}
            cheque={listed}
            direction={direction}
            onChoose={next => onChange({ cheque: listed, direction, choice: next })}
          />
        );
      }}
    </SheetSlot>
  );
}
