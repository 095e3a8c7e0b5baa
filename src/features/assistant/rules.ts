/*
 * Ties the names of the assistant's tools to Persian text and fills gaps in product answers. A
 * tool name is the shared key: the same string picks the label shown while the tool runs and
 * decides which sample questions an account is offered. The helpers keep no state, and an unknown
 * name leads to a general label instead of an error.
 */
import { arrayOf } from '@/core/server/lists';
import { textOf } from '@/core/server/records';

import type { ProductsAnswer } from './payloads';

export interface AssistantCapabilities {
  /** The tools that the account may use. If there are none, the app doesn't offer the assistant. */
  tools: string[];
  /** Whether the account may send photos of receipts. */
  attachments: boolean;
}

export const ORDER_TOOL = 'prepare_purchase_order';
export const RECEIPT_TOOL = 'prepare_receipt';

const TOOL_LABELS = new Map([
  ['search_products', 'در حال جستجوی کالا…'],
  ['get_product_availability', 'در حال بررسی موجودی…'],
  ['get_recent_orders', 'در حال خواندن سفارش‌ها…'],
  ['get_order_items', 'در حال خواندن اقلام سفارش…'],
  ['get_sales_performance', 'در حال محاسبهٔ گزارش فروش…'],
  ['get_my_sellers', 'در حال خواندن فروشندگان…'],
  ['get_my_purchase_orders', 'در حال خواندن سفارش‌های خرید…'],
  ['get_my_credit_status', 'در حال بررسی اعتبار…'],
  ['get_my_warehouses', 'در حال خواندن انبارها…'],
  ['get_warehouse_stock', 'در حال خواندن موجودی انبار…'],
  ['get_pending_requisitions', 'در حال خواندن حواله‌ها…'],
  ['get_incoming_receipts', 'در حال خواندن بار در راه…'],
  [ORDER_TOOL, 'در حال آماده‌سازی سفارش…'],
  [RECEIPT_TOOL, 'در حال آماده‌سازی رسید…'],
]);

/**
 * An absent or unknown name falls back on the general label, so a tool without an entry in the map
 * still shows some text.
 */
export function getToolLabel(name = ''): string {
  return TOOL_LABELS.get(name) ?? 'در حال دریافت اطلاعات…';
}

/**
 * Row order is priority, because starterPrompts cuts the list from its end.
 */
const SAMPLE_QUESTIONS: [tool: string, ...questions: string[]][] = [
  ['search_products', 'لنت ترمز پژو ۲۰۶ داری؟', 'ارزان‌ترین فیلتر روغن'],
  ['get_order_items', 'سه فاکتور فروش آخر', 'اقلام فاکتور اولی چیه؟'],
  ['get_sales_performance', 'فروش این ماه نسبت به ماه قبل'],
  ['get_my_credit_status', 'اعتبارم نزد فروشنده‌ها چقدره؟'],
  ['get_warehouse_stock', 'کالاهای کم‌موجود انبار'],
  ['get_pending_requisitions', 'حواله‌هایی که باید آماده کنم'],
  [ORDER_TOOL, '۱۰ تا لنت ترمز پژو ۴۰۵ سفارش بده'],
];

export function starterPrompts(tools: readonly string[], limit = 4): string[] {
  // With search_products and get_order_items both allowed, their two questions each already reach
  // the default limit of 4, so later rows don't appear.
  return SAMPLE_QUESTIONS.flatMap(([tool, ...questions]) => (tools.includes(tool) ? questions : [])).slice(
    0,
    limit,
  );
}

/** The products of a reply, a further page or a scanned code, with missing values filled in. */
export function productsOf(answer: Partial<ProductsAnswer>): ProductsAnswer {
  // The spread has to come first, so that the completed items replace the raw ones while the other
  // fields pass through.
  return { ...answer, items: arrayOf(answer.items).map(item => ({ ...item, name: textOf(item.name) })) };
}
