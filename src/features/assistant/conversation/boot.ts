import type { ConversationMessage } from '@qandor/conversation';
import { useQuery } from '@tanstack/react-query';

import { arrayOf } from '@/core/server/lists';
import { lasting } from '@/core/server/queryClient';
import { textOf } from '@/core/server/records';
import { useSession } from '@/core/session/SessionProvider';

import type { AssistantHistoryItem } from '../payloads';
import { assistantKeys } from '../queries';
import { hasFieldToCheck } from '../receipt/receiptView';
import { fetchHistory } from '../service';
import { type AssistantCard, cardsOfEvent, type MessageCards } from './cards';
import { ASSISTANT_ID, restoredId, USER_ID } from './messages';
import { readStoredSession, type UserId, writeStoredSession } from './storage';

/** The state in which a conversation opens. */
export interface AssistantBoot {
  sessionId: string | null;
  messages: ConversationMessage[];
  cards: MessageCards;
}

const EMPTY_BOOT: AssistantBoot = { sessionId: null, messages: [], cards: {} };

/** Each new conversation increases `counter`, so that its state is read again. */
export function useAssistantBoot(counter: number) {
  const { status, user } = useSession();
  return useQuery({
    queryKey: assistantKeys.boot(user?.userId, counter),
    queryFn: () => loadAssistantBoot(user?.userId),
    enabled: status === 'signedIn',
    ...lasting(Infinity),
    // The conversation goes on, so a later visit must not start from this old state.
    gcTime: 0,
    networkMode: 'always',
    retry: false,
  });
}

/** Never fails: a conversation can continue without its history. */
export async function loadAssistantBoot(userId: UserId): Promise<AssistantBoot> {
  const sessionId = await readStoredSession(userId);
  if (!sessionId) return EMPTY_BOOT;
  const items = await fetchHistory(sessionId).catch(() => []);
  if (items) return { sessionId, messages: historyToMessages(items), cards: cardsOf(items) };
  await writeStoredSession(userId, null);
  return EMPTY_BOOT;
}

/** Proposals aren't restored, since their outcome is unknown. */
function restoredCardsOf({ events }: AssistantHistoryItem): AssistantCard[] {
  return arrayOf(events).flatMap(({ type, data }) => (type === 'confirm' ? [] : cardsOfEvent(type, data)));
}

/** A receipt without fields to check has no card: the answer's text describes it. */
function isShown(card: AssistantCard): boolean {
  return card.kind !== 'receipt' || hasFieldToCheck(card.receipt);
}

function historyToMessages(items: AssistantHistoryItem[]): ConversationMessage[] {
  return items.flatMap((item): ConversationMessage[] => {
    const isUsers = item.role === 'user';
    const cards = isUsers ? [] : restoredCardsOf(item).filter(isShown);
    // The stored text of an answer repeats the content of its cards, except for help pictures.
    const text = cards.some(({ kind }) => kind !== 'help') ? '' : textOf(item.content);
    if (text.trim() === '' && cards.length === 0) return [];
    return [
      {
        id: restoredId(item.index),
        participantId: isUsers ? USER_ID : ASSISTANT_ID,
        createdAt: textOf(item.created_at),
        status: 'complete',
        parts: [{ type: 'text', text }],
      },
    ];
  });
}

function cardsOf(items: AssistantHistoryItem[]): MessageCards {
  const entries = items.map(item => [restoredId(item.index), restoredCardsOf(item)] as const);
  return Object.fromEntries(entries.filter(([, cards]) => cards.length > 0));
}
