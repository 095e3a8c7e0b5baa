import type { Browser } from 'playwright-core';

const FIRST_VISITS = 7;

export interface StartUp {
  /** The median, in milliseconds. */
  time: number;
  javascriptKb: number;
}

/** A first visit on a slow phone, from opening the address until the element stands there to be used. */
export async function measureStart(browser: Browser, address: string, testId: string): Promise<StartUp> {
  const times: number[] = [];
  let javascriptKb = 0;
  for (let visit = 0; visit < FIRST_VISITS; visit += 1) {
    const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
    const page = await context.newPage();
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });

    const start = performance.now();
    await page.goto(address, { waitUntil: 'commit' });
    await page.getByTestId(testId).waitFor();
    times.push(performance.now() - start);
    javascriptKb = await page.evaluate(() => {
      const loaded = performance.getEntriesByType('resource') as PerformanceResourceTiming[];
      const scripts = loaded.filter(({ name }) => name.endsWith('.js'));
      return scripts.reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0) / 1024;
    });
    await context.close();
  }
  return { time: times.sort((one, other) => one - other)[Math.floor(FIRST_VISITS / 2)], javascriptKb };
}
