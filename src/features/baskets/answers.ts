/** The rows of a list answer: the data itself, or its `list`. */
export function listOf<Row>(data: unknown): Row[] {
  return arrayOf(Array.isArray(data) ? data : (data as { list?: unknown } | null)?.list);
}

export function arrayOf<Row>(data: unknown): Row[] {
  return Array.isArray(data) ? data : [];
}
