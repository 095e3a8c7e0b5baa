/*
 * Generates the seeded sales and purchases at module load, from nothing but their position in the
 * list. `orderOf` turns the position into a seed, a state, a time and a number, and `linesOf`
 * derives the goods from the same seed. The order book copies each order and its lines before it
 * changes them, so this list stays the state to which a reset returns.
 */
import type { OrderStateKey } from '@/core/server/orderStates';

import { customers, suppliers, type SampleCustomer, type SampleSupplier } from './businesses';
import { chance, pickBy, wholeBy } from './chance';
import { serverTime } from './days';
import { goods, type SampleGood } from './goods';
import { sampleId } from './ids';
import { fullName, staff } from './people';

export interface SampleOrderLine {
  orderDetailId: string;
  good: SampleGood;
  qty: number;
  /** The quantity that the warehouses have reserved. Only this is billed. */
  assignmentQty: number;
  /** Rial, for one piece. */
  price: number;
  /** Rial, for the line. */
  discount: number;
}

export interface SampleOrder {
  orderHeaderId: string;
  kind: 'sale' | 'purchase';
  /** A sale has a customer, a purchase has a supplier. */
  customer?: SampleCustomer;
  supplier?: SampleSupplier;
  number: number;
  /** "SO-" or "PO-" and the number. */
  poNo: string;
  /** "IN-" and a number once the invoice is issued, else empty. */
  invoiceNo: string;
  insertDate: string;
  state: OrderStateKey;
  daysInState: number;
  origin: 'Direct' | 'Mirrored' | 'Pull';
  userName: string;
  isRejected: boolean;
  isFaceToFace: boolean;
  isInPersonDelivery: boolean;
  lines: SampleOrderLine[];
}

/**
 * The position modulo six picks the state, so the sales at 4, 10, 16 and so on are the invoices.
 * Reordering this list also changes which orders `seedPayments` treats as partly paid.
 */
const STATES = ['draft', 'proforma', 'financialReview', 'collecting', 'invoice', 'canceled'] as const;
const ORIGINS = ['Direct', 'Mirrored', 'Pull'] as const;

function linesOf(orderSeed: number, isInvoiced: boolean): SampleOrderLine[] {
  return Array.from({ length: wholeBy(orderSeed, 1, 9) }, (_, index) => {
    // An order has at most nine lines, so the index fits into the last two digits and no two
    // orders share a line seed.
    const seed = orderSeed * 100 + index;
    const good = pickBy(seed, goods);
    const qty = wholeBy(seed * 3, 1, 12) * good.minimumOrder;
    const discount = chance(seed * 5) < 0.3 ? Math.round((good.salePrice * qty * 0.05) / 1_000) * 1_000 : 0;
    return {
      orderDetailId: sampleId('orderLine', seed),
      good,
      qty,
      assignmentQty: isInvoiced || chance(seed * 7) < 0.6 ? qty : Math.floor(qty / 2),
      price: good.salePrice,
      discount,
    };
  });
}

/** The time of an order, in working hours. The newest order comes first, and older ones are further apart. */
function timeOf(index: number, count: number): { daysAgo: number; insertDate: string } {
  // The cube crowds orders near today. Position 32 of 64 gives 0.125 * 150 = 18.75: 18 days ago,
  // and a quarter of the 540 working minutes after 8:00, which is 10:15.
  const age = (index / count) ** 3 * 150;
  const daysAgo = Math.floor(age);
  // A larger fraction of a day means an earlier time, which keeps the list newest first within a
  // day too. Today's orders stay between 8:00 and 9:00.
  const minutesAfterOpening = Math.floor((1 - (age - daysAgo)) * (daysAgo === 0 ? 60 : 540));
  const hour = String(8 + Math.floor(minutesAfterOpening / 60)).padStart(2, '0');
  const minute = String(minutesAfterOpening % 60).padStart(2, '0');
  return { daysAgo, insertDate: serverTime(daysAgo, `${hour}:${minute}`) };
}

function orderOf(kind: SampleOrder['kind'], index: number, count: number): SampleOrder {
  const isSale = kind === 'sale';
  // Purchases start at 1,001 so that their order ids and line seeds don't collide with those of
  // the 64 sales.
  const seed = index + (isSale ? 1 : 1_001);
  const state = STATES[index % STATES.length];
  // Six states are a multiple of three origins, so without the shift after each round a state
  // would always have the same origin. Position 0 is "Direct", position 6 is "Mirrored".
  const origin = ORIGINS[(index + Math.floor(index / STATES.length)) % ORIGINS.length];
  const customer = isSale ? pickBy(seed * 17, customers) : undefined;
  const supplier = isSale ? undefined : pickBy(seed * 17, suppliers);
  const { daysAgo, insertDate } = timeOf(index, count);
  // Counts down, as the newest order comes first: sales run from 14,064 to 14,001, purchases from
  // 5,023 to 5,001.
  const number = (isSale ? 14_000 : 5_000) + count - index;
  const isInvoiced = state === 'invoice';

  return {
    orderHeaderId: sampleId('order', seed),
    kind,
    customer,
    supplier,
    number,
    poNo: `${isSale ? 'SO' : 'PO'}-${number}`,
    invoiceNo: isInvoiced ? `IN-${number - 3_000}` : '',
    insertDate,
    state,
    daysInState: Math.min(daysAgo, wholeBy(seed * 19, 0, 9)),
    origin,
    userName: fullName(pickBy(seed * 23, staff.slice(1, 5))),
    isRejected: chance(seed * 29) < 0.08,
    isFaceToFace: isSale && chance(seed * 31) < 0.3,
    isInPersonDelivery: chance(seed * 37) < 0.25,
    lines: linesOf(seed, isInvoiced),
  };
}

function ordersOf(kind: SampleOrder['kind'], count: number): SampleOrder[] {
  return Array.from({ length: count }, (_, index) => orderOf(kind, index, count));
}

/** 64 sale and 23 purchase requests, each kind newest first. */
export const orders: SampleOrder[] = [...ordersOf('sale', 64), ...ordersOf('purchase', 23)];
