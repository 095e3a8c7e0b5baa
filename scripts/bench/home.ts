import type { Browser, Page, Response } from 'playwright-core';

import { storedSession } from '../../e2e/support/storedSession';

const VISITS = 5;
/** Only the chart engine's own code holds this text. */
const ENGINE_MARK = '_echarts_instance_';

/** Medians, in milliseconds. */
export interface HomeSpeed {
  /** From the dashboard's answer until its key figures have been painted. */
  untilFigures: number;
  /** The longest frame from then on, until the last card stands. */
  longestFrame: number;
}

async function openAsSeller(browser: Browser, platformPort: number, appAddress: string): Promise<Page> {
  const localStorage = [
    ...(await storedSession(platformPort, 'seller')),
    { name: 'korva.pref.whatsNew.seenVersion', value: '1.0.0' },
  ];
  const storageState = { cookies: [], origins: [{ origin: appAddress, localStorage }] };
  return browser.newPage({
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'fa-IR',
    storageState,
  });
}

/** The executive dashboard, which is the largest, on a slow phone. Its answers wait until the app's start is over. */
export async function measureHome(
  browser: Browser,
  platformPort: number,
  appAddress: string,
): Promise<HomeSpeed> {
  const visits: HomeSpeed[] = [];
  for (let visit = 0; visit < VISITS; visit += 1) {
    const page = await openAsSeller(browser, platformPort, appAddress);
    let answer = () => {};
    const started = new Promise<void>(resolve => (answer = resolve));
    await page.route('**/home/dashboard/executive', route => started.then(() => route.continue()));
    await page.goto(appAddress);
    await page.getByTestId('home-period').waitFor();
    await page.getByTestId('app-intro').waitFor({ state: 'detached' });
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });

    const speed = watchHome(page);
    answer();
    visits.push(await speed);
    await page.close();
  }
  const median = (figure: keyof HomeSpeed) =>
    visits.map(speed => speed[figure]).sort((one, other) => one - other)[Math.floor(VISITS / 2)];
  return { untilFigures: median('untilFigures'), longestFrame: median('longestFrame') };
}

function watchHome(page: Page): Promise<HomeSpeed> {
  return page.evaluate(async () => {
    while (!document.querySelector('[data-testid="executive-kpis"]'))
      await new Promise(requestAnimationFrame);
    // The frame in which they were found is painted before the next task.
    await new Promise(resolve => setTimeout(resolve));
    const paintedAt = performance.now();

    let longestFrame = 0;
    for (let last = paintedAt; !document.querySelector('[data-testid="widget-top-customers"]');) {
      await new Promise(requestAnimationFrame);
      longestFrame = Math.max(longestFrame, performance.now() - last);
      last = performance.now();
    }
    const answeredAt = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
      .filter(({ name, responseEnd }) => name.endsWith('dashboard/executive') && responseEnd < paintedAt)
      .map(({ responseEnd }) => responseEnd);
    return { untilFigures: paintedAt - Math.max(...answeredAt), longestFrame };
  });
}

/** For some screens, whether they have loaded the chart engine by the time they stand. */
export async function findChartEngine(browser: Browser, platformPort: number, appAddress: string) {
  async function isLoadedBy(page: Page, path: string, selector: string): Promise<boolean> {
    const scripts: Promise<string>[] = [];
    page.on('response', response => isScript(response) && scripts.push(response.text()));
    await page.goto(appAddress + path);
    await page.locator(selector).first().waitFor();
    await page.getByTestId('app-intro').waitFor({ state: 'detached' });
    const isLoaded = (await Promise.all(scripts)).some(code => code.includes(ENGINE_MARK));
    await page.close();
    return isLoaded;
  }

  const seller = () => openAsSeller(browser, platformPort, appAddress);
  return {
    'sign-in': await isLoadedBy(await browser.newPage(), '/login', '[data-testid="input-mobile"]'),
    menu: await isLoadedBy(await seller(), '/more', '[data-testid="more-item-signOut"]'),
    'home with a chart': await isLoadedBy(await seller(), '/', '[data-testid="widget-sale-vs-purchase"] svg'),
  };
}

function isScript(response: Response): boolean {
  return response.headers()['content-type']?.includes('javascript') ?? false;
}
