/*
 * Registers sample answers for the counterparty list and for the three reads of the customer card.
 * The card's answers start from partyOf with the requested detailId, so summary, details and print
 * describe the same party.
 */
import { registerDevFixture } from '@/core/server/devFixtures';

import type { CardRange } from './card/period';
import { ROLE } from './card/records';
import { partyOf } from './sample/accounts';
import { detailsOf } from './sample/details';
import { listAnswer } from './sample/list';
import { summaryOf } from './sample/summary';

/**
 * The body of a card request: the range's own fields plus the party and the role for the
 * statement.
 */
interface CardRequest extends CardRange {
  detailId: string;
  statementRole: number;
}

export function registerCounterpartiesDevFixtures(): void {
  registerDevFixture('fin', 'POST', 'credit/remain', listAnswer);
  registerDevFixture('fin', 'POST', 'credit/customerCard/summary', ({ detailId }) =>
    summaryOf(partyOf(detailId)),
  );
  registerDevFixture<CardRequest>('fin', 'POST', 'credit/customerCard/details', request =>
    detailsOf(partyOf(request.detailId), request, request.statementRole),
  );
  // Joins both halves into one answer. The details are spread last, so they win where both have a
  // field, and they are made for ROLE.all instead of a role from the request.
  registerDevFixture<CardRequest>('fin', 'POST', 'credit/customerCard/print', request => {
    const party = partyOf(request.detailId);
    return { ...summaryOf(party), ...detailsOf(party, request, ROLE.all) };
  });
}
