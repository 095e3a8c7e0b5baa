import { registerDevFixture } from '@/core/devFixtures';

export function registerAssistantDevFixtures(): void {
  registerDevFixture('chat', 'GET', 'capabilities', () => ({ tools: [] }));
}
