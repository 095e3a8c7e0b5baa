/*
 * Provides the change that saves new pricing for one item. It marks both the product queries and
 * the sale catalogue as stale, since the catalogue belongs to another feature.
 */
import { correction } from '@/core/server/cachedRecords';
import { useShopId } from '@/core/session/useShopId';
import { saleKeys } from '@/features/sale/keys';
import { type ChangeHandlers, useChange } from '@/patterns';

import { patchedRow, type PricingPatch } from './pricing/rules';
import { productsKeys } from './queries';
import type { ProductRow } from './rules';
import { updatePricing } from './service';

export function useUpdatePricing(row: ProductRow, handlers: ChangeHandlers<PricingPatch>) {
  const { itemNumber } = row;
  return useChange(
    {
      key: ['products', 'pricing', useShopId(), itemNumber],
      title: 'ثبت قیمت',
      failureText: 'ثبت قیمت انجام نشد.',
      send: updatePricing,
      stale: [productsKeys.all, saleKeys.catalog],
      // The patch is laid over the `row` that the hook was given, and cached rows are matched by
      // `itemNumber`.
      corrects: patch => correction<ProductRow>({ itemNumber }, patchedRow(row, patch)),
      isDoneOnAnswer: true,
    },
    handlers,
  );
}
