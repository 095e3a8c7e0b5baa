/*
 * Builds the sample items of a tyre shop by crossing short lists of sizes, grades and colours into
 * products, and then each product with every brand. A product's name, code and base price come
 * from its sizes, while ids, pictures and quantities come from the item's running number. The
 * order of the lists therefore decides the ids: a value added in the middle shifts those of all
 * later items.
 */
import { brands, type SampleBrand } from '@/features/sampleBusiness/brands';
import { categoryPath, type CategoryTitle } from '@/features/sampleBusiness/categories';
import { chance, wholeBy } from '@/features/sampleBusiness/chance';
import type { SampleGood } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';

/** The fields of an item that a buyer can see. */
export type StoreItem = Omit<
  SampleGood,
  | 'lastPurchasePrice'
  | 'averagePurchasePrice'
  | 'packQty'
  | 'cartonQty'
  | 'stock'
  | 'blockedQty'
  | 'inTransitQty'
>;

interface Product {
  name: string;
  code: string;
  drawing: string;
  category: CategoryTitle;
  /** Rial. */
  price: number;
}

/** Higher than the numbers of the shared sample goods, so that no two items have the same id. */
const FIRST_NUMBER = 10_001;

/**
 * Pairs each value of the first list with each of the second, and the second changes fastest: [1,
 * 2] and ['a', 'b'] give 1a, 1b, 2a, 2b. The battery and rim codes below depend on this order.
 */
function combine<One, Other>(ones: readonly One[], others: readonly Other[]): [One, Other][] {
  return ones.flatMap(one => others.map((other): [One, Other] => [one, other]));
}

/**
 * Gives 8 × 5 × 5 = 200 tyres. The first is 155/50R13, with the code TY-1555013 and the price 155
 * × 13 × 14,000 = 28,210,000.
 */
const TYRES = combine(
  combine([155, 165, 175, 185, 195, 205, 215, 225], [50, 55, 60, 65, 70]),
  [13, 14, 15, 16, 17],
).map(([[width, ratio], rim]): Product => ({
  name: `تایر ${width}/${ratio}R${rim}`,
  code: `TY-${width}${ratio}${rim}`,
  drawing: 'tyre',
  category: 'تایر',
  price: width * rim * 14_000,
}));
/**
 * The two poles alternate, so an even index is the right pole (R) and an odd one the left (L).
 */
const BATTERIES = combine([45, 50, 55, 60, 66, 70, 74, 80, 90, 100], ['قطب راست', 'قطب چپ']).map(
  ([ampere, pole], index): Product => ({
    name: `باتری ${ampere} آمپر ${pole}`,
    code: `BT-${ampere}${index % 2 ? 'L' : 'R'}`,
    drawing: 'battery',
    category: 'باتری',
    price: ampere * 560_000,
  }),
);
const OILS = combine(['5W-30', '5W-40', '10W-40', '15W-40', '20W-50'], [1, 4, 20]).map(
  ([grade, litres]): Product => ({
    name: `روغن موتور ${grade} ${litres} لیتری`,
    code: `OL-${grade}-${litres}`,
    drawing: 'engine-oil',
    category: 'روغن موتور',
    price: litres * 1_850_000,
  }),
);
/**
 * `index % 3` is the colour's place among the three. With a fourth colour the divisor has to
 * change too, or two rims of one size would share a code.
 */
const RIMS = combine([13, 14, 15, 16, 17], ['نقره‌ای', 'مشکی', 'دودی']).map(
  ([size, colour], index): Product => ({
    name: `رینگ آلومینیومی ${size} اینچ ${colour}`,
    code: `RM-${size}${index % 3}`,
    drawing: 'rim',
    category: 'رینگ',
    price: size * 4_100_000,
  }),
);

function itemOf([product, brand]: [Product, SampleBrand], index: number): StoreItem {
  // The first item gets 10,001. The number is multiplied by a different factor for several fields
  // below, so that they don't all draw on the same input.
  const number = FIRST_NUMBER + index;
  const [parent, category] = categoryPath(product.category);
  const picture = `goods/${product.drawing}/${brand.key}-${number}`;
  // The price varies around the product's base price: if chance gives 0.5, the factor is 0.85 +
  // 0.15 = 1. The result is rounded to the nearest 10,000. The category names are joined with a
  // Persian comma, which splitNames can take apart again.
  return {
    kind: 'goods',
    ownerMarketSourceBaseItemId: sampleId('good', number),
    marketSourceBaseItemId: sampleId('marketItem', number),
    baseItemId: sampleId('baseItem', number),
    name: product.name,
    partNumber: `${product.code}-${brand.key.slice(0, 2).toUpperCase()}`,
    oemPartNumber: String(wholeBy(number * 11, 1_000_000_000, 9_999_999_999)),
    brand,
    category,
    categoryNames: `${parent.title}، ${category.title}`,
    coverImagePath: `${picture}.svg`,
    imagePaths: [`${picture}-2.svg`],
    salePrice: Math.round((product.price * (0.85 + chance(number) * 0.3)) / 10_000) * 10_000,
    minimumOrder: product.category === 'تایر' ? 2 : 1,
    isSalePolicy: chance(number * 13) < 0.03,
    stockQty: wholeBy(number * 17, 4, 80),
  };
}

/** Every product of every brand, about two thousand items. */
export const tyreShopItems: StoreItem[] = combine([...TYRES, ...BATTERIES, ...OILS, ...RIMS], brands).map(
  itemOf,
);
