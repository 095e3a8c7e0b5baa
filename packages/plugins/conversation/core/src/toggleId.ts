/** Removes the id from the list, or adds it at the end if it isn't there. */
export function toggleId(ids: string[], id: string): string[] {
  return ids.includes(id) ? ids.filter(other => other !== id) : [...ids, id];
}
