import { spawn } from 'node:child_process';

import { ensurePackages, expoEnvironment } from './packages.mjs';

ensurePackages();
spawn('node_modules/.bin/expo', ['start', '--web', '--port', '8082'], {
  stdio: 'inherit',
  env: { ...process.env, ...expoEnvironment, ROUTES: 'gallery' },
});
