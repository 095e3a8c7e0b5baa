import type { Page } from 'playwright-core';

import { watchRest } from './rest';

/** The test ids of buttons that open a form contain one of these words. */
const OPENS_FORM = /\b(filters?|add|new|create|edit|send|quick|register|change|assign|slot)\b/;
const BUTTONS = '[role="button"][data-testid]:not([aria-disabled="true"], [aria-hidden="true"] *):visible';

/** Opens screens and sheets on one page, and collects what `find` returns for each of them. */
export class Inspection {
  readonly findings: string[] = [];
  sheetCount = 0;
  private readonly cameToRest: () => Promise<void>;

  constructor(
    private readonly page: Page,
    private readonly find: (page: Page) => Promise<string[]>,
  ) {
    this.cameToRest = watchRest(page);
  }

  /** Works like the browser's forward button: loading the whole page for each screen would take minutes. */
  async goTo(address: string): Promise<void> {
    await this.page.evaluate(to => {
      history.pushState(null, '', to);
      dispatchEvent(new PopStateEvent('popstate'));
    }, address);
    await this.cameToRest();
  }

  async examine(opener = ''): Promise<void> {
    await this.cameToRest();
    const place = `${new URL(this.page.url()).pathname} ${opener}`.trim();
    this.findings.push(...(await this.find(this.page)).map(finding => `${place}: ${finding}`));
  }

  async examineWithSheets(): Promise<void> {
    await this.examine();
    for (const opener of await this.formOpeners()) await this.examineSheetOf(opener);
  }

  private async examineSheetOf(opener: string): Promise<void> {
    const { page } = this;
    const button = page.getByTestId(opener).locator('visible=true').first();
    // An earlier click may have removed the button.
    if ((await button.count()) === 0) return;
    const address = page.url();
    await button.dispatchEvent('click');
    await this.cameToRest();

    const sheet = page.getByRole('dialog');
    if ((await sheet.count()) > 0) {
      await this.examine(opener);
      this.sheetCount += 1;
      await page.keyboard.press('Escape');
      await page.locator('[aria-modal]').waitFor({ state: 'detached' });
    } else if (page.url() !== address) {
      await this.goTo(address);
    }
  }

  /** Includes only the first of the buttons that are repeated in each row of a list. */
  private async formOpeners(): Promise<string[]> {
    const testIds = await this.page
      .locator(BUTTONS)
      .evaluateAll(all => all.map(button => button.getAttribute('data-testid') ?? ''));
    const kindOf = (testId: string) => testId.replace(/-[^-]*\d.*/, '');
    return testIds
      .filter(testId => OPENS_FORM.test(testId) && !testId.startsWith('more-item'))
      .filter((testId, place, all) => all.findIndex(other => kindOf(other) === kindOf(testId)) === place);
  }
}
