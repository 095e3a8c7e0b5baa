/*
 * Ends a request with status 422 and the given message.
 */
import { DevFixtureRefusal } from '@/core/server/devFixtures';

export function refuse(message: string): never {
  throw new DevFixtureRefusal(422, message);
}
