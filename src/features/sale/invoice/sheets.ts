import type { OrderLine } from '../records';

export type InvoiceSheetName =
  'add' | 'bulk' | 'changeCustomer' | 'customerHistory' | 'purchase' | 'proforma' | 'deleteInvoice';

type LineSheetName = 'actions' | 'edit' | 'allocate' | 'delete';

/** The sheet that is open in the editor. */
export type InvoiceSheet =
  { name: InvoiceSheetName; line?: undefined } | { name: LineSheetName; line: OrderLine };

/** The sales history opens above other sheets, so it isn't an `InvoiceSheet`. */
export type LineAction = LineSheetName | 'history';
