/*
 * Registers sample answers for the report requests, in one function for each group; importing the
 * module alone registers nothing.
 */
import { registerDevFixture } from '@/core/server/devFixtures';

import { cashFlowAnswer } from './sample/cashFlow';
import { debtsAnswer } from './sample/debts';
import { followupAnswer } from './sample/receivables';
import { statementAnswer } from './sample/statements';
import type { StatementRequest } from './statements/form';
import { STATEMENT_KIND, STATEMENT_PATH } from './statements/rules';

export function registerCashFlowDevFixtures(): void {
  // The months are optional, so cashFlowAnswer has to cope with undefined.
  registerDevFixture<{ months?: number }>('fin', 'POST', 'report/cashflow', ({ months }) =>
    cashFlowAnswer(months),
  );
}

export function registerFinancialStatementsDevFixtures(): void {
  // Each pass has its own kind, which its handler keeps for later calls. Every kind needs an entry
  // in STATEMENT_PATH.
  for (const kind of Object.values(STATEMENT_KIND)) {
    registerDevFixture<StatementRequest>('fin', 'POST', STATEMENT_PATH[kind], request =>
      statementAnswer(kind, request),
    );
  }
}

export function registerOpenItemsDevFixtures(): void {
  registerDevFixture('fin', 'POST', 'receipt/repCredit', debtsAnswer);
  registerDevFixture('fin', 'POST', 'receivable/followup', followupAnswer);
}
