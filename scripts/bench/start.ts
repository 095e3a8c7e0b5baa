import type { Browser } from 'playwright-core';

const FIRST_VISITS = 9;

export interface FirstPage {
  address: string;
  /** The page can be used once this element is there. */
  testId: string;
}

export interface StartUp {
  /** In milliseconds. */
  time: number;
  javascriptKb: number;
}

/** The median of first visits to each page. They take turns, so that a busy machine slows all pages equally. */
export async function measureStarts(browser: Browser, pages: FirstPage[]): Promise<StartUp[]> {
  const visits = pages.map((): StartUp[] => []);
  for (let round = 0; round < FIRST_VISITS; round += 1) {
    for (const [place, page] of pages.entries()) visits[place].push(await visit(browser, page));
  }
  return visits.map(each => each.sort((one, other) => one.time - other.time)[Math.floor(FIRST_VISITS / 2)]);
}

/** Simulates a slow phone. The page measures the time itself: from outside, it is checked only every half second. */
async function visit(browser: Browser, { address, testId }: FirstPage): Promise<StartUp> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });

  await page.goto(address, { waitUntil: 'commit' });
  const shown = await page.waitForFunction(
    id => document.querySelector(`[data-testid="${id}"]`) && performance.now(),
    testId,
    { polling: 'raf' },
  );
  const time = Number(await shown.jsonValue());
  const javascriptKb = await page.evaluate(() => {
    const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
    const scripts = loaded.filter(({ name }) => name.endsWith('.js'));
    return scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) / 1024;
  });
  await context.close();
  return { time, javascriptKb };
}
