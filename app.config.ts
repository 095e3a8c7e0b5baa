import type { ExpoConfig } from 'expo/config';

const { env } = process;

/** The settings of a build, from environment variables. `src/core/config.ts` reads them and fills in the defaults. */
const buildValues = {
  apiRoot: env.API_ROOT,
  appEnv: env.APP_ENV,
  brand: env.BRAND,
  installChannel: env.INSTALL_CHANNEL,
  panelRoot: env.PANEL_ROOT,
  buildId: env.BUILD_ID,
  supportPhones: env.SUPPORT_PHONES,
  testHosts: env.TEST_HOSTS,
  demoMobile: env.DEMO_MOBILE,
};

/** A store accepts an update only with a higher number than before, and none above this limit. */
const versionCode = Number(env.BUILD_ID);
const hasVersionCode = Number.isInteger(versionCode) && versionCode >= 1 && versionCode <= 2_100_000_000;

if (env.APP_ENV === 'production') {
  const needed = {
    'APP_VERSION (three numbers)': /^\d+\.\d+\.\d+$/.test(env.APP_VERSION ?? ''),
    'BUILD_ID (a whole number)': hasVersionCode,
    'API_ROOT (with https)': /^https:\/\/\w/i.test(env.API_ROOT ?? ''),
    SUPPORT_PHONES: /\d/.test(env.SUPPORT_PHONES ?? ''),
  };
  const missing = Object.entries(needed).flatMap(([name, isThere]) => (isThere ? [] : name));
  if (missing.length > 0) throw new Error(`A production build needs ${missing.join(', ')}: see the README.`);
}

const FONT_WEIGHTS = ['Light', 'Regular', 'Medium', 'Bold'];

/** A release contains no unused code or resources, and no code for processors that only emulators have. */
const smallPackage = {
  enableMinifyInReleaseBuilds: true,
  enableShrinkResourcesInReleaseBuilds: true,
  buildArchs: ['armeabi-v7a', 'arm64-v8a'],
};

const config: ExpoConfig = {
  // Shown in the launcher.
  name: 'کوروانتا',
  slug: 'korvanta',
  scheme: 'korvanta',
  version: env.APP_VERSION ?? '1.0.0',
  platforms: ['android', 'web'],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/images/icon.png',
  android: {
    package: 'com.korvanta.mobile',
    versionCode: hasVersionCode ? versionCode : undefined,
    // The project template requests these permissions, but the app doesn't use them.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW', 'android.permission.VIBRATE'],
    adaptiveIcon: {
      foregroundImage: './assets/images/adaptive-icon.png',
      monochromeImage: './assets/images/adaptive-icon.png',
      backgroundColor: '#4a2849',
    },
  },
  web: { output: 'single', bundler: 'metro', favicon: './assets/images/favicon.png' },
  plugins: [
    [
      'expo-router',
      { root: env.ROUTES ?? 'src/app', asyncRoutes: { web: true, default: 'development' }, sitemap: false },
    ],
    ['expo-font', { fonts: FONT_WEIGHTS.map(weight => `./assets/fonts/QandorSansFD-${weight}.ttf`) }],
    ['expo-build-properties', { android: smallPackage }],
    './scripts/withReleaseKey.cjs',
    './scripts/withLightTheme.cjs',
    './scripts/withOptionalHardware.cjs',
    ['expo-localization', { supportsRTL: true, forcesRTL: true }],
    'expo-secure-store',
    'expo-image-picker',
    ['expo-camera', { recordAudioAndroid: false }],
    'expo-speech-recognition',
    // White like the intro that follows, so that the user doesn't notice the change.
    [
      'expo-splash-screen',
      { image: './assets/images/splash.png', imageWidth: 140, backgroundColor: '#ffffff' },
    ],
  ],
  experiments: { reactCompiler: true },
  extra: { ...buildValues, supportsRTL: true, forcesRTL: true },
};

export default config;
