/*
 * Reads an accounting document's header and journal through the query cache. Each read passes on
 * its abort signal, so a request that is no longer needed can be cancelled.
 */
import { useQuery } from '@tanstack/react-query';

import { type ShopId, useShopId } from '@/core/session/useShopId';

import { fetchDocumentHeader, fetchDocumentJournal } from './service';

/**
 * The shop is part of each key, so that after a change of shop the cached document of the other
 * one is not shown.
 */
const documentsKeys = {
  header: (shop: ShopId, documentId: string) => ['documents', shop, 'header', documentId] as const,
  journal: (shop: ShopId, documentId: string) => ['documents', shop, 'journal', documentId] as const,
};

/**
 * An answer counts as fresh for one minute. A failed read is not repeated by itself, so the error
 * shows at once.
 */
const READ = { staleTime: 60_000, retry: false } as const;

/** Two separate reads: one may fail while the other succeeds. */
export function useDocument(documentId: string) {
  const shop = useShopId();
  const header = useQuery({
    ...READ,
    queryKey: documentsKeys.header(shop, documentId),
    queryFn: ({ signal }) => fetchDocumentHeader(documentId, signal),
  });
  const journal = useQuery({
    ...READ,
    queryKey: documentsKeys.journal(shop, documentId),
    queryFn: ({ signal }) => fetchDocumentJournal(documentId, signal),
  });
  return { header, journal };
}
