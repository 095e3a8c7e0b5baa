/*
 * Turns the app's requests to the assistant into HTTP calls and their answers into typed values.
 * Each function builds a path or a JSON body and sends it through `assistantFetch`. The answer
 * then passes the status checks, which throw errors with texts for the user, before its body is
 * brought into the expected shape. What a 404 means depends on the call, so each function chooses
 * its own handling.
 */
import { ApiError } from '@/core/server/apiError';
import { UPLOAD_TIMEOUT_MS } from '@/core/server/httpClient';
import { arrayOf } from '@/core/server/lists';
import { recordOf } from '@/core/server/records';

import { assistantFetch, type ChatResponse, inTime } from './assistantFetch';
import type { CartLines } from './conversation/cart';
import { AssistantRequestError, AssistantUnavailableError, errorMessageOf, NO_ANSWER } from './errors';
import type {
  AssistantActionResult,
  AssistantDashboard,
  AssistantHistoryItem,
  ProductsAnswer,
  ReceiptPrepareAnswer,
} from './payloads';
import { type AssistantCapabilities, productsOf } from './rules';

const PROPOSAL_GONE = 'این پیشنهاد در دسترس نیست.';

/**
 * `JSON.stringify` drops keys that are undefined but keeps null. The prepare functions below rely
 * on this to leave a field out or to send it as empty.
 */
export function postJson(path: string, body: object, signal?: AbortSignal): Promise<ChatResponse> {
  return assistantFetch(path, { method: 'POST', body: JSON.stringify(body), signal });
}

/**
 * Returns the error instead of throwing it, so callers must throw it themselves. The status is
 * kept on the error for callers that treat some refusals differently.
 */
export async function refusalOf(
  response: ChatResponse,
  fallback = NO_ANSWER,
): Promise<AssistantRequestError> {
  return new AssistantRequestError(await errorMessageOf(response, fallback), response.status);
}

/** `ownWords` replace the server's message for the given statuses. */
async function bodyOf<Body>(response: ChatResponse, ownWords: Record<number, string> = {}): Promise<Body> {
  const { status, ok } = response;
  // Comes before the general check, so the server's own message isn't even read for these
  // statuses.
  if (status in ownWords) throw new AssistantRequestError(ownWords[status], status);
  if (!ok) throw await refusalOf(response);
  // The service may have carried out the request, although its answer can't be read.
  return response.json().catch(() => Promise.reject(new ApiError('server', NO_ANSWER)));
}

/** For calls where a 404 means that the assistant is switched off. */
async function recordIfEnabled<Body extends object>(response: ChatResponse): Promise<Body> {
  // Must come before `bodyOf`, which would turn the 404 into an ordinary refusal.
  if (response.status === 404) throw new AssistantUnavailableError();
  return recordOf(await bodyOf<Body>(response));
}

export async function fetchCapabilities(signal?: AbortSignal): Promise<AssistantCapabilities> {
  // The body is read inside `inTime` too, so the limit also covers an answer that starts but never
  // finishes.
  const body = await inTime(signal, async limited =>
    recordIfEnabled<AssistantCapabilities>(await assistantFetch('capabilities', { signal: limited })),
  );
  // Attachments need an explicit true: a missing field or the text "true" leaves them off.
  return { ...body, tools: arrayOf(body.tools), attachments: body.attachments === true };
}

export function fetchWelcome(period?: string, signal?: AbortSignal): Promise<AssistantDashboard> {
  // An empty period is treated like a missing one. A slash in it is encoded: "a/b" gives
  // `welcome?period=a%2Fb`.
  const path = period ? `welcome?period=${encodeURIComponent(period)}` : 'welcome';
  return inTime(signal, async limited => recordIfEnabled(await assistantFetch(path, { signal: limited })));
}

/** Null if the conversation doesn't exist any more. */
export function fetchHistory(
  sessionId: string,
  signal?: AbortSignal,
): Promise<AssistantHistoryItem[] | null> {
  const path = `sessions/${encodeURIComponent(sessionId)}/messages`;
  return inTime(signal, async limited => {
    const response = await assistantFetch(path, { signal: limited });
    // Here a 404 is a normal result, so it has to be caught before `bodyOf` throws.
    if (response.status === 404) return null;
    const body = await bodyOf<unknown[] | { messages?: unknown } | null>(response);
    return arrayOf<AssistantHistoryItem>((Array.isArray(body) ? body : body?.messages) as unknown);
  });
}

export async function fetchProductsPage(
  query: unknown,
  page: number,
  signal?: AbortSignal,
): Promise<ProductsAnswer> {
  // Sent as a POST although it only reads, because `query` travels in the JSON body.
  return inTime(signal, async limited =>
    productsOf(await recordIfEnabled(await postJson('products/page', { query, page }, limited))),
  );
}

/**
 * The word itself becomes the last segment of the path, as in `actions/a/confirm`.
 */
export type Decision = 'confirm' | 'cancel';

export async function decideAction(
  actionId: string,
  decision: Decision,
  signal?: AbortSignal,
): Promise<AssistantActionResult> {
  const path = `actions/${encodeURIComponent(actionId)}/${decision}`;
  const decide = async (limited: AbortSignal) =>
    bodyOf<AssistantActionResult>(await postJson(path, {}, limited), { 404: PROPOSAL_GONE });
  // Decisions get the longer upload limit. A timeout doesn't tell whether the server has carried
  // out the decision.
  return recordOf(await inTime(signal, decide, UPLOAD_TIMEOUT_MS));
}

export interface ReceiptRequest {
  sessionId: string | null;
  attachmentId: string;
  receiptIndex: number;
  number: string;
  date: string;
  amountRial: string;
  counterparty?: string;
  account?: string;
}

export async function prepareReceipt(
  { counterparty, account, ...request }: ReceiptRequest,
  signal?: AbortSignal,
): Promise<ReceiptPrepareAnswer> {
  // An empty counterparty or account becomes undefined and so is missing from the JSON.
  const sent = { ...request, counterparty: counterparty || undefined, account: account || undefined };
  const body = await inTime(
    signal,
    async limited =>
      bodyOf<(ReceiptPrepareAnswer & { result?: ReceiptPrepareAnswer | null }) | null>(
        await postJson('receipts/prepare', sent, limited),
        { 403: 'دسترسی ثبت رسید دریافت ندارید.', 404: 'ثبت رسید دریافت روی سرور هنوز فعال نیست.' },
      ),
    UPLOAD_TIMEOUT_MS,
  );
  // The answer may be wrapped in `result` or stand alone. If `result` is null or missing, the body
  // itself is returned, and an empty object if the body is null.
  return body?.result ?? body ?? {};
}

interface CartRequest {
  sessionId: string | null;
  lines: CartLines;
  channel?: string;
  seller?: string;
  source?: string;
  warehouse?: string;
  refNo?: string;
}

export async function prepareCart(
  { sessionId, lines, refNo, ...choices }: CartRequest,
  signal?: AbortSignal,
): Promise<unknown> {
  // The defaults replace undefined, not an empty string: a seller of '' is sent as ''.
  const { channel = null, seller = null, source = null, warehouse = null } = choices;
  // The purchase price goes out under the name `unit_price_rial`. `??` keeps a price of 0, which
  // `||` would drop, as it does on purpose for an empty `refNo`.
  const sent = {
    sessionId,
    lines: lines.map(({ product_id, qty, purchase_price_rial }) => ({
      product_id,
      qty,
      unit_price_rial: purchase_price_rial ?? undefined,
    })),
    channel,
    seller,
    source,
    warehouse,
    ref_no: refNo || undefined,
  };
  // The shape of the answer isn't checked here, so the caller gets `unknown` and must check it
  // before use.
  return bodyOf(await postJson('cart/prepare', sent, signal), { 403: 'حساب شما مجوز ثبت سفارش خرید ندارد.' });
}
