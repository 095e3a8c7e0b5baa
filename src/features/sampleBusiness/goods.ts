/*
 * Expands the families of parts and services into a fixed list of items when the module loads. A
 * family becomes one variant for each car or size, and a variant becomes a full record, numbered
 * by its place in the list. That number feeds the ids and the seeds for brand, stock and purchase
 * prices, so the same catalogue gives the same items in every run.
 */
import { brandOf, type BrandKey, type SampleBrand } from './brands';
import { categoryPath, type CategoryTitle, type SampleCategory } from './categories';
import { chance, pickBy, wholeBy } from './chance';
import { CARS, PART_FAMILIES, SERVICE_FAMILIES, type PartFamily } from './goodsCatalogue';
import { sampleId } from './ids';
import { warehouses } from './warehouses';

export interface SampleGood {
  kind: 'goods' | 'service';
  /** The seller's own item record; the products list calls it `itemNumber`. */
  ownerMarketSourceBaseItemId: string;
  /** The id of the market item, which basket lines and favourites use. */
  marketSourceBaseItemId: string;
  /** The item's id on the whole platform, which pictures and features use. */
  baseItemId: string;
  name: string;
  partNumber: string;
  oemPartNumber: string;
  brand: SampleBrand;
  category: SampleCategory;
  categoryNames: string;
  coverImagePath: string;
  imagePaths: string[];
  /** Rial. */
  salePrice: number;
  lastPurchasePrice: number;
  averagePurchasePrice: number;
  minimumOrder: number;
  packQty: number;
  cartonQty: number;
  /** The seller's sale policy hides the price from buyers. */
  isSalePolicy: boolean;
  /** Physical stock in the order of `warehouses`; empty for services. */
  stock: { warehouseId: string; warehouseName: string; qty: number; location: string }[];
  /**
   * The sum of `qty` over `stock`, taken once when the record is built. Code that changes one must
   * change the other.
   */
  stockQty: number;
  blockedQty: number;
  inTransitQty: number;
}

interface Variant {
  kind: SampleGood['kind'];
  name: string;
  partNumber: string;
  drawing: string;
  categoryTitle: CategoryTitle;
  brandKeys: BrandKey[];
  salePrice: number;
  minimumOrder: number;
}

/**
 * Each step along the list adds 4.5% of the base price, which the family gives in thousands of
 * Rial: a price of 1000 makes the first variant 1,000,000 and the third 1,090,000.
 */
function variantsOf(family: PartFamily, kind: SampleGood['kind']): Variant[] {
  const [familyName, familyCode, drawing, categoryTitle, brandKeys, price, minimumOrder = 1, sizes] = family;
  // Sizes get the codes 01, 02 and so on by their order. A family without sizes is made once for
  // each car instead, with the car's own code.
  const variants = sizes?.map((name, index) => ({ name, code: String(index + 1).padStart(2, '0') })) ?? CARS;
  return variants.map(({ name, code }, step) => ({
    kind,
    name: `${familyName} ${name}`,
    partNumber: `${familyCode}-${code}`,
    drawing,
    categoryTitle,
    brandKeys,
    salePrice: roundToTenThousand(price * 1_000 * (1 + step * 0.045)),
    minimumOrder,
  }));
}

function roundToTenThousand(amount: number): number {
  return Math.round(amount / 10_000) * 10_000;
}

function stockOf(number: number): SampleGood['stock'] {
  // Drawn once for the whole item, so that a sold-out item is empty in all warehouses. Any other
  // item can still be empty in some of them, by the separate draw for `qty`.
  const isSoldOut = chance(number * 7) < 0.12;
  return warehouses.map(({ warehouseId, warehouseName }, index) => {
    const seed = number * 10 + index;
    // The first warehouse holds up to 180 pieces and the others up to 45, so the order of
    // `warehouses` matters.
    const most = index === 0 ? 180 : 45;
    return {
      warehouseId,
      warehouseName,
      qty: isSoldOut || chance(seed) < 0.2 ? 0 : wholeBy(seed + 3, 1, most),
      location: `${wholeBy(seed, 1, 12)}-${wholeBy(seed + 1, 1, 8)}-${wholeBy(seed + 2, 1, 5)}`,
    };
  });
}

function goodOf(variant: Variant, index: number): SampleGood {
  const { kind, name, partNumber, drawing, categoryTitle, brandKeys, salePrice, minimumOrder } = variant;
  const number = index + 1;
  const brand = brandOf(pickBy(number, brandKeys));
  const [parent, category] = categoryPath(categoryTitle);
  // From 8% to below 32%. With a margin of 10%, a sale price of 1,100,000 gives a last purchase
  // price of 1,000,000 and, through the extra 0.05 in the divisor, an average one of 960,000.
  const margin = 0.08 + chance(number * 3) * 0.24;
  const stock = kind === 'goods' ? stockOf(number) : [];
  const stockQty = stock.reduce((sum, { qty }) => sum + qty, 0);
  const picture = `goods/${drawing}/${brand.key}-${number}`;

  return {
    kind,
    ownerMarketSourceBaseItemId: sampleId('good', number),
    marketSourceBaseItemId: sampleId('marketItem', number),
    baseItemId: sampleId('baseItem', number),
    name,
    partNumber,
    oemPartNumber: String(wholeBy(number * 11, 1_000_000_000, 9_999_999_999)),
    brand,
    category,
    categoryNames: `${parent.title}، ${category.title}`,
    coverImagePath: `${picture}.svg`,
    imagePaths: [`${picture}-2.svg`, `${picture}-3.svg`],
    salePrice,
    lastPurchasePrice: roundToTenThousand(salePrice / (1 + margin)),
    averagePurchasePrice: roundToTenThousand(salePrice / (1.05 + margin)),
    minimumOrder,
    packQty: minimumOrder,
    cartonQty: minimumOrder * 12,
    isSalePolicy: chance(number * 13) < 0.05,
    stock,
    stockQty,
    blockedQty: Math.floor(stockQty * chance(number * 17) * 0.3),
    inTransitQty: kind === 'goods' && chance(number * 19) < 0.25 ? wholeBy(number * 19, 10, 80) : 0,
  };
}

/**
 * Goods and services are numbered in one run, so their ids can't clash. A new family anywhere but
 * at the end changes the numbers, and so the ids and drawn values, of all items after it.
 */
const everything = [
  ...PART_FAMILIES.flatMap(family => variantsOf(family, 'goods')),
  ...SERVICE_FAMILIES.flatMap(family => variantsOf(family, 'service')),
].map(goodOf);

export const goods = everything.filter(({ kind }) => kind === 'goods');
export const services = everything.filter(({ kind }) => kind === 'service');
