/*
 * Collects the problems in a chart's data as a flat list of issues and leaves the data unchanged.
 * Checks of the dataset as a whole come first, then those of each series in order. Both groups are
 * written as tables of condition, code and message, from which only the failed entries are kept.
 * The kind of chart decides which conditions apply; detailed checks of ids, flows, maps and
 * dimensions are delegated to the imported functions.
 */
import {
  isChartTimestamp,
  isFiniteNumber,
  type ChartDataset,
  type ChartIssue,
  type ChartIssueCode,
  type ChartSeries,
  type ChartSpec,
} from './model';
import { acyclicFlow, validHierarchy } from './structure';
import { validChartGeoMap } from './structureGeo';
import { fitsDimensions } from './validationDimensions';

const GEO_KINDS = ['geo-bubble', 'geo-flow'];
const HIERARCHY_KINDS = ['tree', 'treemap', 'sunburst'];
/**
 * 'tree' is a hierarchy kind but is not in this list, so its values may be negative.
 */
const NON_NEGATIVE_KINDS = ['pie', 'donut', 'funnel', 'pareto', 'histogram', 'sankey', 'treemap', 'sunburst'];

/** Kinds whose values have to lie within these bounds. */
const VALUE_DOMAINS = new Map([
  ['geo-bubble', { least: 0, greatest: Infinity }],
  ['geo-flow', { least: 0, greatest: Infinity }],
  ['cohort', { least: 0, greatest: 100 }],
  ['correlation', { least: -1, greatest: 1 }],
]);

/** The problems in the data for this kind of chart; without a spec, only those for every kind. */
export function validateChart(dataset: ChartDataset, spec?: ChartSpec): ChartIssue[] {
  return [
    ...structureIssues(dataset, spec),
    ...dataset.series.flatMap((series, position) => seriesIssues(dataset, spec, series, position)),
  ];
}

function structureIssues(dataset: ChartDataset, spec?: ChartSpec): ChartIssue[] {
  const { categories, links, timestamps, geoMap } = dataset;
  // The empty text matches none of the kinds below, so without a spec only the check for
  // categories can fail here.
  const kind = spec?.kind ?? '';
  // The conditions are all computed before any is filtered, so each one has to cope with data that
  // fails the others. The order of the entries is the order in which issues are returned.
  return issuesOf([
    [categories.length === 0, 'empty-categories', 'The chart has no categories.'],
    [
      GEO_KINDS.includes(kind) && !validChartGeoMap(geoMap),
      'invalid-domain',
      'Geographic plots need valid closed WGS84 polygon boundaries.',
    ],
    [
      HIERARCHY_KINDS.includes(kind) && !validHierarchy(dataset),
      'invalid-hierarchy',
      'Hierarchy IDs and parents must resolve uniquely, without cycles, at depth below 256.',
    ],
    [
      kind === 'sankey' && !acyclicFlow(dataset),
      'invalid-links',
      'Sankey links must align to rows and form a directed acyclic graph.',
    ],
    [
      kind === 'graph' && links?.length !== categories.length,
      'invalid-links',
      'Graph links must align to category rows.',
    ],
    [
      spec !== undefined && !hasIncreasingBounds(spec),
      'invalid-domain',
      'The numeric domain must have finite increasing bounds.',
    ],
    [
      kind === 'calendar-heatmap' &&
        !(timestamps?.length === categories.length && timestamps.every(isChartTimestamp)),
      'invalid-domain',
      'Calendar observations need one valid UTC timestamp per row.',
    ],
  ]);
}

/**
 * A missing bound takes its default before the comparison, so a minimum of 100 without a maximum
 * fails: 100 is not below 100. Equal bounds fail too.
 */
function hasIncreasingBounds({ min = 0, max = 100 }: ChartSpec): boolean {
  return isFiniteNumber(min) && isFiniteNumber(max) && min < max;
}

function seriesIssues(
  dataset: ChartDataset,
  spec: ChartSpec | undefined,
  series: ChartSeries,
  position: number,
): ChartIssue[] {
  const { id, values } = series;
  const kind = spec?.kind ?? '';
  const rowCount = dataset.categories.length;
  // Null stands for a gap and is no problem in itself. NaN stays in the list, but it fails no
  // range comparison and is therefore reported only as non-finite.
  const numbers = values.filter(value => value !== null);
  const domain = VALUE_DOMAINS.get(kind);
  // The first series with an id is accepted; each later one with the same id is reported, because
  // the search finds an earlier position than its own.
  const issues = issuesOf([
    [
      dataset.series.findIndex(other => other.id === id) < position,
      'duplicate-series-id',
      `Series id "${id}" is declared more than once.`,
    ],
    [
      !fitsDimensions(dataset, spec, series),
      'invalid-dimension',
      'Coordinates/statistics must align with rows, have unique required roles and valid bounds.',
    ],
    [
      NON_NEGATIVE_KINDS.includes(kind) && numbers.some(value => value < 0),
      'invalid-domain',
      'This plot requires non-negative values.',
    ],
    [
      domain !== undefined && numbers.some(value => value < domain.least || value > domain.greatest),
      'invalid-domain',
      'Weights/retention/correlations must fit the semantic domain.',
    ],
    [
      values.length !== rowCount,
      'length-mismatch',
      `Series "${id}" has ${values.length} values for ${rowCount} categories; missing values become gaps.`,
    ],
    [
      !numbers.every(isFiniteNumber),
      'non-finite-value',
      `Series "${id}" has a NaN or infinite value; it is drawn as a gap.`,
    ],
  ]);
  // The id is added to the issues here, so the table entries don't have to carry it.
  return issues.map(issue => ({ ...issue, seriesId: id }));
}

/**
 * The flag is true when there is a problem, so a condition that describes sound data has to be
 * negated.
 */
type Check = readonly [isFailed: boolean, code: ChartIssueCode, message: string];

function issuesOf(checks: readonly Check[]): ChartIssue[] {
  return checks.filter(([isFailed]) => isFailed).map(([, code, message]) => ({ code, message }));
}
