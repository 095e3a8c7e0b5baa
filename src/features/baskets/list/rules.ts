import { type BasketRow, type BasketView, normalizeSearch } from '../rules';

/** The server's list of returned baskets also contains others. Only those with the flag were returned. */
export function basketsOfView(view: BasketView, rows: BasketRow[]): BasketRow[] {
  return view === 'rejected' ? rows.filter(({ isRejected }) => isRejected) : rows;
}

export function findBaskets(rows: BasketRow[], search: string): BasketRow[] {
  const wanted = normalizeSearch(search);
  return rows.filter(({ storeName, title }) =>
    normalizeSearch(`${storeName ?? ''} ${title ?? ''}`).includes(wanted),
  );
}
