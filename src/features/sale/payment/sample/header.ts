/*
 * Builds the payment header of a sample order from its plan and its recorded payments.
 * paymentHeaderOf splits the plan's parts into a cash share (period 0) and a credit share (later
 * periods), and both go through shareOf, which turns parts into instalments with their payment
 * rows. Nothing is stored here: amounts and remainders are worked out again on every call.
 * unpaidReason runs the finished header through the same rule that the closing buttons use, so the
 * two agree on what blocks an invoice.
 */
import { formatJalaliDate } from '@/core/format/dates';
import type { LivingOrder } from '@/features/sampleBusiness/living/orderBook';
import type { LivingPayment } from '@/features/sampleBusiness/living/paymentBook';
import { CASH_BOX } from '@/features/sampleBusiness/living/receiptBook';

import type { CashShare, Instalment, PaymentDetail, PaymentHeader, Share } from '../records';
import { confirmBlockReason } from '../rules';
import { amountOf, type Part, paymentsIn, plans, remainOf } from './plans';

export const NESIEH_MAX_DAYS = 3;

function detailsOf(part: Part, payment: LivingPayment): PaymentDetail[] {
  const { paymentId, method, amount, imagePaths, number, dueDate } = payment;
  // Cash has no row of its own; cashShareOf reports it in the share's `cash` field instead.
  if (method === 'cash') return [];
  const own =
    method === 'cheque'
      ? {
          imageNames: imagePaths,
          chequeSerial: number,
          paymentDate: formatJalaliDate(dueDate),
          chequeDateTime: dueDate,
        }
      : { imageName: imagePaths[0] };
  // The stored entry is spread first, so that the payment's own id, type, amount and pictures win
  // over fields of the same name.
  return [{ ...part.entries.get(payment), ...own, paymentId, paymentType: method, amount }];
}

function instalmentOf(part: Part): Instalment {
  return {
    orderPaymentId: part.orderPaymentId,
    period: part.period,
    amount: amountOf(part),
    remain: remainOf(part),
    dueDate: part.deferredUntil,
    paymentDate: formatJalaliDate(part.dueDay),
    paymentDateMiladi: part.dueDay,
    paymentDetailList: paymentsIn(part).flatMap(payment => detailsOf(part, payment)),
  };
}

function shareOf(parts: Part[]): Share {
  const sum = (figureOf: (part: Part) => number) => parts.reduce((all, part) => all + figureOf(part), 0);
  return { amount: sum(amountOf), remain: sum(remainOf), list: parts.map(instalmentOf) };
}

function cashShareOf(part: Part): CashShare {
  // takeCash drops the earlier cash payment before it records a new one, so the first match is
  // enough.
  const cash = paymentsIn(part).find(({ method }) => method === 'cash');
  return {
    ...shareOf([part]),
    dueDate: part.deferredUntil,
    cash: { amount: cash?.amount ?? null, receiptCashDetailId: cash ? CASH_BOX.detailId : null },
  };
}

export function paymentHeaderOf(order: LivingOrder): PaymentHeader {
  const plan = plans().get(order);
  // A term without cash has no period 0, so `cash` becomes null; a term without months gives a
  // null `credit`. An order without a plan gets both as null, which hasShares reads as "no method
  // chosen".
  const cashPart = plan?.parts.find(({ period }) => period === 0);
  const months = plan?.parts.filter(({ period }) => period > 0) ?? [];
  return {
    paymentTermId: plan?.term.paymentTermId ?? null,
    payableNesieh: !!order.customer?.shopNetworkId,
    nesiehMaxDays: NESIEH_MAX_DAYS,
    cash: cashPart ? cashShareOf(cashPart) : null,
    credit: months.length > 0 ? shareOf(months) : null,
  };
}

/** Why the order can't be made final yet; null if it can, or if it has no payment term. */
export function unpaidReason(order: LivingOrder): string | null {
  // Without this check, an order that has no plan would be answered with the request to choose a
  // payment method.
  return plans().has(order) ? confirmBlockReason(paymentHeaderOf(order)) : null;
}
