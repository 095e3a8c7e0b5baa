/**
 * The `key` of a screen that shows one record. A link that arrives meanwhile reuses the screen in front: unkeyed, an open
 * sheet would turn to the other record. The frames around it have the id among their parameters too, and stay.
 */
export function recordKey({ name, params }: { name: string; params?: object }): string | undefined {
  return name.includes('[id]') ? (params as { id?: string }).id : undefined;
}
