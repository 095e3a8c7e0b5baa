const { mkdirSync, readdirSync, readFileSync, writeFileSync } = require('node:fs');
const path = require('node:path');

const ROOT = path.resolve(__dirname, '..');
const GLYPH_MAP =
  'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons/glyphmaps/MaterialCommunityIcons.json';

/**
 * The icon font has over seven thousand glyphs, and their names alone weigh more than the sign-in screen. A shipped
 * build carries those that the source names. Gives the file that lists them.
 */
exports.writeUsedGlyphs = () => {
  const glyphs = JSON.parse(readFileSync(path.join(ROOT, GLYPH_MAP), 'utf8'));
  const sources = readdirSync(path.join(ROOT, 'src'), { recursive: true }).filter(file =>
    /\.tsx?$/.test(file),
  );
  const words = sources.flatMap(file =>
    Array.from(
      readFileSync(path.join(ROOT, 'src', file), 'utf8').matchAll(/'([a-z][a-z0-9-]+)'|"([a-z][a-z0-9-]+)"/g),
    ),
  );
  const used = new Set(words.map(([, single, double]) => single ?? double).filter(word => word in glyphs));

  const file = path.join(ROOT, '.cache', 'usedGlyphs.json');
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(file, JSON.stringify(Object.fromEntries([...used].map(name => [name, glyphs[name]]))));
  return file;
};
