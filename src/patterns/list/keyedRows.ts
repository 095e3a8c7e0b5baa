export type RowKey = string | number | null | undefined;

/**
 * The rows of all pages in their order, each with a unique key. If the list has changed between two requests, a page
 * may repeat rows of an earlier one: these are listed once, with their newest values. Rows with the same key on one
 * page are different rows.
 */
export function keyedRows<Row>(
  pages: readonly (readonly Row[])[],
  keyOf: (row: Row) => RowKey,
): Map<string, Row> {
  const keyed = new Map<string, Row>();
  for (const rows of pages) {
    const counts = new Map<RowKey, number>();
    for (const row of rows) {
      const key = keyOf(row);
      const count = counts.get(key) ?? 0;
      counts.set(key, count + 1);
      keyed.set(key ? `${key} ${count}` : `row ${keyed.size}`, row);
    }
  }
  return keyed;
}
