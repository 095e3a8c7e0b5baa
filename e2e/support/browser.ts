import packedChromium from '@sparticuz/chromium';
import { existsSync, mkdirSync, renameSync, rmSync } from 'node:fs';
import path from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const CACHE = path.resolve('.cache');
const UNPACKED = path.join(CACHE, 'chromium');

/** Starts the Chromium that comes in an npm package; the page's calls to `apiHost` go to the given port instead. */
export async function launchBrowser(apiHost: string, platformPort: number): Promise<Browser> {
  return chromium.launch({
    executablePath: await unpackBrowser(),
    // Chromium refuses to run as root inside its sandbox.
    chromiumSandbox: process.getuid?.() !== 0,
    args: [`--host-resolver-rules=MAP ${apiHost} 127.0.0.1:${platformPort}`, '--font-render-hinting=none'],
  });
}

/** Unpacks beside the place and moves there in one step, so that test files may do it at the same time. */
export async function unpackBrowser(): Promise<string> {
  const executable = path.join(UNPACKED, 'chromium');
  if (existsSync(executable)) return executable;
  const workplace = `${UNPACKED}-${process.pid}`;
  mkdirSync(workplace, { recursive: true });
  const usualPlace = process.env.TMPDIR;
  process.env.TMPDIR = workplace;
  await packedChromium.executablePath();
  if (usualPlace === undefined) delete process.env.TMPDIR;
  else process.env.TMPDIR = usualPlace;
  try {
    renameSync(workplace, UNPACKED);
  } catch {
    rmSync(workplace, { recursive: true });
  }
  return executable;
}
