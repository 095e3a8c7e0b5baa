/**
 * Builds a filter as a tree of plain objects: a group joins its children, which may be groups
 * again, and an expression wraps the root group. The create functions check nothing, and they take
 * ids from the given generator or from one counter that they share.
 */
export type FilterLogic = 'and' | 'or' | 'not';

export interface FilterConditionSpec {
  field: string;
  operator: string;
  /** Missing for operators that need no value, such as "true". */
  value?: unknown;
}

export interface FilterCondition extends FilterConditionSpec {
  id: string;
}

export interface FilterGroup {
  id: string;
  logic: FilterLogic;
  children: FilterNode[];
}

export type FilterNode = FilterCondition | FilterGroup;

export interface FilterExpression {
  id: string;
  name?: string;
  root: FilterGroup;
}

export type GenerateId = () => string;

export function createFilterCondition(
  spec: FilterConditionSpec,
  generateId: GenerateId = nextFilterId,
): FilterCondition {
  // The id is written last, so an old `id` that comes along in the spec is replaced.
  return { ...spec, id: generateId() };
}

export function createFilterGroup(
  logic: FilterLogic,
  children: FilterNode[],
  generateId: GenerateId = nextFilterId,
): FilterGroup {
  return { id: generateId(), logic, children };
}

export function createFilterExpression(
  root: FilterGroup,
  name?: string,
  generateId: GenerateId = nextFilterId,
): FilterExpression {
  return { id: generateId(), ...(name !== undefined && { name }), root };
}

export function isFilterGroup(node: FilterNode): node is FilterGroup {
  return 'children' in node;
}

/**
 * Starts again with each run, so ids such as "filter-1" can repeat across sessions.
 */
let idCount = 0;

function nextFilterId(): string {
  idCount += 1;
  return `filter-${idCount}`;
}
