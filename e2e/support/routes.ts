import { readdirSync } from 'node:fs';
import path from 'node:path';

import addresses from '../addresses.json';

export interface Route {
  /** As the router names it: "(app)/products/[id]". */
  name: string;
  /** As an address has it: "/products/[id]". */
  path: string;
  /** One of the sign-in screens, which only somebody who is signed out gets to see. */
  isSignIn: boolean;
}

const FOLDER = 'src/app';
const ADDRESSES: Record<string, string | undefined> = addresses;

/** Every screen of the route tree, so that a check of all screens covers those to come by itself. */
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

/** Where the route shows something of the fresh sample business. */
export function addressOf(route: Route): string {
  const address = ADDRESSES[route.path] ?? route.path;
  if (address.includes('[')) throw new Error(`Name an address for "${route.path}" in e2e/addresses.json`);
  return address;
}
