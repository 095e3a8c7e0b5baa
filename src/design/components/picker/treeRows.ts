import { normalizeSearchText } from '../../search';

export type NodeId = string | number;

export interface TreeNode<Id extends NodeId = NodeId> {
  /** Unique in the whole tree. */
  id: Id;
  title: string;
  children?: readonly TreeNode<Id>[] | null;
}

export interface TreeRowData<Id extends NodeId> {
  node: TreeNode<Id>;
  /** 0 for a root, 1 for its children, and so on. */
  depth: number;
  expanded: boolean;
}

interface TreeRows<Id extends NodeId> {
  rows: TreeRowData<Id>[];
  /** There are more rows than the list shows. */
  cut: boolean;
}

const MAX_ROWS = 200;

/** The nodes that have a passing node somewhere below them. */
export function nodesAbove<Id extends NodeId>(
  nodes: readonly TreeNode<Id>[],
  passes: (node: TreeNode<Id>) => boolean,
): Set<Id> {
  const above = new Set<Id>();

  function holdsMatch(node: TreeNode<Id>): boolean {
    const matchBelow = (node.children ?? []).filter(holdsMatch).length > 0;
    if (matchBelow) above.add(node.id);
    return matchBelow || passes(node);
  }

  nodes.forEach(holdsMatch);
  return above;
}

export function foldTitles<Id extends NodeId>(nodes: readonly TreeNode<Id>[]): Map<Id, string> {
  const titles = new Map<Id, string>();

  function addTitles(level: readonly TreeNode<Id>[]) {
    for (const { id, title, children } of level) {
      titles.set(id, normalizeSearchText(title));
      addTitles(children ?? []);
    }
  }

  addTitles(nodes);
  return titles;
}

/** The rows without a query: the roots, and the children of the nodes that the user has opened. */
export function browseRows<Id extends NodeId>(
  nodes: readonly TreeNode<Id>[],
  opened: ReadonlySet<Id>,
): TreeRows<Id> {
  return walk(
    nodes,
    () => true,
    id => opened.has(id),
  );
}

/** The rows for a query: every node whose title contains the whole query, and all nodes above it. */
export function searchRows<Id extends NodeId>(
  nodes: readonly TreeNode<Id>[],
  titles: ReadonlyMap<Id, string>,
  foldedQuery: string,
): TreeRows<Id> {
  const matches = ({ id }: TreeNode<Id>) => titles.get(id)?.includes(foldedQuery) ?? false;
  const paths = nodesAbove(nodes, matches);
  return walk(
    nodes,
    node => paths.has(node.id) || matches(node),
    () => true,
  );
}

function walk<Id extends NodeId>(
  nodes: readonly TreeNode<Id>[],
  isShown: (node: TreeNode<Id>) => boolean,
  isOpen: (id: Id) => boolean,
): TreeRows<Id> {
  const rows: TreeRowData<Id>[] = [];
  let cut = false;

  function addLevel(level: readonly TreeNode<Id>[], depth: number) {
    for (const node of level) {
      if (rows.length === MAX_ROWS) {
        cut = true;
        return;
      }
      if (!isShown(node)) continue;
      const children = node.children ?? [];
      const expanded = children.length > 0 && isOpen(node.id);
      rows.push({ node, depth, expanded });
      if (expanded) addLevel(children, depth + 1);
    }
  }

  addLevel(nodes, 0);
  return { rows, cut };
}
