/*
 * Measures how smoothly the products screen scrolls and searches, next to a bare list of texts.
 * Both lists are scrolled by the same function, which runs in the page and records the time
 * between animation frames. The recorded times are then reduced to a median and a longest frame
 * for each situation. The app's pages need a platform from startLargePlatform, and a browser that
 * sends their calls to it.
 */
import type { Browser, Locator, Page } from 'playwright-core';

import { registerProductsDevFixtures } from '@/features/products/devFixtures';

import { storedSession } from '../../e2e/support/storedSession';
import { findFeatureRegistrars } from '../../local-platform/featureRegistrars';
import { type RunningPlatform, startPlatform } from '../../local-platform/platform';

/**
 * The plain list of the empty app has as many rows. Change both together, or the comparison is no
 * longer between equals.
 */
export const PRODUCT_COUNT = 2_000;

/** In milliseconds. */
export interface Frames {
  median: number;
  longest: number;
}

export interface ProductsSmoothness {
  plainList: Frames;
  /** While scrolling to the end for the first time, with rows loading page by page. */
  loading: Frames;
  /** While scrolling to the end again, with all rows loaded. */
  scrolling: Frames;
  /** While a search is typed, with all rows loaded, until its result shows. */
  searching: Frames;
}

/** A platform whose seller has thousands of products. The browser has to send the app's calls to its port. */
export async function startLargePlatform(): Promise<RunningPlatform> {
  const { registrars } = await findFeatureRegistrars();
  const manyProducts = { name: 'products', register: () => registerProductsDevFixtures(PRODUCT_COUNT) };
  return startPlatform({ registrars: [manyProducts, ...registrars] });
}

export async function measureProducts(
  browser: Browser,
  platformPort: number,
  appAddress: string,
  emptyAppAddress: string,
): Promise<ProductsSmoothness> {
  const device = { viewport: { width: 390, height: 844 }, hasTouch: true, locale: 'fa-IR' };

  // The plain list gets a context of its own, closed before the app opens, so that the two pages
  // don't compete for the machine.
  const plain = await browser.newContext(device);
  const plainPage = await plain.newPage();
  await plainPage.goto(`${emptyAppAddress}/plain-list`);
  const plainList = await framesWhileScrolling(plainPage.getByTestId('plain-list'));
  await plain.close();

  const localStorage = [
    ...(await storedSession(platformPort, 'seller')),
    { name: 'korva.pref.whatsNew.seenVersion', value: '1.0.0' },
  ];
  // Local storage belongs to an origin, so the stored session works only if this is exactly the
  // address that the app is opened at.
  const storageState = { cookies: [], origins: [{ origin: appAddress, localStorage }] };
  const app = await browser.newContext({ ...device, storageState });
  const page = await app.newPage();
  await page.goto(`${appAddress}/products`);
  const list = page.getByTestId('products-list');
  // The order matters from here on. Rows load page by page only during the first scroll, the
  // second needs them all present, and the search comes last because it replaces the list's
  // contents.
  const loading = await framesWhileScrolling(list);
  // The text at the list's end shows that no further page is coming, so the next run measures
  // scrolling alone.
  await page.getByText('پایان فهرست').waitFor();
  await list.evaluate(element => (element.scrollTop = 0));
  const scrolling = await framesWhileScrolling(list);
  const searching = await framesWhileSearching(page);
  await app.close();

  return {
    plainList: summaryOf(plainList),
    loading: summaryOf(loading),
    scrolling: summaryOf(scrolling),
    searching: summaryOf(searching),
  };
}

/** Scrolls by a third of the screen in each frame, like the fastest swipe, until no more rows load. */
function framesWhileScrolling(list: Locator): Promise<number[]> {
  return list.evaluate(async element => {
    const frames: number[] = [];
    let last = await new Promise<number>(requestAnimationFrame);
    let lastMove = last;
    let framesOnTheWay = 0;
    // At the end of the loaded rows the list stands still until the next page arrives. Three
    // seconds without movement count as the real end; a page that takes longer would end the run
    // early.
    while (last - lastMove < 3_000) {
      const before = element.scrollTop;
      element.scrollTop += element.clientHeight / 3;
      // The browser limits scrollTop to the end of the content, so an unchanged value means that
      // there was nothing left to scroll.
      const hasMoved = element.scrollTop > before;
      const now = await new Promise<number>(requestAnimationFrame);
      frames.push(now - last);
      last = now;
      if (hasMoved) {
        lastMove = now;
        framesOnTheWay = frames.length;
      }
    }
    // Drops the idle frames of the final wait, which would pull the median down. If the last
    // movement was in frame 240 and 180 idle ones followed, the first 240 remain. Waits between
    // pages stay in.
    return frames.slice(0, framesOnTheWay);
  });
}

async function framesWhileSearching(page: Page): Promise<number[]> {
  // Not awaited here, because it has to record while the text is typed below. The two sides meet
  // in an attribute of the root element: this loop runs until the attribute says that the result
  // is shown.
  const frames = page.evaluate(async () => {
    const measured: number[] = [];
    let last = await new Promise<number>(requestAnimationFrame);
    while (document.documentElement.dataset.search !== 'answered') {
      const now = await new Promise<number>(requestAnimationFrame);
      measured.push(now - last);
      last = now;
    }
    return measured;
  });
  await page.getByTestId('input-products-search').pressSequentially('لنت ترمز', { delay: 80 });
  await page.getByText('برای «لنت ترمز»').waitFor();
  await page.evaluate(() => (document.documentElement.dataset.search = 'answered'));
  return frames;
}

/**
 * Sorts a copy, numerically. With an even count the median is the upper of the two middle values:
 * 16, 50, 17 and 18 give a median of 18 and a longest of 50.
 */
function summaryOf(frames: number[]): Frames {
  const sorted = [...frames].sort((one, other) => one - other);
  return { median: sorted[Math.floor(sorted.length / 2)], longest: sorted[sorted.length - 1] };
}
