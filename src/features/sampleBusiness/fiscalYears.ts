/*
 * Builds three Jalali fiscal years once, when the module loads, so a process that runs past the
 * new year keeps the old ones.
 */
import { endOfYear, getYear, startOfYear, subYears } from 'date-fns-jalali';

import { toServerDate } from '@/core/format/dates';

import { sampleId } from './ids';

export interface SampleFiscalYear {
  fiscalYearId: string;
  fiscalYear: number;
  defaultFiscalYear: boolean;
  startFiscalDate: string;
  finishFiscalDate: string;
}

/** The current Jalali year, which is the default one, and the two before it. */
export const fiscalYears: SampleFiscalYear[] = [0, 1, 2].map(yearsAgo => {
  // The same day in an earlier year is enough, since only its year, with the first and last day,
  // is read from it.
  const day = subYears(new Date(), yearsAgo);
  return {
    fiscalYearId: sampleId('fiscalYear', getYear(day)),
    fiscalYear: getYear(day),
    defaultFiscalYear: yearsAgo === 0,
    startFiscalDate: toServerDate(startOfYear(day)),
    finishFiscalDate: toServerDate(endOfYear(day)),
  };
});
