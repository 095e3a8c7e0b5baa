/*
 * Describes an answer of the list's server and converts an unknown value into it.
 * parseCustomerCardPage never rejects an answer: parts of the wrong type become empty lists, 0 or
 * null, so the screen can rely on the shape of the page. The contents of rows and columns are
 * taken over unchecked. The summary and the filter options are parsed separately, and either can
 * be null while the rows are still usable.
 */
import type { ColumnMeta, TableRow } from '@/core/server/columns';
import { isJsonObject } from '@/core/server/fields';
import { arrayOf } from '@/core/server/lists';
import type { RowPage } from '@/core/server/rowPages';
import type { TreeNode } from '@/design';

/**
 * One list serves both as the source of the FilterKind type and as the check at run time in
 * parseFilterOptions.
 */
const FILTER_KINDS = ['dateRange', 'location', 'customerGroup', 'balanceStatus', 'partyType'] as const;

type FilterKind = (typeof FILTER_KINDS)[number];

/** The row's amounts are in further fields, which the answer's columns name. */
export interface CustomerCardRow extends TableRow {
  detailId?: string | null;
  detailCode?: number | string | null;
  detailName?: string | null;
  city?: string | null;
}

/** The totals of all matching rows, as formatted texts. */
export interface CustomerCardListSummary {
  counterpartyCount: number;
  debtorTotalStr: string;
  creditorTotalStr: string;
  activeCreditTotalStr: string;
  netBalanceStr: string;
}

export interface CustomerCardFilterOptions {
  supported: FilterKind[];
  locations: TreeNode<string>[];
  customerGroups: { id: string; title: string }[];
  partyTypes: { id: string; title: string }[];
}

export interface CustomerCardPage extends RowPage<CustomerCardRow> {
  meta: ColumnMeta[];
  summary: CustomerCardListSummary | null;
  filterOptions: CustomerCardFilterOptions | null;
}

export function parseCustomerCardPage(answer: unknown): CustomerCardPage {
  // An answer that is no object is read as an empty one, so all fields below fall back to their
  // defaults.
  const { list, meta, totalRecords, summary, filterOptions } = isJsonObject(answer)
    ? answer
    : ({} as TableRow);
  return {
    rows: arrayOf(list),
    meta: arrayOf(meta),
    totalRows: typeof totalRecords === 'number' ? totalRecords : 0,
    summary: parseSummary(summary),
    filterOptions: parseFilterOptions(filterOptions),
  };
}

function parseSummary(value: unknown): CustomerCardListSummary | null {
  // The count decides whether there is a summary. A count of 0 is valid, but the text '3' makes
  // the whole summary null.
  if (!isJsonObject(value) || typeof value.counterpartyCount !== 'number') return null;
  // An absent, empty or non-text total becomes '0'; the number 5 gives '0' as well, not '5'.
  const total = (text: unknown) => (typeof text === 'string' && text ? text : '0');
  return {
    counterpartyCount: value.counterpartyCount,
    debtorTotalStr: total(value.debtorTotalStr),
    creditorTotalStr: total(value.creditorTotalStr),
    activeCreditTotalStr: total(value.activeCreditTotalStr),
    netBalanceStr: total(value.netBalanceStr),
  };
}

/** A newer server may support kinds of filters for which this app has no controls. */
function parseFilterOptions(value: unknown): CustomerCardFilterOptions | null {
  if (!isJsonObject(value)) return null;
  // The type argument is only a claim about the answer, so each kind is compared with the known
  // ones. ['partyType', 'colour', 'dateRange'] leaves 'partyType' and 'dateRange' in this order.
  const supported = arrayOf<FilterKind>(value.supported).filter(kind => FILTER_KINDS.includes(kind));
  if (supported.length === 0) return null;
  return {
    supported,
    locations: treeOf(value.locations),
    customerGroups: arrayOf(value.customerGroups),
    partyTypes: arrayOf(value.partyTypes),
  };
}

/**
 * Calls itself for the children and ends where they are no list, because arrayOf then gives an
 * empty one. Leaves therefore have an empty children list, and fields other than id, title and
 * children are dropped.
 */
function treeOf(nodes: unknown): TreeNode<string>[] {
  return arrayOf<TreeNode<string>>(nodes).map(({ id, title, children }) => ({
    id,
    title: title ?? '',
    children: treeOf(children),
  }));
}
