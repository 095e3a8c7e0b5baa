import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { errorText, isUncertain } from '@/core/server/apiError';
import { type Correction, correctRecords } from '@/core/server/cachedRecords';
import { makeStale } from '@/core/server/queryClient';
import { showToast } from '@/design';

import { failureAfterLeaving } from './GuardedChange';
import { Kept } from './Kept';

export interface ValueRecipe<Value> {
  /** Names the value, the whole before the part: `['basket', id, 'qty', lineId]`. */
  key: QueryKey;
  /** The action as a noun, «تغییر تعداد …». A user who has left the screen reads it in the message about a failure. */
  title: string;
  /** The value in the cache. */
  saved: Value;
  /** The read that `saved` comes from. */
  source: QueryKey;
  /** All reads that may show the value, if there are more than the source. */
  shownIn?: QueryKey;
  /** Sends the value. Returns the accepted one if the server may have changed it. */
  save: (value: Value) => Promise<Value | void>;
  /** How the value alters its record in those reads. It shows at once, even if they can't be renewed. */
  corrects: (value: Value) => Correction;
  /** The reads to renew after a success, instead of the source. */
  stale?: readonly QueryKey[];
  /** How long after the last change the value is sent. */
  delayMs?: number;
  /** Shown if the error has no message of its own. */
  failureText?: string;
}

export interface ValueWatcher {
  isInFront: () => boolean;
  onFailure: (message: string, error: unknown) => void;
}

interface ValueState<Value> {
  /** Set by the user, and not accepted by the server yet. */
  wanted?: { value: Value };
  /** Sent, but its answer got lost, and the source couldn't be read since. */
  inDoubt?: { value: Value; since: number };
  isSaving: boolean;
}

const DEFAULT_PAUSE_MS = 600;

export function shownValue<Value>({ wanted, inDoubt }: ValueState<Value>, saved: Value): Value {
  return (wanted ?? inDoubt ?? { value: saved }).value;
}

/**
 * | state     | what shows | what sends it                                      |
 * |-----------|------------|----------------------------------------------------|
 * | at rest   | the cache  | nothing                                            |
 * | typed     | the value  | leaving the field or the screen, and the next step |
 * | paused    | the value  | the same, the end of the pause, leaving the app    |
 * | under way | the value  | nothing                                            |
 * | in doubt  | the value  | the next step                                      |
 *
 * A step is a change that needs the values as they show, such as sending a basket; it settles them first. A value is in
 * doubt if its answer got lost and the source couldn't be read after that.
 */
export class SavedValue<Value> extends Kept<ValueState<Value>> {
  /** From the latest render. */
  private recipe!: ValueRecipe<Value>;
  private readonly watchers = new Set<ValueWatcher>();
  private timer?: ReturnType<typeof setTimeout>;
  /** The wanted value waits for the end of its pause, or of the typing. */
  private isWaiting = false;
  private underWay?: Promise<boolean>;

  constructor(queryClient: QueryClient, key: QueryKey) {
    super(queryClient, key, { isSaving: false });
  }

  follow(recipe: ValueRecipe<Value>): void {
    this.recipe = recipe;
  }

  watch(watcher: ValueWatcher): () => void {
    this.endSeenDoubt();
    this.watchers.add(watcher);
    return () => void this.watchers.delete(watcher);
  }

  readonly change = (value: Value): void => {
    this.hold(value);
    this.timer = setTimeout(() => void this.flush(), this.recipe.delayMs ?? DEFAULT_PAUSE_MS);
  };

  readonly hold = (value: Value): void => {
    this.stopTimer();
    this.isWaiting = true;
    this.update({ wanted: { value } });
  };

  readonly discard = (): void => {
    if (!this.isWaiting) return;
    this.endPause();
    this.update({ wanted: undefined });
  };

  /** Sends a paused value at once. A typed one isn't finished yet. */
  readonly endItsPause = (): void => {
    if (this.timer) void this.flush();
  };

  /** Sends a waiting value, after the one under way. False if the server didn't accept it. */
  readonly flush = (): Promise<boolean> => {
    this.endPause();
    if (!this.state.wanted) return this.underWay ?? Promise.resolve(true);
    return (this.underWay ??= this.saveInTurn().finally(() => (this.underWay = undefined)));
  };

  /** Like `flush`, but also sends a value in doubt again. */
  settle(): Promise<boolean> {
    this.endSeenDoubt();
    const { wanted, inDoubt } = this.state;
    if (inDoubt && !wanted) this.update({ wanted: inDoubt });
    return this.flush();
  }

  /** If the field is gone and the reads have been renewed, the cache shows how the lost try ended. */
  private endSeenDoubt(): void {
    const { source, stale = [] } = this.recipe;
    const { inDoubt } = this.state;
    if (inDoubt && this.watchers.size === 0 && this.wereReadSince([source, ...stale], inDoubt.since))
      this.update({ inDoubt: undefined });
  }

  private endPause(): void {
    this.stopTimer();
    this.isWaiting = false;
  }

  private stopTimer(): void {
    clearTimeout(this.timer);
    this.timer = undefined;
  }

  /** Sends one value after the other, so that the last one wins. */
  private async saveInTurn(): Promise<boolean> {
    let isSaved = true;
    this.update({ isSaving: true });
    for (let next = this.state.wanted; next && !this.isWaiting; next = this.state.wanted) {
      const isKnown = !this.state.inDoubt && next.value === this.recipe.saved;
      isSaved = isKnown || (this.isOfThisSession && (await this.saveOne(next)));
      this.letGo(next);
    }
    this.update({ isSaving: false });
    return isSaved;
  }

  private async saveOne(wanted: { value: Value }): Promise<boolean> {
    const { save, source, shownIn = source, corrects, stale = [source] } = this.recipe;
    const begunAt = Date.now();
    try {
      const value = (await this.sent(() => save(wanted.value))) ?? wanted.value;
      correctRecords(this.queryClient, [shownIn], corrects(value));
      // The loop may compare the next value before the component has rendered again.
      this.follow({ ...this.recipe, saved: value });
      this.update({ inDoubt: undefined });
      this.letGo(wanted);
      makeStale(this.queryClient, begunAt);
      void this.readAgain(stale);
      return true;
    } catch (error) {
      if (isUncertain(error)) this.update({ inDoubt: { value: wanted.value, since: Date.now() } });
      this.tellFailure(error);
      const wasShown = this.watchers.size > 0;
      void this.readAgain([source, ...stale]).then(() => {
        if (!this.areCurrent([source])) return;
        this.update({ inDoubt: undefined });
        // If the new rows have removed the field, its message is gone, too.
        if (wasShown && this.watchers.size === 0) this.tellFailure(error);
      });
      return false;
    }
  }

  /** Keeps a newer value. */
  private letGo(wanted: { value: Value }): void {
    if (this.state.wanted === wanted) this.update({ wanted: undefined });
  }

  private tellFailure(error: unknown): void {
    const { title, failureText = 'تغییر ثبت نشد؛ دوباره تلاش کنید.' } = this.recipe;
    const inFront = [...this.watchers].filter(watcher => this.isOfThisSession && watcher.isInFront());
    if (inFront.length === 0) showToast(failureAfterLeaving(title, error), 'danger');
    inFront.forEach(watcher => watcher.onFailure(errorText(error, failureText), error));
  }
}
