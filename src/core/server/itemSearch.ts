/*
 * Searches the items of one kind, 50 to a page, and returns the answer as a `Page`.
 */
import { api } from './api';
import { type ItemKind, itemTypeFor } from './itemKinds';
import { type Page, type PageAnswer, pageOf } from './pages';

interface ItemSearch {
  kind: ItemKind;
  searchString: string;
  /** The seller; null for the business itself. */
  ownerNetworkId: string | null;
  pageNumber: number;
}

export async function searchItems<Row>(
  { kind, ...search }: ItemSearch,
  signal: AbortSignal,
): Promise<Page<Row>> {
  // `kind` stays out of the body, which carries the matching type id instead.
  const body = { ...search, pageSize: 50, itemType: itemTypeFor(kind) };
  const { data } = await api.inv.post<PageAnswer<Row>>('msbiomsbi', body, { signal });
  return pageOf(data, search.pageNumber);
}
