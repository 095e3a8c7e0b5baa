import { isolateCode } from '@/core/format/digits';
import type { ChipOption } from '@/design';
import { normalizeSearchText } from '@/design/search';

import { accountTextOf, textOf } from '../display';
import { type CardStatement, type CounterpartyRole, ROLE, type StatementRow } from '../records';

export const LEDGER_PAGE_SIZE = 20;

export function statementRoleOptionsOf(roles: readonly CounterpartyRole[] = []): ChipOption<number>[] {
  const active = roles
    .filter(({ isVisible }) => isVisible)
    .map(({ role, roleDesc }) => ({ value: role, label: roleDesc ?? String(role) }));
  return [
    ...(active.length > 0 ? active : [{ value: ROLE.customer, label: 'مشتری' }]),
    { value: ROLE.all, label: 'همه' },
  ];
}

/** The rows only show their account if it can differ between them. */
export function showsAccountOf({ role, rows }: CardStatement): boolean {
  return (
    role === ROLE.all || new Set(rows.map(({ accountCodeStr }) => accountCodeStr).filter(Boolean)).size > 1
  );
}

export function documentTextOf({ documentTypeDesc, documentNoStr }: StatementRow): string {
  return textOf([documentTypeDesc, isolateCode(documentNoStr)].filter(Boolean).join(' '));
}

/** Finds the rows that contain every word. Amounts match in any digits, with or without separators. */
export function filterLedgerRows(rows: readonly StatementRow[], query: string): readonly StatementRow[] {
  const words = folded(query).split(' ').filter(Boolean);
  if (words.length === 0) return rows;
  return rows.filter(row => {
    const text = searchTextOf(row);
    return words.every(word => text.includes(word));
  });
}

/** Each keystroke searches thousands of rows, so the text of each row is made only once. */
const searchTexts = new WeakMap<StatementRow, string>();

function searchTextOf(row: StatementRow): string {
  const known = searchTexts.get(row);
  if (known !== undefined) return known;

  const { regDateStr, description, debit, credit, balance, debitVal, creditVal, balanceVal } = row;
  const words = [regDateStr, documentTextOf(row), description, accountTextOf(row)];
  const text = folded([...words, debit, credit, balance, debitVal, creditVal, balanceVal].join(' '));
  searchTexts.set(row, text);
  return text;
}

function folded(text: string): string {
  return normalizeSearchText(text).replace(/[,٬،]/g, '');
}
