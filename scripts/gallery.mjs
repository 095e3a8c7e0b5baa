import { spawn } from 'node:child_process';

import { ensurePackages, expoEnvironment } from './packages.mjs';

ensurePackages();
spawn(process.execPath, ['node_modules/expo/bin/cli', 'start', '--web', '--port', '8082'], {
  stdio: 'inherit',
  env: { ...process.env, ...expoEnvironment, ROUTES: 'gallery' },
});
