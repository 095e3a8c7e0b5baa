/*
 * Keeps the cart's rules in pure functions: a change returns a new list and leaves the given one
 * as it was. isCartEvent checks raw data, applyCartEvent passes an event on to adding, setting or
 * removing, and noteCardOf describes the same event as a card. A product is found by its id, and
 * adding one that is already held changes its line, so a product has a single line.
 */
import { toPersianDigits } from '@/core/format/digits';
import { isJsonObject } from '@/core/server/fields';

import type { AssistantCartEvent, CartProduct } from '../payloads';
import type { AssistantCard } from './cards';

export interface AssistantCartLine extends Required<CartProduct> {
  qty: number;
  purchase_price_rial: number | null;
}

export type CartLines = readonly AssistantCartLine[];

/**
 * A missing minimum, or one below 1, counts as 1.
 */
export function minimumOrderOf({ min_order_qty }: CartProduct): number {
  return Math.max(1, min_order_qty ?? 1);
}

/**
 * The result 0 also means that the product isn't in the cart, which addToCart and setCartQty rely
 * on.
 */
export function qtyInCart(lines: CartLines, productId: string): number {
  return lines.find(({ product_id }) => product_id === productId)?.qty ?? 0;
}

function changeLine(lines: CartLines, productId: string, change: Partial<AssistantCartLine>): CartLines {
  return lines.map(line => (line.product_id === productId ? { ...line, ...change } : line));
}

/** The minimum order applies to a new line only. */
export function addToCart(lines: CartLines, product: CartProduct, qty: number): CartLines {
  // The defaults turn missing fields into null, since a cart line must have them all.
  const { product_id, name, part_number = null, unit_price_rial = null, min_order_qty = null } = product;
  const held = qtyInCart(lines, product_id);
  // At least 1 is added, so 6 held and 0 added makes 7. The line keeps its other fields, including
  // a purchase price already entered.
  if (held > 0) return changeLine(lines, product_id, { qty: held + Math.max(qty, 1) });
  const line = { product_id, name, part_number, unit_price_rial, min_order_qty, purchase_price_rial: null };
  return [...lines, { ...line, qty: Math.max(qty, minimumOrderOf(product)) }];
}

export function setCartQty(lines: CartLines, product: CartProduct, qty: number): CartLines {
  if (qty <= 0) return removeFromCart(lines, product.product_id);
  // changeLine skips an unknown id silently, so a product that isn't in the cart has to be added
  // instead.
  if (qtyInCart(lines, product.product_id) === 0) return addToCart(lines, product, qty);
  // Unlike adding, setting holds an existing line to the minimum: with a minimum of 6, setting 2
  // on a line of 10 gives 6.
  return changeLine(lines, product.product_id, { qty: Math.max(qty, minimumOrderOf(product)) });
}

export function removeFromCart(lines: CartLines, productId: string): CartLines {
  return lines.filter(({ product_id }) => product_id !== productId);
}

export function setPurchasePrice(lines: CartLines, productId: string, price: number | null): CartLines {
  return changeLine(lines, productId, { purchase_price_rial: price });
}

/**
 * A line without a price counts as 0, so the sum can be lower than the real total.
 */
export function approximateTotal(lines: CartLines): number {
  return lines.reduce((sum, { unit_price_rial, qty }) => sum + (unit_price_rial ?? 0) * qty, 0);
}

/**
 * Null means that no purchase price was entered; 0 is a valid one.
 */
export function hasPurchasePrice(lines: CartLines): boolean {
  return lines.some(({ purchase_price_rial }) => purchase_price_rial !== null);
}

/**
 * Only a removal may come without a quantity, because the other actions calculate with it.
 */
export function isCartEvent(data: unknown): data is AssistantCartEvent {
  if (!isJsonObject(data) || !isJsonObject(data.product) || !data.product.product_id) return false;
  return data.action === 'remove' || typeof data.qty === 'number';
}

/**
 * Any action other than 'remove' and 'set' counts as adding. The order of the parameters lets
 * reduce take this function directly.
 */
export function applyCartEvent(lines: CartLines, { action, product, qty }: AssistantCartEvent): CartLines {
  if (action === 'remove') return removeFromCart(lines, product.product_id);
  return action === 'set' ? setCartQty(lines, product, qty) : addToCart(lines, product, qty);
}

export function cartNoteFor({ action, product: { name }, qty }: AssistantCartEvent): string {
  if (action === 'remove') return `${name} از سبد حذف شد.`;
  if (action === 'set') return `تعداد ${name} در سبد ${toPersianDigits(qty)} شد.`;
  return `${toPersianDigits(qty)} عدد ${name} به سبد اضافه شد.`;
}

export function noteCardOf(event: AssistantCartEvent): AssistantCard {
  const { product_id, name, unit_price_rial = null } = event.product;
  // After a removal there is no line to show, so the note has text only.
  const cart = event.action === 'remove' ? undefined : { product_id, name, unit_price_rial, qty: event.qty };
  return { kind: 'note', text: cartNoteFor(event), cart };
}
