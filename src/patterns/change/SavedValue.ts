import {
  focusManager,
  partialMatchKey,
  type QueryClient,
  type QueryKey,
  type QueryState,
} from '@tanstack/react-query';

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
  /** Sent, but its answer got lost, and the source hasn't been read since. */
  inDoubt?: { value: Value; since: number };
  isSaving: boolean;
}

const DEFAULT_PAUSE_MS = 600;

export function shownValue<Value>({ wanted, inDoubt }: ValueState<Value>, saved: Value): Value {
  return (wanted ?? inDoubt ?? { value: saved }).value;
}

/** Whether a list's last request was for its next page. That one doesn't renew the pages before it. */
function isNextPage(state: QueryState | undefined): boolean {
  return !!state?.fetchMeta?.fetchMore;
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
 * doubt from a lost answer until the next read of its source, which shows what the server has. But if the read right
 * after the loss fails too, the user may go on working: as long as the field is there, the value then counts as typed.
 */
export class SavedValue<Value> extends Kept<ValueState<Value>> {
  /** From the latest render. */
  private recipe!: ValueRecipe<Value>;
  private readonly watchers = new Set<ValueWatcher>();
  private timer?: ReturnType<typeof setTimeout>;
  /** The wanted value waits for the end of its pause, or of the typing. */
  private isWaiting = false;
  private underWay?: Promise<boolean>;
  /** After the next read of the source, the value in doubt counts as typed. */
  private outlastsRead = false;
  private stopListening?: () => void;

  constructor(queryClient: QueryClient, key: QueryKey) {
    super(queryClient, key, { isSaving: false });
  }

  follow(recipe: ValueRecipe<Value>): void {
    this.recipe = recipe;
  }

  watch(watcher: ValueWatcher): () => void {
    const { inDoubt } = this.state;
    const { source } = this.recipe;
    const isRenewed = !isNextPage(this.queryClient.getQueryState(source));
    if (inDoubt && isRenewed && this.wereReadSince([source], inDoubt.since)) this.forgetDoubt();
    this.watchers.add(watcher);
    return () => {
      this.watchers.delete(watcher);
      if (this.watchers.size === 0) this.outlastsRead = false;
    };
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
    const { wanted, inDoubt } = this.state;
    if (inDoubt && !wanted) this.update({ wanted: inDoubt });
    return this.flush();
  }

  private beginDoubt(value: Value): void {
    this.forgetDoubt();
    this.update({ inDoubt: { value, since: Date.now() } });
    this.stopListening = this.queryClient.getQueryCache().subscribe(event => {
      if (event.type !== 'updated' || event.action.type !== 'success' || event.action.manual) return;
      if (isNextPage(event.query.state)) return;
      const { source, stale = [] } = this.recipe;
      // Once the field is gone, the other reads that depend on the value also show how the try ended.
      const reads = this.watchers.size > 0 ? [source] : [source, ...stale];
      if (!reads.some(read => partialMatchKey(event.query.queryKey, read))) return;
      const countsAsTyped = this.outlastsRead && !this.state.wanted;
      this.forgetDoubt();
      if (countsAsTyped) this.hold(value);
    });
  }

  private forgetDoubt(): void {
    this.stopListening?.();
    this.outlastsRead = false;
    if (this.state.inDoubt) this.update({ inDoubt: undefined });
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
    try {
      const value = (await this.sent(() => save(wanted.value))) ?? wanted.value;
      const correct = () => correctRecords(this.queryClient, [shownIn], corrects(value));
      correct();
      // A read under way may bring the old value back: unless it's restarted, its answer is corrected, too.
      const reads = this.queryClient.getQueryCache().findAll({ queryKey: shownIn });
      reads.forEach(({ promise }) => promise?.then(correct, () => {}));
      // The loop may compare the next value before the component has rendered again.
      this.follow({ ...this.recipe, saved: value });
      this.forgetDoubt();
      this.letGo(wanted);
      makeStale(this.queryClient, Date.now());
      if (![...this.watchers].some(watcher => watcher.isInFront())) this.renewScreenInFront();
      void this.readAgain(stale);
      return true;
    } catch (error) {
      if (isUncertain(error)) this.beginDoubt(wanted.value);
      else this.forgetDoubt();
      this.tellFailure(error);
      const wasShown = this.watchers.size > 0;
      void this.readAgain([source, ...stale]).then(() => {
        this.outlastsRead = !!this.state.inDoubt && this.watchers.size > 0;
        // If the new rows have removed the field, its message is gone, too.
        if (wasShown && this.watchers.size === 0 && this.areCurrent([source])) this.tellFailure(error);
      });
      return false;
    }
  }

  /** For a user who has opened another screen meanwhile. It may show the old value, or be about to receive it. */
  private renewScreenInFront(): void {
    const underWay = this.queryClient.getQueryCache().findAll({
      type: 'active',
      fetchStatus: 'fetching',
      // Restarting it would load the whole list again, without that page.
      predicate: ({ state }) => !isNextPage(state),
    });
    void this.readAgain(underWay.map(({ queryKey }) => queryKey));
    focusManager.onFocus();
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
