/*
 * Opens the app's routes on simulated phones, prints which are drawn, and sets a failing exit code
 * if one is not. Paths given as arguments limit the tour to those routes, and `--texts` also
 * prints what each screen shows. A few workers share one list of routes and one local platform.
 * For each route, one account's visit is chosen as the result and then turned into a list of
 * faults, where an empty list means drawn.
 */
import { availableParallelism } from 'node:os';
import { parseArgs } from 'node:util';

import { findFeatureRegistrars } from '../../local-platform/featureRegistrars';
import { startPlatform } from '../../local-platform/platform';
import { addressOf, findRoutes, type Route } from '../support/routes';
import { Phones } from './Phones';
import { sourcePlaces } from './sourcePlaces';
import type { VisitReport } from './visit';

// The dates in the sample data are days in the users' time zone.
process.env.TZ = 'Asia/Tehran';

const EXPORT_FOLDER = '.cache/android-export';
/**
 * With 2 processors two routes are open at once, with 16 still only four.
 */
const AT_A_TIME = Math.min(4, availableParallelism());
const NO_ACCESS = 'دسترسی ندارید';
const ERROR_CARD = /نمایش این (صفحه|بخش) با خطا مواجه شد/;

const placeOf = sourcePlaces(`${EXPORT_FOLDER}/app.js.map`);

/**
 * Both checks are needed: the app can end at a different route, or stay on this one and show only
 * the refusal.
 */
function isLetIn({ route, texts }: VisitReport, { name }: Route): boolean {
  return route === name && !texts.some(text => text.includes(NO_ACCESS));
}

/** Opens the route as the seller, who may see nearly all of them, or else as the buyer. */
async function open(route: Route, phones: Phones): Promise<VisitReport> {
  const address = addressOf(route);
  if (route.isSignIn) return phones.visit(address);
  const isServed = (report: VisitReport) => isLetIn(report, route) && report.refused.length === 0;
  const seller = await phones.visit(address, 'seller');
  // A crash counts at once, as a good visit by the buyer would otherwise hide it.
  if (seller.failures.length > 0 || isServed(seller)) return seller;
  const buyer = await phones.visit(address, 'buyer');
  // If neither account is served, the seller's report stands, so the faults printed are the
  // seller's.
  return buyer.failures.length > 0 || isServed(buyer) ? buyer : seller;
}

/**
 * Returns only the first kind of fault that applies, with crashes ahead of the error cards and
 * missing texts that they can cause.
 */
function faultsOf(report: VisitReport, route: Route): string[] {
  const { failures, texts, refused } = report;
  if (failures.length > 0) return failures.map(({ message, stack }) => `${message}  ${placeOf(stack)}`);
  if (texts.some(text => ERROR_CARD.test(text)))
    return ['An error card took the place of what should be drawn'];
  if (!isLetIn(report, route)) return [`No account is let in; the app ends at ${report.route}`];
  if (refused.length > 0) return refused.map(call => `The platform refused ${call}`);
  return texts.length > 0 ? [] : ['Nothing is drawn'];
}

/** Prints the result, and returns whether the route was rendered without a fault. */
async function check(route: Route, phones: Phones, hasTextsShown: boolean): Promise<boolean> {
  // A visit that rejects becomes a fault of its own route, so the other routes still get their
  // turn.
  const { texts, faults } = await open(route, phones).then(
    report => ({ texts: report.texts, faults: faultsOf(report, route) }),
    failure => ({ texts: [], faults: [String(failure)] }),
  );
  const isDrawn = faults.length === 0;
  console.log(isDrawn ? `    drawn   ${route.path} (${texts.length} texts)` : `    FAILED  ${route.path}`);
  [...faults, ...(hasTextsShown ? texts : [])].forEach(line => console.log(`            ${line}`));
  return isDrawn;
}

async function main(): Promise<void> {
  const { values, positionals } = parseArgs({
    options: { texts: { type: 'boolean' } },
    allowPositionals: true,
  });
  const routes = findRoutes().filter(({ path }) => positionals.length === 0 || positionals.includes(path));
  if (routes.length === 0) throw new Error(`The app has no route ${positionals.join(', ')}`);

  const platform = await startPlatform(await findFeatureRegistrars());
  const phones = new Phones(EXPORT_FOLDER, platform.port);
  // One iterator for all workers: each takes the next route when it is free, and no route is
  // visited twice.
  const waiting = routes.values();
  let drawn = 0;
  const takeTurns = async () => {
    // The count is raised after the await, so workers that overlap cannot overwrite each other's
    // additions.
    for (const route of waiting) if (await check(route, phones, values.texts ?? false)) drawn += 1;
  };
  await Promise.all(Array.from({ length: AT_A_TIME }, takeTurns));
  phones.close();
  await platform.close();

  console.log(`    ${drawn} of ${routes.length} routes are drawn on the phone`);
  if (drawn < routes.length) process.exitCode = 1;
}

main().catch(failure => {
  console.error(failure);
  // Ends the process even if the platform is still listening, because a failure skips the closing
  // steps in `main`.
  process.exit(1);
});
