import { useSyncExternalStore } from 'react';

import { preferences } from './preferences';

interface Notation<T> {
  /** `text` is null if nothing is stored, or if the device can't be read. */
  read(text: string | null): T;
  /** Null removes the stored choice. */
  write(value: T): string | null;
}

interface DeviceChoice<T> {
  /** The current choice. The first component that uses it starts reading it from the device. */
  useValue(): T;
  /** False until the choice has been read from the device. Until then, the value is only the default. */
  useIsKnown(): boolean;
  /** Updates all components at once, then writes to the device. */
  set(value: T): Promise<void>;
}

/** A display choice that several screens share, and that stays when the app is closed. */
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
      // A choice that the user made during the read is newer than the stored one.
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
