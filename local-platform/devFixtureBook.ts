import { type DevFixture, recordDevFixtures } from '@/core/server/devFixtures';

import { pathPattern } from './pathPattern';

/** A function that registers fixtures, with the name under which the request log shows its answers. */
export interface Registrar {
  name: string;
  register: () => void;
}

export interface RecordedFixture extends DevFixture {
  registrar: string;
  /** Where the service lies, up to the path that the fixture names. */
  base: string;
  pattern: RegExp;
  wildcards: number;
}

/** Runs the registrars and keeps what they register; fixtures start with fresh state at each call. */
export function recordFixtures(registrars: Registrar[]): RecordedFixture[] {
  const recorded: RecordedFixture[] = [];
  for (const { name, register } of registrars) {
    recordDevFixtures(fixture => {
      const base = fixture.clientKey === 'root' ? '/api/' : `/api/${fixture.clientKey}/`;
      recorded.push({
        ...fixture,
        registrar: name,
        base,
        pattern: pathPattern(base + fixture.pathPattern.replace(/^\/+/, '')),
        wildcards: fixture.pathPattern.split('*').length - 1,
      });
    });
    register();
  }
  recordDevFixtures(null);
  return recorded.sort((one, other) => one.wildcards - other.wildcards);
}

/** The fixtures that fit a call, the most exact first. A pattern may cover the query too. */
export function fittingFixtures(
  recorded: RecordedFixture[],
  method: string,
  path: string,
  params: URLSearchParams,
): RecordedFixture[] {
  return recorded.filter(
    fixture =>
      fixture.method === method && (fixture.pattern.test(path) || fixture.pattern.test(`${path}?${params}`)),
  );
}
