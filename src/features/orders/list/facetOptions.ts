/*
 * Turns facets into options for chips and pickers, with the count in brackets after the label.
 */
import { formatMoney } from '@/core/format/money';

import type { FacetOption } from '../rules';

export function facetOptions(facet: readonly FacetOption[]): { value: string; label: string }[] {
  return facet.map(({ value, label, count }) => ({ value, label: `${label} (${formatMoney(count)})` }));
}
