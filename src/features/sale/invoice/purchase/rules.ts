/*
 * Holds the rules by which a sale gets its purchase invoice, as functions without state. A pull
 * order's fixed values pass through `purchasePresetOf` into both the starting form and the list of
 * suppliers. `purchaseErrors` has to come before `purchaseOrderBody`, which converts the form
 * without checking it.
 */
import { toServerDate } from '@/core/format/dates';
import { isolateCode, toLatinDigits } from '@/core/format/digits';
import type { ItemKind } from '@/core/server/itemKinds';
import { PROFORMA_STATE_ID } from '@/core/server/orderStates';
import type { OwnerSource } from '@/core/server/ownerSources';

import { SALE_KINDS } from '../../kinds';
import type { InvoiceSummary } from '../../records';
import { PULL_ORIGIN } from '../../rules';
import type { PurchaseOrder } from '../service';

export const DESCRIPTION_MAX_LENGTH = 250;

/** Only once for each order, and never while it is a proforma. */
export function canRegisterPurchase(summary: InvoiceSummary): boolean {
  return (
    !!summary && !summary.purchaseNo && !summary.hasPurchaseOrder && summary.orderState !== PROFORMA_STATE_ID
  );
}

/** The values that a pull order has fixed. The user chooses those that are null. */
export interface PurchasePreset {
  ownerSourceId: string | null;
  ownerSourceName: string | null;
  warehouseId: string | null;
}

export function purchasePresetOf(summary: InvoiceSummary): PurchasePreset | null {
  // A missing summary ends here too, since its origin is undefined.
  if (summary?.orderOriginType !== PULL_ORIGIN) return null;
  // `||` and not `??`, so that an empty text also gives way to the next value and in the end to
  // null.
  return {
    ownerSourceId: summary.pullOwnerSourceId || summary.requestedOwnerSourceId || null,
    ownerSourceName: summary.pullOwnerSourceName || summary.requestedOwnerSourceName || null,
    warehouseId: summary.warehouseId || null,
  };
}

export function sourceChoices(sources: readonly OwnerSource[] = [], preset: PurchasePreset | null) {
  const choices = sources.map(({ ownerSourceId, detailCode, nickName, ownerSourceName }) => ({
    value: ownerSourceId,
    label: `${isolateCode(detailCode)} - ${nickName || ownerSourceName || ''}`,
  }));
  const { ownerSourceId: value, ownerSourceName: label } = preset ?? {};
  // The order's supplier is put in front only if it has both an id and a name and the list lacks
  // it, so no value occurs twice.
  return value && label && !choices.some(choice => choice.value === value)
    ? [{ value, label }, ...choices]
    : choices;
}

export interface PurchaseForm {
  ownerSourceId: string | null;
  refNo: string;
  warehouseId: string | null;
  /**
   * Null once the user has cleared it; this is no error, and the body then has no date.
   */
  issueDate: Date | null;
  factorDescription: string;
}

export function defaultPurchaseValues(preset: PurchasePreset | null, now: Date): PurchaseForm {
  const { ownerSourceId = null, warehouseId = null } = preset ?? {};
  return { ownerSourceId, refNo: '', warehouseId, issueDate: now, factorDescription: '' };
}

/**
 * An empty result means that the form can be sent.
 */
export function purchaseErrors(form: PurchaseForm, service: boolean, now: Date) {
  const errors: Partial<Record<keyof PurchaseForm, string>> = {};
  if (!form.ownerSourceId) errors.ownerSourceId = 'نام منبع الزامی است.';
  if (!form.refNo.trim()) errors.refNo = 'شماره فاکتور الزامی است.';
  if (!service && !form.warehouseId) errors.warehouseId = 'نام انبار الزامی است.';
  // The days are compared as text, which works because the year comes first, then month and day,
  // in fixed widths: '2026-03-06' > '2026-03-05'.
  if (form.issueDate && toServerDate(form.issueDate) > toServerDate(now)) {
    errors.issueDate = 'تاریخ صدور نمی‌تواند بعد از امروز باشد.';
  }
  if (form.factorDescription.length > DESCRIPTION_MAX_LENGTH) {
    // The limit is written out in this text, so it has to change together with
    // `DESCRIPTION_MAX_LENGTH`.
    errors.factorDescription = 'توضیحات فاکتور تا ۲۵۰ نویسه می‌تواند باشد.';
  }
  return errors;
}

/**
 * The keys after the spread replace the form's own. Those that are undefined vanish from the JSON,
 * so a service goes without a warehouse even if the form holds one.
 */
export function purchaseOrderBody(orderHeaderId: string, form: PurchaseForm, kind: ItemKind): PurchaseOrder {
  return {
    ...form,
    refNo: toLatinDigits(form.refNo),
    orderHeaderId,
    warehouseId: kind === 'service' ? undefined : form.warehouseId,
    issueDate: form.issueDate ? `${toServerDate(form.issueDate)}T00:00:00` : undefined,
    category: SALE_KINDS[kind].category,
  };
}
