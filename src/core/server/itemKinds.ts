/** Every item, order, basket and invoice has one of these kinds. */
export type ItemKind = 'goods' | 'service';

interface KindFacts {
  orderCategoryId: string;
  baseItemTypeId: string;
  noun: string;
  /** The noun with its indefinite ending, for sentences such as "no goods found". */
  anyNoun: string;
  plural: string;
}

export const ITEM_KINDS: Record<ItemKind, KindFacts> = {
  goods: {
    orderCategoryId: 'b7620e64-8dab-4269-b513-f3d489d9616f',
    baseItemTypeId: 'fc40c4cb-9e86-41b0-960e-a4844b7ec51e',
    noun: 'کالا',
    anyNoun: 'کالایی',
    plural: 'کالاها',
  },
  service: {
    orderCategoryId: '0ee43e5c-8f08-41f2-9bc1-ed226bb13991',
    baseItemTypeId: '480238ba-a0bf-424e-8857-506c5cf71c90',
    noun: 'خدمت',
    anyNoun: 'خدمتی',
    plural: 'خدمت‌ها',
  },
};

/** A route may contain any text. Only "service" means services. */
export function kindOf(parameter: string | undefined): ItemKind {
  return parameter === 'service' ? 'service' : 'goods';
}

export function orderCategoryFor(kind: ItemKind): string {
  return ITEM_KINDS[kind].orderCategoryId;
}

export function itemTypeFor(kind: ItemKind): string {
  return ITEM_KINDS[kind].baseItemTypeId;
}
