/*
 * Defines how support data is cached: the query keys and one hook for each read. Most keys start
 * with the shop, so that one business never sees another's cached answers. The hooks pass React
 * Query's signal on to the service, which lets an unneeded request be cancelled. After a change,
 * ticketReads names the keys to refresh.
 */
import { type QueryKey, useInfiniteQuery, useQuery } from '@tanstack/react-query';

import { lasting } from '@/core/server/queryClient';
import { type ShopId, useShopId } from '@/core/session/useShopId';

import { nextStartRow, type TicketFilters } from './list/filters';
import {
  fetchSupportCategories,
  fetchSupportConstants,
  fetchSupportConversation,
  fetchSupportHistory,
  fetchSupportScope,
  fetchSupportSystems,
  fetchSupportTicket,
  fetchSupportTickets,
} from './service';

/**
 * React Query matches keys by their beginning, so the order of the parts matters: a shorter key
 * covers all longer ones that start with it.
 */
export const supportKeys = {
  // Covers everything of one shop, but not the constants, whose second part isn't a shop.
  all: (shop: ShopId) => ['support', shop] as const,
  scope: (shop: ShopId) => ['support', shop, 'scope'] as const,
  /** The same for every business. */
  constants: (domain: string) => ['support', 'constants', domain] as const,
  systems: (shop: ShopId) => ['support', shop, 'systems'] as const,
  categories: (shop: ShopId, systemId: string) => ['support', shop, 'categories', systemId] as const,
  // The common beginning of all ticket lists, whatever their filters and search.
  ticketLists: (shop: ShopId) => ['support', shop, 'tickets'] as const,
  // Keys are compared by content, so an equal filter object finds the same entry even if it's a
  // new one.
  tickets: (shop: ShopId, filters: TicketFilters, search: string) =>
    ['support', shop, 'tickets', filters, search] as const,
  ticket: (shop: ShopId, ticketId: string) => ['support', shop, 'ticket', ticketId] as const,
  conversation: (shop: ShopId, ticketId: string) => ['support', shop, 'conversation', ticketId] as const,
  history: (shop: ShopId, ticketId: string) => ['support', shop, 'history', ticketId] as const,
};

/** The reads that every change makes stale. The choices in the forms stay fresh. */
export function ticketReads(shop: ShopId): QueryKey[] {
  // These names must equal the third part of the keys above. The result for "tickets" is the same
  // as ticketLists and so reaches each filtered list.
  return ['tickets', 'ticket', 'conversation', 'history'].map(read => [...supportKeys.all(shop), read]);
}

/**
 * In milliseconds: 30 × 60 × 1000.
 */
const HALF_AN_HOUR = 1_800_000;

export function useSupportScope() {
  // The scope is given no time limit, unlike the choices below with their half hour.
  return useQuery({
    queryKey: supportKeys.scope(useShopId()),
    queryFn: ({ signal }) => fetchSupportScope(signal),
    ...lasting(Infinity),
  });
}

export function useSupportConstants(domain: string) {
  return useQuery({
    queryKey: supportKeys.constants(domain),
    queryFn: ({ signal }) => fetchSupportConstants(domain, signal),
    ...lasting(HALF_AN_HOUR),
  });
}

export function useSupportSystems() {
  return useQuery({
    queryKey: supportKeys.systems(useShopId()),
    queryFn: ({ signal }) => fetchSupportSystems(signal),
    ...lasting(HALF_AN_HOUR),
  });
}

export function useSupportCategories(systemId: string) {
  // Categories belong to a system, so nothing is fetched while none is chosen, and each system has
  // its own entry.
  return useQuery({
    queryKey: supportKeys.categories(useShopId(), systemId),
    queryFn: ({ signal }) => fetchSupportCategories(systemId, signal),
    ...lasting(HALF_AN_HOUR),
    enabled: systemId !== '',
  });
}

export function useSupportTickets(filters: TicketFilters, search: string, enabled: boolean) {
  // Each page is fetched by its start row, beginning at 0. nextStartRow gives the following start,
  // and undefined ends the list. New filters or a new search make a new key and so begin again at
  // the first page.
  return useInfiniteQuery({
    queryKey: supportKeys.tickets(useShopId(), filters, search),
    queryFn: ({ pageParam, signal }) => fetchSupportTickets({ filters, search, startRow: pageParam }, signal),
    initialPageParam: 0,
    getNextPageParam: nextStartRow,
    enabled,
  });
}

/**
 * An empty id means that there's no ticket to read yet, so the query waits.
 */
export function useSupportTicket(ticketId: string) {
  return useQuery({
    queryKey: supportKeys.ticket(useShopId(), ticketId),
    queryFn: async ({ signal }) => {
      const ticket = await fetchSupportTicket(ticketId, signal);
      // An empty answer counts as an error, so that the cache keeps the earlier one.
      if (!ticket) throw new Error('The answer holds no ticket');
      return ticket;
    },
    enabled: ticketId !== '',
  });
}

export function useSupportConversation(ticketId: string) {
  return useQuery({
    queryKey: supportKeys.conversation(useShopId(), ticketId),
    queryFn: ({ signal }) => fetchSupportConversation(ticketId, signal),
    enabled: ticketId !== '',
  });
}

export function useSupportHistory(ticketId: string) {
  // Fetches as soon as a component with this hook mounts, so the ticket's id has to be known by
  // then.
  return useQuery({
    queryKey: supportKeys.history(useShopId(), ticketId),
    queryFn: ({ signal }) => fetchSupportHistory(ticketId, signal),
  });
}
