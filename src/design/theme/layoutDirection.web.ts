/**
 * Tells whether the page's root element has `dir` set to `rtl`.
 */
export function isLayoutRightToLeft(): boolean {
  return document.documentElement.dir === 'rtl';
}
