import { useState } from 'react';

import type { ChipOption } from '@/design';
import { HomeDashboardKind, isWarehouseKind } from '@/features/dashboards/kinds';
import type { MixEntry } from '@/features/dashboards/records';
import { nameOf } from '@/features/dashboards/rules';

const ALL = { value: '__all', label: 'همه انبارها' };

/** Something that holds only while the kind is shown under which it came about. */
type OfKind<Value> = { kind: HomeDashboardKind | null; value: Value } | null;

/** Which warehouse a warehouse dashboard is of. The server names the user's warehouses only inside such a dashboard. */
export function useWarehouseChoice(kind: HomeDashboardKind | null) {
  const [choice, setChoice] = useState<OfKind<string>>(null);
  const [list, setList] = useState<OfKind<ChipOption<string>[]>>(null);

  const known = list?.kind === kind ? list.value : [];
  // A supervisor answers for one warehouse at a time, and never sees them summed.
  const options = kind === HomeDashboardKind.WarehouseSupervisor ? known : [ALL, ...known];
  const chosen = choice?.kind === kind ? choice.value : (options[0] ?? ALL).value;

  return {
    options: known.length > 1 ? options : [],
    chosen,
    ids: chosen === ALL.value ? [] : [chosen],
    choose: (value: string) => setChoice({ kind, value }),
    /** Call it while drawing: what it learns redraws at once, before the summed answer can show. */
    learnFrom(warehouses: MixEntry[] = []) {
      if (!isWarehouseKind(kind) || known.length > 0 || warehouses.length === 0) return;
      setList({ kind, value: warehouses.map(({ key, title }) => ({ value: key, label: nameOf(title) })) });
    },
  };
}
