import type { QueryClient, QueryKey } from '@tanstack/react-query';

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
  /** Sets the value. Where the server may take another one than it was given, gives that. */
  save: (value: Value) => Promise<Value | void>;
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
  /** Set by the user, and not yet confirmed. */
  wanted?: { value: Value };
  /** Confirmed by the server while the cache still says `over`. */
  accepted?: { value: Value; over: Value };
  isSaving: boolean;
}

const DEFAULT_PAUSE_MS = 600;

export function shownValue<Value>({ wanted, accepted }: ValueState<Value>, saved: Value): Value {
  if (wanted) return wanted.value;
  return accepted && accepted.over === saved ? accepted.value : saved;
}

export class SavedValue<Value> extends Kept<ValueState<Value>> {
  /** The latest that a component has given. */
  private recipe!: ValueRecipe<Value>;
  private readonly watchers = new Set<ValueWatcher>();
  private timer?: ReturnType<typeof setTimeout>;
  /** The wanted value waits for its pause, or for the typing to end. */
  private isWaiting = false;
  private underWay?: Promise<boolean>;
  /** An answer got lost and nothing could be read since: the server may hold another value than the one that shows. */
  private isInDoubt = false;
  private failedAt = 0;

  constructor(queryClient: QueryClient, key: QueryKey) {
    super(queryClient, key, { isSaving: false });
  }

  follow(recipe: ValueRecipe<Value>): void {
    this.recipe = recipe;
    const { accepted } = this.state;
    if (accepted && accepted.over !== recipe.saved) this.update({ accepted: undefined });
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
    clearTimeout(this.timer);
    this.isWaiting = true;
    this.update({ wanted: { value } });
  };

  readonly discard = (): void => {
    if (!this.isWaiting) return;
    this.endPause();
    this.update({ wanted: undefined });
  };

  /** Sends what waits for its pause, after what is under way. False when the server doesn't hold it in the end. */
  readonly flush = (): Promise<boolean> => {
    this.endPause();
    if (!this.state.wanted) return this.underWay ?? Promise.resolve(true);
    return (this.underWay ??= this.saveInTurn().finally(() => (this.underWay = undefined)));
  };

  /** Like `flush`, and a value in doubt is set once more, to the one that shows. */
  settle(): Promise<boolean> {
    // A later read has shown what became of it; a component that has gone since still knows only the old value.
    if (this.isInDoubt && this.wereReadSince(this.recipe.stale ?? [], this.failedAt)) this.isInDoubt = false;
    if (this.isInDoubt && !this.state.wanted) this.update({ wanted: { value: this.held } });
    return this.flush();
  }

  private get held(): Value {
    return shownValue({ ...this.state, wanted: undefined }, this.recipe.saved);
  }

  private endPause(): void {
    clearTimeout(this.timer);
    this.isWaiting = false;
  }

  /** One after another, so that the last one stays. */
  private async saveInTurn(): Promise<boolean> {
    let isSaved = true;
    this.update({ isSaving: true });
    for (let next = this.state.wanted; next && !this.isWaiting; next = this.state.wanted) {
      const isKnown = next.value === this.held && !this.isInDoubt;
      isSaved = isKnown || (this.isOfThisSession && (await this.saveOne(next)));
      this.letGo(next);
    }
    this.update({ isSaving: false });
    return isSaved;
  }

  private async saveOne(wanted: { value: Value }): Promise<boolean> {
    try {
      const value = (await this.recipe.save(wanted.value)) ?? wanted.value;
      this.isInDoubt = false;
      this.update({ accepted: { value, over: this.recipe.saved } });
      this.letGo(wanted);
      await this.catchUp();
      return true;
    } catch (error) {
      if (!this.isOfThisSession) return false;
      this.isInDoubt = isUncertain(error);
      this.failedAt = Date.now();
      this.tellFailure(error);
      void this.catchUp();
      return false;
    }
  }

  /** A fresh read has the last word, also where it says what the old one said. */
  private async catchUp(): Promise<void> {
    const { stale = [] } = this.recipe;
    // A recipe without reads has written its answer into the cache; nobody is there to see the cache change again.
    if (stale.length === 0 && this.watchers.size === 0) this.update({ accepted: undefined });
    if (stale.length === 0 || !(await this.readAgain(stale))) return;
    this.isInDoubt = false;
    this.update({ accepted: undefined });
  }

  /** A newer wish stays. */
  private letGo(wanted: { value: Value }): void {
    if (this.state.wanted === wanted) this.update({ wanted: undefined });
  }

  private tellFailure(error: unknown): void {
    const { title, failureText = 'تغییر ثبت نشد؛ دوباره تلاش کنید.' } = this.recipe;
    const inFront = [...this.watchers].filter(watcher => watcher.isInFront());
    if (inFront.length === 0) showToast(failureAfterLeaving(title, error), 'danger');
    inFront.forEach(watcher => watcher.onFailure(errorText(error, failureText), error));
  }
}
