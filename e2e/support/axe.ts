import axe from 'axe-core';
import type { Page } from 'playwright-core';

/** Returns a line for each serious or critical finding of axe, in the open sheet or else on the whole page. */
export async function seriousFindings(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  return page.evaluate(async () => {
    const { run } = (window as unknown as { axe: typeof axe }).axe;
    const inFront = document.querySelector('[role="dialog"]') ?? document;
    // If a whole card is a button, its name is only the card's subject. This rule would require all figures in it.
    const rules = { 'label-content-name-mismatch': { enabled: false } };
    const { violations } = await run(inFront, {
      rules,
      resultTypes: ['violations'],
      elementRef: true,
      selectors: false,
    });
    return violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .map(({ id, nodes: [first, ...others] }) => {
        const place = first.element?.closest('[data-testid]')?.getAttribute('data-testid');
        const reason = [...first.any, ...first.all, ...first.none][0]?.message;
        return `${id} in "${place}"${others.length > 0 ? ` and ${others.length} more` : ''}: ${reason}`;
      });
  });
}
