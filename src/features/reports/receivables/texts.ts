/*
 * Chooses the Persian texts of the receivables report that depend on its state.
 */
import { type Dimension, DIMENSION_OPTIONS, isAggregateDimension } from './rules';

export const FAILURE_TEXT = 'دریافت گزارش پیگیری مطالبات با خطا مواجه شد.';

export function searchTextsOf(groupBy: Dimension): { placeholder: string; accessibilityLabel: string } {
  // Only the customer dimension mentions the detail code; for the others the placeholder is built
  // from the option's own label.
  if (!isAggregateDimension(groupBy)) {
    return {
      placeholder: 'جستجوی نام یا کد تفصیلی مشتری',
      accessibilityLabel: 'جستجوی نام یا کد تفصیلی مشتری در فهرست گروه‌ها',
    };
  }
  const label = DIMENSION_OPTIONS.find(({ value }) => value === groupBy)?.label;
  return { placeholder: `جستجو در ${label}`, accessibilityLabel: `جستجو در نام ${label} در فهرست گروه‌ها` };
}

export function noMatchTitleOf(hasLoadedRows: boolean, onlyOverdue: boolean): string {
  // Loaded rows are checked first: if the answer had rows, the search hid them, so the filters
  // aren't blamed.
  if (hasLoadedRows) return 'ردیفی با این نام پیدا نشد.';
  return onlyOverdue ? 'هیچ ردیف سررسیدگذشته‌ای با این فیلترها نیست.' : 'مطالبه‌ای با این فیلترها پیدا نشد.';
}
