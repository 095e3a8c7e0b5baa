import { SheetSlot } from '@/patterns';

import { CarrierSheet } from './CarrierSheet';
import { InvoicePrintSheet } from './InvoicePrintSheet';
import { NoInvoiceSheet } from './NoInvoiceSheet';
import { ReturnReceiptPrintSheet } from './ReturnReceiptPrintSheet';
import type { ShippingSheetKind } from './rules';
import type { RequisitionRow } from '../requisitions/rules';

const SHEETS = {
  transport: CarrierSheet,
  invoicePrint: InvoicePrintSheet,
  returnPrint: ReturnReceiptPrintSheet,
  noInvoice: NoInvoiceSheet,
};

export interface ShippingSheet {
  kind: ShippingSheetKind;
  row: RequisitionRow;
}

export function ShippingSheets({ sheet, onClose }: { sheet: ShippingSheet | null; onClose: () => void }) {
  return (
    <SheetSlot sheet={sheet}>
      {({ kind, row }, visible) => {
        const Sheet = SHEETS[kind];
        return <Sheet visible={visible} row={row} onClose={onClose} />;
      }}
    </SheetSlot>
  );
}
