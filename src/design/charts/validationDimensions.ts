/*
 * Decides whether the dimensions of one series suit its kind of chart, as a single yes or no. The
 * shape is checked first: lengths, unique keys and roles, and required roles. Then the numbers of
 * each row are compared by role, and violin and parallel charts get one more check each. A null
 * mostly counts as a gap that can't be judged, except where a kind needs the number to be known.
 */
import {
  dimensionOf,
  isFiniteNumber,
  type ChartDataset,
  type ChartDimension,
  type ChartSeries,
  type ChartSpec,
} from './model';
import { isChartCoordinate } from './structureGeo';

/**
 * Only the presence of a role is required here; its numbers may still be null. A kind that is not
 * listed requires no role through this table.
 */
const REQUIRED_ROLES = new Map<string, readonly string[]>([
  ['scatter', ['x']],
  ['bubble', ['x', 'size']],
  ['heatmap', ['x', 'y']],
  ['geo-bubble', ['x', 'y']],
  ['cohort', ['x', 'y', 'raw', 'target']],
  ['correlation', ['x', 'y', 'count']],
  ['geo-flow', ['x', 'y', 'to-x', 'to-y']],
  ['boxplot', ['low', 'q1', 'median', 'q3', 'high']],
  ['candlestick', ['open', 'close', 'low', 'high']],
  ['range-area', ['low', 'high']],
  ['range-bar', ['low', 'high']],
  ['control', ['low', 'target', 'high']],
  ['bullet', ['target']],
  ['dumbbell', ['target']],
  ['deviation', ['target']],
]);

/** Whether the series has the dimensions that its kind of chart needs, with valid numbers. */
export function fitsDimensions(
  dataset: ChartDataset,
  spec: ChartSpec | undefined,
  series: ChartSeries,
): boolean {
  const { categories } = dataset;
  const kind = spec?.kind ?? '';
  // The order matters: the row checks look up numbers by role, which is unambiguous only once the
  // shape check has shown that no role but 'metric' occurs twice.
  return (
    hasFittingShape(series, kind, categories.length) &&
    categories.every((_, row) => isFittingRow(rowOf(series, row), spec)) &&
    (kind !== 'violin' || hasSamples(series, categories.length)) &&
    (kind !== 'parallel' || sharesMetrics(series, dataset))
  );
}

function hasFittingShape({ dimensions = [] }: ChartSeries, kind: string, rowCount: number): boolean {
  const roles = dimensions.map(({ role }) => role);
  // Several dimensions may share the role 'metric', as they are told apart by their keys. Other
  // roles may occur once.
  const singleRoles = roles.filter(role => role !== 'metric');
  return (
    dimensions.every(({ values }) => values.length === rowCount && values.every(isNumberOrNull)) &&
    isUnique(dimensions.map(keyOf)) &&
    isUnique(singleRoles) &&
    (REQUIRED_ROLES.get(kind) ?? []).every(role => roles.includes(role))
  );
}

/**
 * Two metrics without a key would both fall back to 'metric' and fail the uniqueness check, so at
 * most one can go without.
 */
function keyOf({ key, role }: ChartDimension): string {
  return key ?? role;
}

function isNumberOrNull(value: unknown): boolean {
  return value === null || isFiniteNumber(value);
}

function isUnique(texts: readonly string[]): boolean {
  return new Set(texts).size === texts.length;
}

/** The numbers of one row as they are stored, by role; null if one is missing. */
interface Row {
  value: number | null;
  at: (role: string) => number | null;
}

function rowOf(series: ChartSeries, row: number): Row {
  return {
    value: series.values[row] ?? null,
    // A role that the series doesn't have reads as null, just like a gap in a role that it has.
    at: role => dimensionOf(series, role)?.values[row] ?? null,
  };
}

function isFittingRow({ value, at }: Row, spec: ChartSpec | undefined): boolean {
  const isOrdered = (...roles: string[]): boolean => isAscending(roles.map(at));
  // Applies to each kind, even without a spec. A series without these roles passes, since both
  // read as null.
  if (!isOrdered('low', 'high')) return false;

  switch (spec?.kind) {
    case 'boxplot':
      return isOrdered('low', 'q1', 'median', 'q3', 'high');
    case 'candlestick':
      // Open and close are each compared with the extremes but not with each other, because a
      // price may rise or fall: low 1, open 4, close 2, high 5 is valid.
      return isOrdered('low', 'open', 'high') && isOrdered('low', 'close', 'high');
    case 'control':
      return isOrdered('low', 'target', 'high');
    case 'bubble':
      return isAscending([0, at('size')]);
    case 'bump':
      // Values have to be whole numbers from 1 up, with no upper limit; null is a gap.
      return value === null || isWholeFrom(1, value);
    case 'cohort':
      return isRetention(at('raw'), at('target')) && isInGrid(at, spec);
    case 'correlation':
      // A coefficient needs at least two rows.
      return isWholeFrom(value === null ? 0 : 2, at('count')) && isInGrid(at, spec);
    case 'heatmap':
      return isInGrid(at, spec);
    case 'geo-bubble':
      // Both coordinates must be numbers here, as null is not a valid coordinate. In the grid
      // kinds a null position passes.
      return isChartCoordinate(at('x'), at('y'));
    case 'geo-flow':
      return isChartCoordinate(at('x'), at('y')) && isChartCoordinate(at('to-x'), at('to-y'));
    default:
      return true;
  }
}

/** True if a number is missing, because the order can't be checked then. */
function isAscending(numbers: readonly (number | null)[]): boolean {
  // Equal neighbours are in order. With a null, even the remaining numbers are not compared: 1, 2,
  // null, 1, 5 passes.
  const given = numbers.filter(number => number !== null);
  return given.length < numbers.length || !given.some((number, i) => i > 0 && number < given[i - 1]);
}

function isWholeFrom(least: number, value: number | null): boolean {
  return value !== null && Number.isInteger(value) && value >= least;
}

/** Whether `retained` is possible in a group of this size. The size has to be known. */
function isRetention(retained: number | null, size: number | null): boolean {
  // The size needs its own comparison with 0, because a missing `retained` makes the order check
  // pass whatever the size is.
  return size !== null && size >= 0 && isAscending([0, retained, size]);
}

/**
 * Positions are indexes into the category lists, counted from 0. A missing list counts as empty,
 * so any given position on that axis fails.
 */
function isInGrid(at: Row['at'], { xCategories = [], yCategories = [] }: ChartSpec): boolean {
  return isPositionIn(xCategories, at('x')) && isPositionIn(yCategories, at('y'));
}

function isPositionIn(entries: readonly string[], position: number | null): boolean {
  return position === null || (isWholeFrom(0, position) && position < entries.length);
}

/**
 * There must be one list of samples per row, but a list may be empty. Missing samples fail.
 */
function hasSamples({ samples }: ChartSeries, rowCount: number): boolean {
  return samples?.length === rowCount && samples.every(sample => sample.every(isFiniteNumber));
}

/** Whether the series has metrics, and every other series has the same ones in the same order. */
function sharesMetrics(series: ChartSeries, dataset: ChartDataset): boolean {
  // The series is compared with the whole dataset, so one series that differs makes the check fail
  // for each of them.
  const metrics = metricKeys(series);
  return (
    metrics.length > 0 &&
    dataset.series.every(other => {
      const keys = metricKeys(other);
      return keys.length === metrics.length && keys.every((key, i) => key === metrics[i]);
    })
  );
}

/**
 * Keeps the order of the dimensions, which is part of the comparison between series.
 */
function metricKeys({ dimensions = [] }: ChartSeries): string[] {
  return dimensions.filter(({ role }) => role === 'metric').map(keyOf);
}
