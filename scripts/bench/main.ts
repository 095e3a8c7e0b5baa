import { execFileSync } from 'node:child_process';

import { measureProducts, PRODUCT_COUNT, startLargePlatform } from './products';
import { measureStart } from './start';
import { launchBrowser } from '../../e2e/support/browser';
import { servePage } from '../../e2e/support/servePage';

function build(routes: string, folder: string) {
  console.log(`Building ${routes} …`);
  execFileSync('node', ['scripts/exportWeb.mjs', folder, routes], { stdio: ['ignore', 'ignore', 'inherit'] });
  return servePage(folder);
}

function row(what: string, app: number, measure: number, limit: number) {
  const ratio = app / measure;
  return {
    '': what,
    app: Math.round(app),
    'to compare': Math.round(measure),
    ratio: ratio.toFixed(2),
    'at most': limit,
    kept: ratio <= limit ? 'yes' : 'no',
  };
}

async function main() {
  const app = await build('src/app', '.cache/bench/app');
  const empty = await build('scripts/bench/emptyApp', '.cache/bench/empty');
  const platform = await startLargePlatform();
  const browser = await launchBrowser('localhost:8790', platform.port);

  console.log('Opening the sign-in screen on a slow phone …');
  const emptyStart = await measureStart(browser, empty.address, 'empty-page');
  const signIn = await measureStart(browser, `${app.address}/login`, 'input-mobile');

  console.log(`Scrolling and searching ${PRODUCT_COUNT} products …`);
  const frames = await measureProducts(browser, platform.port, app.address, empty.address);

  console.log('\nThe sign-in screen against an empty page of the same packages:');
  console.table([
    row('until it can be used (ms)', signIn.time, emptyStart.time, 1.5),
    row('JavaScript (KB)', signIn.javascriptKb, emptyStart.javascriptKb, 1.5),
  ]);
  console.log('\nThe products against a bare list of texts, frames in ms:');
  const { plainList, ...products } = frames;
  console.table(
    Object.entries(products).map(([what, { median, longest }]) => ({
      ...row(`median, ${what}`, median, plainList.median, 2),
      longest: Math.round(longest),
      'longest to compare': Math.round(plainList.longest),
    })),
  );

  await browser.close();
  await platform.close();
  app.close();
  empty.close();
}

main().catch(failure => {
  console.error(failure);
  process.exitCode = 1;
});
