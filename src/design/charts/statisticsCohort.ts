import { chartValueAt, type ChartDataset } from './model';

/** Customers who started together, and how many of them were still there in each period. */
export interface CohortGroup {
  id: string;
  label: string;
  size: number;
  retained: readonly (number | null)[];
}

export interface CohortLabels {
  value: string;
  x: string;
  y: string;
  /** The name of the retained counts; without a `denominator`, also of the groups' sizes. */
  count: string;
  denominator?: string;
}

/** The percentage of each group that was still there in each period, with one row per group and period. */
export function createCohortDataset(
  groups: readonly CohortGroup[],
  periods: readonly string[],
  labels: CohortLabels,
): ChartDataset {
  const cells = groups.flatMap((group, y) =>
    periods.map((period, x) => ({ group, period, x, y, retained: group.retained[x] ?? null })),
  );
  return {
    categories: cells.map(({ group, period }) => `${group.label} · ${period}`),
    categoryIds: cells.map(({ group, x }) => `${group.id}:${x}`),
    series: [
      {
        id: 'retention',
        label: labels.value,
        values: cells.map(({ group, x }) => retentionOf(group, x)),
        dimensions: [
          { role: 'x', label: labels.x, values: cells.map(cell => cell.x) },
          { role: 'y', label: labels.y, values: cells.map(cell => cell.y) },
          { role: 'raw', label: labels.count, values: cells.map(cell => cell.retained) },
          {
            role: 'target',
            label: labels.denominator ?? labels.count,
            values: cells.map(cell => cell.group.size),
          },
        ],
      },
    ],
  };
}

function retentionOf({ size, retained }: CohortGroup, period: number): number | null {
  const count = chartValueAt(retained, period);
  return count !== null && Number.isFinite(size) && size > 0 ? (count / size) * 100 : null;
}
