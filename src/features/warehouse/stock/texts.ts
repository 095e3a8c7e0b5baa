/** A list with at most this many rows needs no search field. */
export const SHORT_LIST = 5;

/** Joins the parts that aren't empty. */
export function joined(separator: string, ...parts: (string | false | undefined)[]): string {
  return parts.filter(Boolean).join(separator);
}
