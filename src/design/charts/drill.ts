/*
 * Shows a hierarchy one level at a time, from rows that name the point id of their parent. The
 * only state is a path of point ids from the top down, which the caller passes in. Levels and
 * labels both send it through chartDrillPath first, so a path that no longer fits the data falls
 * back to its last valid step.
 */
import { chartDatasetRows } from './datasetRows';
import { chartPointId, type ChartDataset, type ChartIssue, type ChartSpec } from './model';

/** The part of a hierarchy that one step of a drill-down shows. */
export interface ChartDrillLevel {
  dataset: ChartDataset;
  /** The positions of the level's rows in the full dataset. */
  sourceIndices: number[];
  /** Point ids of the level's rows that have children. */
  drillable: Set<string>;
}

const WHOLE_HIERARCHY_KINDS = ['tree', 'treemap', 'sunburst', 'sankey', 'graph'];

export function isChartDrilled(spec: ChartSpec, dataset: ChartDataset): boolean {
  const { categories, categoryIds, parentIds } = dataset;
  // A missing list has the length undefined and fails the comparison. Without categoryIds, a point
  // id would be the row number, which changes once a level is cut out of the dataset.
  return (
    spec.drill?.mode === 'hierarchy' &&
    !WHOLE_HIERARCHY_KINDS.includes(spec.kind) &&
    categoryIds?.length === categories.length &&
    parentIds?.length === categories.length
  );
}

export function validateChartDrill(dataset: ChartDataset, spec: ChartSpec): ChartIssue[] {
  if (!spec.drill || isChartDrilled(spec, dataset)) return [];
  const message = WHOLE_HIERARCHY_KINDS.includes(spec.kind)
    ? `A ${spec.kind} chart draws its whole hierarchy and cannot drill.`
    : 'Drill-down needs categoryIds and parentIds aligned with the categories.';
  return [{ code: 'invalid-hierarchy', message }];
}

/** The part of a path, from the top, that still exists in the hierarchy. */
export function chartDrillPath(dataset: ChartDataset, path: readonly string[]): string[] {
  const parents = new Map(
    dataset.categories.map((_, row) => [chartPointId(dataset, row), parentOf(dataset, row)]),
  );
  // Each id must have the one before it as its parent, and the first must have null. An unknown id
  // yields undefined, which equals neither: if "c" is gone, the path a, b, c becomes a, b.
  const broken = path.findIndex((id, depth) => parents.get(id) !== (depth === 0 ? null : path[depth - 1]));
  return broken === -1 ? [...path] : path.slice(0, broken);
}

function parentOf(dataset: ChartDataset, row: number): string | null {
  return dataset.parentIds?.[row] ?? null;
}

export function chartDrillLevel(dataset: ChartDataset, path: readonly string[]): ChartDrillLevel {
  const node = chartDrillPath(dataset, path).at(-1) ?? null;
  // An empty path makes the node null and so selects the top rows. With the ids a, b, c and the
  // parents null, a, a, the path [a] gives the positions [1, 2].
  const sourceIndices = [...dataset.categories.keys()].filter(row => parentOf(dataset, row) === node);
  const level = chartDatasetRows(dataset, sourceIndices);
  // Read from the full dataset, because the children of the level's rows are not in the level
  // itself.
  const parentIds = new Set(dataset.parentIds);
  return {
    dataset: level,
    sourceIndices,
    drillable: new Set(level.categoryIds?.filter(id => parentIds.has(id))),
  };
}

export function chartDrillLabels(dataset: ChartDataset, path: readonly string[]): string[] {
  const pointIds = dataset.categories.map((_, row) => chartPointId(dataset, row));
  // indexOf finds each id, since chartDrillPath keeps only ids that come from these same rows.
  return chartDrillPath(dataset, path).map(id => dataset.categories[pointIds.indexOf(id)]);
}
