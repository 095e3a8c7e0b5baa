/*
 * Reads the list of customer cards and the single cards from the server. The list goes through its
 * own parser, while summary, details and print share fetchCard, which differs only in the last
 * part of the path and in the body. Each function passes its abort signal to the request, so the
 * caller can cancel it.
 */
import { api } from '@/core/server/api';
import { ApiError } from '@/core/server/apiError';
import { isJsonObject } from '@/core/server/fields';
import { arrayOf } from '@/core/server/lists';

import type { CardRange } from './card/period';
import type { CustomerCard, CustomerCardDetails, CustomerCardSummary } from './card/records';
import { CARD_FAILURE_TEXT } from './card/rules';
import type { CustomerCardRequest } from './list/filters';
import { type CustomerCardPage, parseCustomerCardPage } from './list/page';

export async function fetchCustomerCardPage(
  body: CustomerCardRequest,
  signal: AbortSignal,
): Promise<CustomerCardPage> {
  // The answer is typed as unknown, so its fields can't be used before the parser has gone through
  // them.
  const { data } = await api.fin.post<unknown>('/credit/remain', body, { signal });
  return parseCustomerCardPage(data);
}

export function fetchCustomerCardSummary(
  detailId: string,
  signal: AbortSignal,
): Promise<CustomerCardSummary> {
  // The caller has no range to give here, so both ends are sent as null.
  return fetchCard('summary', { detailId, fromDate: null, toDate: null }, signal);
}

export function fetchCustomerCardDetails(
  detailId: string,
  range: CardRange,
  statementRole: number,
  signal: AbortSignal,
): Promise<CustomerCardDetails> {
  return fetchCard('details', { detailId, ...range, statementRole }, signal);
}

export function fetchCustomerCardPrint(
  detailId: string,
  range: CardRange,
  signal: AbortSignal,
): Promise<CustomerCard> {
  return fetchCard('print', { detailId, ...range }, signal);
}

/** All three calls answer with the same card, but with different parts of it. */
async function fetchCard(part: string, body: object, signal: AbortSignal): Promise<CustomerCard> {
  const { data } = await api.fin.post<Partial<CustomerCard> | null>(`credit/customerCard/${part}`, body, {
    signal,
  });
  // Without this check, taking the fields out of a null answer would fail with a TypeError instead
  // of the card's own text.
  if (!data || !isJsonObject(data)) throw new ApiError('server', CARD_FAILURE_TEXT);

  // Header, financial and credit become empty objects if they are missing, so readers can use
  // their fields directly. The other parts stay missing, which keeps "not in this answer" apart
  // from "empty".
  const { header, financial, credit, counterparty, performance, aging, openInvoices, statement } = data;
  return {
    header: header ?? {},
    financial: financial ?? {},
    credit: credit ?? {},
    counterparty: counterparty && { overall: counterparty.overall ?? {}, roles: arrayOf(counterparty.roles) },
    performance,
    aging,
    openInvoices: openInvoices && arrayOf(openInvoices),
    statement: statement && { ...statement, rows: arrayOf(statement.rows) },
  };
}
