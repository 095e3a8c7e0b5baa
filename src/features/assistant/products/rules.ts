import type { Tone } from '@/design';
import type { GalleryItem } from '@/features/catalogue/rules';

import type { AssistantProduct } from '../payloads';

const LOW_STOCK = 5;

/** The service adds the brand to the name. Here the brand has its own chip. */
export function shownNameOf({ name, brand }: AssistantProduct): string {
  const ending = ` — ${brand}`;
  return brand && name.endsWith(ending) ? name.slice(0, -ending.length) : name;
}

export function stockOf(qty: number | null | undefined): { label: string; tone: Tone } | null {
  if (qty == null) return null;
  if (qty <= 0) return { label: 'ناموجود', tone: 'danger' };
  return qty <= LOW_STOCK ? { label: 'موجود (کم)', tone: 'warning' } : { label: 'موجود', tone: 'success' };
}

/** The product for the catalogue's sheet. Without `marketSourceBaseItemId`, that sheet has no actions. */
export function galleryItemOf(product: AssistantProduct): GalleryItem {
  return {
    itemId: product.product_id,
    baseItemId: product.product_id,
    title: shownNameOf(product),
    partNumber: product.part_number,
    producer: product.brand,
    price: product.unit_price_rial,
    mrq: product.min_order_qty,
    coverImagePath: product.coverImagePath,
    imagePaths: [],
  };
}
