import type { OrderLine } from '../records';

export type InvoiceSheetName =
  'add' | 'bulk' | 'changeCustomer' | 'customerHistory' | 'purchase' | 'proforma' | 'deleteInvoice';

type LineSheetName = 'actions' | 'edit' | 'allocate' | 'delete';

/** The editor's one open sheet. */
export type InvoiceSheet =
  { name: InvoiceSheetName; line?: undefined } | { name: LineSheetName; line: OrderLine };

/** The sales history opens over whatever asked for it, so it is no `InvoiceSheet`. */
export type LineAction = LineSheetName | 'history';
