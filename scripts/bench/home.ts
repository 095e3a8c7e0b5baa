import type { Browser, Page, Response } from 'playwright-core';

import { storedSession } from '../../e2e/support/storedSession';
import { PlatformControl } from '../../local-platform/PlatformControl';

const VISITS = 5;
/** Only the chart engine's code contains this text. */
const ENGINE_MARK = '_echarts_instance_';

/** A screen whose answer is held back until the app has started. */
interface AwaitingScreen {
  /** The last part of the call's address. */
  call: string;
  /** Test ids: of an element that shows before the answer, and of the first and the last one that show after it. */
  waiting: string;
  first: string;
  last: string;
}

const HOME: AwaitingScreen = {
  call: 'home/dashboard/executive',
  waiting: 'home-period',
  first: 'executive-kpis',
  last: 'widget-top-customers',
};
const ONE_WORD: AwaitingScreen = {
  call: 'app/version',
  waiting: 'waiting',
  first: 'answered',
  last: 'answered',
};

/** In milliseconds. */
interface Drawing {
  /** From the answer until the first element has been painted. */
  untilPainted: number;
  /** From then until the last element has been rendered. */
  longestFrame: number;
}

/** Chromium has this, but TypeScript doesn't know it yet. */
interface TaskScheduler {
  postTask<Result>(task: () => Result, options: { priority: string }): Promise<Result>;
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

/** Measures the largest dashboard, the executive one, and the empty app's one word, in turns on a slow phone. */
export async function measureHome(
  browser: Browser,
  platformPort: number,
  appAddress: string,
  emptyAppAddress: string,
): Promise<Record<'home' | 'oneWord', Drawing>> {
  async function visit(address: string, screen: AwaitingScreen): Promise<Drawing> {
    const page = await openAsSeller(browser, platformPort, appAddress);
    const answer = await new PlatformControl(platformPort).hold(`**/${screen.call}`);
    await page.goto(address);
    await page.getByTestId(screen.waiting).waitFor();
    await page.getByTestId('app-intro').waitFor({ state: 'detached' });
    const session = await page.context().newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });

    const drawing = page.evaluate(watchDrawing, screen);
    // The page needs some time to begin watching.
    await page.waitForTimeout(300);
    await answer();
    return drawing.finally(() => page.close());
  }

  const home: Drawing[] = [];
  const oneWord: Drawing[] = [];
  for (let round = 0; round < VISITS; round += 1) {
    home.push(await visit(appAddress, HOME));
    oneWord.push(await visit(`${emptyAppAddress}/one-word`, ONE_WORD));
  }
  return { home: medianOf(home), oneWord: medianOf(oneWord) };
}

function medianOf(visits: Drawing[]): Drawing {
  const median = (figure: keyof Drawing) =>
    visits.map(visit => visit[figure]).sort((one, other) => one - other)[Math.floor(VISITS / 2)];
  return { untilPainted: median('untilPainted'), longestFrame: median('longestFrame') };
}

/** Runs in the page. */
async function watchDrawing({ call, first, last }: AwaitingScreen): Promise<Drawing> {
  while (!document.querySelector(`[data-testid="${first}"]`)) await new Promise(requestAnimationFrame);
  // The element's frame is painted before the next task, and this task runs before all others.
  const { scheduler } = window as unknown as { scheduler: TaskScheduler };
  const paintedAt = await scheduler.postTask(() => performance.now(), { priority: 'user-blocking' });

  let longestFrame = 0;
  for (let before = paintedAt; !document.querySelector(`[data-testid="${last}"]`);) {
    await new Promise(requestAnimationFrame);
    longestFrame = Math.max(longestFrame, performance.now() - before);
    before = performance.now();
  }
  const answeredAt = (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
    .filter(({ name, responseEnd }) => name.endsWith(call) && responseEnd < paintedAt)
    .map(({ responseEnd }) => responseEnd);
  return { untilPainted: paintedAt - Math.max(...answeredAt), longestFrame };
}

/** Whether some screens have loaded the chart engine by the time they are shown. */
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
