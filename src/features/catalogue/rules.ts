import type { ItemKind } from '@/core/server/itemKinds';
import { arrayOf } from '@/core/server/lists';
import type { Page } from '@/core/server/pages';

export type GallerySort = 'popular' | 'price_asc' | 'price_desc';

export const GALLERY_PAGE_SIZE = 24;

export const GALLERY_SORTS: { value: GallerySort; label: string }[] = [
  { value: 'popular', label: 'محبوب‌ترین' },
  { value: 'price_asc', label: 'ارزان‌ترین' },
  { value: 'price_desc', label: 'گران‌ترین' },
];

/** One item of a seller's catalogue. Other screens build it from their own rows, so any field may be missing. */
export interface GalleryItem {
  itemId?: string;
  /** Without this id, the item can't be ordered or marked as a favourite. */
  marketSourceBaseItemId?: string | null;
  /** The platform-wide item's id, for its pictures, features and descriptions. */
  baseItemId?: string | null;
  title?: string | null;
  partNumber?: string | null;
  /** The manufacturer's number, shown if the seller has none. */
  oemPartNumber?: string | null;
  producer?: string | null;
  /** Rial. */
  price?: number | null;
  /** The seller's sale policy hides the price. */
  isSalePolicy?: boolean;
  /** The minimum order; zero or less means none. */
  mrq?: number | null;
  /** Names separated by a Latin or a Persian comma. */
  categories?: string | null;
  coverImagePath?: string | null;
  imagePaths?: string[] | null;
  marketAbbreviation?: string | null;
}

export interface GallerySearch {
  kind: ItemKind;
  ownerNetworkId: string;
  warehouseId: string | null;
  searchText: string;
  sort: GallerySort;
  groupIds: string[];
  sourceIds: string[];
  attributes: string[];
  sellerItemsOnly: boolean;
  galleryOthersOnly: boolean;
}

export interface CategoryNode {
  id: string;
  title: string;
  children?: CategoryNode[] | null;
}

export interface FacetValue {
  id: string;
  title: string;
}

export interface AttributeGroup extends FacetValue {
  values: FacetValue[];
}

/** The available filters for the found items. */
export interface GalleryFacets {
  categories: CategoryNode[];
  brands: FacetValue[];
  attributes: AttributeGroup[];
}

export interface GalleryPage extends Page<GalleryItem> {
  facets: GalleryFacets | null;
}

export interface BrandCard {
  /** "others" stands for all brands that have no card. */
  kind: 'brand' | 'others';
  key: string;
  title?: string | null;
  logoPath?: string | null;
  sourceIds: string[];
}

/** One seller and its brands. */
export interface CatalogBrandEntry {
  ownerNetworkId: string;
  /** If false, the buyer can see the catalogue, but can't order. */
  canOrder?: boolean;
  cannotOrderReason?: string | null;
  cards?: BrandCard[] | null;
}

export interface BrandChoice {
  key: string;
  title: string;
  logoPath: string;
  sourceIds: string[];
  galleryOthersOnly: boolean;
}

export function brandChoicesOf({ cards }: CatalogBrandEntry): BrandChoice[] {
  return arrayOf(cards).flatMap(({ kind, key, title, logoPath, sourceIds }) =>
    logoPath
      ? [
          {
            key,
            title: title ?? '',
            logoPath,
            sourceIds: arrayOf(sourceIds),
            galleryOthersOnly: kind === 'others',
          },
        ]
      : [],
  );
}

/** The key of the card that matches the chosen brands exactly; null if none does. */
export function chosenBrandKey(
  brands: readonly BrandChoice[],
  sourceIds: readonly string[],
  isOthersOnly: boolean,
): string | null {
  const isChosen = (brand: BrandChoice) =>
    isOthersOnly
      ? brand.galleryOthersOnly
      : !brand.galleryOthersOnly &&
        brand.sourceIds.length === sourceIds.length &&
        brand.sourceIds.every(id => sourceIds.includes(id));
  return brands.find(isChosen)?.key ?? null;
}

/** Leaves out categories below another selected one, because a category includes its whole subtree. */
export function topMostCategories(tree: readonly CategoryNode[], selected: ReadonlySet<string>): string[] {
  return tree.flatMap(({ id, children }) =>
    selected.has(id) ? [id] : topMostCategories(children ?? [], selected),
  );
}

/** Splits a list at its Latin or Persian commas, and leaves out empty names. */
export function splitNames(names: string | null | undefined): string[] {
  return (names ?? '')
    .split(/[,،]/)
    .map(name => name.trim())
    .filter(Boolean);
}

export function codeOf({ partNumber, oemPartNumber }: GalleryItem): string {
  return partNumber || oemPartNumber || '';
}

export function pictureOf({ coverImagePath, imagePaths }: GalleryItem): string | null {
  return coverImagePath || imagePaths?.[0] || null;
}
