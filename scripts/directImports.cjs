const { readFileSync } = require('node:fs');
const path = require('node:path');

/**
 * With an import from an index file, every page loads the whole kit. In a production build, each name is therefore
 * imported from the file that defines it: Babel writes an import of its own, "@/design#Card", and Metro finds the file.
 * Babel's results are cached, so they must not depend on the contents of the index files.
 */
const ENTRIES = ['@/design', '@/patterns'];

/** Its index file evaluates some forty elements and filters, of which a screen needs two or three. */
const SVG = 'react-native-svg';
const SVG_ELEMENTS = /^(Svg|Circle|Defs|G|Line|LinearGradient|Path|Rect|Stop|Text)$/;

exports.babelPlugin = ({ types, caller }) => {
  const isPhone = caller(bundler => bundler?.platform === 'android');

  function importOf(specifier, source) {
    const { local, imported } = specifier;
    const from = (file, how = specifier) => types.importDeclaration([how], types.stringLiteral(file));
    if (source !== SVG) return from(imported ? `${source}#${imported.name}` : source);
    const element = types.isImportDefaultSpecifier(specifier) ? 'Svg' : imported?.name;
    if (!SVG_ELEMENTS.test(element)) return from(SVG);
    return from(`${SVG}/src/elements/${element}`, types.importDefaultSpecifier(local));
  }

  function isToSplit({ node }) {
    if (!types.isImportDeclaration(node) || node.importKind === 'type') return false;
    return ENTRIES.includes(node.source.value) || (isPhone && node.source.value === SVG);
  }

  function split(declaration) {
    const { source, specifiers } = declaration.node;
    const values = specifiers.filter(specifier => specifier.importKind !== 'type');
    declaration.replaceWithMultiple(values.map(specifier => importOf(specifier, source.value)));
  }

  return {
    visitor: {
      Program(program) {
        const declarations = program.get('body').filter(isToSplit);
        declarations.forEach(split);
        if (declarations.length > 0) program.scope.crawl();
      },
    },
  };
};

/** Returns each import such as "@/design#Card", with the file that defines the name. */
exports.definingFiles = () =>
  ENTRIES.flatMap(entry => {
    const folder = path.join(__dirname, '..', entry.replace('@', 'src'));
    const lines = readFileSync(path.join(folder, 'index.ts'), 'utf8').matchAll(
      /export (?:type )?\{([^}]+)\} from '(.+)'/g,
    );
    return [...lines].flatMap(([, names, file]) =>
      names.match(/\w+(?=\s*(,|$))/g).map(name => [`${entry}#${name}`, path.join(folder, file)]),
    );
  });
