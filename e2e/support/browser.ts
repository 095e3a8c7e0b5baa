import { execFileSync } from 'node:child_process';
import { existsSync, mkdirSync, mkdtempSync, renameSync, rmSync } from 'node:fs';
import path from 'node:path';
import { type Browser, chromium } from 'playwright-core';

const CACHE = path.resolve('.cache');
const UNPACKED = path.join(CACHE, 'chromium');
const UNPACK = 'import("@sparticuz/chromium").then(({ default: packed }) => packed.executablePath())';

/** Starts the Chromium from an npm package. The page's requests to `apiHost` go to the given port instead. */
export async function launchBrowser(apiHost: string, platformPort: number): Promise<Browser> {
  return chromium.launch({
    executablePath: unpackBrowser(),
    // Chromium refuses to run as root inside its sandbox.
    chromiumSandbox: process.getuid?.() !== 0,
    args: [`--host-resolver-rules=MAP ${apiHost} 127.0.0.1:${platformPort}`, '--font-render-hinting=none'],
    // Chromium needs some system libraries and a font, which some machines lack.
    env: {
      ...process.env,
      LD_LIBRARY_PATH: path.join(UNPACKED, 'al2023', 'lib'),
      FONTCONFIG_FILE: path.resolve('e2e', 'support', 'fonts.conf'),
    },
  });
}

/** Unpacks into a temporary folder and then renames it, so that test files can do this at the same time. */
export function unpackBrowser(): string {
  const executable = path.join(UNPACKED, 'chromium');
  if (existsSync(executable)) return executable;
  mkdirSync(CACHE, { recursive: true });
  const workplace = mkdtempSync(`${UNPACKED}-`);
  execFileSync(process.execPath, ['--eval', UNPACK], {
    // The package unpacks into TMPDIR, and unpacks the system libraries only if it finds this runtime.
    env: { ...process.env, TMPDIR: workplace, AWS_EXECUTION_ENV: 'nodejs20.x' },
    stdio: 'inherit',
  });
  try {
    renameSync(workplace, UNPACKED);
  } catch {
    rmSync(workplace, { recursive: true });
  }
  return executable;
}
