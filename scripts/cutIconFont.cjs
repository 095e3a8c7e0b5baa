const { mkdirSync, readdirSync, readFileSync, renameSync, writeFileSync } = require('node:fs');
const path = require('node:path');
const subsetFont = require('subset-font');

const ROOT = path.resolve(__dirname, '..');
const ICONS = path.join(ROOT, 'node_modules/@expo/vector-icons/build/vendor/react-native-vector-icons');

/** Every text in the sources that could be an icon's name. */
function quotedWords() {
  return readdirSync(path.join(ROOT, 'src'), { recursive: true })
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap(
      file =>
        readFileSync(path.join(ROOT, 'src', file), 'utf8').match(/(?<=['"])[a-z][a-z0-9-]+(?=['"])/g) ?? [],
    );
}

/** Renames the file when it is complete, because the exports for web and phone may run at the same time. */
function write(name, contents) {
  const file = path.join(ROOT, '.cache', 'icons', name);
  mkdirSync(path.dirname(file), { recursive: true });
  writeFileSync(`${file}.${process.pid}`, contents);
  renameSync(`${file}.${process.pid}`, file);
  return file;
}

/**
 * The icon font has over seven thousand glyphs, and their names alone are larger than the sign-in screen. A production
 * build contains only those that the sources name. Returns the files that replace the package's own, by file name.
 */
exports.cutIconFont = async () => {
  const words = new Set(quotedWords());
  const glyphs = require(path.join(ICONS, 'glyphmaps/MaterialCommunityIcons.json'));
  const used = Object.entries(glyphs).filter(([name]) => words.has(name));
  const font = await subsetFont(
    readFileSync(path.join(ICONS, 'Fonts/MaterialCommunityIcons.ttf')),
    String.fromCodePoint(...used.map(([, codePoint]) => codePoint)),
    { targetFormat: 'sfnt' },
  );
  return {
    'MaterialCommunityIcons.json': write('glyphs.json', JSON.stringify(Object.fromEntries(used))),
    'MaterialCommunityIcons.ttf': write('icons.ttf', font),
  };
};
