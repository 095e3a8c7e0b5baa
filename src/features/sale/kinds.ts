import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';

function saleKind(kind: ItemKind, basePath: string, plural: string) {
  const { orderCategoryId, baseItemTypeId, noun, anyNoun } = ITEM_KINDS[kind];
  return { category: orderCategoryId, itemType: baseItemTypeId, basePath, noun, anyNoun, plural };
}

/** Goods and services are sold on the same screens, under two routes. */
export const SALE_KINDS = {
  goods: saleKind('goods', '/create-invoice', 'کالاها'),
  service: saleKind('service', '/create-service-invoice', 'خدمات'),
};
