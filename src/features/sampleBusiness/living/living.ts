let day = 0;

/** The local platform's reset: everything that lives begins again from its seeds. */
export function startAfresh(): void {
  day += 1;
}

/** State that the features change and share. It is made when it is first asked for, and anew after each reset. */
export function living<State>(start: () => State): () => State {
  let made: { day: number; state: State } | undefined;
  return () => {
    if (made?.day !== day) made = { day, state: start() };
    return made.state;
  };
}

/** Something that one feature does and others answer. Listen inside a registrar: a reset forgets the listeners. */
export function happening<Event>() {
  const listeners = living<((event: Event) => void)[]>(() => []);
  return {
    listen: (listener: (event: Event) => void) => void listeners().push(listener),
    tell: (event: Event) => listeners().forEach(listener => listener(event)),
  };
}

const counter = living(() => ({ last: 500_000 }));

/** For `sampleId`: a number that no seed and no earlier record has. */
export function freshNumber(): number {
  return ++counter().last;
}
