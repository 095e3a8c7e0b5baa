/*
 * Converts between a session filter and a general filter expression, in both directions. On the
 * way out, the given fields become a flat list of conditions inside one group. On the way back,
 * the conditions are folded one after another into a filter that starts empty. The two directions
 * use the same pairs of field and operator, so a new filter field needs a change in both
 * conditionSpecs and withCondition.
 */
import {
  createFilterCondition,
  createFilterExpression,
  createFilterGroup,
  isFilterGroup,
  type FilterCondition,
  type FilterConditionSpec,
  type FilterExpression,
  type GenerateId,
} from '@qandorui/filter-core';

import type { SessionFilter } from './records';

/**
 * Turns the filter into an "and" group of conditions. The next function turns it back, by the same table:
 *
 * | filter                                             | field        | operator      | value    |
 * |----------------------------------------------------|--------------|---------------|----------|
 * | folderId, collectionId, type, assistantId, modelId | of that name | equals        | the text |
 * | tags                                               | tags         | contains      | one tag  |
 * | favorite, archived, pinned                         | of that name | true or false | none     |
 * | dateRange.from                                     | updatedAt    | onOrAfter     | the date |
 * | dateRange.to                                       | updatedAt    | onOrBefore    | the date |
 *
 * A predicate can't be a condition, and is left out.
 */
export function sessionFilterToFilterExpression(
  filter: SessionFilter = {},
  { generateId }: { generateId?: GenerateId } = {},
): FilterExpression {
  const conditions = conditionSpecs(filter).map(spec => createFilterCondition(spec, generateId));
  // The same generateId goes to the conditions, the group and the expression, so a caller can
  // supply the ids at each level.
  return createFilterExpression(createFilterGroup('and', conditions, generateId), undefined, generateId);
}

/** Throws at the first condition or group that a session filter can't hold. */
export function filterExpressionToSessionFilter({ root }: FilterExpression): SessionFilter {
  if (root.logic !== 'and') throw new ConversationNonFlatFilterExpressionError();
  // An empty group gives an empty filter. Children are taken in order, so the first one that
  // doesn't fit decides which error is thrown.
  return root.children.reduce<SessionFilter>((filter, child) => {
    if (isFilterGroup(child)) throw new ConversationNonFlatFilterExpressionError();
    return withCondition(filter, child);
  }, {});
}

/**
 * Thrown for a root that isn't an "and" group, and for a nested group of whatever logic, even an
 * empty one.
 */
export class ConversationNonFlatFilterExpressionError extends Error {
  constructor() {
    super(
      "QD-conversation-090: cannot convert this @qandorui/filter-core FilterExpression to a flat SessionFilter — it contains a nested group and/or 'or'/'not' logic. SessionFilter can only represent a single AND list of top-level conditions.",
    );
  }
}

/**
 * Names the operator as well as the field, since a known field can fail by its operator: tags can
 * be converted with contains but not with equals.
 */
export class ConversationUnsupportedFilterConditionError extends Error {
  constructor(field: string, operator: string) {
    super(
      `QD-conversation-091: cannot convert condition (field '${field}', operator '${operator}') to SessionFilter — no equivalent exists. See packages/plugins/conversation/core/src/features/session-list/adapters's mapping table doc comment for the full supported set.`,
    );
  }
}

/**
 * These names serve both as keys of the filter and as fields of conditions, which lets one helper
 * read the filter by name.
 */
type TextField = 'folderId' | 'collectionId' | 'type' | 'assistantId' | 'modelId';
type FlagField = 'favorite' | 'archived' | 'pinned';

function conditionSpecs(filter: SessionFilter): FilterConditionSpec[] {
  // The empty defaults let the code below read tags and both dates without checking whether they
  // were given.
  const { tags = [], dateRange = {} } = filter;
  const equals = (field: TextField) => ({ field, operator: 'equals', value: filter[field] });
  // A flag is held in the operator, so favorite: false becomes the operator "false" without a
  // value. It must not pass through withValue, which would drop it for that.
  const flag = (field: FlagField) =>
    filter[field] === undefined ? [] : [{ field, operator: String(filter[field]) }];

  // For example, folderId 'f', tags ['x', 'y'] and pinned false give four conditions: one for the
  // folder, one for each tag, and one for the flag.
  return [
    ...withValue([equals('folderId'), equals('collectionId')]),
    ...tags.map(tag => ({ field: 'tags', operator: 'contains', value: tag })),
    ...withValue([equals('type'), equals('assistantId'), equals('modelId')]),
    ...flag('favorite'),
    ...flag('archived'),
    ...flag('pinned'),
    ...withValue([
      { field: 'updatedAt', operator: 'onOrAfter', value: dateRange.from },
      { field: 'updatedAt', operator: 'onOrBefore', value: dateRange.to },
    ]),
  ];
}

/**
 * Compares with undefined and not by truth, so an empty text remains a condition and survives the
 * way back.
 */
function withValue(specs: FilterConditionSpec[]): FilterConditionSpec[] {
  return specs.filter(({ value }) => value !== undefined);
}

function withCondition(filter: SessionFilter, { field, operator, value }: FilterCondition): SessionFilter {
  // A condition's value may be of another type, while the filter holds texts, so the number 5
  // becomes '5'. The flag cases don't use it.
  const text = String(value);
  // Field and operator are matched as one text, so a known field with an unlisted operator reaches
  // the default and is refused.
  switch (`${field} ${operator}`) {
    case 'folderId equals':
    case 'collectionId equals':
    case 'type equals':
    case 'assistantId equals':
    case 'modelId equals':
      return { ...filter, [field]: text };
    // Several tag conditions add up, each appending its tag to those found before.
    case 'tags contains':
      return { ...filter, tags: [...(filter.tags ?? []), text] };
    case 'favorite true':
    case 'archived true':
    case 'pinned true':
      return { ...filter, [field]: true };
    case 'favorite false':
    case 'archived false':
    case 'pinned false':
      return { ...filter, [field]: false };
    // Spreading the earlier range keeps the other bound, whichever of the two comes first.
    case 'updatedAt onOrAfter':
      return { ...filter, dateRange: { ...filter.dateRange, from: text } };
    case 'updatedAt onOrBefore':
      return { ...filter, dateRange: { ...filter.dateRange, to: text } };
    default:
      throw new ConversationUnsupportedFilterConditionError(field, operator);
  }
}
