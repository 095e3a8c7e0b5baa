/**
 * Holds the menu paths of two partner pages and the small helpers that the supplier rules and the
 * service build on.
 */
export const BUYER_MENU_PATH = '/seller/buyer-info';
export const VENDOR_MENU_PATH = '/purchase/vendor-list';

/**
 * The order of the checks matters: only the first unmet one is reported.
 */
export function firstProblem(checks: readonly [isMet: boolean, message: string][]): string | null {
  return checks.find(([isMet]) => !isMet)?.[1] ?? null;
}

export function isFilled(text: string): boolean {
  return text.trim() !== '';
}

export function joinedName({
  firstName,
  lastName,
}: {
  firstName?: string | null;
  lastName?: string | null;
}): string {
  return [firstName, lastName].filter(Boolean).join(' ');
}
