const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

const { cutIconFont } = require('./scripts/cutIconFont.cjs');
const { definingFiles } = require('./scripts/directImports.cjs');

/** Packages that others import only for features that the app doesn't use. */
const LEFT_OUT = [
  // A megabyte of icons for the router's native tabs.
  { name: '@expo-google-fonts/material-symbols', importer: 'expo-symbols' },
  // Charts handle touches without it, and it would add all of Reanimated to the app.
  { name: 'react-native-gesture-handler', importer: 'react-native-echarts' },
];

async function metroConfig() {
  const config = getDefaultConfig(__dirname);
  const replacements = new Map([
    // Metro would pick the CommonJS build of tslib, whose helpers ECharts can't destructure.
    ['tslib', path.join(path.dirname(require.resolve('tslib')), 'tslib.es6.js')],
    ...definingFiles(),
    // During development, every icon is available.
    ...(process.env.NODE_ENV === 'production' ? Object.entries(await cutIconFont()) : []),
  ]);

  config.resolver.resolveRequest = (context, moduleName, platform) => {
    const isLeftOut = LEFT_OUT.some(
      ({ name, importer }) => moduleName.startsWith(name) && context.originModulePath.includes(importer),
    );
    if (isLeftOut) return { type: 'empty' };
    const replacement = replacements.get(moduleName) ?? replacements.get(path.basename(moduleName));
    return context.resolveRequest(context, replacement ?? moduleName, platform);
  };

  // On the phone, a module is evaluated when it is first used, not when it is imported.
  config.transformer.getTransformOptions = async (_entries, { platform }) => ({
    transform: { experimentalImportSupport: true, inlineRequires: platform === 'android' },
  });

  return config;
}

module.exports = metroConfig();
