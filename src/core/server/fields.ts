/** Reads a field by its exact name, or else in any letter case, since the platform's services differ in that. */
export function readField(value: unknown, name: string): unknown {
  const key = fieldName(value, name);
  return key === undefined ? undefined : (value as Record<string, unknown>)[key];
}

export function hasField(value: unknown, name: string): boolean {
  return fieldName(value, name) !== undefined;
}

export function isJsonObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}

function fieldName(value: unknown, name: string): string | undefined {
  if (!isJsonObject(value)) return undefined;
  if (Object.hasOwn(value, name)) return name;
  return Object.keys(value).find(key => key.toLowerCase() === name.toLowerCase());
}
