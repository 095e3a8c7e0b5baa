import { valuePoints } from './analyticalChart';
import { chartValueAt, type ChartDataset, type ChartPoint, type ChartSeries } from './model';
import { validHierarchy } from './structure';

/** The top-level points with all points below them; empty if the rows form no valid hierarchy. */
export function hierarchyForest(dataset: ChartDataset, series: ChartSeries): ChartPoint[] {
  if (!validHierarchy(dataset)) return [];
  const points = valuePoints(dataset, series);
  const below = new Map<string | null, ChartPoint[]>();
  for (const point of points) {
    const parent = dataset.parentIds?.[point.qdCategoryIndex] ?? null;
    const siblings = below.get(parent);
    if (siblings) siblings.push(point);
    else below.set(parent, [point]);
  }

  const grown = (point: ChartPoint): ChartPoint => {
    const children = below.get(point.id);
    return children ? { ...point, children: children.map(grown) } : point;
  };
  return (below.get(null) ?? []).map(grown);
}

/** The nodes in the order of their first appearance, and the flows, each with the value of its row. */
export function flowGraph({ links = [] }: ChartDataset, series: ChartSeries) {
  const nodes = new Set(links.flatMap(({ source, target }) => [source, target]));
  return {
    data: [...nodes].map(id => ({ id, name: id })),
    links: links.map((link, row) => ({
      ...link,
      value: chartValueAt(series.values, row),
      qdCategoryIndex: row,
    })),
  };
}
