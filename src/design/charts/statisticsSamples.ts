import type { ChartDataset, ChartSeries } from './model';
import { deviationsOf, extentOf, meanOf, sumOf, wholeCount } from './statisticsNumbers';

/** The observations behind one row of a boxplot or violin chart. */
export interface ChartSampleGroup {
  id: string;
  label: string;
  values: readonly number[];
}

const DENSITY_POINTS = 48;
const HISTOGRAM_BINS = 10;

/** The estimated distribution of the samples as a curve of [position, density] pairs (Gaussian kernel). */
export function estimateChartDensity(
  samples: readonly number[],
  pointCount: number = DENSITY_POINTS,
): [number, number][] {
  const finite = samples.filter(Number.isFinite);
  const bandwidth = densityBandwidth(finite);
  if (!Number.isFinite(bandwidth) || bandwidth <= 0) return [];

  const [least, greatest] = extentOf(finite);
  const start = least - 3 * bandwidth;
  const span = greatest + 3 * bandwidth - start;
  const count = wholeCount(pointCount, 8, 200, DENSITY_POINTS);
  const area = finite.length * bandwidth * Math.sqrt(2 * Math.PI);
  return Array.from({ length: count }, (_, point) => {
    const position = start + (span * point) / (count - 1);
    const weight = sumOf(finite, sample => Math.exp(-0.5 * ((position - sample) / bandwidth) ** 2));
    return [position, weight / area];
  });
}

/** The width of the kernel; not a finite number if there are no samples. */
function densityBandwidth(samples: readonly number[]): number {
  const squares = sumOf(deviationsOf(samples), deviation => deviation ** 2);
  const deviation = Math.sqrt(squares / Math.max(1, samples.length - 1));
  const spread = deviation || Math.max(1, Math.abs(meanOf(samples)) * 0.01);
  return 1.06 * spread * samples.length ** -0.2;
}

/** One row per group with its median. The box and its whiskers are dimensions. */
export function createBoxplotDataset(groups: readonly ChartSampleGroup[], seriesLabel: string): ChartDataset {
  return distributionDataset(groups, { label: seriesLabel });
}

/** Like the boxplot, but with the samples, from which the outlines of the violins are estimated. */
export function createViolinDataset(
  groups: readonly ChartSampleGroup[],
  seriesLabel: string,
  sampleLabel: string = seriesLabel,
): ChartDataset {
  const samples = groups.map(group => group.values.filter(Number.isFinite));
  return distributionDataset(groups, { label: seriesLabel, sampleLabel, samples });
}

const BOX_ROLES = ['low', 'q1', 'median', 'q3', 'high'] as const;

type Box = Record<(typeof BOX_ROLES)[number], number | null>;

function distributionDataset(
  groups: readonly ChartSampleGroup[],
  series: Pick<ChartSeries, 'label' | 'sampleLabel' | 'samples'>,
): ChartDataset {
  const boxes = groups.map(group => boxOf(group.values));
  return {
    categories: groups.map(group => group.label),
    categoryIds: groups.map(group => group.id),
    series: [
      {
        id: 'distribution',
        ...series,
        values: boxes.map(box => box.median),
        dimensions: BOX_ROLES.map(role => ({ role, label: role, values: boxes.map(box => box[role]) })),
      },
    ],
  };
}

/** The quartiles, and the lowest and highest values within one and a half box lengths of the box. */
function boxOf(values: readonly number[]): Box {
  const sorted = values.filter(Number.isFinite).sort((a, b) => a - b);
  if (sorted.length === 0) return { low: null, q1: null, median: null, q3: null, high: null };

  const q1 = quantileOf(sorted, 0.25);
  const q3 = quantileOf(sorted, 0.75);
  const reach = 1.5 * (q3 - q1);
  return {
    low: sorted.find(value => value >= q1 - reach) ?? null,
    q1,
    median: quantileOf(sorted, 0.5),
    q3,
    high: sorted.findLast(value => value <= q3 + reach) ?? null,
  };
}

function quantileOf(sorted: readonly number[], share: number): number {
  const position = (sorted.length - 1) * share;
  const lower = sorted[Math.floor(position)];
  const upper = sorted[Math.ceil(position)];
  return lower + (upper - lower) * (position % 1);
}

/** Counts the values in bins of equal width. */
export function createHistogramDataset(
  values: readonly number[],
  seriesLabel: string,
  binCount: number = HISTOGRAM_BINS,
): ChartDataset {
  const finite = values.filter(Number.isFinite);
  if (finite.length === 0) return { categories: [], series: [] };

  const [least, greatest] = extentOf(finite);
  const isSpread = greatest > least;
  const bins = isSpread ? wholeCount(binCount, 1, 200, HISTOGRAM_BINS) : 1;
  const width = isSpread ? (greatest - least) / bins : 1;
  const counts = Array.from({ length: bins }, () => 0);
  for (const value of finite) counts[Math.min(bins - 1, Math.floor((value - least) / width))] += 1;

  const edge = (bin: number) => String(least + bin * width);
  return {
    categories: counts.map((_, bin) => `[${edge(bin)}, ${edge(bin + 1)}${bin === bins - 1 ? ']' : ')'}`),
    categoryIds: counts.map((_, bin) => `bin-${bin}`),
    series: [{ id: 'frequency', label: seriesLabel, values: counts }],
  };
}
