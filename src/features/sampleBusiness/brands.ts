/*
 * Builds the sample brands from one table of keys and titles, and finds a brand by its key. The
 * key type is derived from the same table, so a misspelled key in a call fails at compile time.
 */
import { sampleId } from './ids';

export interface SampleBrand {
  /** The id of the brand's supply source; a gallery search sends it in `sourceIds`. */
  brandId: string;
  key: string;
  title: string;
  logoPath: string;
}

/**
 * The position decides the brand's id, starting at 1. Inserting or moving an entry changes the ids
 * of those after it.
 */
const TITLES = {
  arman: 'آرمان‌قطعه',
  sepehr: 'سپهرموتور',
  zagros: 'زاگرس‌پارت',
  radin: 'رادین',
  kavosh: 'کاوش‌یدک',
  toka: 'توکا',
  nooran: 'نوران',
  paya: 'پایاترمز',
} as const;

export type BrandKey = keyof typeof TITLES;

export const brands: SampleBrand[] = Object.entries(TITLES).map(([key, title], index) => ({
  brandId: sampleId('brand', index + 1),
  key,
  title,
  logoPath: `logos/${key}.svg`,
}));

export function brandOf(key: BrandKey): SampleBrand {
  const brand = brands.find(each => each.key === key);
  if (!brand) throw new Error(`No sample brand "${key}"`);
  return brand;
}
