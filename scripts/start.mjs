/*
 * Starts the local platform and the page server as two child processes, and prints the page's
 * address and the accounts once both answer. Packages come first, then the ports, because each
 * child gets its port when it is spawned. After that, the end of either child or a signal to this
 * process ends the whole script.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as pause } from 'node:timers/promises';

import { ensurePackages, expoEnvironment, pageServer } from './packages.mjs';

/** The app's development configuration expects this port. */
const PLATFORM_PORT = 8790;
const FIRST_PAGE_PORT = 8081;

function isFree(port) {
  return new Promise(resolve => {
    const probe = createServer();
    probe.once('error', () => resolve(false));
    probe.listen(port, () => probe.close(() => resolve(true)));
  });
}

/**
 * If 8081 is taken and 8082 is free, this gives 8082.
 */
async function freePort(port) {
  return (await isFree(port)) ? port : freePort(port + 1);
}

/**
 * Tries without limit: a refused connection becomes null and an error status isn't `ok`, so either
 * leads to another try 300 ms later.
 */
async function answered(address) {
  for (;;) {
    const response = await fetch(address).catch(() => null);
    if (response?.ok) return response;
    await pause(300);
  }
}

function showWelcome(pageAddress, accounts) {
  const [first, ...others] = accounts;
  console.log(`
  korvanta is running:   ${pageAddress}

  Sign in with           ${first.mobileNumber}
  and the password       ${first.password}

  Others, with the same password:`);
  others.forEach(({ mobileNumber, about }) => console.log(`    ${mobileNumber}   ${about}`));
  console.log('\n  Ctrl+C ends it. The first page takes some seconds to build.\n');
}

ensurePackages();

if (!(await isFree(PLATFORM_PORT))) {
  console.error(
    `Port ${PLATFORM_PORT} is taken, and the app looks for the local platform there. End what uses it (another "npm start"?) and try again.`,
  );
  process.exit(1);
}

const pagePort = await freePort(FIRST_PAGE_PORT);
const environment = { ...process.env, ...expoEnvironment, PORT: String(PLATFORM_PORT) };
// With CI set, Expo doesn't reload the page after a change.
delete environment.CI;

const children = [['node_modules/tsx/dist/cli.mjs', 'local-platform/main.ts'], pageServer(pagePort)].map(
  args => spawn(process.execPath, args, { stdio: 'inherit', env: environment }),
);

/** Neither process is useful alone: when one ends, the other is stopped. */
const ended = Promise.race(children.map(child => once(child, 'exit')));
const stopped = Promise.race(['SIGINT', 'SIGTERM'].map(signal => once(process, signal)));
// `once` gives the event's arguments as an array. A child that exits with code 3 ends this script
// with 3. Ctrl+C gives the signal's name and a child killed by a signal gives null, so both end it
// with 0.
Promise.race([ended, stopped]).then(async ([code]) => {
  children.forEach(child => child.kill('SIGTERM'));
  // A child that has already ended emits no second `exit`, so waiting for one would hang.
  await Promise.all(children.map(child => child.exitCode ?? child.signalCode ?? once(child, 'exit')));
  process.exit(typeof code === 'number' ? code : 0);
});

const accounts = await answered(`http://127.0.0.1:${PLATFORM_PORT}/__control/accounts`);
const pageAddress = `http://localhost:${pagePort}`;
await answered(pageAddress);
showWelcome(pageAddress, await accounts.json());
