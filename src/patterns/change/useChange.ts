import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo, useSyncExternalStore } from 'react';

import { type ChangeRecipe, GuardedChange, type Opening, type Outcome } from './GuardedChange';
import { keptByKey } from './Kept';
import { useIsInFront } from './useIsInFront';
import { useLatest } from './useLatest';

/** What the component that shows a change adds to it. A feature's `use…` accessor passes these on. */
export interface ChangeHandlers<Input, Result = void> {
  /**
   * Closes the sheet, moves on. Called after the re-read, and only while the component is in front: use the hook in one
   * that the re-read doesn't take away.
   */
  onDone?: (result: Result, input: Input) => void;
  /** "toast" where there is no place for `message`. */
  failureAs?: 'message' | 'toast';
  /** For a sheet that stays mounted outside a `SheetSlot`: its `visible`. */
  isShown?: boolean;
}

/** What a component knows of the changes that it has sent itself. */
export interface Change<Input, Result = void> {
  /** Never rejects, and the user is told how it ended whether or not anybody waits for it. */
  run: (input: Input) => Promise<Outcome<Result>>;
  /** From the press until what became stale has been read again. */
  isBusy: boolean;
  /** The server hasn't answered yet. */
  isSending: boolean;
  /** Of the try under way, or of the one that failed. */
  input: Input | undefined;
  error: unknown;
  /** Why the last try failed; else empty. */
  message: string;
  forgetFailure: () => void;
}

/** What a sheet shows of the change that it starts. */
export type Progress = Pick<Change<unknown>, 'isBusy' | 'isSending' | 'message'>;

const NOTHING_SENT = { phase: 'idle', input: undefined, error: undefined, message: '' } as const;

const changes = keptByKey(
  (queryClient, key) => new GuardedChange<unknown, unknown, unknown>(queryClient, key),
);

/**
 * The way of every write. It joins a double tap, reads again what became stale, looks before it repeats a try whose
 * answer got lost, and outlives its screen: whoever leaves can't start it a second time, and still learns how it ended.
 */
export function useChange<Input = void, Result = void, Before = undefined>(
  recipe: ChangeRecipe<Input, Result, Before>,
  { onDone, failureAs = 'message', isShown = true }: ChangeHandlers<Input, NoInfer<Result>> = {},
): Change<Input, Result> {
  const change = changes.get(useQueryClient(), recipe.key) as GuardedChange<Input, Result, Before>;
  const state = useSyncExternalStore(change.subscribe, change.getState, change.getState);
  const latest = useLatest({ isInFront: useIsInFront(), showsFailure: failureAs === 'message', onDone });

  const opening = useMemo<Opening<Input, Result>>(
    () => ({
      isInFront: () => isShown && latest.current.isInFront(),
      showsFailure: () => latest.current.showsFailure,
      onDone: (result, input) => latest.current.onDone?.(result, input),
    }),
    [isShown, latest],
  );
  useEffect(() => change.open(opening), [change, opening]);

  const { phase, input, error, message } = state.senders.includes(opening) ? state : NOTHING_SENT;
  return {
    run: next => change.run(recipe, next, opening),
    isBusy: phase !== 'idle',
    isSending: phase === 'sending',
    input,
    error,
    message,
    forgetFailure: change.forgetFailure,
  };
}

/**
 * For a step that builds on other changes. Gives the function that waits for all whose keys begin with one of the scopes,
 * and answers false when one of them failed. The step's own key has to lie outside them.
 */
export function useAwaitChanges(...scopes: QueryKey[]): () => Promise<boolean> {
  const queryClient = useQueryClient();
  return async () => {
    const inScope = changes.within(queryClient, scopes);
    return (await Promise.all(inScope.map(change => change.hasEndedWell()))).every(Boolean);
  };
}
