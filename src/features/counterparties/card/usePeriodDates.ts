import { useToday } from '@/features/dashboards/useToday';

import { type CardDates, type CardPeriod, datesOf } from './period';

/** The period's days as of today: a card may stay open overnight. */
export function usePeriodDates(period: CardPeriod): CardDates {
  return datesOf(period, useToday());
}
