import { NEXT_DEV_FIXTURE, registerDevFixture } from '@/core/server/devFixtures';

/** Answers one server lookup domain; the domains of other features stay theirs. */
export function registerLookupDevFixture(domain: string, entries: { id: string; meaning: string }[]): void {
  registerDevFixture<{ domain: string }>('public', 'POST', 'listByDomain', body =>
    body.domain === domain ? entries : NEXT_DEV_FIXTURE,
  );
}
