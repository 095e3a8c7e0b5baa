import { type DevFixtureEvent, DevFixtureRefusal, type DevFixtureRequest } from '@/core/server/devFixtures';
import type { SampleCustomer } from '@/features/sampleBusiness/businesses';
import type { SampleGood } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { freshNumber, living } from '@/features/sampleBusiness/living/living';

import type { AssistantHistoryItem } from '../payloads';

/** One conversation, with the data that later questions may refer to. */
export interface Talk {
  id: string;
  userId: string;
  /** Undefined if the asker works for the seller. */
  buyer?: SampleCustomer;
  history: AssistantHistoryItem[];
  /** The goods that the user has asked the assistant to add. */
  cart: Map<SampleGood, number>;
  lastSearch: string;
  /** By the index of the rated answer. */
  ratings: Map<number, unknown>;
}

export interface Answer {
  tool?: string;
  text: string;
  /** Sent after the text. */
  cards?: DevFixtureEvent[];
  /** The message of an error that ends the answer. */
  failure?: string;
}

const talks = living(() => new Map<string, Talk>());

export function beginTalk({ userId, shopId }: DevFixtureRequest): Talk {
  const id = sampleId('message', freshNumber());
  const talk: Talk = {
    id,
    userId,
    buyer: findCustomer(shopId),
    history: [],
    cart: new Map(),
    lastSearch: '',
    ratings: new Map(),
  };
  talks().set(id, talk);
  return talk;
}

export function findTalk(id: string | undefined, { userId }: DevFixtureRequest): Talk | undefined {
  const talk = talks().get(id ?? '');
  return talk?.userId === userId ? talk : undefined;
}

/** The conversation whose id stands in a path such as "sessions/…/messages". */
export function talkAt(path: string, request: DevFixtureRequest): Talk {
  const talk = findTalk(path.split('/')[1], request);
  if (!talk) throw new DevFixtureRefusal(404, 'این گفتگو پیدا نشد.');
  return talk;
}

/** Streams an answer word by word. Only a complete answer is added to the history. */
export function* tell(
  talk: Talk,
  question: string,
  { tool, text, cards = [], failure }: Answer,
): Generator<DevFixtureEvent> {
  yield { event: 'session', data: { session_id: talk.id } };
  if (tool) yield { event: 'tool', data: { name: tool } };
  for (const word of text.match(/[^\n]*\|[^\n]*\n*|\S+\s*/g) ?? [])
    yield { event: 'delta', data: { text: word } };
  yield* cards;
  if (failure) return yield { event: 'error', data: { message: failure, reason: 'guard' } };

  const { history } = talk;
  const created_at = new Date().toISOString();
  const events = cards.map(({ event, data }) => ({ type: event, data }));
  history.push({ index: history.length, role: 'user', content: question, created_at });
  history.push({ index: history.length, role: 'assistant', content: text, created_at, events });
  yield { event: 'done' };
}
