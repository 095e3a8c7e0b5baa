import { type DevFixture, recordDevFixtures } from '@/core/server/devFixtures';

import { pathPattern } from './pathPattern';

/** A function that registers fixtures, and the name that the request log shows for their answers. */
export interface Registrar {
  name: string;
  register: () => void;
}

export interface RecordedFixture extends DevFixture {
  registrar: string;
  /** The part of the path before the fixture's own: "/api/sal/". */
  base: string;
  pattern: RegExp;
  wildcards: number;
}

/** Runs the registrars and returns their fixtures. Each run starts with new sample data. */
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

/** The fixtures that match a call, those with the fewest wildcards first. A pattern may include the query, too. */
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
