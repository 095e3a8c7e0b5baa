import { api } from './api';
import { listOf } from './lists';

export interface FiscalYear {
  fiscalYearId: string;
  /** The Jalali year. */
  fiscalYear: number;
  defaultFiscalYear?: boolean | null;
  startFiscalDate?: string | null;
  finishFiscalDate?: string | null;
}

/** Each feature caches the list under its own key, and decides how long it stays fresh. */
export async function fetchFiscalYears(signal?: AbortSignal): Promise<FiscalYear[]> {
  const { data } = await api.fin.get<unknown>('FiscalYear', { signal });
  return listOf(data);
}

export function defaultFiscalYearOf(years: readonly FiscalYear[] | undefined): FiscalYear | undefined {
  return years?.find(({ defaultFiscalYear }) => defaultFiscalYear === true);
}
