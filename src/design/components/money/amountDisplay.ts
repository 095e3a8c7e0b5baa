import { createContext, useContext, useMemo } from 'react';

import { type AmountDisplayMode, formatAmount, formatMoney } from '@/core/format/money';
import { moneyKpi } from '@/core/format/rial';

export interface KpiFigure {
  value: string;
  unit: string;
  full: string;
}

export interface MoneyFormat {
  display: (amount?: number | null) => string;
  review: (amount?: number | null) => string;
  kpi: (amount?: number | null) => KpiFigure;
}

/** The user's choice between scaled and full amounts; the app shell supplies it. */
export const AmountDisplayContext = createContext<AmountDisplayMode>('compact');

export function useAmountDisplayMode(): AmountDisplayMode {
  return useContext(AmountDisplayContext);
}

/** The same functions for as long as the mode stays, so lists that depend on them redraw only when it changes. */
export function useMoneyFormat(): MoneyFormat {
  const mode = useAmountDisplayMode();
  return useMemo(() => moneyFormatOf(mode), [mode]);
}

function moneyFormatOf(mode: AmountDisplayMode): MoneyFormat {
  return {
    display: amount => formatAmount(amount, 'display', mode),
    review: formatMoney,
    kpi: amount => {
      const full = formatMoney(amount);
      return mode === 'exact' ? { value: full, unit: 'ریال', full } : { ...moneyKpi(amount), full };
    },
  };
}
