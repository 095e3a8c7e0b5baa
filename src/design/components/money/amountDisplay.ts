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

/** Whether the user wants short or full amounts. The app shell provides it. */
export const AmountDisplayContext = createContext<AmountDisplayMode>('compact');

export function useAmountDisplayMode(): AmountDisplayMode {
  return useContext(AmountDisplayContext);
}

/** Returns the same functions until the mode changes, so that lists depending on them don't render again. */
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
