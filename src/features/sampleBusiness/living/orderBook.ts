import { DevFixtureRefusal } from '@/core/server/devFixtures';
import type { ItemKind } from '@/core/server/itemKinds';
import type { OrderStateKey } from '@/core/server/orderStates';

import type { SampleCustomer, SampleSupplier } from '../businesses';
import { serverNow, serverTime } from '../days';
import { sampleId } from '../ids';
import { orders, type SampleOrderLine, type SampleOrder } from '../orders';
import { fullName, staff } from '../people';
import { findCustomer } from './customerBook';
import { freshNumber, happening, living } from './living';

export interface OrderStep {
  state: OrderStateKey;
  at: string;
  userName: string;
  reason: string;
}

/** One sale or purchase, from its first line to the arrival of the goods. */
export interface LivingOrder extends Omit<SampleOrder, 'daysInState'> {
  itemKind: ItemKind;
  /** Only `moveOrder` changes it. */
  state: OrderStateKey;
  /** Oldest first; the last one is the current state. */
  steps: OrderStep[];
  /** The discount on the whole order: up to 100 in percent, above that in Rial. */
  leakage: number;
  /** The buyer's warehouse; null if the buyer takes the goods along. */
  warehouseId: string | null;
  description: string;
}

export const STATE_TEXTS: Record<OrderStateKey, string> = {
  draft: 'پیش‌نویس',
  purchaseRequest: 'درخواست خرید',
  proforma: 'پیش‌فاکتور',
  proformaUnderReview: 'بررسی پیش‌فاکتور',
  financialReview: 'بررسی مالی',
  collecting: 'جمع‌آوری',
  goodsReceived: 'دریافت کالا',
  canceled: 'ابطال',
  invoiceCanceled: 'ابطال فاکتور',
  invoice: 'فاکتور',
  proformaReceived: 'دریافت پیش‌فاکتور',
  awaitingSellerFinancialApproval: 'در انتظار تأیید مالی فروشنده',
  collectingByCounterparty: 'جمع‌آوری نزد طرف مقابل',
};

const CLOSED: OrderStateKey[] = ['invoice', 'goodsReceived', 'canceled', 'invoiceCanceled'];
const VAT_RATE = 0.1;
const CLERK = fullName(staff[0]);

function livingOrderOf({ daysInState, ...seed }: SampleOrder): LivingOrder {
  const { insertDate, userName, state } = seed;
  const steps: OrderStep[] = [{ state: 'draft', at: insertDate, userName, reason: '' }];
  if (state !== 'draft') {
    steps.push({ state, at: serverTime(daysInState, insertDate.slice(11, 16)), userName, reason: '' });
  }
  return {
    ...seed,
    itemKind: 'goods',
    customer: findCustomer(seed.customer?.shopId),
    steps,
    lines: seed.lines.map(line => ({ ...line })),
    leakage: 0,
    warehouseId: null,
    description: '',
  };
}

/** Sales and purchases, each kind newest first. */
export const allOrders = living(() => orders.map(livingOrderOf));

/** Answers with the server's 404 if there is no such order. */
export function orderOf(orderHeaderId: string): LivingOrder {
  const order = allOrders().find(each => each.orderHeaderId === orderHeaderId);
  if (!order) throw new DevFixtureRefusal(404);
  return order;
}

/** Adds a new sale as a draft, before all other orders. */
export function openSale(
  start: Pick<LivingOrder, 'customer' | 'itemKind'> & Partial<LivingOrder>,
): LivingOrder {
  const number = Math.max(...allOrders().map(order => order.number)) + 1;
  const insertDate = serverNow();
  const order: LivingOrder = {
    orderHeaderId: sampleId('order', freshNumber()),
    kind: 'sale',
    number,
    poNo: `SO-${number}`,
    invoiceNo: '',
    insertDate,
    origin: 'Direct',
    userName: CLERK,
    isRejected: false,
    isFaceToFace: true,
    isInPersonDelivery: false,
    state: 'draft',
    steps: [{ state: 'draft', at: insertDate, userName: CLERK, reason: '' }],
    lines: [],
    leakage: 0,
    warehouseId: null,
    description: '',
    ...start,
  };
  allOrders().unshift(order);
  return order;
}

export const orderMoved = happening<{ order: LivingOrder; from: OrderStateKey }>();

/** Every change of state goes through this. A sale is billed when it becomes an invoice or goes to the warehouse. */
export function moveOrder(order: LivingOrder, state: OrderStateKey, reason = ''): void {
  const from = order.state;
  order.state = state;
  order.steps.push({ state, at: serverNow(), userName: CLERK, reason });
  if (state === 'invoice' || state === 'collecting') order.invoiceNo ||= `IN-${order.number - 3_000}`;
  orderMoved.tell({ order, from });
}

export function isOpen({ state }: LivingOrder): boolean {
  return !CLOSED.includes(state);
}

/** Whether the customer's account has been charged with the order. */
export function isBilled({ invoiceNo, state }: LivingOrder): boolean {
  return invoiceNo !== '' && state !== 'invoiceCanceled' && state !== 'canceled';
}

export function counterpartyOf({ customer, supplier }: LivingOrder): SampleCustomer | SampleSupplier {
  return (customer ?? supplier)!;
}

/** The order's amounts for all screens, in whole Rial. */
export function totalsOf({ lines, leakage }: Pick<LivingOrder, 'lines' | 'leakage'>) {
  const sum = (amountOf: (line: SampleOrderLine) => number) =>
    lines.reduce((all, line) => all + amountOf(line), 0);
  const allocated = sum(line => line.assignmentQty * line.price);
  const lineDiscounts = sum(line => line.discount);
  const net = allocated - lineDiscounts;
  const headerDiscount = leakage <= 100 ? Math.round((leakage * net) / 100) : leakage;
  const taxed = Math.max(net - headerDiscount, 0);
  const vat = Math.round(taxed * VAT_RATE);
  return {
    /** All requested goods, allocated or not, before discounts. */
    requested: sum(line => line.qty * line.price),
    allocated,
    lineDiscounts,
    net,
    headerDiscount,
    vat,
    payable: taxed + vat,
  };
}
