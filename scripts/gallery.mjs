/*
 * Serves the `gallery` route tree on port 8082 once the locked packages are installed.
 */
import { spawn } from 'node:child_process';

import { ensurePackages, expoEnvironment, pageServer } from './packages.mjs';

ensurePackages();
spawn(process.execPath, pageServer(8082), {
  stdio: 'inherit',
  env: { ...process.env, ...expoEnvironment, ROUTES: 'gallery' },
});
