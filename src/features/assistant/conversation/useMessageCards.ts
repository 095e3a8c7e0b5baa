/*
 * Keeps the cards in lists by message id, and a card is addressed by its message and its place in
 * that list. The loading functions look the card up, fetch, and then replace it at the same place.
 * They return without a request if the card is of another kind or can't be paged.
 */
import { useRef, useState } from 'react';

import { fetchProductsPage, fetchWelcome } from '../service';
import { type AssistantCard, type MessageCards, withNextPage, withPeriod } from './cards';

/** The cards under the messages, and functions that load more into one. If loading fails, the card stays as it was. */
export function useMessageCards(restored: MessageCards) {
  const [cards, setCards] = useState(restored);
  /** The last chosen period of each card: answers for earlier ones are ignored. */
  const chosenPeriods = useRef(new Map<string, string>());

  function addCard(messageId: string, card: AssistantCard) {
    // Works from the latest state, so that several cards arriving before the next render are all
    // kept.
    setCards(all => ({ ...all, [messageId]: [...(all[messageId] ?? []), card] }));
  }

  function dropCards(messageId: string) {
    setCards(all => ({ ...all, [messageId]: undefined }));
  }

  // If the message's cards were dropped during the request, the list is undefined and a late
  // answer doesn't bring them back.
  function replace(messageId: string, cardIndex: number, next: AssistantCard) {
    setCards(all => ({
      ...all,
      [messageId]: all[messageId]?.map((card, index) => (index === cardIndex ? next : card)),
    }));
  }

  function pagedProductsAt(messageId: string, cardIndex: number) {
    const card = cards[messageId]?.[cardIndex];
    return card?.kind === 'products' && card.products.query != null ? card.products : null;
  }

  async function pageProducts(messageId: string, cardIndex: number, page: number) {
    const shown = pagedProductsAt(messageId, cardIndex);
    if (!shown) return;
    const answer = await fetchProductsPage(shown.query, page);
    // The shown query is put back over the answer's, so that the card can be paged again.
    replace(messageId, cardIndex, { kind: 'products', products: { ...answer, query: shown.query } });
  }

  async function loadMoreProducts(messageId: string, cardIndex: number) {
    const shown = pagedProductsAt(messageId, cardIndex);
    // A missing page counts as 1, and so does a missing total. Page 2 of 3 loads page 3; page 3 of
    // 3, or a card without a total, loads nothing.
    const page = (shown?.page ?? 1) + 1;
    if (!shown || page > (shown.pages ?? 1)) return;
    const answer = await fetchProductsPage(shown.query, page);
    replace(messageId, cardIndex, { kind: 'products', products: withNextPage(shown, answer) });
  }

  async function setDashboardPeriod(messageId: string, cardIndex: number, period: string) {
    const card = cards[messageId]?.[cardIndex];
    if (card?.kind !== 'dashboard') return;
    const place = `${messageId} ${cardIndex}`;
    chosenPeriods.current.set(place, period);
    const dashboard = withPeriod(card.dashboard, await fetchWelcome(period));
    // If period A is chosen and then B, and A's answer comes last, the map holds B and A's answer
    // is dropped.
    if (chosenPeriods.current.get(place) !== period) return;
    replace(messageId, cardIndex, { kind: 'dashboard', dashboard });
  }

  return { cards, addCard, dropCards, pageProducts, loadMoreProducts, setDashboardPeriod };
}
