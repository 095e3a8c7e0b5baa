/*
 * Turns the service's events into typed cards and merges later data into cards already shown.
 * cardsOfEvent checks the raw data, and boot.ts uses it to rebuild the cards of a stored
 * conversation. withNextPage and withPeriod return a new payload for an existing card and leave
 * the old one unchanged.
 */
import { isJsonObject } from '@/core/server/fields';
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

import type {
  ActionProposal,
  AssistantDashboard,
  HelpImageRef,
  ProductsAnswer,
  TablePayload,
  VoucherReading,
} from '../payloads';
import { productsOf } from '../rules';

export interface CartNoteLine {
  product_id: string;
  name: string;
  qty: number;
  unit_price_rial: number | null;
}

export type AssistantCard =
  | { kind: 'table'; table: TablePayload }
  | { kind: 'products'; products: ProductsAnswer }
  | { kind: 'dashboard'; dashboard: AssistantDashboard }
  | { kind: 'help'; image: HelpImageRef }
  | { kind: 'receipt'; receipt: VoucherReading }
  | { kind: 'confirm'; confirm: ActionProposal }
  | { kind: 'note'; text: string; cart?: CartNoteLine };

/** By message id. Cards are only added at the end of a list, so a card's index never changes. */
export type MessageCards = Readonly<Record<string, readonly AssistantCard[] | undefined>>;

/**
 * Unknown events and unusable data give an empty list instead of an error, so callers can flatten
 * the results. Help pictures give one card per image; the other events give one card at most.
 */
export function cardsOfEvent(event: string, data: unknown): AssistantCard[] {
  if (!isJsonObject(data)) return [];
  switch (event) {
    case 'table':
      return [{ kind: 'table', table: tableOf(data) }];
    case 'products':
      return [{ kind: 'products', products: productsOf(data) }];
    case 'dashboard':
      return [{ kind: 'dashboard', dashboard: data }];
    case 'help_images':
      return arrayOf<HelpImageRef>(data.images).map(image => ({ kind: 'help', image }));
    case 'voucher':
      // A reading without an index gets number 1.
      return [{ kind: 'receipt', receipt: { ...data, index: Number(data.index ?? 1) } }];
    case 'confirm':
      return isProposal(data) ? [{ kind: 'confirm', confirm: data }] : [];
    default:
      return [];
  }
}

/**
 * Passes both lists through arrayOf, since an event can come without them.
 */
function tableOf(data: Partial<TablePayload>): TablePayload {
  const columns = arrayOf(data.columns).map(column => ({ ...column, label: textOf(column.label) }));
  return { ...data, columns, rows: arrayOf(data.rows) };
}

/**
 * The decision is sent by action id, and ProposalPreview reads the preview's fields directly, so a
 * proposal needs both.
 */
function isProposal(data: unknown): data is ActionProposal {
  return isJsonObject(data) && !!data.action_id && isJsonObject(data.preview);
}

export function withNextPage(shown: ProductsAnswer, next: ProductsAnswer): ProductsAnswer {
  const listed = new Set(shown.items.map(({ product_id }) => product_id));
  // Products already shown keep their place, and repeated ones are skipped: a followed by a page
  // with a and b gives a, b.
  const items = [...shown.items, ...next.items.filter(({ product_id }) => !listed.has(product_id))];
  // The new page's fields, such as its page number, replace the old ones, but the merged items and
  // the card's own query come last and win.
  return { ...shown, ...next, items, query: shown.query };
}

/** The dashboard of another period, reduced to the card's section. */
export function withPeriod(
  { section_key }: AssistantDashboard,
  next: AssistantDashboard,
): AssistantDashboard {
  // Without a section key, all sections stay. The key is copied to the result, so the next change
  // of period filters by it again.
  const sections = arrayOf(next.sections).filter(({ key }) => !section_key || key === section_key);
  return { ...next, sections, section_key };
}
