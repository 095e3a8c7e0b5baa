/**
 * Turns the whole page right to left and declares its language as Persian.
 */
export function applyDocumentDirection(): void {
  document.documentElement.dir = 'rtl';
  document.documentElement.lang = 'fa';
}
