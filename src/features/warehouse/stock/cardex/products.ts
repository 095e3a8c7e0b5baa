import { isolateCode, rightToLeft } from '@/core/format/digits';
import { textOf } from '@/core/server/records';
import type { PickerOption } from '@/design';
import { normalizeSearchText } from '@/design/search';

import { joined } from '../texts';

/** The cardex of a whole item, or of one of its purchase batches. */
export type CardexMode = 'aggregate' | 'supplier';

export const CARDEX_MODES = [
  { value: 'aggregate', label: 'تجمیعی' },
  { value: 'supplier', label: 'به تفکیک تامین کننده' },
] as const;

interface CardexItem {
  ownerMarketSourceBaseItemId?: string | null;
  purchaseOwnerMarketSourceBaseItemId?: string | null;
  partNumber?: string | null;
  oemPartNumber?: string | null;
  baseItemName?: string | null;
  sourceName?: string | null;
  sellerName?: string | null;
  display?: string | null;
}

/** An item in the picker. It is made once, when the list arrives. */
export interface ProductOption extends PickerOption {
  value: string;
  label: string;
  partNumber: string;
  baseItemName: string;
  brand: string;
}

export function toProductOptions(items: CardexItem[], aggregate: boolean): ProductOption[] {
  return items.map(item => toProductOption(item, aggregate)).filter(({ value }) => value);
}

function toProductOption(item: CardexItem, aggregate: boolean): ProductOption {
  const [partNumber, baseItemName, brand, supplier] = [
    item.partNumber,
    item.baseItemName,
    item.sourceName,
    item.sellerName,
  ].map(textOf);
  const label = textOf(item.display) || joined(' / ', partNumber, baseItemName, brand);
  return {
    value: textOf(aggregate ? item.ownerMarketSourceBaseItemId : item.purchaseOwnerMarketSourceBaseItemId),
    label,
    partNumber,
    baseItemName,
    brand,
    title: baseItemName || label,
    detail: rightToLeft(joined(' · ', isolateCode(partNumber), brand, supplier)),
    searchText: joined(' ', label, partNumber, textOf(item.oemPartNumber), baseItemName, brand, supplier),
  };
}

/**
 * The two modes have different ids for the same item, so this compares code, name and brand. The brand matters, because
 * parts of two brands often share code and name. If there is no match, the picker opens with the text `search`.
 */
export function matchProductAcrossModes(
  { partNumber, baseItemName, brand }: Pick<ProductOption, 'partNumber' | 'baseItemName' | 'brand'>,
  options: ProductOption[],
): { match: ProductOption | null; search: string } {
  const [code, name, maker] = [partNumber, baseItemName, brand].map(normalizeSearchText);
  const match = options.find(
    option =>
      normalizeSearchText(option.partNumber) === code &&
      (!name || normalizeSearchText(option.baseItemName) === name) &&
      normalizeSearchText(option.brand) === maker,
  );
  return { match: match ?? null, search: partNumber || baseItemName };
}
