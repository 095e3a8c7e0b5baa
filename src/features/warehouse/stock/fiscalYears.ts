/*
 * Turns fiscal years into chip options with the id as value and the year in Persian digits as
 * label; years not loaded yet give an empty list.
 */
import { toPersianDigits } from '@/core/format/digits';
import type { FiscalYear } from '@/core/server/fiscalYears';
import { textOf } from '@/core/server/records';
import type { ChipOption } from '@/design';

export function fiscalYearOptionsOf(years: FiscalYear[] = []): ChipOption<string>[] {
  return years.map(({ fiscalYearId, fiscalYear }) => ({
    value: fiscalYearId,
    label: toPersianDigits(textOf(fiscalYear)),
  }));
}
