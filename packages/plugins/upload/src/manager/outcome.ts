export type Outcome<T> = { succeeded: true; value: T } | { succeeded: false; failure: unknown };

/** Runs a function, and returns its result or its failure. It never rejects. */
export async function outcomeOf<T>(work: () => T | Promise<T>): Promise<Outcome<T>> {
  try {
    return { succeeded: true, value: await work() };
  } catch (failure) {
    return { succeeded: false, failure };
  }
}
