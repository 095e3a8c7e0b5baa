/*
 * Maps each kind of shipping sheet to its component and lets RowSheetSlot show the open one. A
 * null sheet means that none is open.
 */
import type { OpenRowSheet } from '../requisitions/widgets/rowSheet';
import { RowSheetSlot } from '../requisitions/widgets/RowSheetSlot';
import { CarrierSheet } from './CarrierSheet';
import { InvoicePrintSheet } from './InvoicePrintSheet';
import { NoInvoiceSheet } from './NoInvoiceSheet';
import { ReturnReceiptPrintSheet } from './ReturnReceiptPrintSheet';
import type { ShippingSheetKind } from './rules';

/**
 * The keys are the values of ShippingSheetKind that the rules return, so a new kind needs an entry
 * here too.
 */
const SHEETS = {
  transport: CarrierSheet,
  invoicePrint: InvoicePrintSheet,
  returnPrint: ReturnReceiptPrintSheet,
  noInvoice: NoInvoiceSheet,
};

export type ShippingSheet = OpenRowSheet<ShippingSheetKind>;

export function ShippingSheets({ sheet, onClose }: { sheet: ShippingSheet | null; onClose: () => void }) {
  return <RowSheetSlot sheets={SHEETS} open={sheet} onClose={onClose} />;
}
