/** Up to so many rows are seen at a glance, and need no search field. */
export const SHORT_LIST = 5;

/** The parts that aren't empty, one after another. */
export function joined(separator: string, ...parts: (string | false | undefined)[]): string {
  return parts.filter(Boolean).join(separator);
}
