/*
 * Fetches a document's header and journal from the finance API and brings the answers into the
 * form that the screen uses. A failed request rejects; an empty answer does not.
 */
import { api } from '@/core/server/api';
import type { ColumnDescription } from '@/core/server/columns';
import { listOf } from '@/core/server/lists';
import { recordOf } from '@/core/server/records';

import { type AccountingDocument, type DocumentJournal, journalColumnsOf } from './rules';

export async function fetchDocumentHeader(
  documentId: string,
  signal: AbortSignal,
): Promise<AccountingDocument | null> {
  const { data } = await api.fin.post<AccountingDocument | null>('document/byId', { documentId }, { signal });
  // Null means that there is no such document. It must not become undefined, which a query treats
  // as a failure.
  return data ? recordOf(data) : null;
}

export async function fetchDocumentJournal(
  documentId: string,
  signal: AbortSignal,
): Promise<DocumentJournal> {
  const { data } = await api.fin.post<{ meta?: ColumnDescription } | null>(
    'journal/doc',
    { documentId },
    { signal },
  );
  // With an empty answer, both helpers get undefined.
  return { columns: journalColumnsOf(data?.meta), rows: listOf(data) };
}
