import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { showToast } from '@/design';

import { keptByKey } from './Kept';
import { SavedValue, shownValue, type ValueRecipe, type ValueWatcher } from './SavedValue';
import { useIsInFront } from './useIsInFront';
import { useLatest } from './useLatest';

export interface ValueEditor<Value> {
  /** The user's, until the server has answered; after a refusal, the last accepted one. */
  value: Value;
  /** Shows at once, and is sent after the pause. */
  change: (value: Value) => void;
  /** For a value that is still being typed: no pause sends it, only `flush`, settling or leaving the screen. */
  hold: (value: Value) => void;
  /** Sends now; false when the server didn't take it. */
  flush: () => Promise<boolean>;
  /** Drops a change that still waits for its pause. */
  discard: () => void;
  isSaving: boolean;
}

const values = keptByKey((queryClient, key) => new SavedValue<unknown>(queryClient, key));

function toastFailure(message: string): void {
  showToast(message, 'danger');
}

/**
 * A plain value that is set again and again, such as a line's quantity. Quick changes make one request, requests go one
 * after another, and what waits for its pause is sent at once when the component or the app is left.
 */
export function useSavedValue<Value extends string | number | boolean | null>(
  recipe: ValueRecipe<Value>,
  onFailure: ValueWatcher['onFailure'] = toastFailure,
): ValueEditor<Value> {
  const kept = values.get(useQueryClient(), recipe.key) as SavedValue<Value>;
  const state = useSyncExternalStore(kept.subscribe, kept.getState, kept.getState);
  const latest = useLatest({ isInFront: useIsInFront(), onFailure });

  useEffect(() => kept.follow(recipe));

  useEffect(() => {
    const unwatch = kept.watch({
      isInFront: () => latest.current.isInFront(),
      onFailure: (message, error) => latest.current.onFailure(message, error),
    });
    const appState = AppState.addEventListener('change', kept.endItsPause);
    return () => {
      appState.remove();
      unwatch();
      void kept.flush();
    };
  }, [kept, latest]);

  const { change, hold, flush, discard } = kept;
  return { value: shownValue(state, recipe.saved), change, hold, flush, discard, isSaving: state.isSaving };
}

/**
 * For what needs the values as they show, such as sending a basket. Gives the function that sends and waits for all whose
 * keys begin with one of the scopes; it answers false when one of them didn't arrive, and the user has been told why.
 */
export function useSettleValues(...scopes: QueryKey[]): () => Promise<boolean> {
  const queryClient = useQueryClient();
  return async () => {
    const inScope = values.within(queryClient, scopes);
    return (await Promise.all(inScope.map(value => value.settle()))).every(Boolean);
  };
}

/** For who is leaving. Gives the function that waits for the values on their way; what is in doubt isn't sent again. */
export function useAwaitValues(...scopes: QueryKey[]): () => Promise<unknown> {
  const queryClient = useQueryClient();
  return () => Promise.all(values.within(queryClient, scopes).map(value => value.flush()));
}
