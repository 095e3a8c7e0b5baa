import { chartPointId, type ChartDataset } from './model';

/** The greatest number of rows from a row up to its root, both included. */
const MAX_HIERARCHY_DEPTH = 256;

/** Whether all ids are unique, and the parents of every row lead to a top-level row. */
export function validHierarchy(dataset: ChartDataset): boolean {
  const { categories, categoryIds, parentIds } = dataset;
  if (categoryIds?.length !== categories.length || parentIds?.length !== categories.length) return false;
  const parents = new Map(categories.map((_, row) => [chartPointId(dataset, row), parentIds[row] ?? null]));
  return parents.size === categories.length && [...parents.keys()].every(id => reachesRoot(id, parents));
}

function reachesRoot(start: string, parents: ReadonlyMap<string, string | null>): boolean {
  const met = new Set<string>();
  for (let id: string | null | undefined = start; id !== null; id = parents.get(id)) {
    if (id === undefined || !parents.has(id) || met.has(id) || met.size === MAX_HIERARCHY_DEPTH) return false;
    met.add(id);
  }
  return true;
}

/** Whether every row has a flow, and the flows form no cycle. */
export function acyclicFlow({ categories, links }: ChartDataset): boolean {
  if (links?.length !== categories.length || links.some(link => !link.source || !link.target)) return false;
  const incoming = new Map<string, number>();
  const targets = new Map<string, string[]>();
  for (const { source, target } of links) {
    incoming.set(source, incoming.get(source) ?? 0);
    incoming.set(target, (incoming.get(target) ?? 0) + 1);
    const known = targets.get(source);
    if (known) known.push(target);
    else targets.set(source, [target]);
  }
  const free = [...incoming.keys()].filter(node => incoming.get(node) === 0);
  // The list grows during the loop: a node is added when all its incoming flows have been counted.
  for (const node of free) {
    for (const target of targets.get(node) ?? []) {
      const left = (incoming.get(target) ?? 0) - 1;
      incoming.set(target, left);
      if (left === 0) free.push(target);
    }
  }
  return free.length === incoming.size;
}
