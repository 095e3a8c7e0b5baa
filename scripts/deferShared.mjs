import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const SCRIPTS = '/_expo/static/js/web';

/** The routes that are needed before sign-in. The router loads every layout at the start. */
const FIRST_ROUTES = /^(_layout|login|otp|\+not-found)-/;

/** A module's definition ends with its id and those of its imports: an array, or an object if some load later. */
const MODULE_END = /\},(\d+),(\[[\d,nul]*\]|\{"0":.*\})\);\s*$/m;

function modulesOf(script) {
  return script
    .split(/^(?=__d\()/m)
    .filter(code => code.startsWith('__d('))
    .map(code => {
      const [, id, imports] = MODULE_END.exec(code);
      const { paths = {}, ...ids } = JSON.parse(imports);
      return { id: Number(id), code, imports: Object.values(ids).filter(each => !paths?.[each]) };
    });
}

/** Runs in the page, and loads the deferred script before any other that is loaded later. */
function loadDeferredFirst(deferred) {
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set: loader => (load = loader),
    get: () => script => load(deferred).then(() => load(script)),
  });
}

/**
 * Expo puts everything that any two routes share into one script. Every page loads it before rendering, and it grows
 * with every feature. This keeps only what sign-in needs there; the rest loads with the first screen after sign-in. The
 * first routes move there, too: if they loaded later, React would leave their place empty for at least 300 ms.
 */
export function deferShared(exportFolder) {
  const place = file => path.join(exportFolder, SCRIPTS, file);
  const read = file => modulesOf(readFileSync(place(file), 'utf8'));
  const files = readdirSync(place('')).filter(file => file.endsWith('.js'));
  const commonFile = files.find(file => file.startsWith('__common-'));
  if (!commonFile) return;

  const entryFile = files.find(file => file.startsWith('entry-'));
  const routeFiles = files.filter(file => FIRST_ROUTES.test(file));
  const unneeded = new Map(read(commonFile).map(module => [module.id, module]));
  const needed = routeFiles.flatMap(read);
  const keepImports = ({ imports }) => {
    for (const module of imports.map(id => unneeded.get(id))) {
      if (!module || !unneeded.delete(module.id)) continue;
      needed.push(module);
      keepImports(module);
    }
  };
  [...read(entryFile), ...needed].forEach(keepImports);

  const deferredFile = commonFile.replace('__common', '__deferred');
  const codeOf = modules => modules.map(({ code }) => `${code.trimEnd()}\n`).join('');
  const loader = `(${loadDeferredFirst})('${SCRIPTS}/${deferredFile}');\n`;
  writeFileSync(place(deferredFile), codeOf([...unneeded.values()]));
  writeFileSync(place(commonFile), loader + codeOf(needed));
  routeFiles.forEach(file => rmSync(place(file)));
}
