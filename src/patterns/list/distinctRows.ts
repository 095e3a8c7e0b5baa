export type RowKey = string | number | null | undefined;

/**
 * Each row once, with its newest values: when a list has moved on between two reads, the later page repeats some of the
 * earlier one's. Rows without a key are kept as they are.
 */
export function distinctRows<Row>(rows: readonly Row[], keyOf: (row: Row) => RowKey): Row[] {
  return [...new Map(rows.map((row, index) => [keyOf(row) || `row ${index}`, row])).values()];
}
