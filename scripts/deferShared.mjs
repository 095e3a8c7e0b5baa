import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const SCRIPTS = '/_expo/static/js/web';

/** What is loaded before anybody has signed in. The router asks for every layout at the start. */
const FIRST_SCRIPTS = /^(entry|_layout|login|otp|\+not-found)-/;

/** A module's definition ends with its id and those of its imports: a list, or a record where some are loaded later. */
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

/** Runs in the page: every script but the first ones waits for the deferred one. */
function loadDeferredFirst(deferred, firstScripts) {
  let load;
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    set: loader => (load = loader),
    get: () => script =>
      firstScripts.includes(script) ? load(script) : load(deferred).then(() => load(script)),
  });
}

/**
 * Expo puts all that any two routes share into one script, which every page loads before it draws, and which grows with
 * every feature. This leaves there what sign-in needs; the rest comes with the first screen behind it.
 */
export function deferShared(exportFolder) {
  const place = file => path.join(exportFolder, SCRIPTS, file);
  const read = file => modulesOf(readFileSync(place(file), 'utf8'));
  const files = readdirSync(place('')).filter(file => file.endsWith('.js'));
  const commonFile = files.find(file => file.startsWith('__common-'));
  if (!commonFile) return;

  const firstFiles = files.filter(file => FIRST_SCRIPTS.test(file));
  const unneeded = new Map(read(commonFile).map(module => [module.id, module]));
  const needed = [];
  const keepImports = ({ imports }) => {
    for (const module of imports.map(id => unneeded.get(id))) {
      if (!module || !unneeded.delete(module.id)) continue;
      needed.push(module);
      keepImports(module);
    }
  };
  firstFiles.flatMap(read).forEach(keepImports);

  const deferredFile = commonFile.replace('__common', '__deferred');
  const address = file => `${SCRIPTS}/${file}`;
  const codeOf = modules => modules.map(({ code }) => `${code.trimEnd()}\n`).join('');
  const loader = `(${loadDeferredFirst})(...${JSON.stringify([address(deferredFile), firstFiles.map(address)])});\n`;
  writeFileSync(place(deferredFile), codeOf([...unneeded.values()]));
  writeFileSync(place(commonFile), loader + codeOf(needed));
}
