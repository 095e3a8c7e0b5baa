import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';

function saleKind(kind: ItemKind, basePath: string, plural: string) {
  const { orderCategoryId, noun, anyNoun } = ITEM_KINDS[kind];
  const menuPage = { path: `/seller${basePath}`, title: `فروش ${noun}` };
  return { category: orderCategoryId, basePath, menuPage, noun, anyNoun, plural };
}

/** Goods and services are sold on the same screens, under two routes. */
export const SALE_KINDS = {
  goods: saleKind('goods', '/create-invoice', 'کالاها'),
  service: saleKind('service', '/create-service-invoice', 'خدمات'),
};
