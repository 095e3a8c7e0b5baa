import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useMemo, useSyncExternalStore } from 'react';

import { type ChangeRecipe, GuardedChange, type Opening, type Outcome } from './GuardedChange';
import { keptByKey } from './Kept';
import { useIsInFront } from './useIsInFront';
import { useLatest } from './useLatest';

/** Options of the component that shows a change. A feature's `use…` hook passes them on. */
export interface ChangeHandlers<Input, Result = void> {
  /**
   * Closes the sheet, or opens the next screen. It is called after the reads have been renewed, and only if the
   * component is in front: use the hook in a component that stays mounted through the renewal.
   */
  onDone?: (result: Result, input: Input) => void;
  /** "toast" if the component has no place for `message`. */
  failureAs?: 'message' | 'toast';
  /** `visible` of a sheet that stays mounted outside a `SheetSlot`. */
  isShown?: boolean;
}

/** The state of the changes that this component has sent. */
export interface Change<Input, Result = void> {
  /** Never rejects. The user is told the outcome even if nobody awaits it. */
  run: (input: Input) => Promise<Outcome<Result>>;
  /** From the press until the stale reads have been renewed. */
  isBusy: boolean;
  /** From the press until the server has answered. */
  isSending: boolean;
  /** The input of the try that is under way, or that failed last. */
  input: Input | undefined;
  error: unknown;
  /** Why the last try failed; empty if it didn't. */
  message: string;
  forgetFailure: () => void;
}

/** The part of a change that a sheet shows. */
export type Progress = Pick<Change<unknown>, 'isBusy' | 'isSending' | 'message'>;

const NOTHING_SENT = { phase: 'idle', input: undefined, error: undefined, message: '' } as const;

const changes = keptByKey(
  (queryClient, key) => new GuardedChange<unknown, unknown, unknown>(queryClient, key),
);

/**
 * Every write goes through this hook. It sends a double tap once, renews the stale reads, and checks whether a lost try
 * has arrived before sending it again. A change outlives its screen: the user can't start it twice, and is told its
 * outcome.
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
 * For a step that builds on other changes. The returned function waits for all changes whose keys begin with one of the
 * scopes, and returns false if one failed. The step's own key must not begin with one of them.
 */
export function useAwaitChanges(...scopes: QueryKey[]): () => Promise<boolean> {
  const queryClient = useQueryClient();
  return async () => {
    const inScope = changes.within(queryClient, scopes);
    return (await Promise.all(inScope.map(change => change.hasEndedWell()))).every(Boolean);
  };
}
