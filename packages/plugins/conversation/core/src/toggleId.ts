/** The ids without the given one, or with it at the end when it was missing. */
export function toggleId(ids: string[], id: string): string[] {
  return ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id];
}
