import { hashKey, type QueryClient, type QueryKey } from '@tanstack/react-query';

import { ApiError, errorText, isUncertain } from '@/core/server/apiError';
import { type Correction, correctRecords } from '@/core/server/cachedRecords';
import { makeStale } from '@/core/server/queryClient';
import { isSame } from '@/core/server/records';
import { showToast, type Tone } from '@/design';

import { Unsent } from './beforeSending';
import { Kept } from './Kept';

/** The result of a lost try that has arrived after all; true if the change has no result, false if it didn't arrive. */
type Arrival<Result> = [Result] extends [void] ? boolean : Result | false | null | undefined;

export interface ChangeRecipe<Input, Result = void, Before = undefined> {
  /** Names the change and its record. The whole app sends only one change of a key at a time. */
  key: QueryKey;
  /** The action as a noun, «حذف سبد». The messages about its outcome are made from it. */
  title: string;
  /** `before` is what `noteBefore` returned; undefined if that failed. */
  send: (input: Input, before?: NoInfer<Before>) => Promise<Result>;
  /** The reads that the change makes stale. The change is done when those on screen have been renewed. */
  stale?: readonly QueryKey[] | ((input: Input) => readonly QueryKey[]);
  /** How the change alters a record in the stale reads. It shows at once, even if the reads can't be renewed. */
  corrects?: (input: Input, result: NoInfer<Result>) => Correction;
  /**
   * The change is done as soon as the server has answered, before the reads are renewed. Only right if `corrects` shows
   * everything that has changed, or if another screen opens: otherwise a form closes over a list without its new row.
   */
  isDoneOnAnswer?: boolean;
  /** While one is under way, the next one waits instead of being refused. */
  waitsItsTurn?: boolean;
  /** For a form that changes one record after another: which record the input is about. */
  thingOf?: (input: Input) => unknown;
  /**
   * Notes the state before the change, so that `hasArrived` can tell what is new. The change is sent even if this
   * fails.
   */
  noteBefore?: (input: Input) => Before | Promise<Before>;
  /**
   * For a change that must not be sent twice. Asks the server, not the cache, whether a try whose answer got lost has
   * arrived. It only reads, and says yes only if it finds a new record with everything that was sent, or exactly the
   * state that this change leads to. If another change could have led to that state too, it throws `noLongerListed`.
   */
  hasArrived?: (lost: Input, before: NoInfer<Before>) => Promise<Arrival<NoInfer<Result>>>;
  /**
   * For a change with a second part that `hasArrived` can't see, such as a document. Does the second part for a lost
   * try that has arrived, with the values entered now, and throws if they can't be changed any more.
   */
  finish?: (input: Input, lost: Input) => Promise<Result>;
  /** A sentence that tells the user where to correct a change that has arrived with earlier values. */
  correction?: string;
  /**
   * The toast after a success; a function may return null for none. Without it, only a user who has left gets a toast.
   */
  doneText?: string | ((result: Result, input: Input) => string | null);
  /** For a success that falls short of what the user asked for. */
  doneTone?: (result: Result, input: Input) => Tone;
  /** Shown if the error has no message of its own. */
  failureText?: string;
}

export type Outcome<Result> = { isDone: true; result: Result } | { isDone: false; error: unknown };

/** One opening of a form, or one visit to a screen. The outcome goes to the opening that sent the change. */
export interface Opening<Input, Result> {
  isInFront: () => boolean;
  /** False if the form has no place for an error message. */
  showsFailure: () => boolean;
  onDone: (result: Result, input: Input) => void;
}

/** A try whose answer got lost: the server may have carried it out. */
interface Doubt<Input, Result, Before> {
  input: Input;
  before: Before;
  opening: Opening<Input, Result>;
  since: number;
}

interface ChangeState<Input, Result> {
  phase: 'idle' | 'sending' | 'readingAgain';
  /** The openings whose try is under way, or has failed. */
  senders: readonly Opening<Input, Result>[];
  input?: Input;
  error?: unknown;
  message: string;
}

const AT_REST = { phase: 'idle', senders: [], input: undefined, error: undefined, message: '' } as const;

export class GuardedChange<Input, Result, Before> extends Kept<ChangeState<Input, Result>> {
  private readonly openings = new Set<Opening<Input, Result>>();
  /** By `thingOf`. */
  private readonly doubts = new Map<string, Doubt<Input, Result, Before>>();
  private underWay?: Promise<Outcome<Result>>;
  private stopWaitingForReads?: () => void;

  constructor(queryClient: QueryClient, key: QueryKey) {
    super(queryClient, key, AT_REST);
  }

  open(opening: Opening<Input, Result>): () => void {
    this.openings.add(opening);
    return () => {
      this.openings.delete(opening);
      // The user has closed the form: a toast reports the outcome now, not only when the reads have been renewed.
      if (!this.isFormOpen()) this.stopWaitingForReads?.();
    };
  }

  private isFormOpen(): boolean {
    return this.state.senders.some(sender => this.openings.has(sender));
  }

  /** Waits for a try that is under way. False if it failed. */
  async hasEndedWell(): Promise<boolean> {
    return (await this.underWay)?.isDone ?? true;
  }

  readonly forgetFailure = (): void => {
    if (this.state.message) this.update(AT_REST);
  };

  run(
    recipe: ChangeRecipe<Input, Result, Before>,
    input: Input,
    opening: Opening<Input, Result>,
  ): Promise<Outcome<Result>> {
    if (!this.underWay) return (this.underWay = this.carryOut(recipe, input, opening));
    // Another form's change has been carried out. This is a new one, and needn't wait until the reads are renewed.
    if (this.state.phase === 'readingAgain' && !this.state.senders.includes(opening)) {
      this.stopWaitingForReads?.();
      return this.underWay.then(() => this.run(recipe, input, opening));
    }
    // A busy phone delivers both taps of a double tap at once: the second one joins the first one's try.
    if (isSame(input, this.state.input)) {
      this.update({ senders: [...new Set([...this.state.senders, opening])] });
      return this.underWay;
    }
    if (recipe.waitsItsTurn) return this.underWay.then(() => this.run(recipe, input, opening));
    showToast(`${recipe.title} هنوز در جریان است؛ کمی بعد دوباره تلاش کنید.`, 'warning');
    return Promise.resolve({ isDone: false, error: null });
  }

  private async carryOut(
    recipe: ChangeRecipe<Input, Result, Before>,
    input: Input,
    opening: Opening<Input, Result>,
  ): Promise<Outcome<Result>> {
    const stale = typeof recipe.stale === 'function' ? recipe.stale(input) : (recipe.stale ?? []);
    const begunAt = Date.now();
    this.update({ ...AT_REST, phase: 'sending', senders: [opening], input });
    const outcome = await this.sendOnce(recipe, input, opening, stale).then(
      (result): Outcome<Result> => ({ isDone: true, result }),
      (error): Outcome<Result> => ({ isDone: false, error }),
    );
    if (outcome.isDone && recipe.corrects) {
      correctRecords(this.queryClient, stale, recipe.corrects(input, outcome.result));
    }
    // A change without stale reads, such as printing, changes no data.
    if (outcome.isDone && stale.length > 0) makeStale(this.queryClient, begunAt);
    // Also after a refusal: its reason may be something that the screen doesn't show yet.
    const reading = this.readAgain(stale);
    if (outcome.isDone && !recipe.isDoneOnAnswer && this.isFormOpen()) {
      this.update({ phase: 'readingAgain' });
      await Promise.race([reading, new Promise<void>(resolve => (this.stopWaitingForReads = resolve))]);
    }

    // When the session ends, the form closes and its message with it: a toast stays.
    const shownIn = this.state.senders.filter(
      sender => this.isOfThisSession && this.openings.has(sender) && sender.isInFront(),
    );
    this.underWay = undefined;
    this.update(AT_REST);
    if (outcome.isDone) this.tellDone(recipe, outcome.result, input, shownIn);
    else this.tellFailure(recipe, outcome.error, input, shownIn);
    return outcome;
  }

  /**
   * Sends once, also where the answer to the last try got lost. The next press then looks whether that try has arrived:
   *
   * |             | same values   | changed in the same form | changed in another form |
   * |-------------|---------------|--------------------------|-------------------------|
   * | not arrived | sends         | sends                    | sends                   |
   * | arrived     | sends no more | refuses, and says why    | sends                   |
   *
   * It doesn't look any more when the form of the lost try is gone and the reads have been renewed: the user has seen
   * how it ended. With `finish`, whatever has arrived is finished with the values entered now.
   */
  private async sendOnce(
    recipe: ChangeRecipe<Input, Result, Before>,
    input: Input,
    opening: Opening<Input, Result>,
    stale: readonly QueryKey[],
  ): Promise<Result> {
    const thing = hashKey([recipe.thingOf?.(input)]);
    const doubt = this.doubts.get(thing);
    if (doubt && (this.openings.has(doubt.opening) || !this.wereReadSince(stale, doubt.since))) {
      const arrival = await recipe.hasArrived?.(doubt.input, doubt.before);
      const isUnchanged = isSame(input, doubt.input);
      if (arrival && recipe.finish) {
        const result = await recipe.finish(input, doubt.input);
        this.doubts.delete(thing);
        return result;
      }
      if (arrival && !isUnchanged && doubt.opening === opening) throw arrivedOtherwise(recipe);
      this.doubts.delete(thing);
      if (arrival && isUnchanged) return arrival as Result;
    }

    const note = await noteOf(recipe, input);
    try {
      const result = await this.sent(() => recipe.send(input, note?.before));
      this.doubts.delete(thing);
      return result;
    } catch (error) {
      if (note && isUncertain(error)) this.doubts.set(thing, { input, ...note, opening, since: Date.now() });
      throw error;
    }
  }

  private tellDone(
    { title, doneText, doneTone }: ChangeRecipe<Input, Result, Before>,
    result: Result,
    input: Input,
    shownIn: readonly Opening<Input, Result>[],
  ) {
    const text = typeof doneText === 'function' ? doneText(result, input) : doneText;
    if (text) showToast(text, doneTone?.(result, input));
    else if (!doneText && shownIn.length === 0) showToast(`${title} انجام شد.`);
    shownIn.forEach(opening => opening.onDone(result, input));
  }

  private tellFailure(
    { title, failureText, stale }: ChangeRecipe<Input, Result, Before>,
    error: unknown,
    input: Input,
    shownIn: readonly Opening<Input, Result>[],
  ) {
    if (shownIn.length === 0) return showToast(failureAfterLeaving(title, error), 'danger');
    const message =
      stale && (isUncertain(error) || error instanceof Unsent)
        ? failureAfterLeaving(title, error)
        : errorText(error, failureText ?? `${title} انجام نشد؛ دوباره تلاش کنید.`);
    this.update({ senders: shownIn, input, error, message });
    if (!shownIn.some(opening => opening.showsFailure())) showToast(message, 'danger');
  }
}

/** What `hasArrived` has found out. Its message is complete: nothing is put before it. */
class Seen extends ApiError {
  constructor(text: string) {
    super('business', text);
  }
}

/** Undefined if `hasArrived` won't be able to tell. */
async function noteOf<Input, Result, Before>(
  { hasArrived, noteBefore }: ChangeRecipe<Input, Result, Before>,
  input: Input,
): Promise<{ before: Before } | undefined> {
  if (!hasArrived) return undefined;
  try {
    return { before: (await noteBefore?.(input)) as Before };
  } catch {
    return undefined;
  }
}

function arrivedOtherwise({ title, correction }: Pick<ChangeRecipe<never>, 'title' | 'correction'>): Seen {
  const where = correction ?? 'برای اصلاح، همان را از فهرست باز کنید.';
  return new Seen(`${title} پیش‌تر با مقادیر قبلی انجام شده است؛ تغییرهای بعدی ثبت نشد. ${where}`);
}

/** For `hasArrived`, if the record has left its list: another change could have moved it, too. */
export function noLongerListed(thing: string): Seen {
  return new Seen(`${thing} دیگر در این فهرست نیست.`);
}

/** Names the change, since the user may be on another screen by now. */
export function failureAfterLeaving(title: string, error: unknown): string {
  if (error instanceof Seen) return error.message;
  const verdict = isUncertain(error) ? `معلوم نیست ${title} انجام شده باشد.` : `${title} انجام نشد.`;
  return `${verdict} ${errorText(error, '')}`.trim();
}
