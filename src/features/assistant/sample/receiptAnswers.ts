/*
 * Turns photos of payment slips into receipts in two stages. readReceipts gives one reading for
 * each known photo, with figures computed from its seed. prepareReceipt takes the submitted
 * values, checks them and asks for the customer and then the account. It keeps nothing between
 * those questions, so each request must carry the earlier answers again. Once all is known it
 * registers a proposal, and the receipt is entered when that is confirmed.
 */
import { formatJalaliDate, parseJalaliInput } from '@/core/format/dates';
import { toLatinDigits } from '@/core/format/digits';
import { DevFixtureRefusal } from '@/core/server/devFixtures';
import { banks } from '@/features/sampleBusiness/banks';
import { wholeBy } from '@/features/sampleBusiness/chance';
import { serverDay } from '@/features/sampleBusiness/days';
import { allCustomers, findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { allReceipts, enterReceipt } from '@/features/sampleBusiness/living/receiptBook';

import type { ReceiptPrepareAnswer, VoucherReading } from '../payloads';
import type { ReceiptRequest } from '../service';
import { bestMatches } from './goodsAnswers';
import { type Attachment, attachments } from './pictures';
import { propose } from './proposals';
import type { Answer } from './talks';

/**
 * The accounts that can receive money. The paying bank in readingOf is banks[2], which is not
 * among them.
 */
const ACCOUNTS = banks.slice(0, 2);

function readingOf({ id, seed, isTransfer }: Attachment, place: number): VoucherReading {
  // Each figure uses the seed with its own offset. Only this number is marked for review, and the
  // kind of slip decides the name of the field that holds it.
  const number = { value: String(wholeBy(seed, 100_000_000, 999_999_999)), needs_review: true };
  const card = { value: `6037-99**-****-${wholeBy(seed + 1, 1000, 9999)}` };
  return {
    index: place + 1,
    kind: isTransfer ? 'bank_transfer' : 'pos_voucher',
    attachment_id: id,
    fields: {
      amount_rial: { value: wholeBy(seed + 2, 12, 480) * 250_000 },
      paid_at: { value: `${toLatinDigits(formatJalaliDate(serverDay(1)))} 11:42` },
      bank: { value: banks[2].bankName },
      ...(isTransfer ? { tracking_number: number, source_card: card } : { rrn: number, card_mask: card }),
    },
    missing: [isTransfer ? 'source_name' : 'terminal_id'],
  };
}

export function readReceipts(attachmentIds: string[]): Answer {
  // Unknown ids are dropped silently; the request fails only if no photo is left. The index of a
  // reading counts the photos found, so it has no gaps.
  const photos = attachmentIds.flatMap(id => attachments().get(id) ?? []);
  if (photos.length === 0) throw new DevFixtureRefusal(400, 'عکس رسید پیدا نشد؛ دوباره بفرستید.');
  return {
    text: 'رسید را خواندم. لطفاً شماره را با خود رسید مقایسه کنید.',
    cards: photos.map((photo, place) => ({ event: 'voucher', data: readingOf(photo, place) })),
  };
}

function errorsOf({ number, date }: ReceiptRequest): string[] {
  const isKnown = allReceipts().some(({ payments }) => payments.some(payment => payment.number === number));
  // The Persian word for "yesterday" is accepted next to a written date. prepareReceipt relies on
  // this when it falls back on serverDay(1).
  return [
    ...(isKnown ? ['رسیدی با این شماره قبلاً ثبت شده است.'] : []),
    ...(date === 'دیروز' || parseJalaliInput(date) ? [] : ['تاریخ را به شکل ۱۴۰۴/۰۵/۱۲ بنویسید.']),
  ];
}

/** Asks for the customer, then for the account, and then returns the proposal. */
export function prepareReceipt(request: ReceiptRequest, userId: string): ReceiptPrepareAnswer {
  const { attachmentId, number, date, amountRial, counterparty = '', account } = request;
  const photo = attachments().get(attachmentId);
  if (!photo) throw new DevFixtureRefusal(400, 'عکس رسید پیدا نشد؛ دوباره بفرستید.');
  // Errors come before questions, so a duplicate number or an unreadable date is reported before
  // the customer is asked for.
  const errors = errorsOf(request);
  if (errors.length > 0) return { errors };

  const named = bestMatches(allCustomers(), ({ businessName }) => businessName, counterparty);
  // A direct hit by findCustomer wins over matching by words. A single best match is taken without
  // asking; several equally good ones become options. An empty counterparty matches none and leads
  // to the open question.
  const customer = findCustomer(counterparty) ?? (named.length === 1 ? named[0] : undefined);
  if (!customer) {
    const options = named
      .slice(0, 5)
      .map(({ shopId, businessName, city }) => ({ id: shopId, label: `${businessName} (${city})` }));
    // Used only when there are no options: the text differs between a name that matched nobody and
    // no name at all.
    const typeIt = counterparty
      ? 'مشتری‌ای به این نام پیدا نکردم؛ نام دیگری بنویسید.'
      : 'این پرداخت از کدام مشتری است؟';
    return {
      complete: false,
      field: 'counterparty',
      question: options.length > 0 ? 'کدام‌یک؟' : typeIt,
      options,
    };
  }
  // The account is compared by bankNameId, the same id that the options below offer. An absent or
  // unknown one leads to the question.
  const bank = ACCOUNTS.find(({ bankNameId }) => bankNameId === account);
  if (!bank) {
    const options = ACCOUNTS.map(({ bankNameId, bankName }) => ({ id: bankNameId, label: bankName }));
    return { complete: false, field: 'account', question: 'به کدام حساب واریز شده است؟', options };
  }

  const amount = Number(amountRial);
  const preview = {
    kind: 'receipt',
    title: 'رسید دریافت',
    counterparty: customer.businessName,
    account: bank.bankName,
    number_label: photo.isTransfer ? 'شماره پیگیری' : 'شماره مرجع',
    number,
    date: formatJalaliDate(parseJalaliInput(date) ?? serverDay(1)),
    amount_rial: amount,
  };
  const proposal = propose(userId, preview, () => {
    // Checks again at confirmation, because a receipt with the same number may have been entered
    // since the preview, for instance through a second proposal for the same slip. The user then
    // gets the first message and nothing is entered.
    const [message] = errorsOf(request);
    if (message) return { status: 'failed', message };
    // Customer, amount, number and bank are the values kept from the preview, not values sent with
    // the confirmation.
    const { receiptId, receiptNo } = enterReceipt(customer, {
      method: photo.isTransfer ? 'voucher' : 'pos',
      amount,
      number,
      bankName: bank.bankName,
      imagePaths: [photo.imagePath],
    });
    return {
      status: 'done',
      message: 'رسید دریافت ثبت شد.',
      receipt_no: receiptNo,
      receipt_id: receiptId,
      image_name: photo.imagePath,
    };
  });
  return { confirmation_required: true, ...proposal };
}
