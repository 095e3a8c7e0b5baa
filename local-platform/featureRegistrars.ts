/*
 * Searches the features folder at every depth, imports the matching files one after another and
 * collects their register functions. The folder is resolved from the working directory, so the
 * process must start in the project's root.
 */
import { readdirSync } from 'node:fs';
import path from 'node:path';
import { pathToFileURL } from 'node:url';

import type { Registrar } from './devFixtureBook';

const FEATURES = path.join(process.cwd(), 'src', 'features');
const SHARED = 'sampleBusiness';

interface Found {
  registrars: Registrar[];
  /** The files that couldn't be loaded, each with the reason. The others still answer. */
  problems: string[];
}

/** Finds the functions named register…DevFixtures in the features' `devFixtures.ts` files. */
export async function findFeatureRegistrars(): Promise<Found> {
  // The shared feature comes first and the rest follow by name. This order matters later, because
  // fixtures with equally many wildcards are asked in the order of their registration.
  const files = readdirSync(FEATURES, { recursive: true, encoding: 'utf8' })
    .filter(file => path.basename(file) === 'devFixtures.ts')
    .sort(
      (one, other) =>
        Number(other.startsWith(SHARED)) - Number(one.startsWith(SHARED)) || (one < other ? -1 : 1),
    );

  const found: Found = { registrars: [], problems: [] };
  for (const file of files) {
    try {
      // A file URL is needed because `import` doesn't accept an absolute Windows path.
      const module: Record<string, unknown> = await import(pathToFileURL(path.join(FEATURES, file)).href);
      for (const [name, value] of Object.entries(module)) {
        if (/^register\w*DevFixtures$/.test(name) && typeof value === 'function') {
          found.registrars.push({ name: path.dirname(file), register: value as () => void });
        }
      }
    } catch (failure) {
      found.problems.push(`src/features/${file}: ${failure}`);
    }
  }
  return found;
}
