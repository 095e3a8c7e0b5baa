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

/** One item of a seller's catalogue. Other screens build it from their own rows, so any field may be absent. */
export interface GalleryItem {
  itemId?: string;
  /** Without it the item can't be ordered or marked as a favourite. */
  marketSourceBaseItemId?: string | null;
  /** The platform-wide item, key of pictures, features and descriptions. */
  baseItemId?: string | null;
  title?: string | null;
  partNumber?: string | null;
  /** The maker's number, shown when the seller has none. */
  oemPartNumber?: string | null;
  producer?: string | null;
  /** Rial. */
  price?: number | null;
  /** The price is withheld under the seller's sale policy. */
  isSalePolicy?: boolean;
  /** The minimum order; counts only above 0. */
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

/** What the found items can be narrowed by. */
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

/** One seller in the list of brands. */
export interface CatalogBrandEntry {
  ownerNetworkId: string;
  /** False: the buyer may look but not order. */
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

/** The card that stands for exactly the choice in force; null when none does. */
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

/** The selected nodes nearest the root: a selected node speaks for its whole subtree. */
export function topMostCategories(tree: readonly CategoryNode[], selected: ReadonlySet<string>): string[] {
  return tree.flatMap(({ id, children }) =>
    selected.has(id) ? [id] : topMostCategories(children ?? [], selected),
  );
}

/** The list separated by Latin or Persian commas, without its blanks. */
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
