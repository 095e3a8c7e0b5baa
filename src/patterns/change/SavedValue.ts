import type { QueryClient, QueryKey } from '@tanstack/react-query';

import { errorText, isUncertain } from '@/core/server/apiError';
import { type Correction, correctRecords } from '@/core/server/cachedRecords';
import { makeStale } from '@/core/server/queryClient';
import { showToast } from '@/design';

import { failureAfterLeaving } from './GuardedChange';
import { Kept } from './Kept';

export interface ValueRecipe<Value> {
  /** Names the value, from the whole to the part: `['basket', id, 'qty', lineId]`. */
  key: QueryKey;
  /** The deed as a noun, «تغییر تعداد …»: from it the user who has left is told of a failure. */
  title: string;
  /** As the cache has it. */
  saved: Value;
  /** The read that `saved` comes from. */
  source: QueryKey;
  /** All reads that may show it, where there are more than the source. */
  shownIn?: QueryKey;
  /** Sets the value. Where the server may take another one than it was given, gives that. */
  save: (value: Value) => Promise<Value | void>;
  /** What the value makes of its record there: that shows at once, whether or not it can be read again. */
  corrects: (value: Value) => Correction;
  /** What is read again after a success, instead of the source alone. */
  stale?: readonly QueryKey[];
  /** The pause after the last change, before it is sent. */
  delayMs?: number;
  /** Said of a failure that has no words of its own. */
  failureText?: string;
}

export interface ValueWatcher {
  isInFront: () => boolean;
  onFailure: (message: string, error: unknown) => void;
}

interface ValueState<Value> {
  /** Set by the user, and not answered yet. */
  wanted?: { value: Value };
  /** Its answer got lost, and the source couldn't be read since. */
  inDoubt?: { value: Value; since: number };
  isSaving: boolean;
}

const DEFAULT_PAUSE_MS = 600;

export function shownValue<Value>({ wanted, inDoubt }: ValueState<Value>, saved: Value): Value {
  return (wanted ?? inDoubt ?? { value: saved }).value;
}

/**
 * A value that is set again and again. It is in one of these states:
 *
 * | state     | what shows    | what sends it                                                     |
 * |-----------|---------------|-------------------------------------------------------------------|
 * | at rest   | the cache     | nothing                                                           |
 * | typed     | what is typed | leaving the field or the screen, and the next step                |
 * | paused    | what was set  | the same, and the end of its pause, and leaving the app           |
 * | under way | what was sent | nothing                                                           |
 * | in doubt  | what was sent | the next step                                                     |
 *
 * A step is what needs the values as they show, such as sending a basket: it settles them first. A value is in doubt when
 * its answer got lost, and so did the read after it.
 */
export class SavedValue<Value> extends Kept<ValueState<Value>> {
  /** The latest that a component has given. */
  private recipe!: ValueRecipe<Value>;
  private readonly watchers = new Set<ValueWatcher>();
  private timer?: ReturnType<typeof setTimeout>;
  /** The wanted value waits for its pause, or for the typing to end. */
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

  /** Sends what waits for its pause at once. What is still being typed isn't meant yet. */
  readonly endItsPause = (): void => {
    if (this.timer) void this.flush();
  };

  /** Sends what waits, after what is under way. False when the server didn't take it. */
  readonly flush = (): Promise<boolean> => {
    this.endPause();
    if (!this.state.wanted) return this.underWay ?? Promise.resolve(true);
    return (this.underWay ??= this.saveInTurn().finally(() => (this.underWay = undefined)));
  };

  /** Like `flush`, and a value in doubt is sent once more, as it shows. */
  settle(): Promise<boolean> {
    this.endSeenDoubt();
    const { wanted, inDoubt } = this.state;
    if (inDoubt && !wanted) this.update({ wanted: inDoubt });
    return this.flush();
  }

  /** Once its field is gone, whatever has been read since shows how the lost try ended. */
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

  /** One after another, so that the last one stays. */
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
      // The next one in turn doesn't wait for a drawing to tell.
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
        // The new rows may have taken away the place of the message. Who has left has read it.
        if (wasShown && this.watchers.size === 0) this.tellFailure(error);
      });
      return false;
    }
  }

  /** A newer wish stays. */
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
