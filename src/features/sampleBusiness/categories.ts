/*
 * Builds the category tree once, when the module loads, from a table of Persian titles, and finds
 * a child's place in it. The table also yields the type of the allowed child titles, so a wrong
 * title in a caller fails to compile.
 */
import { sampleId } from './ids';

export interface SampleCategory {
  id: string;
  title: string;
  children: SampleCategory[];
}

const TITLES = {
  'ترمز و تعلیق': ['لنت و دیسک ترمز', 'کمک‌فنر', 'بلبرینگ و توپی چرخ'],
  'موتور و انتقال نیرو': ['فیلتر', 'شمع و جرقه', 'تسمه', 'کلاچ', 'قطعات موتور'],
  خنک‌کاری: ['رادیاتور و فن', 'واترپمپ و ترموستات'],
  'برق و روشنایی': ['چراغ', 'لامپ', 'باتری', 'حسگر'],
  بدنه: ['آینه و شیشه', 'برف‌پاک‌کن', 'کفپوش و لوازم تزیینی'],
  'روغن و مواد مصرفی': ['روغن موتور', 'ضدیخ و مایعات'],
  'تایر و رینگ': ['تایر', 'رینگ'],
  'خدمات تعمیرگاهی': ['سرویس دوره‌ای', 'تعمیر', 'حمل و نصب'],
} as const satisfies Record<string, readonly string[]>;

type Titles = typeof TITLES;
export type CategoryTitle = Titles[keyof Titles][number];

let categoryNumber = 0;

function category(title: string, childTitles: readonly string[] = []): SampleCategory {
  // The number is taken before the children are built, so a parent comes just before its children:
  // the first parent gets 1, its three children 2 to 4, and the next parent 5. A title inserted in
  // the table shifts all later ids.
  const id = sampleId('category', ++categoryNumber);
  return { id, title, children: childTitles.map(child => category(child)) };
}

/** The tree of goods and services, two levels deep. */
export const categories: SampleCategory[] = Object.entries(TITLES).map(([title, children]) =>
  category(title, children),
);

/** The category with its parent, the parent first. */
export function categoryPath(title: CategoryTitle): SampleCategory[] {
  for (const parent of categories) {
    const child = parent.children.find(each => each.title === title);
    if (child) return [parent, child];
  }
  throw new Error(`No sample category "${title}"`);
}
