/*
 * Finds goods by the words of a question and turns them into product cards, price comparisons or a
 * low-stock table. Searching rests on bestMatches, which scores names by shared words; the other
 * answers here and in neighbouring modules reuse it. The talk remembers the last search that named
 * a good, so that a follow-up such as "the cheapest" can be answered without repeating the name.
 * Stock is read from the stock book on each call.
 */
import { toLatinDigits, toPersianDigits } from '@/core/format/digits';
import { secondSeller, seller } from '@/features/sampleBusiness/businesses';
import { chance } from '@/features/sampleBusiness/chance';
import { goods, type SampleGood } from '@/features/sampleBusiness/goods';
import { stockOf } from '@/features/sampleBusiness/living/stockBook';

import type { AssistantProduct, ProductsAnswer, TablePayload } from '../payloads';
import type { Answer, Talk } from './talks';

const PAGE_SIZE = 6;
const LOW_STOCK = 12;

/**
 * Each function gives a rank that productsPage sorts in ascending order, so "largest first" needs
 * a negative value. The equal ranks of "listed" leave the goods in their original order, since
 * sorting is stable.
 */
const ORDERS = {
  listed: () => 0,
  cheapest: (good: SampleGood) => good.salePrice,
  dearest: (good: SampleGood) => -good.salePrice,
  fullest: (good: SampleGood) => -stockOf(good),
};

export interface GoodsQuery {
  words: string;
  order: keyof typeof ORDERS;
}

/**
 * Digits become Latin before the split, so Persian and Latin digits match each other. The
 * zero-width non-joiner also separates words, which lets the parts of a half-joined Persian word
 * match on their own.
 */
const wordsOf = (text: string) =>
  toLatinDigits(text.toLowerCase())
    .split(/[\s\u200c،؟?!.«»()]+/)
    .filter(Boolean);

/** The things whose names share the most words with the question; none if no name shares a word. */
export function bestMatches<Thing>(
  things: readonly Thing[],
  nameOf: (thing: Thing) => string,
  question: string,
): Thing[] {
  const asked = new Set(wordsOf(question));
  // One-character words are ignored, so a stray letter or digit can't produce a match.
  const scores = things.map(
    thing => wordsOf(nameOf(thing)).filter(word => word.length > 1 && asked.has(word)).length,
  );
  // The floor of 1 matters when nothing matches: scores 0, 0, 0 would otherwise make every thing a
  // best match. Scores 2, 0, 2 return the first and the third.
  const best = Math.max(1, ...scores);
  return things.filter((_, place) => scores[place] === best);
}

export function goodsNamedIn(question: string): SampleGood[] {
  return bestMatches(goods, ({ name, partNumber }) => `${name} ${partNumber}`, question);
}

/**
 * The price is null for a good with isSalePolicy set, whatever its salePrice says.
 */
export function productOf(good: SampleGood): AssistantProduct {
  return {
    product_id: good.baseItemId,
    name: `${good.name} — ${good.brand.title}`,
    brand: good.brand.title,
    part_number: good.partNumber,
    coverImagePath: good.coverImagePath,
    unit_price_rial: good.isSalePolicy ? null : good.salePrice,
    min_order_qty: good.minimumOrder,
    available_qty: stockOf(good),
  };
}

export function productsPage(query: GoodsQuery, page: number): ProductsAnswer {
  const rankOf = ORDERS[query.order];
  // Sorting in place is fine here because bestMatches returns a new array; the shared goods list
  // keeps its order.
  const found = goodsNamedIn(query.words).sort((one, other) => rankOf(one) - rankOf(other));
  // Pages count from 1. With 14 finds, page 2 holds the 7th to the 12th and there are 3 pages.
  const items = found.slice((page - 1) * PAGE_SIZE, page * PAGE_SIZE).map(productOf);
  return { items, total_matches: found.length, page, pages: Math.ceil(found.length / PAGE_SIZE), query };
}

function orderAskedIn(question: string): GoodsQuery['order'] {
  if (question.includes('ارزان')) return 'cheapest';
  if (question.includes('گران')) return 'dearest';
  return question.includes('بیشترین موجودی') ? 'fullest' : 'listed';
}

/** A question that only names a sort order is about the last search. */
export function searchGoods(question: string, talk: Talk): Answer | null {
  const order = orderAskedIn(question);
  // Naming a good replaces the remembered search. Otherwise the question needs both a sort order
  // and an earlier search, or there is no answer from here.
  if (goodsNamedIn(question).length > 0) talk.lastSearch = question;
  else if (order === 'listed' || !talk.lastSearch) return null;
  const data = productsPage({ words: talk.lastSearch, order }, 1);
  return {
    tool: 'search_products',
    text: 'این کالاها با پرسش شما جور است:',
    cards: [{ event: 'products', data }],
  };
}

export function comparePrices(question: string, talk: Talk): Answer | null {
  const found = goodsNamedIn(`${question} ${goodsNamedIn(question).length > 0 ? '' : talk.lastSearch}`).slice(
    0,
    PAGE_SIZE,
  );
  if (found.length === 0) return null;
  // The second seller's price is derived from the first and rounded to 10,000 rial. A chance of
  // 0.5 gives a factor of 1.01, so 1,000,000 becomes 1,010,000.
  const elsewhere = ({ salePrice }: SampleGood) =>
    Math.round((salePrice * (0.94 + chance(salePrice) * 0.14)) / 10_000) * 10_000;
  const data: ProductsAnswer = {
    items: found.map(good => ({
      ...productOf(good),
      prices: [
        { seller: seller.businessName, price_rial: good.salePrice },
        { seller: secondSeller.businessName, price_rial: elsewhere(good) },
      ],
    })),
    price_columns: [
      { seller: seller.businessName, own: !talk.buyer },
      { seller: secondSeller.businessName, own: false },
    ],
  };
  return { tool: 'get_my_sellers', text: 'قیمت‌ها نزد دو فروشنده:', cards: [{ event: 'products', data }] };
}

export function lowStock(): Answer {
  // Goods that are sold out don't count as low, while a stock of exactly 12 does. The table shows
  // the 8 scarcest, but the text counts them all.
  const low = goods
    .filter(good => stockOf(good) > 0 && stockOf(good) <= LOW_STOCK)
    .sort((one, other) => stockOf(one) - stockOf(other));
  const data: TablePayload = {
    title: 'کالاهای کم‌موجود',
    columns: [
      { key: 'name', label: 'کالا', type: 'text' },
      { key: 'stock', label: 'موجودی', type: 'number' },
      { key: 'coming', label: 'در راه', type: 'number' },
    ],
    rows: low.slice(0, 8).map(good => ({ name: good.name, stock: stockOf(good), coming: good.inTransitQty })),
    truncated: low.length > 8,
    chart: {
      type: 'stacked_bar',
      types: ['bar', 'radar'],
      x: 'name',
      series: [
        { key: 'stock', label: 'موجودی' },
        { key: 'coming', label: 'در راه' },
      ],
    },
  };
  const text = `**${toPersianDigits(low.length)} کالا** رو به اتمام است.`;
  return { tool: 'get_warehouse_stock', text, cards: [{ event: 'table', data }] };
}
