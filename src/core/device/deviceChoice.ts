import { useSyncExternalStore } from 'react';

import { preferences } from './preferences';

interface Notation<T> {
  /** Gets null when nothing is stored or the device can't be read. */
  read(text: string | null): T;
  /** Null removes the stored choice. */
  write(value: T): string | null;
}

interface DeviceChoice<T> {
  /** Keeps its reader up to date; the first reader starts the one read from the device. */
  useValue(): T;
  /** False while the device is still being read, and the value only the default. */
  useIsKnown(): boolean;
  /** Tells every reader at once, then writes to the device. */
  set(value: T): Promise<void>;
}

/** A display choice that several screens share and that outlives the app's run. */
export function createDeviceChoice<T>(key: string, { read, write }: Notation<T>): DeviceChoice<T> {
  let value = read(null);
  let isSettled = false;
  const readers = new Set<() => void>();

  function settle(next: T) {
    isSettled = true;
    value = next;
    readers.forEach(notify => notify());
  }

  let reading: Promise<void> | null = null;
  function subscribe(notify: () => void) {
    readers.add(notify);
    reading ??= preferences.get(key).then(text => {
      // What the user chose while the device was being read is the newer choice.
      if (!isSettled) settle(read(text));
    });
    return () => void readers.delete(notify);
  }

  const get = () => value;
  const isKnown = () => isSettled;
  return {
    useValue: () => useSyncExternalStore(subscribe, get, get),
    useIsKnown: () => useSyncExternalStore(subscribe, isKnown, isKnown),
    set(next) {
      settle(next);
      return preferences.set(key, write(next));
    },
  };
}
