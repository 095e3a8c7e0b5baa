/*
 * Holds the fixed questions offered under a product list and works out two things from the text of
 * an answer: which short replies to suggest, and whether it says that there are no more results.
 */
import type { GlyphName } from '@/design';

/** A button that sends `text` as the next question. */
interface QuickCommand {
  label: string;
  text: string;
}

export const PRODUCT_COMMANDS: (QuickCommand & { icon: GlyphName })[] = [
  { label: 'ارزان‌ترین', text: 'ارزان‌ترین‌ها رو نشون بده', icon: 'tag-outline' },
  { label: 'گران‌ترین', text: 'گران‌ترین‌ها رو نشون بده', icon: 'trending-up' },
  { label: 'بیشترین موجودی', text: 'بیشترین موجودی رو نشون بده', icon: 'package-variant' },
];

const SHORTCUTS = [
  { signs: [/رسید دریافت/, /ثبت\s*کنم\s*[؟?]/], replies: ['بله، ثبت کن'] },
  { signs: [/همین مشتری است\s*[؟?]/], replies: ['بله'] },
  { signs: [/داخلِ?\s*شبکه/, /منبعِ?\s*بیرونی/, /[؟?]/], replies: ['خرید داخل شبکه', 'از منبع بیرونی'] },
];

/** Suggests replies if the answer contains one of the assistant's usual questions. */
export function shortcutRepliesFor(answer: string): QuickCommand[] {
  // All signs of a shortcut have to match, so a question mark alone suggests nothing. The first
  // match in the list wins.
  const shortcut = SHORTCUTS.find(({ signs }) => signs.every(sign => sign.test(answer)));
  return shortcut?.replies.map(text => ({ label: text, text })) ?? [];
}

export function hasNoMoreResults(answer: string): boolean {
  return /نتیجه[ٔ ]?\s*(دیگری?)?\s*(دیگری)?\s*نیست|نتیجهٔ بیشتری نیست|صفحهٔ بعدی وجود ندارد/.test(answer);
}
