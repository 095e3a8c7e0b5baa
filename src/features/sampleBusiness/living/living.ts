let day = 0;

/** Resets the local platform: all `living` state starts again from its seeds. */
export function startAfresh(): void {
  day += 1;
}

/** State that features share and change. It is created at its first use, and again after each reset. */
export function living<State>(start: () => State): () => State {
  let made: { day: number; state: State } | undefined;
  return () => {
    if (made?.day !== day) made = { day, state: start() };
    return made.state;
  };
}

/** An event of one feature, to which others react. Call `listen` in a registrar: a reset removes the listeners. */
export function happening<Event>() {
  const listeners = living<((event: Event) => void)[]>(() => []);
  return {
    listen: (listener: (event: Event) => void) => void listeners().push(listener),
    tell: (event: Event) => listeners().forEach(listener => listener(event)),
  };
}

const counter = living(() => ({ last: 500_000 }));

/** A number for `sampleId` that no other record has. */
export function freshNumber(): number {
  return ++counter().last;
}
