import type { Tone } from '../theme/tones';
import { BI_CHART_KINDS } from './analyticalKinds';

export type BiChartKind = (typeof BI_CHART_KINDS)[number];
type BasicChartKind = 'column' | 'bar' | 'line' | 'area' | 'combo' | 'pie' | 'donut';

/** Any text, but the editor still suggests the known ones. */
type OpenText<Known extends string> = Known | (string & {});

export type ChartKind = OpenText<BasicChartKind | BiChartKind>;

/** One number per row. Null, a missing entry and a non-finite number are gaps. */
export type ChartValues = readonly (number | null)[];

/** If more than one is given, the first usable one counts, in this order: tone, slot, value. */
export interface ChartColor {
  tone?: Tone;
  /** The position in the palette. After its last colour, it starts again. */
  slot?: number;
  value?: string;
}

export interface ChartDimension {
  /** What the numbers mean in this kind of chart: "x", "low", "target"… */
  role: string;
  /** Distinguishes dimensions with the same role. */
  key?: string;
  label: string;
  values: ChartValues;
}

export interface ChartRule {
  when: {
    op: OpenText<'lt' | 'lte' | 'gt' | 'gte' | 'between'>;
    value: number;
    to?: number;
  };
  label: string;
}

export interface ChartSeries {
  id: string;
  label: string;
  values: ChartValues;
  /** Only used in charts of the kind "combo". */
  kind?: OpenText<'column' | 'bar' | 'line' | 'area'>;
  axis?: OpenText<'primary' | 'secondary'>;
  unit?: string;
  appearance?: { color?: ChartColor };
  dimensions?: readonly ChartDimension[];
  /** The raw observations behind each row. */
  samples?: readonly (readonly number[])[];
  sampleLabel?: string;
  rules?: readonly ChartRule[];
}

export interface ChartLink {
  source: string;
  target: string;
}

/** Longitude and latitude in WGS84 degrees. */
export type ChartPosition = readonly number[];
type ChartRing = readonly ChartPosition[];
type ChartPolygon = readonly ChartRing[];

export interface ChartGeometry {
  /** "Polygon" holds one polygon; any other type is read as a list of polygons. */
  type: string;
  coordinates: ChartPolygon | readonly ChartPolygon[];
}

export interface ChartGeoMap {
  features: readonly { geometry: ChartGeometry }[];
}

/** The data to draw. All lists with an entry per row have the order of `categories`. */
export interface ChartDataset {
  categories: readonly string[];
  categoryIds?: readonly string[];
  /** Epoch milliseconds. */
  timestamps?: ChartValues;
  /** Point ids of the rows' parents; null at the top. */
  parentIds?: readonly (string | null)[];
  links?: readonly ChartLink[];
  geoMap?: ChartGeoMap;
  series: readonly ChartSeries[];
}

export interface ChartAxisOptions {
  min?: number;
  max?: number;
  tickCount?: number;
  scale?: OpenText<'linear' | 'log'>;
  format?: string;
  /** ISO 4217 code. */
  currency?: string;
}

export interface ChartReference {
  id: string;
  label: string;
  value: number;
  /** By default a line. Any text but "line" means a band from `value` to `to`. */
  kind?: OpenText<'line' | 'band'>;
  to?: number;
}

export interface ChartAnnotation {
  id: string;
  /** Point id of the annotated row. */
  categoryId: string;
  seriesId: string;
  label: string;
}

/** How a dataset is drawn. */
export interface ChartSpec {
  kind: ChartKind;
  title?: string;
  legend?: boolean | { position?: string };
  tooltip?: { shared?: boolean };
  zoom?: boolean | { slider?: boolean };
  stacked?: boolean;
  percentStacked?: boolean;
  axisType?: OpenText<'category' | 'time'>;
  valueAxisLabel?: string;
  secondaryAxisLabel?: string;
  min?: number;
  max?: number;
  xCategories?: readonly string[];
  yCategories?: readonly string[];
  references?: readonly ChartReference[];
  annotations?: readonly ChartAnnotation[];
  drill?: { mode: OpenText<'hierarchy'> };
  performance?: { sampling?: 'auto' | 'none' | 'lttb' | 'average' };
  valueAxis?: ChartAxisOptions;
  secondaryAxis?: ChartAxisOptions;
  categoryAxis?: { labelLimit?: number };
}

/** One data point of the analytical builders. */
export interface ChartPoint {
  name: string;
  id: string;
  qdCategoryIndex: number;
  value: number | readonly (number | string | null)[] | null;
  density?: readonly (readonly [number, number])[];
  coords?: readonly [readonly [number, number], readonly [number, number]];
  children?: readonly ChartPoint[];
}

/** One series of the engine's option. Its other members depend on its type. */
export interface ChartOptionSeries {
  id: string;
  name: string;
  type: string;
  [member: string]: unknown;
}

/** The option object that the chart engine draws. */
export interface ChartOption {
  series: ChartOptionSeries[];
  [member: string]: unknown;
}

/** One column of an export. */
export interface ChartColumn {
  id: string;
  /** Missing for a column of the whole dataset. */
  seriesId?: string;
  label: string;
  values: readonly (number | string | null)[];
}

export type ChartIssueCode =
  | 'empty-categories'
  | 'invalid-domain'
  | 'invalid-hierarchy'
  | 'invalid-links'
  | 'duplicate-series-id'
  | 'invalid-dimension'
  | 'length-mismatch'
  | 'non-finite-value'
  | 'invalid-reference'
  | 'invalid-axis'
  | 'invalid-appearance';

/** One problem that a validator has found. */
export interface ChartIssue {
  code: ChartIssueCode;
  seriesId?: string;
  message: string;
}

/** How far a JavaScript date can be from 1970, before or after it, in milliseconds. */
const MAX_TIMESTAMP = 8_640_000_000_000_000;

export function isFiniteNumber(value: unknown): value is number {
  return Number.isFinite(value);
}

export function isChartTimestamp(value: unknown): value is number {
  return isFiniteNumber(value) && Math.abs(value) <= MAX_TIMESTAMP;
}

export function isBiChartKind(kind: string): kind is BiChartKind {
  return (BI_CHART_KINDS as readonly string[]).includes(kind);
}

/** The id of a row, by which everything refers to it. */
export function chartPointId(dataset: ChartDataset, row: number): string {
  return dataset.categoryIds?.[row] ?? String(row);
}

/** The number of a row; null for any kind of gap. */
export function chartValueAt(values: ChartValues | undefined, row: number): number | null {
  const value = values?.[row];
  return isFiniteNumber(value) ? value : null;
}

export function dimensionOf({ dimensions }: ChartSeries, role: string): ChartDimension | undefined {
  return dimensions?.find(dimension => dimension.role === role);
}

export function chartDimensionValue(series: ChartSeries, role: string, row: number): number | null {
  return chartValueAt(dimensionOf(series, role)?.values, row);
}

export function isOnSecondAxis({ axis }: ChartSeries): boolean {
  return axis === 'secondary';
}
