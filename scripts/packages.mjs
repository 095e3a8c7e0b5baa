import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

/** The oldest version that Expo supports. */
const OLDEST_NODE = '20.19.4';

function lockedPackages(file) {
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {};
}

/** npm lists the installed packages in a file in `node_modules`. */
function isInstalled() {
  const installed = lockedPackages('node_modules/.package-lock.json');
  return Object.entries(lockedPackages('package-lock.json')).every(
    ([path, { version, optional }]) =>
      !path.startsWith('node_modules/') || optional || installed[path]?.version === version,
  );
}

/** Installs the locked packages if any of them is missing or has another version. */
export function ensurePackages() {
  if (process.versions.node.localeCompare(OLDEST_NODE, 'en', { numeric: true }) < 0) {
    console.error(`This needs Node.js ${OLDEST_NODE} or later; here is ${process.version}.`);
    process.exit(1);
  }
  if (isInstalled()) return;
  console.log('Installing packages (npm ci); the first time this takes a few minutes …');
  // On Windows, npm is a script, which only a shell can start.
  const { status } = spawnSync('npm ci --include=dev --no-audit --no-fund', {
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) process.exit(status ?? 1);
}

export const expoEnvironment = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** The arguments of the development server. It serves the sources, so by default only this machine can reach it. */
export function pageServer(port) {
  const host = process.env.PAGE_HOST ?? 'localhost';
  return ['node_modules/expo/bin/cli', 'start', '--web', '--port', String(port), '--host', host];
}
