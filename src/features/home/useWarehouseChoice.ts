import { useState } from 'react';

import type { PeriodRange } from '@/core/format/periods';
import type { ChipOption } from '@/design';
import { dashboardRequest, HomeDashboardKind, isWarehouseKind } from '@/features/dashboards/kinds';
import { useHomeDashboard } from '@/features/dashboards/queries';
import { nameOf } from '@/features/dashboards/rules';

const ALL = { value: '__all', label: 'همه انبارها' };

/** A value that is only valid for the kind of dashboard for which it was set. */
type OfKind<Value> = { kind: HomeDashboardKind | null; value: Value } | null;

/** The warehouse that a warehouse dashboard shows. Only such a dashboard's answer lists the user's warehouses. */
export function useWarehouseChoice(kind: HomeDashboardKind | null, period: PeriodRange) {
  const [choice, setChoice] = useState<OfKind<string>>(null);
  const [list, setList] = useState<OfKind<ChipOption<string>[]>>(null);

  const known = list?.kind === kind ? list.value : [];
  // A supervisor sees one warehouse at a time, never the sum of all.
  const options = kind === HomeDashboardKind.WarehouseSupervisor ? known : [ALL, ...known];
  const chosen = choice?.kind === kind ? choice.value : (options[0] ?? ALL).value;
  const ids = chosen === ALL.value ? [] : [chosen];

  // Shares the shown dashboard's answer. `setList` renders again before a supervisor can see the sum of all.
  const isLearning = isWarehouseKind(kind) && known.length === 0;
  const { data } = useHomeDashboard(isLearning ? kind : null, dashboardRequest(kind, period, ids));
  if (data && data.warehouses.length > 0) {
    setList({ kind, value: data.warehouses.map(({ key, title }) => ({ value: key, label: nameOf(title) })) });
  }

  return {
    options: known.length > 1 ? options : [],
    chosen,
    ids,
    choose: (value: string) => setChoice({ kind, value }),
  };
}
