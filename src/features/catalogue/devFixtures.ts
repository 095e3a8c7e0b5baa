/*
 * Registers made-up answers for the catalogue's requests: brand cards, item search, favourites and
 * item details. A search picks the seller's store, narrows its items by type and words, then by
 * the chosen filters, and sorts and converts what is left; the filters on offer come from the
 * items before that second step. The favourites are the only state that these answers change, and
 * it is kept in memory. The rest is worked out from the sample data at each request.
 */
import { lastSegment, registerDevFixture } from '@/core/server/devFixtures';
import { itemTypeFor } from '@/core/server/itemKinds';
import { brands, type SampleBrand } from '@/features/sampleBusiness/brands';
import { categories, type SampleCategory } from '@/features/sampleBusiness/categories';
import { chance } from '@/features/sampleBusiness/chance';
import { CARS } from '@/features/sampleBusiness/goodsCatalogue';
import { matchesWords, pageAnswer } from '@/features/sampleBusiness/grid';

import type {
  AttributeGroup,
  BrandCard,
  CatalogBrandEntry,
  CategoryNode,
  GalleryFacets,
  GalleryItem,
} from './rules';
import { type SampleStore, storeItem, storeOf, storesOf } from './sample/stores';
import type { StoreItem } from './sample/tyreShop';

/** The number of brands that have their own card. */
const BRAND_CARDS = 6;

/** An item has an attribute value if its name contains the value's title. */
const ATTRIBUTES: AttributeGroup[] = [
  { id: 'car', title: 'خودرو', values: CARS.map(({ name, code }) => ({ id: `car-${code}`, title: name })) },
  {
    id: 'rim',
    title: 'قطر رینگ',
    values: ['R13', 'R14', 'R15', 'R16', 'R17'].map(title => ({ id: `rim-${title}`, title })),
  },
];

export function registerCatalogDevFixtures(): void {
  registerDevFixture('inv', 'GET', 'items/catalog-brands', (_, _path, { shopId }) =>
    storesOf(shopId).map(brandEntry),
  );
  registerDevFixture('inv', 'GET', 'items/search?*', (_, _path, { shopId, params }) => {
    // The store is looked up among those of the asking shop. If there is none for the seller, the
    // answer is a plain empty list and not an empty page.
    const store = storeOf(shopId, params.get('ownerNetworkId'));
    return store ? searchAnswer(store, params) : [];
  });
  registerFavorites();
  registerItemDetails();
}

function brandEntry({ business, items }: SampleStore): CatalogBrandEntry {
  // The card carries the `brandId` as its source id, the same value that `isWanted` compares with
  // the `sourceIds` of a search.
  const card = ({ key, title, logoPath, brandId }: SampleBrand): BrandCard => ({
    kind: 'brand',
    key,
    title,
    logoPath,
    sourceIds: [brandId],
  });
  // Empty `sourceIds` filter nothing in `isWanted`, so the ids can't tell this card from a choice
  // of all brands; `kind` does.
  const others: BrandCard = {
    kind: 'others',
    key: 'others',
    title: 'سایر برندها',
    logoPath: 'logos/others.svg',
    sourceIds: [],
  };
  const sold = brands.filter(brand => items.some(item => item.brand === brand));
  // A store that sells 8 brands gets six brand cards and the card for the others; with exactly 6
  // there is no such card. The cards keep the order of `brands`.
  return {
    ownerNetworkId: business.ownerNetworkId,
    canOrder: true,
    cannotOrderReason: null,
    cards: [...sold.slice(0, BRAND_CARDS).map(card), ...(sold.length > BRAND_CARDS ? [others] : [])],
  };
}

/** There are only a few services, so they come as a plain list. Goods come in pages, with the available filters. */
function searchAnswer({ items }: SampleStore, params: URLSearchParams) {
  const itemType = params.get('itemType');
  // Kept apart from `found` because the facets are built from it. If the words match items of two
  // brands and the buyer chooses one, both brands stay on offer.
  const matches = items.filter(
    ({ kind, name, partNumber, oemPartNumber, brand }) =>
      itemTypeFor(kind) === itemType &&
      matchesWords(params.get('searchText'), [name, partNumber, oemPartNumber, brand.title]),
  );
  // `filter` gives a new array, so `sort`, which works in place, doesn't reorder the store's own
  // items.
  const found = matches
    .filter(item => isWanted(item, params))
    .sort(orderOf(params.get('sort')))
    .map(galleryItem);
  if (itemType === itemTypeFor('service')) return found;
  return {
    ...pageAnswer(found, Number(params.get('pageNumber')), Number(params.get('pageSize'))),
    facets: params.get('includeFacets') === 'true' ? facetsOf(matches) : null,
  };
}

/**
 * The filters are joined by "and", the values within one filter by "or". A filter without values
 * lets each item through.
 */
function isWanted({ category, brand, name }: StoreItem, params: URLSearchParams): boolean {
  // `getAll` collects a parameter that is repeated, once for each chosen value; `get` would return
  // just the first.
  const groupIds = params.getAll('groupIds');
  const sourceIds = params.getAll('sourceIds');
  const attributes = params.getAll('attributes');
  // The top-level category that has the item's category as a direct child. Through it, choosing a
  // main category also finds the items of its subcategories.
  const parent = categories.find(({ children }) => children.includes(category));
  // Turns the chosen ids back into titles, since items carry no attribute ids and are matched by
  // name: `rim-R14` becomes "R14", which the name must contain. An id that isn't in `ATTRIBUTES`
  // yields no title, so alone it finds nothing.
  const titles = ATTRIBUTES.flatMap(({ values }) => values)
    .filter(({ id }) => attributes.includes(id))
    .map(({ title }) => title);
  return (
    (groupIds.length === 0 || groupIds.includes(category.id) || groupIds.includes(parent?.id ?? '')) &&
    (sourceIds.length === 0 || sourceIds.includes(brand.brandId)) &&
    (attributes.length === 0 || titles.some(title => name.includes(title))) &&
    (params.get('galleryOthersOnly') !== 'true' || brands.indexOf(brand) >= BRAND_CARDS)
  );
}

/**
 * A missing or unknown sort falls through to popularity, highest first. Sorting by price uses
 * `salePrice` even for items whose price `galleryItem` hides.
 */
function orderOf(sort: string | null): (one: StoreItem, other: StoreItem) => number {
  if (sort === 'price_asc') return (one, other) => one.salePrice - other.salePrice;
  if (sort === 'price_desc') return (one, other) => other.salePrice - one.salePrice;
  return (one, other) => popularityOf(other) - popularityOf(one);
}

/**
 * Derived from the item's id, so the sample data needs no popularity field. The last 12 characters
 * must read as a number, or `chance` gets NaN.
 */
function popularityOf({ marketSourceBaseItemId }: StoreItem): number {
  return chance(Number(marketSourceBaseItemId.slice(-12)));
}

/**
 * Turns a sample item into the shape that the gallery receives. An item under a sale policy has a
 * null price, and a minimum order is only named above 1: 4 gives an `mrq` of 4, while 1 gives
 * null.
 */
function galleryItem(item: StoreItem): GalleryItem {
  return {
    itemId: item.ownerMarketSourceBaseItemId,
    marketSourceBaseItemId: item.marketSourceBaseItemId,
    baseItemId: item.baseItemId,
    title: item.name,
    partNumber: item.partNumber,
    oemPartNumber: item.oemPartNumber,
    producer: item.brand.title,
    price: item.isSalePolicy ? null : item.salePrice,
    isSalePolicy: item.isSalePolicy,
    mrq: item.minimumOrder > 1 ? item.minimumOrder : null,
    categories: item.categoryNames,
    coverImagePath: item.coverImagePath,
    imagePaths: item.imagePaths,
    marketAbbreviation: 'YDK',
  };
}

/**
 * Offers only filters that would find something among `items`. An attribute group stays even if
 * none of its values is left.
 */
function facetsOf(items: StoreItem[]): GalleryFacets {
  const found = new Set(items.map(({ category }) => category));
  return {
    categories: categories.flatMap(category => branchOf(category, found) ?? []),
    brands: brands
      .filter(brand => items.some(item => item.brand === brand))
      .map(({ brandId, title }) => ({ id: brandId, title })),
    attributes: ATTRIBUTES.map(group => ({
      ...group,
      values: group.values.filter(({ title }) => items.some(({ name }) => name.includes(title))),
    })),
  };
}

/** The category with the subcategories that contain items; null if there are no items. */
function branchOf(category: SampleCategory, found: Set<SampleCategory>): CategoryNode | null {
  // Goes down the tree first; a child without items comes back as null, which `?? []` lets
  // `flatMap` drop.
  const children = category.children.flatMap(child => branchOf(child, found) ?? []);
  // A category without items of its own stays if a child was kept, as the way to that child.
  return found.has(category) || children.length > 0
    ? { id: category.id, title: category.title, children }
    : null;
}

function registerFavorites(): void {
  // Lives as long as the registered handlers, which share it, so a later GET shows what a POST or
  // DELETE did. Each shop has its own set.
  const favorites = new Map<string, Set<string>>();
  const favoritesOf = (shopId: string) => {
    // Stored back at once, so that the first POST of a shop adds to the set that later requests
    // read. Adding an id twice or deleting an absent one changes nothing.
    const ids = favorites.get(shopId) ?? new Set();
    favorites.set(shopId, ids);
    return ids;
  };

  registerDevFixture('sal', 'GET', 'favoriteList', (_, _path, { shopId }) => ({
    list: [...favoritesOf(shopId)].map(marketSourceBaseItemId => ({ marketSourceBaseItemId })),
  }));
  registerDevFixture('sal', 'POST', 'favoriteList/*', (_, path, { shopId }) => {
    favoritesOf(shopId).add(lastSegment(path));
    return null;
  });
  registerDevFixture('sal', 'DELETE', 'favoriteList/*', (_, path, { shopId }) => {
    favoritesOf(shopId).delete(lastSegment(path));
    return null;
  });
}

function registerItemDetails(): void {
  registerDevFixture('prd', 'GET', 'referenceImage', ({ referenceId, tableName }) => {
    const item = storeItem(referenceId);
    if (!item || tableName !== 'BaseItems') return [];
    // The cover comes first and is the only one marked as such: a cover and two more pictures get
    // the sort orders 0, 1 and 2.
    return [item.coverImagePath, ...item.imagePaths].map((filePath, index) => ({
      filePath,
      isCover: index === 0,
      sortOrder: index,
    }));
  });
  registerDevFixture('prd', 'GET', 'legacyItemImages', () => []);
  registerDevFixture<{ baseItemId?: string; marketSourceBaseItemId?: string }>(
    'prd',
    'POST',
    'baseItemFeature/list',
    ({ baseItemId, marketSourceBaseItemId }) => {
      // The request may name the item by either id, and the base id goes first. It also decides
      // the answer: with it come the features of the product itself, without it only the
      // guarantee.
      const item = storeItem(baseItemId ?? marketSourceBaseItemId ?? '');
      if (!item) return [];
      return baseItemId
        ? baseFeatures(item)
        : [{ featureName: 'گارانتی', value: '۶ ماه یا ۱۰ هزار کیلومتر' }];
    },
  );
  registerDevFixture('prd', 'GET', 'referenceLangDesc', ({ referenceId, tableName }) => {
    const item = storeItem(referenceId);
    if (!item || tableName !== 'BaseItems') return [];
    return [
      { fieldName: 'ShortDesc', desc: `<p>${item.name}، ساخت ${item.brand.title}</p>` },
      {
        fieldName: 'LongDesc',
        desc: '<p>پیش از خرید، کد فنی را با قطعهٔ قبلی مقایسه کنید.</p><ul><li>بسته‌بندی اصلی</li><li>دارای برچسب اصالت</li></ul>',
      },
    ];
  });
}

function baseFeatures({ name, oemPartNumber }: StoreItem) {
  // The sample items have no list of cars, so the fitting ones are those whose name occurs in the
  // item's name. If there are none, the row is left out rather than shown empty.
  const cars = CARS.filter(car => name.includes(car.name)).map(car => car.name);
  return [
    { featureName: 'کد سازنده', value: oemPartNumber },
    { featureName: 'کشور سازنده', value: 'ایران' },
    ...(cars.length > 0 ? [{ featureName: 'خودروهای سازگار', value: cars.join('، ') }] : []),
  ];
}
