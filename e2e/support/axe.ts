import axe from 'axe-core';
import type { Page } from 'playwright-core';

/** What axe holds to be serious or worse in what is in front: the open sheet, else the whole page. One line each. */
export async function seriousFindings(page: Page): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.evaluate(axe.source);
  return page.evaluate(async () => {
    const { run } = (window as unknown as { axe: typeof axe }).axe;
    const inFront = document.querySelector('[role="dialog"]') ?? document;
    // A card that is one button is named by its subject on purpose; this rule would have all its figures read out.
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
