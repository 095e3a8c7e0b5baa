import assert from 'node:assert/strict';
import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync } from 'node:fs';
import path from 'node:path';
import { after, test } from 'node:test';
import type { Browser, BrowserContext, Page } from 'playwright-core';

import appConfiguration from '../../app.config';
import type { AccountName } from '../../local-platform/accounts';
import { findFeatureRegistrars } from '../../local-platform/featureRegistrars';
import { startPlatform } from '../../local-platform/platform';
import { PlatformControl } from '../../local-platform/PlatformControl';
import { launchBrowser } from './browser';
import { servePage } from './servePage';
import { storedSession } from './storedSession';
import { tellIfOld } from './tellIfOld';

// The dates in the sample data are days in the users' time zone.
process.env.TZ = 'Asia/Tehran';

interface FlowOptions {
  /** The signed-in account; if absent, nobody is signed in. */
  as?: AccountName;
  /** The address that the app opens first. */
  path?: string;
  width?: number;
  /** Whether the sheet with this version's news covers the first screen. */
  seesNews?: boolean;
}

interface FlowTools {
  page: Page;
  platform: PlatformControl;
  /** Opens the app for another user of the same platform. */
  openPage: (options: FlowOptions) => Promise<Page>;
}

interface Stage {
  address: string;
  browser: Browser;
  platformPort: number;
  close: () => Promise<void>;
}

const NEWS_SEEN = { name: 'korva.pref.whatsNew.seenVersion', value: appConfiguration.version ?? '' };
const API_HOST = 'localhost:8790';
const EXPORT_FOLDER = path.resolve('dist');
const FAILURES = path.resolve('.cache', 'failures');
const STEP_LIMIT_MS = 15_000;
/** A development server builds the page at the first request. */
const FIRST_LOAD_LIMIT_MS = 90_000;

/** Created for the first flow of a file, and closed after the last. */
let stage: Promise<Stage> | undefined;

after(async () => (await stage)?.close());

/** A user's way through the app, on a new page of a phone's size and with new sample data. */
export function flow(title: string, options: FlowOptions, run: (tools: FlowTools) => Promise<void>): void {
  test(title, async () => {
    const readyStage = await (stage ??= setStage());
    const platform = new PlatformControl(readyStage.platformPort);
    await platform.reset();
    const pages: Page[] = [];
    const crashes: Error[] = [];

    async function openPage(wanted: FlowOptions): Promise<Page> {
      const page = await (await setUpPhone(readyStage, wanted)).newPage();
      pages.push(page);
      page.on('pageerror', error => crashes.push(error));
      await page.goto(readyStage.address + (wanted.path ?? '/'), { timeout: FIRST_LOAD_LIMIT_MS });
      return page;
    }

    try {
      await run({ page: await openPage(options), platform, openPage });
      assert.deepEqual(crashes, [], 'the page reported an error');
    } catch (failure) {
      for (const [place, page] of pages.entries()) {
        const name = place === 0 ? title : `${title} ${place + 1}`;
        await keepPicture(page, name).catch(problem => console.log(`no picture of the page: ${problem}`));
      }
      throw failure;
    } finally {
      await Promise.all(pages.map(page => page.context().close()));
    }
  });
}

async function setUpPhone(
  { address, browser, platformPort }: Stage,
  options: FlowOptions,
): Promise<BrowserContext> {
  const localStorage = [
    ...(options.as ? await storedSession(platformPort, options.as) : []),
    ...(options.seesNews ? [] : [NEWS_SEEN]),
  ];
  const context = await browser.newContext({
    viewport: { width: options.width ?? 390, height: 844 },
    hasTouch: true,
    locale: 'fa-IR',
    timezoneId: 'Asia/Tehran',
    storageState: { cookies: [], origins: [{ origin: address, localStorage }] },
  });
  context.setDefaultTimeout(STEP_LIMIT_MS);
  // Otherwise a development server reloads the page whenever a source file is saved.
  if (process.env.E2E_PAGE) await context.routeWebSocket(/./, () => {});
  return context;
}

async function setStage(): Promise<Stage> {
  const { registrars, problems } = await findFeatureRegistrars();
  problems.forEach(problem => console.log(`sample answers left out: ${problem}`));
  const platform = await startPlatform({ registrars, log: line => console.log(`platform: ${line}`) });
  const served = process.env.E2E_PAGE ? undefined : await servePage(exportedPage());
  const browser = await launchBrowser(API_HOST, platform.port);
  return {
    address: served?.address ?? process.env.E2E_PAGE ?? '',
    browser,
    platformPort: platform.port,
    close: async () => {
      await browser.close();
      served?.close();
      await platform.close();
    },
  };
}

function exportedPage(): string {
  const page = path.join(EXPORT_FOLDER, 'index.html');
  if (!existsSync(page)) {
    execFileSync('node', ['scripts/exportWeb.mjs', EXPORT_FOLDER], { stdio: 'inherit' });
  }
  tellIfOld(page, 'node scripts/exportWeb.mjs');
  return EXPORT_FOLDER;
}

async function keepPicture(page: Page, title: string): Promise<void> {
  mkdirSync(FAILURES, { recursive: true });
  const file = path.join(FAILURES, `${title.replace(/[^\p{L}\p{N}]+/gu, '-')}.png`);
  await page.screenshot({ path: file });
  console.log(`what the page showed: ${file}`);
}
