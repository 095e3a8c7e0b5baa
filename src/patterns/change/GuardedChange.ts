import { hashKey, type QueryClient, type QueryKey } from '@tanstack/react-query';

import { errorText, isUncertain } from '@/core/server/apiError';
import { outdateAnswers } from '@/core/server/queryClient';
import { showToast, type Tone } from '@/design';

import { Kept } from './Kept';

/** A try that may have been carried out, although no answer has said so. */
export interface Doubt<Input, Before> {
  input: Input;
  /** What `noteBefore` gave just before it. */
  before: Before;
}

/** The result of a try that turns out to have arrived (true, where there is none to give), else false. */
type Arrival<Result> = [Result] extends [void] ? boolean : Result | false | null | undefined;

export interface ChangeRecipe<Input, Result = void, Before = undefined> {
  /** Names the change and what it is about. In the whole app, only one of a key is under way. */
  key: QueryKey;
  /** The deed as a noun, «حذف سبد»: from it the user is told how it ended. */
  title: string;
  send: (input: Input) => Promise<Result>;
  /** The reads that it makes stale. It is done only when the shown ones have been read again. */
  stale?: readonly QueryKey[] | ((input: Input) => readonly QueryKey[]);
  /** What is there before the change, for `hasArrived` to tell the new from the old. */
  noteBefore?: (input: Input) => Before | Promise<Before>;
  /**
   * For what creates or moves something: after a try in doubt, the next one first asks the server (not the cache) whether
   * the earlier one has arrived, and sends only if it hasn't. The user may have changed the input meanwhile: then put the
   * arrived thing right here, or answer false where the new input is a thing of its own.
   */
  hasArrived?: (doubt: Doubt<Input, NoInfer<Before>>, input: Input) => Promise<Arrival<NoInfer<Result>>>;
  /** The toast of success; a function may decide on none. Without it, only who has left is told. */
  doneText?: string | ((result: Result, input: Input) => string | null);
  /** For a success that isn't all that was asked for. */
  doneTone?: (result: Result, input: Input) => Tone;
  /** Said of a failure that has no words of its own. */
  failureText?: string;
}

export type Outcome<Result> = { isDone: true; result: Result } | { isDone: false; error: unknown };

/** A component that shows the change. */
interface Watcher<Input, Result> {
  isInFront: () => boolean;
  /** False when it has no place for a failure's message. */
  showsFailure: boolean;
  onDone: (result: Result, input: Input) => void;
}

interface ChangeState<Input> {
  phase: 'idle' | 'sending' | 'readingAgain';
  /** Of the try under way, or of the one that failed. */
  input?: Input;
  error?: unknown;
  message: string;
}

const NO_FAILURE = { input: undefined, error: undefined, message: '' };

export class GuardedChange<Input, Result, Before> extends Kept<ChangeState<Input>> {
  private readonly watchers = new Set<Watcher<Input, Result>>();
  private underWay?: Promise<Outcome<Result>>;
  private doubt?: Doubt<Input, Before>;

  constructor(queryClient: QueryClient, key: QueryKey) {
    super(queryClient, key, { phase: 'idle', message: '' });
  }

  watch(watcher: Watcher<Input, Result>): () => void {
    this.watchers.add(watcher);
    return () => {
      this.watchers.delete(watcher);
      if (this.watchers.size === 0) this.forgetFailure();
    };
  }

  /** Waits for the try under way, if there is one; false when it failed. */
  async hasEndedWell(): Promise<boolean> {
    return (await this.underWay)?.isDone ?? true;
  }

  readonly forgetFailure = (): void => {
    if (this.state.message) this.update(NO_FAILURE);
  };

  run(recipe: ChangeRecipe<Input, Result, Before>, input: Input): Promise<Outcome<Result>> {
    if (!this.underWay) return (this.underWay = this.carryOut(recipe, input));
    // A busy phone hands over both taps of a double tap at once: the second joins what the first has started.
    if (hashKey([input]) === hashKey([this.state.input])) return this.underWay;
    showToast(`${recipe.title} هنوز در جریان است؛ کمی بعد دوباره تلاش کنید.`, 'warning');
    return Promise.resolve({ isDone: false, error: null });
  }

  private async carryOut(
    recipe: ChangeRecipe<Input, Result, Before>,
    input: Input,
  ): Promise<Outcome<Result>> {
    const stale = typeof recipe.stale === 'function' ? recipe.stale(input) : (recipe.stale ?? []);
    const begunAt = Date.now();
    this.update({ ...NO_FAILURE, phase: 'sending', input });
    const outcome = await this.sendOnce(recipe, input).then(
      (result): Outcome<Result> => ({ isDone: true, result }),
      (error): Outcome<Result> => ({ isDone: false, error }),
    );
    if (outcome.isDone && this.isOfThisSession) {
      this.update({ phase: 'readingAgain' });
      // What changes nothing that is read, such as a print, outdates nothing either.
      if (stale.length > 0) outdateAnswers(this.queryClient, begunAt);
      await this.readAgain(stale);
    }
    this.underWay = undefined;
    this.update({ phase: 'idle', input: undefined });
    if (!this.isOfThisSession) return { isDone: false, error: null };

    if (outcome.isDone) {
      this.tellDone(recipe, outcome.result, input);
    } else {
      // A refusal, too, may come of something that the screen doesn't show yet.
      void this.readAgain(stale);
      this.tellFailure(recipe, input, outcome.error);
    }
    return outcome;
  }

  private async sendOnce(recipe: ChangeRecipe<Input, Result, Before>, input: Input): Promise<Result> {
    const arrival = this.doubt && (await recipe.hasArrived?.(this.doubt, input));
    if (arrival) {
      this.doubt = undefined;
      return arrival as Result;
    }
    const before = (recipe.noteBefore && (await recipe.noteBefore(input))) as Before;
    try {
      const result = await recipe.send(input);
      this.doubt = undefined;
      return result;
    } catch (error) {
      if (isUncertain(error)) this.doubt = { input, before };
      throw error;
    }
  }

  private tellDone(
    { title, doneText, doneTone }: ChangeRecipe<Input, Result, Before>,
    result: Result,
    input: Input,
  ) {
    const inFront = this.watchersInFront();
    const text = typeof doneText === 'function' ? doneText(result, input) : doneText;
    if (text) showToast(text, doneTone?.(result, input));
    else if (!doneText && inFront.length === 0) showToast(`${title} انجام شد.`);
    inFront.forEach(watcher => watcher.onDone(result, input));
  }

  private tellFailure(
    { title, failureText }: ChangeRecipe<Input, Result, Before>,
    input: Input,
    error: unknown,
  ) {
    const message = errorText(error, failureText ?? `${title} انجام نشد؛ دوباره تلاش کنید.`);
    const inFront = this.watchersInFront();
    if (inFront.length === 0) return showToast(failureAfterLeaving(title, error), 'danger');
    this.update({ input, error, message });
    if (!inFront.some(({ showsFailure }) => showsFailure)) showToast(message, 'danger');
  }

  private watchersInFront(): Watcher<Input, Result>[] {
    return [...this.watchers].filter(watcher => watcher.isInFront());
  }
}

/** Who has moved on needs to hear what it is that failed. */
export function failureAfterLeaving(title: string, error: unknown): string {
  const verdict = isUncertain(error) ? `معلوم نیست ${title} انجام شده باشد.` : `${title} انجام نشد.`;
  return `${verdict} ${errorText(error, '')}`.trim();
}
