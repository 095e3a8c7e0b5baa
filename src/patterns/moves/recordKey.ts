/**
 * The `key` of a screen that shows one record. A link to another record reuses the screen in front: without a key, an
 * open sheet would change to that record. Layouts have the id in their parameters, too, but get no key.
 */
export function recordKey({ name, params }: { name: string; params?: object }): string | undefined {
  return name.includes('[id]') ? (params as { id?: string }).id : undefined;
}
