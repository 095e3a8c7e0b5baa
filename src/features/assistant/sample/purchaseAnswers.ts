/*
 * Fills a cart from plain Persian sentences and turns it into a purchase order that the user has
 * to confirm. changeCart adds or removes goods, beginOrder does the same and then moves on to
 * ordering, and proposeOrder empties the cart into a proposal. The cart lives in the talk, and
 * cart events in the answers report its changes. The order itself is opened only on confirmation.
 */
import { toLatinDigits } from '@/core/format/digits';
import { seller, suppliers } from '@/features/sampleBusiness/businesses';
import type { SampleGood } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import { freshNumber } from '@/features/sampleBusiness/living/living';
import { moveOrder, openSale, totalsOf } from '@/features/sampleBusiness/living/orderBook';
import type { SampleOrderLine } from '@/features/sampleBusiness/orders';

import type { ActionPreview } from '../payloads';
import { ORDER_TOOL } from '../rules';
import { goodsNamedIn, productOf } from './goodsAnswers';
import { propose } from './proposals';
import type { Answer, Talk } from './talks';

/**
 * Needs Latin digits, as \d doesn't match Persian ones. The unit word after the number keeps a car
 * model such as 206 from being read as a quantity.
 */
const COUNT = /(\d+)\s*(?:تا|عدد)\s/;

const cartEvent = (action: string, good: SampleGood, qty = 0) => ({
  event: 'cart',
  data: { action, product: { ...productOf(good), name: good.name }, qty },
});

/** "۴ تا فیلتر روغن پراید و ۲ تا لنت ترمز سمند": the first matching good of each part. */
function wishesIn(question: string): { good: SampleGood; qty: number }[] {
  // Splits at "و" only when a digit follows, so a name that itself contains the word stays in one
  // piece.
  return toLatinDigits(question)
    .split(/\sو\s(?=\d)/)
    .flatMap(part => {
      const good = goodsNamedIn(part.replace(COUNT, '')).at(0);
      // A missing count means 1, and the minimum order is the lower limit: 2 pieces of a good with
      // a minimum of 4 become 4. A part that names no good is dropped.
      return good ? [{ good, qty: Math.max(Number(COUNT.exec(part)?.[1] ?? 1), good.minimumOrder) }] : [];
    });
}

export function changeCart(question: string, { cart }: Talk): Answer | null {
  if (/حذف|بردار/.test(question)) {
    // cart.delete returns true only for a good that was in the cart, so this filter both removes
    // the goods and keeps those that were really removed.
    const dropped = goodsNamedIn(question).filter(good => cart.delete(good));
    return {
      text: dropped.length > 0 ? 'انجام شد.' : 'این کالا در سبد نیست.',
      cards: dropped.map(good => cartEvent('remove', good)),
    };
  }
  const wishes = wishesIn(question);
  if (wishes.length === 0) return null;
  // Adds to what is already there: 4 in the cart and 2 more make 6. The card carries only the
  // added 2.
  wishes.forEach(({ good, qty }) => cart.set(good, (cart.get(good) ?? 0) + qty));
  return {
    tool: 'search_products',
    text: 'هر وقت خواستید بگویید «سبد را سفارش بده».',
    cards: wishes.map(({ good, qty }) => cartEvent('add', good, qty)),
  };
}

export function beginOrder(question: string, talk: Talk): Answer {
  const { cards } = changeCart(question, talk) ?? {};
  if (talk.cart.size === 0)
    return { text: 'بگویید چه می‌خواهید؛ مثلاً «۴ تا فیلتر روغن پراید به سبد اضافه کن».' };
  // A buyer goes straight to the proposal, while the seller first has to choose between the
  // network and an outside source. The cart isn't empty at this point, so proposeOrder can't call
  // back into this function.
  const next = talk.buyer ? proposeOrder('', talk) : { text: 'از داخل شبکه بخرم یا از منبع بیرونی؟' };
  return { ...next, cards: [...(cards ?? []), ...(next.cards ?? [])] };
}

/** A shop orders from the seller, the seller from a supplier. Proposed goods are removed from the cart. */
export function proposeOrder(question: string, talk: Talk): Answer {
  const { buyer, cart, userId } = talk;
  if (cart.size === 0) return beginOrder('', talk);
  const isExternal = question.includes('بیرونی');
  const supplier = suppliers[isExternal ? 7 : 0];
  // Quantities and prices are copied before the cart is cleared. The callback below keeps these
  // lines, so later changes to the cart don't affect the proposal.
  const lines = [...cart].map(([good, qty]): SampleOrderLine => ({
    orderDetailId: sampleId('orderLine', freshNumber()),
    good,
    qty,
    assignmentQty: qty,
    price: buyer ? good.salePrice : good.lastPurchasePrice,
    discount: 0,
  }));
  cart.clear();

  const preview: ActionPreview = {
    kind: 'purchase_order',
    title: 'سفارش خرید',
    channel: isExternal ? 'external' : 'network',
    stores: [
      {
        title: (buyer ? seller : supplier).businessName,
        lines: lines.map(({ good, qty, price }) => ({
          name: good.name,
          part_number: good.partNumber,
          qty,
          unit_price_rial: price,
          line_total_rial: qty * price,
          price_source: isExternal ? 'suggested' : null,
        })),
      },
    ],
    total_rial: totalsOf({ lines, leakage: 0 }).requested,
    warnings: isExternal ? ['قیمت‌ها از آخرین خرید برداشته شده است.'] : [],
    outcome: 'با تأیید، درخواست خرید ثبت می‌شود. مبلغ‌ها پیش از مالیات است.',
  };
  const proposal = propose(userId, preview, () => {
    const order = openSale({ itemKind: 'goods', customer: buyer, isFaceToFace: false, lines });
    // openSale is used for both cases, so the seller's own order is turned into a purchase here.
    // With kind "sale" it would be counted by salesOf among the seller's sales.
    if (!buyer) Object.assign(order, { kind: 'purchase', supplier, poNo: `PO-${order.number}` });
    moveOrder(order, 'purchaseRequest');
    return {
      status: 'done',
      message: 'درخواست خرید ثبت شد.',
      orders: [{ po_no: order.poNo, order_header_id: order.orderHeaderId }],
    };
  });
  return {
    tool: ORDER_TOOL,
    text: 'پیش‌نمایش سفارش آماده است.',
    cards: [...lines.map(({ good }) => cartEvent('remove', good)), { event: 'confirm', data: proposal }],
  };
}
