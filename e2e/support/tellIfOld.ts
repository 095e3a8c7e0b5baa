import { execFileSync } from 'node:child_process';

const SOURCES = ['src', 'packages', 'assets', 'app.config.ts', 'package-lock.json'];

/** Flows run against an export. If it is older than the sources, their results say nothing about the current code. */
export function tellIfOld(exported: string, exportAgain: string): void {
  const newer = ['-type', 'f', '-newer', exported, '-not', '-name', '*.test.*', '-print', '-quit'];
  const [changed] = execFileSync('find', [...SOURCES, ...newer], { encoding: 'utf8' }).split('\n');
  if (changed) console.log(`OLD EXPORT: ${changed} has changed since. To see that, first run ${exportAgain}`);
}
