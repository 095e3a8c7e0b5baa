/*
 * Answers assistant questions from a fixed script of patterns paired with answerers. answerTo
 * tries the pairs from top to bottom, and an answerer that returns null passes the question on to
 * later patterns. The order therefore carries meaning: «سبد را سفارش بده» also matches the basket
 * pattern and the plain order pattern, but beginOrder stands above both and is asked first. The
 * Talk is handed to whichever answerer runs.
 */
import { toLatinDigits } from '@/core/format/digits';
import { DevFixtureRefusal } from '@/core/server/devFixtures';

import { dashboardOf } from './dashboard';
import { comparePrices, lowStock, searchGoods } from './goodsAnswers';
import { beginOrder, changeCart, proposeOrder } from './purchaseAnswers';
import {
  balances,
  bestSellers,
  invoiceLines,
  lastInvoices,
  lastOrders,
  salesByMonth,
  waitingRequisitions,
} from './salesAnswers';
import type { Answer, Talk } from './talks';

/** Returns null to leave the question to the next line of the script. */
type Answerer = (question: string, talk: Talk) => Answer | null;

const WHAT_I_KNOW = `### من دستیار نمونه‌ام و این‌ها را می‌فهمم
- «لنت ترمز پژو ۲۰۶ داری؟» و «مقایسهٔ قیمت فیلتر هوا»
- «پرفروش‌ترین کالاها»، «سفارش‌های آخر» و «داشبورد»
- «ماندهٔ حساب» با نام مشتری
- «۴ تا فیلتر روغن پراید به سبد اضافه کن»، سپس «سبد را سفارش بده»
- «راهنما»، یا عکس یک رسید
- «۴۲۹»، برای دیدن سقف پیام‌ها`;

/**
 * A buyer gets the refusal as a real answer, not null, so the search ends here and no later
 * pattern picks up the question.
 */
const forSellers =
  (answerer: Answerer): Answerer =>
  (question, talk) =>
    talk.buyer ? { text: 'این گزارش فقط برای فروشنده است.' } : answerer(question, talk);

function dashboard(_question: string, talk: Talk): Answer {
  const { sections, ...rest } = dashboardOf(talk, 'month');
  // Needs at least one section, because the key is read from the first one, which is also the only
  // one sent.
  const data = { ...rest, sections: sections.slice(0, 1), section_key: sections[0].key };
  return {
    tool: 'get_sales_performance',
    text: 'خلاصهٔ سی روز گذشته:',
    cards: [{ event: 'dashboard', data }],
  };
}

function help(): Answer {
  const images = [
    { name: 'basket.svg', guide: 'راهنمای خرید', heading: 'سبد خرید', caption: 'ارسال سبد برای فروشنده' },
  ];
  return {
    text: 'برای خرید:\n۱. کالاها را به **سبد** اضافه کنید.\n۲. انبار را انتخاب کنید و سبد را بفرستید.',
    cards: [{ event: 'help_images', data: { images } }],
  };
}

function tooMany(): never {
  throw new DevFixtureRefusal(429, '', { 'Retry-After': '5' });
}

/** The first line that matches the question and returns an answer is used. */
const SCRIPT: [RegExp, Answerer][] = [
  [/\b429\b/, tooMany],
  [/(^|\s)رمز/, () => ({ text: '', failure: 'پاسخ متوقف شد؛ دربارهٔ رمزها نمی‌توانم کمک کنم.' })],
  [/راهنما|چطور/, help],
  [/داخل شبکه|منبع بیرونی/, proposeOrder],
  [/سفارش (بده|را ثبت)/, beginOrder],
  [/سبد/, changeCart],
  [/پر[\s\u200c]?فروش/, forSellers(bestSellers)],
  [/کم[\s\u200c]?موجود/, forSellers(lowStock)],
  [/حواله/, forSellers(waitingRequisitions)],
  [/اقلام/, invoiceLines],
  [/فاکتور/, lastInvoices],
  [/سفارش/, lastOrders],
  [/مانده|بده[یک]|اعتبار/, balances],
  [/داشبورد|خلاصه/, dashboard],
  [/فروش.*ماه|ماه.*فروش/, forSellers(salesByMonth)],
  [/مقایسه/, comparePrices],
  [/./, searchGoods],
];

export function answerTo(question: string, talk: Talk): Answer {
  for (const [words, answerer] of SCRIPT) {
    // Only the test sees Latin digits, so «۴۲۹» matches 429; the answerer gets the question as it
    // was typed.
    const answer = words.test(toLatinDigits(question)) && answerer(question, talk);
    if (answer) return answer;
  }
  // Reached for an empty question, or when each answerer that matched returned null.
  return { text: WHAT_I_KNOW };
}
