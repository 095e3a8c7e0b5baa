import { readdirSync } from 'node:fs';
import path from 'node:path';

import addresses from '../addresses.json';

export interface Route {
  /** The router's name: "(app)/products/[id]". */
  name: string;
  /** The path in addresses: "/products/[id]". */
  path: string;
  /** Whether it is a sign-in screen, which opens only while nobody is signed in. */
  isSignIn: boolean;
}

const FOLDER = 'src/app';
const ADDRESSES: Record<string, string | undefined> = addresses;

/** Finds all screens in the route tree, so that checks of all screens include new ones, too. */
export function findRoutes(): Route[] {
  return readdirSync(FOLDER, { recursive: true, encoding: 'utf8' })
    .filter(file => file.endsWith('.tsx') && !['_layout', '+native-intent'].includes(path.parse(file).name))
    .map(file => file.replace(/\.tsx$/, '').replace(/(^|\/)index$/, ''))
    .map(name => ({
      name,
      path: `/${name.replace(/\([^)]*\)\/?/g, '')}`,
      isSignIn: name.startsWith('(auth)'),
    }))
    .sort((one, other) => (one.path < other.path ? -1 : 1));
}

/** An address at which the route shows sample data. */
export function addressOf(route: Route): string {
  const address = ADDRESSES[route.path] ?? route.path;
  if (address.includes('[')) throw new Error(`Name an address for "${route.path}" in e2e/addresses.json`);
  return address;
}
