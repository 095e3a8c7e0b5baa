import { partialMatchKey, type QueryClient, type QueryKey } from '@tanstack/react-query';

import { errorText, isUncertain } from '@/core/server/apiError';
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
  /** The read that `saved` comes from. Whatever it says after a try has the last word. */
  source: QueryKey;
  /** Sets the value. Where the server may take another one than it was given, gives that. */
  save: (value: Value) => Promise<Value | void>;
  /** What is read again after a success, instead of the source alone; empty where `save` has written into the cache. */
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
  /** What the server has taken, or may have: it shows until the source has been read since. */
  sent?: { value: Value; inDoubtSince?: number };
  isSaving: boolean;
}

const DEFAULT_PAUSE_MS = 600;

export function shownValue<Value>({ wanted, sent }: ValueState<Value>, saved: Value): Value {
  return (wanted ?? sent ?? { value: saved }).value;
}

export class SavedValue<Value> extends Kept<ValueState<Value>> {
  /** The latest that a component has given. */
  private recipe!: ValueRecipe<Value>;
  private readonly watchers = new Set<ValueWatcher>();
  private timer?: ReturnType<typeof setTimeout>;
  /** The wanted value waits for its pause, or for the typing to end. */
  private isWaiting = false;
  private underWay?: Promise<boolean>;
  private forgetSource?: () => void;

  constructor(queryClient: QueryClient, key: QueryKey) {
    super(queryClient, key, { isSaving: false });
  }

  follow(recipe: ValueRecipe<Value>): void {
    this.recipe = recipe;
  }

  watch(watcher: ValueWatcher): () => void {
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
    const { wanted, sent } = this.state;
    if (!wanted && sent?.inDoubtSince && !this.wasLeftAndRead(sent.inDoubtSince))
      this.update({ wanted: { value: sent.value } });
    return this.flush();
  }

  /** Its field is gone, and what it changes was read since: how it ended can be seen. */
  private wasLeftAndRead(time: number): boolean {
    const { source, stale = [source] } = this.recipe;
    return this.watchers.size === 0 && this.wereReadSince(stale, time);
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
      const { sent } = this.state;
      const isKnown = !sent?.inDoubtSince && next.value === (sent ?? { value: this.recipe.saved }).value;
      isSaved = isKnown || (this.isOfThisSession && (await this.saveOne(next)));
      this.letGo(next);
    }
    this.update({ isSaving: false });
    return isSaved;
  }

  private async saveOne(wanted: { value: Value }): Promise<boolean> {
    const { save, source, stale = [source] } = this.recipe;
    try {
      const value = (await this.sent(() => save(wanted.value))) ?? wanted.value;
      this.showUntilRead({ value });
      this.letGo(wanted);
      void this.readAgain(stale);
      return true;
    } catch (error) {
      if (isUncertain(error)) this.showUntilRead({ value: wanted.value, inDoubtSince: Date.now() });
      this.tellFailure(error);
      const wasShown = this.watchers.size > 0;
      const toldAt = Date.now();
      void this.readAgain([source, ...stale]).then(() => {
        // The new rows may have taken away the place of the message. Who has left has read it.
        if (wasShown && this.watchers.size === 0 && this.wereReadSince([source], toldAt))
          this.tellFailure(error);
      });
      return false;
    }
  }

  private showUntilRead(sent: ValueState<Value>['sent']): void {
    const { source } = this.recipe;
    this.forgetSource?.();
    this.update({ sent });
    this.forgetSource = this.queryClient.getQueryCache().subscribe(event => {
      if (event.type !== 'updated' || event.action.type !== 'success') return;
      if (!partialMatchKey(event.query.queryKey, source)) return;
      // A list's next page doesn't tell, nor does what a neighbour's change has put into the cache.
      if (event.query.state.fetchMeta?.fetchMore || event.action.manual) return;
      this.giveWay();
    });
  }

  /** The cache has the last word again. */
  readonly giveWay = (): void => {
    this.forgetSource?.();
    if (this.state.sent) this.update({ sent: undefined });
  };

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
