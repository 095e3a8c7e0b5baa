import { NEXT_DEV_FIXTURE, registerDevFixture } from '@/core/server/devFixtures';

/** Answers one domain of the server's lookup lists, and leaves the others to their features. */
export function registerLookupDevFixture(domain: string, entries: { id: string; meaning: string }[]): void {
  registerDevFixture<{ domain: string }>('public', 'POST', 'listByDomain', body =>
    body.domain === domain ? entries : NEXT_DEV_FIXTURE,
  );
}
