/*
 * Runs the project's checks as child processes and exits with 0 only if none has failed. The
 * checks of a group run side by side, and the groups run one after another, because the last one
 * needs the builds. A check that fails resolves to false instead of rejecting, so the others still
 * finish and are counted in `passes` and `failures`.
 */
import { Buffer } from 'node:buffer';
import { spawn } from 'node:child_process';
import { mkdirSync, readdirSync, rmSync } from 'node:fs';
import path from 'node:path';

import { ensurePackages, expoEnvironment } from './packages.mjs';

const PHONE_TOUR = 'tsx e2e/phone/tour.ts';

const started = Date.now();
const environment = {
  ...process.env,
  ...expoEnvironment,
  CI: '1',
  PATH: [path.resolve('node_modules/.bin'), process.env.PATH].join(path.delimiter),
};
let passes = 0;
let failures = 0;

function secondsSince(time) {
  return `${((Date.now() - time) / 1000).toFixed(1)} s`;
}

/** Runs a check and prints its result. The output of most checks is printed only if they fail. */
function check(title, commandLine) {
  const start = Date.now();
  const written = [];
  // No shell is involved, so an argument can't contain a space, and quotes would be passed on as
  // they are: 'tsc --noEmit' becomes `tsc` with ['--noEmit'].
  const [command, ...args] = commandLine.split(' ');
  const child = spawn(command, args, { env: environment, stdio: ['ignore', 'pipe', 'pipe'] });
  child.stdout.on('data', chunk => written.push(chunk));
  child.stderr.on('data', chunk => written.push(chunk));
  return new Promise(resolve => {
    // Unlike `exit`, `close` comes after both output streams have ended, so `written` is complete
    // here.
    child.on('close', code => {
      console.log(`  ${code === 0 ? 'passed' : 'FAILED'}  ${title} (${secondsSince(start)})`);
      if (code === 0) passes += 1;
      else failures += 1;
      if (code !== 0 || commandLine === PHONE_TOUR) process.stdout.write(Buffer.concat(written));
      resolve(code === 0);
    });
  });
}

async function together(title, checks) {
  console.log(`\n${title}: ${Object.keys(checks).join(', ')} …`);
  const results = await Promise.all(Object.entries(checks).map(entry => check(...entry)));
  return results.every(Boolean);
}

ensurePackages();
mkdirSync('.cache', { recursive: true });
rmSync('dist', { recursive: true, force: true });

// Lint takes longest, so the builds start before it has ended.
const lint = check(
  'lint',
  'eslint . --max-warnings 0 --concurrency 4 --cache --cache-location .cache/eslint',
);

await together('The code', {
  types: 'tsc --noEmit',
  formatting: 'prettier --check .',
  // Without --forceExit, Jest would wait forever for a handle that a test has left open.
  'unit and component tests': 'jest --ci --forceExit --testTimeout=30000',
  'native Android project': 'node scripts/checkAndroidProject.mjs',
});

const isBuilt = await together('The builds', {
  web: 'node scripts/exportWeb.mjs dist',
  Android: 'node scripts/exportAndroid.mjs',
  'the browser for the flows': 'tsx e2e/support/unpackBrowser.ts',
});

// Without this, the summary could miss the result of lint, and `process.exit` wouldn't wait for
// it.
await lint;

// After a failed build, the checks below are skipped and count as neither passed nor failed. The
// build's own failure already makes the exit code 1.
if (isBuilt) {
  const flows = readdirSync('e2e').filter(file => file.endsWith('.test.ts'));
  await together('The app at work', {
    'every route on the phone': PHONE_TOUR,
    'touch and typing on the phone': 'tsx --test e2e/phone/hand.test.ts',
    'browser flows': `tsx --test --test-concurrency=6 ${flows.map(file => `e2e/${file}`).join(' ')}`,
  });
}

console.log(`\nDone in ${secondsSince(started)}.\n${passes} passed, ${failures} failed`);
process.exit(failures === 0 ? 0 : 1);
