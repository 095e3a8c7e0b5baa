import { rialText } from '@/core/format/money';
import { inputOf, parseNumberInput, parsePrice } from '@/core/format/numberInput';
import type { ItemKind } from '@/core/server/itemKinds';
import type { AccessRule } from '@/core/session/access';

import { type ProductRow, withProfit } from '../rules';

export const PRICING_RULE: Record<ItemKind, AccessRule> = {
  goods: { anyRole: ['Pricing'], anyMenuPath: ['/seller/pricing'] },
  service: { anyRole: ['ServicePricing'], anyMenuPath: ['/seller/service-pricing'] },
};

export type PackField = 'mrq' | 'batchSize' | 'cartonQty';
export type NumberField = 'salePrice' | PackField;

/** The numbers are kept as typed. */
export interface PricingForm extends Record<NumberField, string> {
  /** The id of a display-price policy. */
  displayPrice: string | null;
}

/** The body of a save: the item's id, and only the changed values. */
export interface PricingPatch extends Partial<Record<NumberField, number>> {
  ownerMarketSourceBaseItemId: string;
  displayPrice?: string | null;
}

export type PricingErrors = Partial<Record<NumberField, string>>;

const NUMBER_FIELDS: Record<ItemKind, readonly NumberField[]> = {
  goods: ['salePrice', 'mrq', 'batchSize', 'cartonQty'],
  service: ['salePrice'],
};

export function formOf(row: ProductRow): PricingForm {
  return {
    salePrice: inputOf(row.salePrice),
    displayPrice: row.showPrice ?? null,
    mrq: inputOf(row.mrq),
    batchSize: inputOf(row.batchSize),
    cartonQty: inputOf(row.cartonQty),
  };
}

/** Returns the errors or the patch; neither if the form changes nothing. */
export function buildPatch(
  row: ProductRow,
  form: PricingForm,
  kind: ItemKind,
): { errors: PricingErrors; patch: PricingPatch | null } {
  const errors: PricingErrors = {};
  const changes: Omit<PricingPatch, 'ownerMarketSourceBaseItemId'> = {};

  for (const field of NUMBER_FIELDS[kind]) {
    const stored = row[field] ?? null;
    // The stored number may have more decimals than the field accepts.
    if (form[field] === inputOf(stored)) continue;
    const { value, error } = field === 'salePrice' ? parsePrice(form[field]) : parseNumberInput(form[field]);
    if (error) errors[field] = error;
    else if (value === null && stored !== null) errors[field] = missingText(field);
    else if (value !== null && value !== stored) changes[field] = value;
  }
  if (form.displayPrice !== (row.showPrice ?? null)) changes.displayPrice = form.displayPrice;

  const isSendable = Object.keys(errors).length === 0 && Object.keys(changes).length > 0;
  return {
    errors,
    patch: isSendable ? { ownerMarketSourceBaseItemId: row.itemNumber ?? '', ...changes } : null,
  };
}

/** The row after a save, as far as the app knows it before the next read. */
export function patchedRow(row: ProductRow, patch: PricingPatch): ProductRow {
  const { ownerMarketSourceBaseItemId: _item, displayPrice, ...figures } = patch;
  const { salePrice } = figures;
  return {
    ...row,
    ...figures,
    ...(salePrice !== undefined && {
      lastPrice: withProfit(row.lastPrice, salePrice),
      averagePrice: withProfit(row.averagePrice, salePrice),
    }),
    ...(displayPrice !== undefined && { showPrice: displayPrice, showPriceStr: null }),
  };
}

/** How far the sale price is above the cost, in percent; negative if it's below. */
export function marginPercent(
  sale: number | null | undefined,
  cost: number | null | undefined,
): number | null {
  return sale == null || !cost ? null : ((sale - cost) * 100) / cost;
}

export function lossWarning(
  sale: number | null | undefined,
  average: number | null | undefined,
): string | null {
  if (sale == null || !average || sale >= average) return null;
  return `قیمت فروش از میانگین قیمت خرید (${rialText(average)}) کمتر است`;
}

function missingText(field: NumberField): string {
  return field === 'salePrice' ? 'قیمت فروش را وارد کنید.' : 'مقدار را وارد کنید.';
}
