/**
 * Compiles with the Expo preset and adds the direct-imports plugin for production alone.
 */
const directImports = require('./scripts/directImports.cjs');

module.exports = api => ({
  presets: ['babel-preset-expo'],
  plugins: api.env('production') ? [directImports.babelPlugin] : [],
});
