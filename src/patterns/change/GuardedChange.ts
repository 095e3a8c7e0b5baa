import { hashKey, type QueryClient, type QueryKey } from '@tanstack/react-query';

import { ApiError, errorText, isUncertain } from '@/core/server/apiError';
import { type Correction, correctRecords } from '@/core/server/cachedRecords';
import { makeStale } from '@/core/server/queryClient';
import { isSame } from '@/core/server/records';
import { showToast, type Tone } from '@/design';

import { Unsent } from './beforeSending';
import { Kept } from './Kept';

/** The result of a try that turns out to have arrived (true, where there is none to give), else false. */
type Arrival<Result> = [Result] extends [void] ? boolean : Result | false | null | undefined;

export interface ChangeRecipe<Input, Result = void, Before = undefined> {
  /** Names the change and what it is about. In the whole app, only one of a key is under way. */
  key: QueryKey;
  /** The deed as a noun, «حذف سبد»: from it the user is told how it ended. */
  title: string;
  /** It gets what `noteBefore` gave, unless that has failed. */
  send: (input: Input, before?: NoInfer<Before>) => Promise<Result>;
  /** The reads that it makes stale. It is done only when the shown ones have been read again. */
  stale?: readonly QueryKey[] | ((input: Input) => readonly QueryKey[]);
  /** What it makes of a record in these reads: that shows at once, whether or not they can be read again. */
  corrects?: (input: Input, result: NoInfer<Result>) => Correction;
  /** It is done with the server's answer: the reads follow behind. */
  isDoneOnAnswer?: boolean;
  /** Another one isn't turned away while one is under way, but follows it. */
  waitsItsTurn?: boolean;
  /** Where one form does it to one thing after another: which of them the input is about. */
  thingOf?: (input: Input) => unknown;
  /** What is there before the change, for `hasArrived` to tell the new from the old. If this fails, it is sent all the same. */
  noteBefore?: (input: Input) => Before | Promise<Before>;
  /**
   * For what must not be sent twice: asks the server (not the cache) whether a try whose answer got lost has arrived. It
   * only reads, and says yes only to what it has seen: a new record with all that was sent, or the very state that this
   * change leads to. Where another change could have led there as well, it throws `noLongerListed`.
   */
  hasArrived?: (lost: Input, before: NoInfer<Before>) => Promise<Arrival<NoInfer<Result>>>;
  /**
   * Where more follows than `hasArrived` can see, such as a document: does that for a lost try that has arrived, with what
   * is entered now. What can't be changed any more is for it to refuse.
   */
  finish?: (input: Input, lost: Input) => Promise<Result>;
  /** Where to correct what has arrived with earlier values, as a sentence. */
  correction?: string;
  /** The toast of success; a function may decide on none. Without it, only who has left is told. */
  doneText?: string | ((result: Result, input: Input) => string | null);
  /** For a success that isn't all that was asked for. */
  doneTone?: (result: Result, input: Input) => Tone;
  /** Said of a failure that has no words of its own. */
  failureText?: string;
}

export type Outcome<Result> = { isDone: true; result: Result } | { isDone: false; error: unknown };

/** One opening of a form, or one stay on a screen. An outcome goes to the one that has sent the change. */
export interface Opening<Input, Result> {
  isInFront: () => boolean;
  /** False when it has no place for a failure's message. */
  showsFailure: () => boolean;
  onDone: (result: Result, input: Input) => void;
}

/** A try that may have been carried out, although no answer has said so. */
interface Doubt<Input, Result, Before> {
  input: Input;
  /** What `noteBefore` gave just before it. */
  before: Before;
  opening: Opening<Input, Result>;
  since: number;
}

interface ChangeState<Input, Result> {
  phase: 'idle' | 'sending' | 'readingAgain';
  /** Whose try is under way, or has failed. */
  senders: readonly Opening<Input, Result>[];
  input?: Input;
  error?: unknown;
  message: string;
}

const AT_REST = { phase: 'idle', senders: [], input: undefined, error: undefined, message: '' } as const;

export class GuardedChange<Input, Result, Before> extends Kept<ChangeState<Input, Result>> {
  private readonly openings = new Set<Opening<Input, Result>>();
  /** By the thing that they are about. */
  private readonly doubts = new Map<string, Doubt<Input, Result, Before>>();
  private underWay?: Promise<Outcome<Result>>;
  private stopWaitingForReads?: () => void;

  constructor(queryClient: QueryClient, key: QueryKey) {
    super(queryClient, key, AT_REST);
  }

  open(opening: Opening<Input, Result>): () => void {
    this.openings.add(opening);
    return () => void this.openings.delete(opening);
  }

  /** Waits for the try under way, if there is one; false when it failed. */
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
    // The server has taken what another form has sent: this is a further one, and needn't wait for the reads.
    if (this.state.phase === 'readingAgain' && !this.state.senders.includes(opening)) {
      this.stopWaitingForReads?.();
      return this.underWay.then(() => this.run(recipe, input, opening));
    }
    // A busy phone hands over both taps of a double tap at once: the second joins what the first has started.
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
    // What changes nothing that is read, such as a print, makes nothing stale either.
    if (outcome.isDone && stale.length > 0) makeStale(this.queryClient, begunAt);
    // A refusal, too, may come of something that the screen doesn't show yet.
    const reading = this.readAgain(stale);
    if (outcome.isDone && !recipe.isDoneOnAnswer) {
      this.update({ phase: 'readingAgain' });
      await Promise.race([reading, new Promise<void>(resolve => (this.stopWaitingForReads = resolve))]);
    }

    // As the session ends, the form is about to go, and a message in it would go along.
    const shownIn = this.state.senders.filter(
      sender => this.isOfThisSession && this.openings.has(sender) && sender.isInFront(),
    );
    this.underWay = undefined;
    this.update(AT_REST);
    if (outcome.isDone) this.tellDone(recipe, outcome.result, input, shownIn);
    else this.tellFailure(recipe, outcome.error, input, shownIn);
    return outcome;
  }

  private async sendOnce(
    recipe: ChangeRecipe<Input, Result, Before>,
    input: Input,
    opening: Opening<Input, Result>,
    stale: readonly QueryKey[],
  ): Promise<Result> {
    const thing = hashKey([recipe.thingOf?.(input)]);
    const doubt = this.doubts.get(thing);
    // Once its form is gone and its reads are new, the user knows: what is pressed then is meant anew.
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

/** What a look has seen. It says all there is to say, whoever hears it. */
class Seen extends ApiError {
  constructor(text: string) {
    super('business', text);
  }
}

/** What `hasArrived` will need; nothing where it can't be had, and so nobody will be able to tell. */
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

/** For a look that finds its thing gone from where it waited, which another change could have done as well. */
export function noLongerListed(thing: string): Seen {
  return new Seen(`${thing} دیگر در این فهرست نیست.`);
}

/** Who has moved on needs to hear what it is that failed. */
export function failureAfterLeaving(title: string, error: unknown): string {
  if (error instanceof Seen) return error.message;
  const verdict = isUncertain(error) ? `معلوم نیست ${title} انجام شده باشد.` : `${title} انجام نشد.`;
  return `${verdict} ${errorText(error, '')}`.trim();
}
