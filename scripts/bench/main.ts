/*
 * Measures the real app against an almost empty one and prints the results as tables. It builds
 * both route trees for the web, starts a platform with many products, and then runs the phone,
 * sign-in, products and home measurements one after another. Figures with a limit go through a
 * shared list of misses, which decides the exit code after the tables are printed.
 */
import { execFileSync } from 'node:child_process';

import { launchBrowser } from '../../e2e/support/browser';
import { servePage } from '../../e2e/support/servePage';
import { findChartEngine, measureHome } from './home';
import { measurePhoneStart } from './phoneStart';
import { measureProducts, PRODUCT_COUNT, startLargePlatform } from './products';
import { measureStarts } from './start';

const APP = 'src/app';
const EMPTY_APP = 'scripts/bench/emptyApp';
const MODULES = 'modules evaluated until sign-in';
const MOST_MODULES = 800;
/**
 * The time of one frame at 60 frames a second, about 16.7 ms.
 */
const FRAME_MS = 1000 / 60;

/**
 * Exports a route tree and serves the folder. The export blocks until it ends and throws if it
 * fails, and its normal output is hidden while its errors reach the terminal.
 */
function build(routes: string, folder: string) {
  console.log(`Building ${routes} …`);
  execFileSync('node', ['scripts/exportWeb.mjs', folder, routes], { stdio: ['ignore', 'ignore', 'inherit'] });
  return servePage(folder);
}

/**
 * Filled as a side effect while the table rows are made, so it may be read only after the last
 * table.
 */
const missed: string[] = [];

/**
 * A value equal to its limit is still kept. The result is a pair of columns to spread into a row.
 */
function limited(what: string, value: number, limit: number) {
  const isKept = value <= limit;
  if (!isKept) missed.push(what);
  return { 'at most': limit, kept: isKept ? 'yes' : 'no' };
}

/**
 * The limit applies to the ratio, not to the app's own figure: 500 against 400 gives 1.25, which a
 * limit of 1.25 still allows. The ratio is checked before it is rounded, so 1.254 is shown as 1.25
 * and yet missed. Without a limit, the row gets no limit columns.
 */
function row(what: string, app: number, measure: number, limit?: number) {
  const ratio = app / measure;
  return {
    '': what,
    app: Math.round(app),
    'to compare': Math.round(measure),
    ratio: ratio.toFixed(2),
    ...(limit && limited(what, ratio, limit)),
  };
}

async function main() {
  const app = await build(APP, '.cache/bench/app');
  const empty = await build(EMPTY_APP, '.cache/bench/empty');
  const platform = await startLargePlatform();
  const phone = await measurePhoneStart(APP, '.cache/bench/phone', platform.port);
  const emptyPhone = await measurePhoneStart(EMPTY_APP, '.cache/bench/emptyPhone', platform.port);
  // The pages call localhost:8790, while this platform runs on a port of its own, so the browser
  // is given both.
  const browser = await launchBrowser('localhost:8790', platform.port);

  console.log('Opening the sign-in screen on a slow phone …');
  // The results come in the order of the pages given, so the names on the left must keep that
  // order.
  const [emptyStart, signIn] = await measureStarts(browser, [
    { address: empty.address, testId: 'empty-page' },
    { address: `${app.address}/login`, testId: 'input-mobile' },
  ]);

  console.log(`Scrolling and searching ${PRODUCT_COUNT} products …`);
  const frames = await measureProducts(browser, platform.port, app.address, empty.address);

  console.log('Opening home on a slow phone …');
  const { home, oneWord } = await measureHome(browser, platform.port, app.address, empty.address);
  const chartEngine = await findChartEngine(browser, platform.port, app.address);

  console.log('\nOn the phone, against an empty app of the same packages:');
  console.table([
    {
      ...row(MODULES, phone.modules, emptyPhone.modules),
      ...limited(MODULES, phone.modules, MOST_MODULES),
    },
    row('JavaScript evaluated until sign-in (KB)', phone.evaluatedKb, emptyPhone.evaluatedKb, 1.25),
    row('the bundle, as bytecode (KB)', phone.bytecodeKb, emptyPhone.bytecodeKb),
    row('fonts and pictures in the bundle (KB)', phone.assetsKb, emptyPhone.assetsKb),
  ]);
  console.log('\nIn a browser, the sign-in screen against an empty page of the same packages:');
  console.table([
    row('until it can be used (ms)', signIn.time, emptyStart.time, 1.25),
    row('JavaScript (KB)', signIn.javascriptKb, emptyStart.javascriptKb, 1.5),
  ]);
  console.log('\nThe products against a bare list of texts, frames in ms:');
  // The plain list is what the others are compared with, so it is taken out before the rest become
  // rows.
  const { plainList, ...products } = frames;
  console.table(
    Object.entries(products).map(([what, { median, longest }]) => ({
      ...row(`median, ${what}`, median, plainList.median, 2),
      longest: Math.round(longest),
      'longest to compare': Math.round(plainList.longest),
    })),
  );
  console.log('\nHome after its answer, in ms:');
  console.table([
    row('until its figures, against an empty app’s one word', home.untilPainted, oneWord.untilPainted, 6),
    row('longest frame while the other cards follow', home.longestFrame, FRAME_MS),
  ]);
  console.log('\nWho loads the chart engine:');
  console.table(chartEngine);

  await browser.close();
  await platform.close();
  app.close();
  empty.close();

  // Sets the exit code instead of throwing, because a missed limit is a result: the tables are
  // complete and the servers are already closed.
  if (missed.length > 0) {
    console.error(`\nMore than allowed: ${missed.join('; ')}`);
    process.exitCode = 1;
  }
}

main().catch(failure => {
  console.error(failure);
  // Otherwise the open servers keep the process running.
  process.exit(1);
});
