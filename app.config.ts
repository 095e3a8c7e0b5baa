import type { ExpoConfig } from 'expo/config';

const { env } = process;

/** What a build may set from outside. The app reads it in `src/core/buildValues.ts`; missing values get their defaults there. */
const buildValues = {
  apiRoot: env.API_ROOT,
  appEnv: env.APP_ENV,
  brand: env.BRAND,
  installChannel: env.INSTALL_CHANNEL,
  panelRoot: env.PANEL_ROOT,
  buildId: env.BUILD_ID,
};

const config: ExpoConfig = {
  name: 'korvanta',
  slug: 'korvanta',
  scheme: 'korvanta',
  version: env.APP_VERSION ?? '1.0.0',
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  android: { package: 'com.korvanta.mobile' },
  web: { output: 'single', bundler: 'metro' },
  plugins: [
    ['expo-router', { root: env.ROUTES ?? 'src/app', asyncRoutes: { web: true, default: 'development' } }],
    ['expo-localization', { supportsRTL: true, forcesRTL: true }],
    'expo-secure-store',
  ],
  experiments: { reactCompiler: true },
  extra: { ...buildValues, supportsRTL: true, forcesRTL: true },
};

export default config;
