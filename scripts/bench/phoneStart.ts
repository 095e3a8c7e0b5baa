/*
 * Finds out how much code the Android app evaluates before its first screen, and how large its
 * bundle is. It exports the routes into a folder, opens the start route there on a simulated
 * phone, and then reads the file sizes from the same folder.
 */
import { execFileSync } from 'node:child_process';
import { readdirSync, statSync } from 'node:fs';
import path from 'node:path';

import { Phones } from '../../e2e/phone/Phones';

export interface PhoneStart {
  /** The modules evaluated until the first screen is rendered. */
  modules: number;
  /**
   * Derived from the number of letters evaluated, whereas the two sizes below are bytes on disk.
   */
  evaluatedKb: number;
  bytecodeKb: number;
  assetsKb: number;
}

/** Exports a route tree for Android and opens it with nobody signed in. */
export async function measurePhoneStart(
  routes: string,
  folder: string,
  platformPort: number,
): Promise<PhoneStart> {
  console.log(`Building ${routes} for the phone …`);
  // The export's output is captured, so it shows up only in the error if the export fails.
  execFileSync('node', ['scripts/exportAndroid.mjs', folder, routes], { stdio: 'pipe' });
  const phones = new Phones(folder, platformPort);
  const { evaluated, failures } = await phones.visit('/');
  phones.close();
  // Figures from a start that broke off would look better than they are, so a failure ends the
  // benchmark. The phones are closed before that.
  if (failures.length > 0) throw new Error(`${routes} doesn't start: ${failures[0].message}`);

  const kbOf = (file: string) => statSync(path.join(folder, file)).size / 1024;
  return {
    modules: evaluated.modules,
    evaluatedKb: evaluated.letters / 1024,
    bytecodeKb: kbOf('app.hbc'),
    assetsKb: readdirSync(path.join(folder, 'assets')).reduce((sum, file) => sum + kbOf(`assets/${file}`), 0),
  };
}
