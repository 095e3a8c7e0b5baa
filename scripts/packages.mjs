import { spawnSync } from 'node:child_process';
import { existsSync, readFileSync } from 'node:fs';

/** The oldest on which Expo runs. */
const OLDEST_NODE = '20.19.4';

function lockedPackages(file) {
  return existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')).packages : {};
}

/** npm notes in `node_modules` what it installed there. */
function isInstalled() {
  const installed = lockedPackages('node_modules/.package-lock.json');
  return Object.entries(lockedPackages('package-lock.json')).every(
    ([path, { version, optional }]) =>
      !path.startsWith('node_modules/') || optional || installed[path]?.version === version,
  );
}

/** Installs the locked packages when they are missing or others than those. */
export function ensurePackages() {
  if (process.versions.node.localeCompare(OLDEST_NODE, 'en', { numeric: true }) < 0) {
    console.error(`This needs Node.js ${OLDEST_NODE} or later; here is ${process.version}.`);
    process.exit(1);
  }
  if (isInstalled()) return;
  console.log('Installing packages (npm ci); the first time this takes a few minutes …');
  // Where npm is a script and no program, only a shell starts it.
  const { status } = spawnSync('npm ci --include=dev --no-audit --no-fund', {
    stdio: 'inherit',
    shell: true,
  });
  if (status !== 0) process.exit(status ?? 1);
}

export const expoEnvironment = { EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };

/** The arguments of the development server. It hands out the sources, so it answers this machine alone unless told. */
export function pageServer(port) {
  const host = process.env.PAGE_HOST ?? 'localhost';
  return ['node_modules/expo/bin/cli', 'start', '--web', '--port', String(port), '--host', host];
}
