const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

const { writeUsedGlyphs } = require('./scripts/usedGlyphs.cjs');

const config = getDefaultConfig(__dirname);

// Metro would pick the CommonJS build of tslib, whose helpers ECharts can't destructure.
const tslib = path.join(path.dirname(require.resolve('tslib')), 'tslib.es6.js');
// While developing, every icon is there to be tried.
const glyphs = process.env.NODE_ENV === 'production' ? writeUsedGlyphs() : null;

config.resolver.resolveRequest = (context, moduleName, platform) => {
  if (moduleName === 'tslib') return { type: 'sourceFile', filePath: tslib };
  if (glyphs && moduleName.endsWith('/glyphmaps/MaterialCommunityIcons.json')) {
    return { type: 'sourceFile', filePath: glyphs };
  }
  return context.resolveRequest(context, moduleName, platform);
};

module.exports = config;
