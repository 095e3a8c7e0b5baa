import { spawnSync } from 'node:child_process';

import { deferShared } from './deferShared.mjs';
import { expoEnvironment } from './packages.mjs';

/** Makes a production build of a route tree for the browser: node scripts/exportWeb.mjs [FOLDER] [ROUTES] */
const [folder = 'dist', routes = 'src/app'] = process.argv.slice(2);

const { status } = spawnSync(
  'node_modules/.bin/expo',
  ['export', '--platform', 'web', '--output-dir', folder],
  {
    stdio: 'inherit',
    env: {
      ...process.env,
      ...expoEnvironment,
      CI: '1',
      ROUTES: routes,
      // Removes unused exports. Otherwise the kits' index files add everything to every page.
      EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1',
      EXPO_UNSTABLE_TREE_SHAKING: '1',
    },
  },
);
if (status !== 0) process.exit(status ?? 1);
deferShared(folder);
