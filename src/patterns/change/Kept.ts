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

/** Something on its way to the server, which screens watch and which outlives them. */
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

  /** What an earlier user began is none of the next one's business. */
  get isOfThisSession(): boolean {
    return this.generation === sessionGeneration.get();
  }

  protected update(changes: Partial<State>): void {
    this.state = { ...this.state, ...changes };
    this.listeners.forEach(listener => listener());
  }

  /** Without a connection nothing leaves the phone: that is a refusal, and no lost answer. */
  protected async sent<Result>(send: () => Promise<Result>): Promise<Result> {
    const wasOffline = !onlineManager.isOnline();
    try {
      return await send();
    } catch (error) {
      throw wasOffline && error instanceof ApiError && error.kind === 'network' ? new Unsent(error) : error;
    }
  }

  /**
   * Waits until the shown ones of these reads have been read again. The others are dropped: drawn once more, they would
   * pass for what the server holds now.
   */
  protected async readAgain(keys: readonly QueryKey[]): Promise<void> {
    const isFirst = ({ state }: Query) => state.data === undefined;
    const readings = keys.map(queryKey => {
      // The cache lets a first read go on, although it set out before the change.
      void this.queryClient.cancelQueries(
        { queryKey, type: 'active', predicate: isFirst },
        { silent: true, revert: false },
      );
      this.queryClient.removeQueries({ queryKey, type: 'inactive' });
      return this.queryClient.invalidateQueries({ queryKey });
    });
    await Promise.all(readings);
  }

  /** Whether these reads are shown, and with answers that came after the given time. */
  protected wereReadSince(keys: readonly QueryKey[], time: number): boolean {
    return this.areShown(keys, ({ dataUpdatedAt }) => dataUpdatedAt > time);
  }

  /** Whether these reads are shown, and no change or failure has made them stale. */
  protected areCurrent(keys: readonly QueryKey[]): boolean {
    return this.areShown(keys, ({ isInvalidated }) => !isInvalidated);
  }

  private areShown(keys: readonly QueryKey[], isAsNeeded: (state: QueryState) => boolean): boolean {
    const cache = this.queryClient.getQueryCache();
    const shown = keys.flatMap(queryKey => cache.findAll({ queryKey, type: 'active' }));
    return shown.length > 0 && shown.every(({ state }) => isAsNeeded(state));
  }
}

/** Gives the same thing for the same key, as long as the cache and the session last. */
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
    /** Those whose keys begin with one of the scopes. */
    within: (queryClient: QueryClient, scopes: readonly QueryKey[]) =>
      [...shelfOf(queryClient).values()].filter(
        thing => thing.isOfThisSession && scopes.some(scope => partialMatchKey(thing.key, scope)),
      ),
  };
}
