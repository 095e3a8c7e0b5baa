export type Outcome<T> = { succeeded: true; value: T } | { succeeded: false; failure: unknown };

/** Runs work that may fail at once or later, and tells how it went. */
export async function outcomeOf<T>(work: () => T | Promise<T>): Promise<Outcome<T>> {
  try {
    return { succeeded: true, value: await work() };
  } catch (failure) {
    return { succeeded: false, failure };
  }
}
