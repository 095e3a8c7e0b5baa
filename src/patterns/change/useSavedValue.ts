import { type QueryKey, useQueryClient } from '@tanstack/react-query';
import { useEffect, useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

import { showToast } from '@/design';

import { keptByKey } from './Kept';
import { SavedValue, shownValue, type ValueRecipe, type ValueWatcher } from './SavedValue';
import { useIsInFront } from './useIsInFront';
import { useLatest } from './useLatest';

export interface ValueEditor<Value> {
  /** The user's value until the server has answered; after a refusal, the last accepted one. */
  value: Value;
  /** The new value shows at once, and is sent after the pause. */
  change: (value: Value) => void;
  /** For a value that is still being typed. It has no pause: only `flush`, a step or leaving the screen sends it. */
  hold: (value: Value) => void;
  /** Sends at once. False if the server didn't accept the value. */
  flush: () => Promise<boolean>;
  /** Drops a value that hasn't been sent yet. */
  discard: () => void;
  isSaving: boolean;
}

const values = keptByKey((queryClient, key) => new SavedValue<unknown>(queryClient, key));

function toastFailure(message: string): void {
  showToast(message, 'danger');
}

/**
 * For a value that the user sets again and again, such as a line's quantity. Quick changes make one request, requests
 * are sent one after the other, and a waiting value is sent when the component unmounts.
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
 * For a step that needs the values as they show, such as sending a basket. The returned function sends all values whose
 * keys begin with one of the scopes, and waits for them. It returns false if one failed; the user has been told why.
 */
export function useSettleValues(...scopes: QueryKey[]): () => Promise<boolean> {
  const queryClient = useQueryClient();
  return async () => {
    const inScope = values.within(queryClient, scopes);
    return (await Promise.all(inScope.map(value => value.settle()))).every(Boolean);
  };
}

/** For a screen that is left. Like `useSettleValues`, but a value in doubt isn't sent again. */
export function useAwaitValues(...scopes: QueryKey[]): () => Promise<unknown> {
  const queryClient = useQueryClient();
  return () => Promise.all(values.within(queryClient, scopes).map(value => value.flush()));
}
