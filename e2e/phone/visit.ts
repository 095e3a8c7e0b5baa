import { readFileSync } from 'node:fs';
import path from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import vm from 'node:vm';

import { type Evaluated, Phone, type PhoneSettings } from './device/Phone';
import { hasUnknownIcon, shownTexts, topScreen } from './device/shownTexts';

export type VisitOrder = Omit<PhoneSettings, 'onFailure'>;

export interface VisitReport {
  /** The router's name of the route that is open at the end. */
  route: string;
  texts: string[];
  evaluated: Evaluated;
  failures: { message: string; stack: string }[];
  /** Calls that the platform refused. */
  refused: string[];
}

const TICK_MS = 40;
const QUIET_TICKS = 8;
const LONGEST_WAIT_MS = 30_000;

/** This file runs in its own process, with an export's folder as its argument. Each order starts the app again. */
const app = new vm.Script(readFileSync(path.join(process.argv[2], 'app.js'), 'utf8'), { filename: 'app.js' });
let failures: VisitReport['failures'] = [];

function onFailure(failure: unknown): void {
  const message = String(failure);
  const { stack = '' } = Object(failure) as Partial<Error>;
  if (failures.every(known => known.message !== message)) failures.push({ message, stack });
}

async function visit(order: VisitOrder): Promise<VisitReport> {
  failures = [];
  const phone = new Phone({ ...order, onFailure });
  await cameToRest(phone).catch(onFailure);
  phone.switchOff();

  const { views } = phone.display;
  if (views.some(hasUnknownIcon))
    onFailure('An icon is missing in the shipped font: its name has to be a plain text');
  const screen = topScreen(views);
  return {
    route: phone.openRoute(),
    texts: screen ? shownTexts(screen) : [],
    evaluated: phone.evaluated,
    failures,
    refused: phone.network.refused,
  };
}

/** Starts the app, and waits until its texts have stayed the same for some ticks without any request. */
async function cameToRest(phone: Phone): Promise<void> {
  phone.start(app);
  const deadline = Date.now() + LONGEST_WAIT_MS;
  let before = '';
  for (let quiet = 0; quiet < QUIET_TICKS && failures.length === 0;) {
    if (Date.now() > deadline) throw new Error('The screen stays empty, or never comes to rest');
    await pause(TICK_MS);
    const texts = phone.display.views.flatMap(shownTexts).join('\n');
    quiet = texts !== '' && texts === before && phone.network.underWay === 0 ? quiet + 1 : 0;
    before = texts;
  }
}

process.on('uncaughtException', onFailure);
process.on('unhandledRejection', onFailure);
process.on('message', async (order: VisitOrder) => process.send?.(await visit(order)));
process.once('disconnect', () => process.exit());
