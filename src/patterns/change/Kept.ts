import {
  hashKey,
  onlineManager,
  partialMatchKey,
  type Query,
  type QueryClient,
  type QueryKey,
  type QueryState,
} from '@tanstack/react-query';

import { ApiError } from '@/core/server/apiError';
import { sessionGeneration } from '@/core/session/sessionStore';

import { Unsent } from './beforeSending';

/** A change or a value on its way to the server. Components watch it, and it outlives them. */
export abstract class Kept<State> {
  private readonly listeners = new Set<() => void>();
  private readonly generation = sessionGeneration.get();

  constructor(
    protected readonly queryClient: QueryClient,
    readonly key: QueryKey,
    protected state: State,
  ) {}

  readonly getState = () => this.state;

  readonly subscribe = (listener: () => void) => {
    this.listeners.add(listener);
    return () => void this.listeners.delete(listener);
  };

  /** False once another user has signed in. */
  get isOfThisSession(): boolean {
    return this.generation === sessionGeneration.get();
  }

  protected update(changes: Partial<State>): void {
    this.state = { ...this.state, ...changes };
    this.listeners.forEach(listener => listener());
  }

  /** Without a connection nothing leaves the phone, so the answer can't be lost: the change has failed. */
  protected async sent<Result>(send: () => Promise<Result>): Promise<Result> {
    const wasOffline = !onlineManager.isOnline();
    try {
      return await send();
    } catch (error) {
      throw wasOffline && error instanceof ApiError && error.kind === 'network' ? new Unsent(error) : error;
    }
  }

  /**
   * Renews the reads that are on screen, and waits for them. The others are removed from the cache: the next screen
   * would show their old data as if it were current.
   */
  protected async readAgain(keys: readonly QueryKey[]): Promise<void> {
    const isFirst = ({ state }: Query) => state.data === undefined;
    const readings = keys.map(queryKey => {
      // `invalidateQueries` doesn't restart a read without data, which may have been sent before the change.
      void this.queryClient.cancelQueries(
        { queryKey, type: 'active', predicate: isFirst },
        { silent: true, revert: false },
      );
      this.queryClient.removeQueries({ queryKey, type: 'inactive' });
      return this.queryClient.invalidateQueries({ queryKey });
    });
    await Promise.all(readings);
  }

  /** Whether these reads are on screen, and all their answers came after the given time. */
  protected wereReadSince(keys: readonly QueryKey[], time: number): boolean {
    return this.areShown(keys, ({ dataUpdatedAt }) => dataUpdatedAt > time);
  }

  /** Whether these reads are on screen, and their last renewal has succeeded. */
  protected areCurrent(keys: readonly QueryKey[]): boolean {
    return this.areShown(keys, ({ isInvalidated }) => !isInvalidated);
  }

  private areShown(keys: readonly QueryKey[], isAsNeeded: (state: QueryState) => boolean): boolean {
    const cache = this.queryClient.getQueryCache();
    const shown = keys.flatMap(queryKey => cache.findAll({ queryKey, type: 'active' }));
    return shown.length > 0 && shown.every(({ state }) => isAsNeeded(state));
  }
}

/** Returns the same object for the same key, as long as the cache and the session last. */
export function keptByKey<Thing extends Kept<unknown>>(
  make: (queryClient: QueryClient, key: QueryKey) => Thing,
) {
  const shelves = new WeakMap<QueryClient, Map<string, Thing>>();

  function shelfOf(queryClient: QueryClient): Map<string, Thing> {
    if (!shelves.has(queryClient)) shelves.set(queryClient, new Map());
    return shelves.get(queryClient)!;
  }

  return {
    get(queryClient: QueryClient, key: QueryKey): Thing {
      const shelf = shelfOf(queryClient);
      const name = hashKey(key);
      if (!shelf.get(name)?.isOfThisSession) shelf.set(name, make(queryClient, key));
      return shelf.get(name)!;
    },
    /** All whose keys begin with one of the scopes. */
    within: (queryClient: QueryClient, scopes: readonly QueryKey[]) =>
      [...shelfOf(queryClient).values()].filter(
        thing => thing.isOfThisSession && scopes.some(scope => partialMatchKey(thing.key, scope)),
      ),
  };
}
