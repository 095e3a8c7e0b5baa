/*
 * Registers local answers for the assistant's `chat` endpoints, so that its screens can work with
 * sample data. The shop of a request decides whether the asker is a buyer or the seller, and with
 * it the tools and the dashboard. Questions continue a talk or begin one, and the answer is sent
 * as an event stream. History and ratings are then read from that same talk, so a rating needs a
 * talk with an answer in it.
 */
import {
  type DevFixtureForm,
  DevFixtureRefusal,
  type DevFixtureRequest,
  registerDevFixture,
  withEventStream,
} from '@/core/server/devFixtures';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';

import { ORDER_TOOL, RECEIPT_TOOL } from './rules';
import { dashboardOf } from './sample/dashboard';
import { type GoodsQuery, productsPage } from './sample/goodsAnswers';
import { readBarcode, suggestBox, takeAttachment } from './sample/pictures';
import { decide } from './sample/proposals';
import { prepareReceipt, readReceipts } from './sample/receiptAnswers';
import { answerTo } from './sample/script';
import { beginTalk, findTalk, type Talk, talkAt, tell } from './sample/talks';
import type { ReceiptRequest } from './service';

/**
 * Buyers don't get the receipt tool. This agrees with their `attachments: false` and with the 403
 * of `receipts/prepare`.
 */
const BUYER_TOOLS = ['search_products', 'get_my_credit_status', ORDER_TOOL];
const SELLER_TOOLS = [
  'search_products',
  'get_order_items',
  'get_sales_performance',
  'get_warehouse_stock',
  'get_pending_requisitions',
  ORDER_TOOL,
  RECEIPT_TOOL,
];

interface Question {
  message: string;
  sessionId?: string;
  attachmentIds?: string[];
}

/**
 * A shop that is found in the customer book is a buyer; without a match, the asker is treated as
 * the seller.
 */
const askerOf = ({ shopId }: DevFixtureRequest) => ({ buyer: findCustomer(shopId) });

/** Without an index, the rating is for the last answer. */
function ratedIndex({ history }: Talk, given: number | string | undefined): number {
  // The index may be a number from a body or text from a query: '3' becomes 3. With four messages
  // and no index it is 3. An empty history gives -1 and unreadable text gives NaN; neither finds a
  // message, so both are refused, as is the index of a question.
  const index = Number(given ?? history.length - 1);
  if (history[index]?.role !== 'assistant') throw new DevFixtureRefusal(400, 'این پاسخ پیدا نشد.');
  return index;
}

/** A small scripted assistant. It answers from the current data of the sample business. */
export function registerAssistantDevFixtures(): void {
  registerDevFixture('chat', 'GET', 'capabilities', (_body, _path, request) =>
    askerOf(request).buyer
      ? { tools: BUYER_TOOLS, attachments: false }
      : { tools: SELLER_TOOLS, attachments: true },
  );
  registerDevFixture('chat', 'GET', 'welcome', ({ period }, _path, request) =>
    dashboardOf(askerOf(request), period),
  );

  registerDevFixture<Question>(
    'chat',
    'POST',
    'messages',
    ({ message, sessionId, attachmentIds }, _path, request) => {
      // A question whose talk isn't found begins a new one instead of failing.
      const talk = findTalk(sessionId, request) ?? beginTalk(request);
      // With attachment ids the answer comes from the receipts, and the message is only passed on
      // to the talk. The list's presence decides, so an empty list counts too.
      return withEventStream(
        tell(talk, message, attachmentIds ? readReceipts(attachmentIds) : answerTo(message, talk)),
      );
    },
  );
  registerDevFixture('chat', 'GET', 'sessions/*/messages', (_body, path, request) => ({
    messages: talkAt(path, request).history,
  }));
  registerDevFixture<{ message_index?: number }>(
    'chat',
    'POST',
    'sessions/*/feedback',
    (rating, path, request) => {
      const talk = talkAt(path, request);
      const index = ratedIndex(talk, rating.message_index);
      // Stored under the resolved index, which is also returned, so that a client that sent none
      // learns which answer it rated.
      talk.ratings.set(index, rating);
      return { message_index: index };
    },
  );
  // The index comes as `messageIndex` here, but as `message_index` when a rating is posted.
  registerDevFixture('chat', 'DELETE', 'sessions/*/feedback', ({ messageIndex }, path, request) => {
    const talk = talkAt(path, request);
    return { deleted: talk.ratings.delete(ratedIndex(talk, messageIndex)) };
  });

  registerDevFixture<{ query: GoodsQuery; page: number }>(
    'chat',
    'POST',
    'products/page',
    ({ query, page }) => productsPage(query, page),
  );
  registerDevFixture('chat', 'POST', 'actions/*/*', (_body, path, { userId }) => {
    // 'actions/a1/confirm' gives the id 'a1' and the decision 'confirm'; the fixed first part is
    // skipped.
    const [, actionId, decision] = path.split('/');
    return decide(userId, actionId, decision);
  });

  registerDevFixture<DevFixtureForm>('chat', 'POST', 'attachments/suggest-box', suggestBox);
  registerDevFixture<DevFixtureForm>('chat', 'POST', 'attachments', takeAttachment);
  registerDevFixture<DevFixtureForm>('chat', 'POST', 'barcode', (form, _path, request) =>
    readBarcode(form, askerOf(request)),
  );
  registerDevFixture<ReceiptRequest>('chat', 'POST', 'receipts/prepare', (body, _path, request) => {
    if (askerOf(request).buyer) throw new DevFixtureRefusal(403);
    return { result: prepareReceipt(body, request.userId) };
  });
}
