import { type ColumnDescription, flattenMeta, type LeafColumn, type TableRow } from '@/core/server/columns';

export interface AccountingDocument {
  documentNoStr?: string | null;
  /** Shown until the document has its final number. */
  tempRegNumber?: string | null;
  status?: string | null;
  regDate?: string | null;
  description?: string | null;
  /** Rial as a number, or the server's text. */
  amount?: number | string | null;
  author?: string | null;
}

export interface DocumentJournal {
  columns: LeafColumn[];
  rows: TableRow[];
}

/** These columns contain the web panel's buttons. */
const ACTION_FIELDS = ['actions', 'action'];

export function journalColumnsOf(meta: ColumnDescription): LeafColumn[] {
  return flattenMeta(meta).filter(({ field }) => !ACTION_FIELDS.includes(field));
}
