import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { after, test } from 'node:test';
import vm from 'node:vm';

import type { AccountName } from '../../local-platform/accounts';
import { findFeatureRegistrars } from '../../local-platform/featureRegistrars';
import { startPlatform } from '../../local-platform/platform';
import { PlatformControl } from '../../local-platform/PlatformControl';
import { tellIfOld } from '../support/tellIfOld';
import { Phone } from './device/Phone';
import { Hand } from './Hand';
import { Phones } from './Phones';

// The dates in the sample data are days in the users' time zone.
process.env.TZ = 'Asia/Tehran';

const EXPORT_FOLDER = '.cache/android-export';

interface PhoneFlowOptions {
  /** The address that the app opens first. */
  path: string;
  /** The signed-in account; if absent, nobody is signed in. */
  as?: AccountName;
}

interface PhoneFlowTools {
  phone: Phone;
  hand: Hand;
  platform: PlatformControl;
}

/** Created for the first flow of a file, and closed after the last. */
let stage: ReturnType<typeof setStage> | undefined;

after(async () => (await stage)?.platform.close());

/** A user's way through the app's Android JavaScript, on a new phone and with new sample data. */
export function phoneFlow(
  title: string,
  { path, as }: PhoneFlowOptions,
  run: (tools: PhoneFlowTools) => Promise<void>,
): void {
  test(title, async () => {
    const { app, phones, platform } = await (stage ??= setStage());
    const control = new PlatformControl(platform.port);
    await control.reset();
    const failures: unknown[] = [];
    const phone = new Phone({
      ...(await phones.order(path, as)),
      onFailure: failure => failures.push(failure),
    });
    try {
      phone.start(app);
      await run({ phone, hand: new Hand(phone), platform: control });
    } finally {
      phone.switchOff();
      assert.deepEqual(failures, [], 'the app reported an error');
    }
  });
}

async function setStage() {
  const script = `${EXPORT_FOLDER}/app.js`;
  tellIfOld(script, 'node scripts/exportAndroid.mjs');
  const platform = await startPlatform(await findFeatureRegistrars());
  const app = new vm.Script(readFileSync(script, 'utf8'), { filename: 'app.js' });
  return { app, phones: new Phones(EXPORT_FOLDER, platform.port), platform };
}
