import { execFileSync } from 'node:child_process';
import { readdirSync, renameSync } from 'node:fs';
import path from 'node:path';

import { expoEnvironment } from './packages.mjs';

/**
 * Builds a route tree for the phone: node scripts/exportAndroid.mjs [FOLDER] [ROUTES]
 * Writes its JavaScript as text (app.js) and as a release's bytecode (app.hbc), and its configuration (app.config).
 */
const [folder = '.cache/android-export', routes = 'src/app'] = process.argv.slice(2);

const COMPILERS = { linux: 'linux64-bin/hermesc', darwin: 'osx-bin/hermesc', win32: 'win64-bin/hermesc.exe' };
const env = { ...process.env, ...expoEnvironment, CI: '1', NODE_ENV: 'production', ROUTES: routes };
const run = (command, args) => execFileSync(command, args, { stdio: 'inherit', env });

const options = '--platform android --source-maps --no-bytecode --no-minify --output-dir'.split(' ');
run(process.execPath, ['node_modules/expo/bin/cli', 'export', ...options, folder]);
run(process.execPath, ['node_modules/expo-constants/scripts/getAppConfig.js', '.', folder]);

const bundles = path.join(folder, '_expo/static/js/android');
const script = path.join(folder, 'app.js');
for (const file of readdirSync(bundles)) {
  renameSync(path.join(bundles, file), file.endsWith('.map') ? `${script}.map` : script);
}

const compiler = path.join('node_modules/hermes-compiler/hermesc', COMPILERS[process.platform]);
// With a separate source map, as in a release build, the bytecode contains no debug information.
run(compiler, [
  '-emit-binary',
  '-O',
  '-w',
  '-output-source-map',
  '-out',
  path.join(folder, 'app.hbc'),
  script,
]);
