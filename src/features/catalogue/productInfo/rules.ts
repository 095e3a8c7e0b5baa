import { type GalleryItem, splitNames } from '../rules';

/** Pictures, features and descriptions belong to the platform-wide item, to the seller's market item, or to both. */
export type ItemTable = 'BaseItems' | 'MarketSourceBaseItems';

export interface ItemImage {
  filePath: string;
  isCover?: boolean;
  sortOrder?: number;
}

export interface ItemFeature {
  featureName: string;
  value?: string | null;
}

export interface ItemDescription {
  fieldName: 'ShortDesc' | 'LongDesc' | 'Article';
  /** HTML. */
  desc?: string | null;
}

export interface Spec {
  name: string;
  value: string;
}

export interface ItemDescriptions {
  short: string | null;
  long: string | null;
  article: string | null;
}

/** Covers come first, then the lower `sortOrder`. If both are equal, the market item's picture comes first. */
export function sortedPaths(marketImages: ItemImage[], baseImages: ItemImage[]): string[] {
  return [...marketImages, ...baseImages]
    .sort(
      (one, other) =>
        Number(other.isCover ?? false) - Number(one.isCover ?? false) ||
        (one.sortOrder ?? 0) - (other.sortOrder ?? 0),
    )
    .map(({ filePath }) => filePath);
}

/** A value of the market item replaces the platform's value. */
export function mergedFeatures(baseFeatures: ItemFeature[], marketFeatures: ItemFeature[]): Spec[] {
  const values = new Map<string, string>();
  for (const { featureName, value } of [...baseFeatures, ...marketFeatures]) {
    if (value) values.set(featureName, value);
  }
  return [...values].map(([name, value]) => ({ name, value }));
}

export function mergedDescriptions(
  marketTexts: ItemDescription[],
  baseTexts: ItemDescription[],
): ItemDescriptions {
  const textOf = (fieldName: ItemDescription['fieldName']) => {
    const [marketText, baseText] = [marketTexts, baseTexts].map(
      texts => texts.find(text => text.fieldName === fieldName)?.desc,
    );
    return marketText ?? baseText ?? null;
  };
  return { short: textOf('ShortDesc'), long: textOf('LongDesc'), article: textOf('Article') };
}

/** The cars that the item fits, as its features name them. */
export function fittingCars(features: Spec[]): string[] {
  return features
    .filter(({ name }) => name.includes('خودرو') || name.includes('سازگار'))
    .flatMap(({ value }) => splitNames(value));
}

export function ownPictures({ coverImagePath, imagePaths }: GalleryItem): string[] {
  return [coverImagePath, ...(imagePaths ?? [])].filter(path => !!path) as string[];
}

const ENTITIES: [entity: string, character: string][] = [
  ['&nbsp;', ' '],
  ['&lt;', '<'],
  ['&gt;', '>'],
  ['&quot;', '"'],
  ['&#39;', "'"],
  // Last, because otherwise "&amp;lt;" would become "<" instead of "&lt;".
  ['&amp;', '&'],
];

/** Turns a description of the server into plain text, with a line for each block. */
export function htmlToText(html: string | null | undefined): string {
  const text = (html ?? '')
    .replace(/<\s*br\s*\/?\s*>/gi, '\n')
    .replace(/<\/(p|div|li|h[1-6])\s*>/gi, '\n')
    .replace(/<li[^>]*>/gi, '• ')
    .replace(/<[^>]*>/g, '');
  return ENTITIES.reduce((plain, [entity, character]) => plain.replaceAll(entity, character), text)
    .replace(/\n{3,}/g, '\n\n')
    .trim();
}
