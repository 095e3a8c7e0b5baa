const seenKeys = new Set<string>();

/** Warns the developer about a misuse, once for each key, and never in production. */
export function warnOnce(key: string, message: string): void {
  if (process.env.NODE_ENV === 'production' || seenKeys.has(key)) return;
  seenKeys.add(key);
  console.warn(`[qandor] ${message}`);
}

export function resetWarnOnceCache(): void {
  seenKeys.clear();
}
