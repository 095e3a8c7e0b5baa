/*
 * Handles the axis, label and colour settings of a chart from two sides. `chartAxisConfig`
 * silently drops settings that can't be used, so that a chart can still be drawn, while
 * `validateChartAppearance` reports such settings as issues and changes nothing. Both sides share
 * the small checks for log scales, positive integers and currency codes; a changed rule there
 * affects drawing and reporting together.
 */
import {
  isFiniteNumber,
  isOnSecondAxis,
  type ChartAxisOptions,
  type ChartColor,
  type ChartDataset,
  type ChartIssue,
  type ChartSpec,
  type ChartValues,
} from './model';

/** The valid axis settings. For the others, the chart engine chooses a value. */
export function chartAxisConfig(
  options: ChartAxisOptions | undefined,
  values: ChartValues,
): ChartAxisOptions {
  if (!options) return {};
  const { tickCount, scale, format, currency } = options;
  const min = isFiniteNumber(options.min) ? options.min : undefined;
  const max = isFiniteNumber(options.max) ? options.max : undefined;
  // One bound alone is fine, but a pair must be in order, or both are dropped: min 10 with max 5
  // leaves the range to the engine.
  const isBounded = min === undefined || max === undefined || min < max;
  return {
    ...(isBounded && min !== undefined && { min }),
    ...(isBounded && max !== undefined && { max }),
    ...(scale === 'log' && fitsLogScale(values, min) && { scale }),
    ...(isPositiveInteger(tickCount) && { tickCount }),
    ...(format && (format !== 'currency' || isCurrencyCode(currency)) && { format }),
    ...(currency && { currency }),
  };
}

/**
 * A missing `min` counts as Infinity and so passes. Gaps don't matter: [5, null, 20] fits a log
 * scale, [5, 0] doesn't.
 */
function fitsLogScale(values: ChartValues, min = Infinity): boolean {
  return !(min <= 0) && !values.some(value => isFiniteNumber(value) && value <= 0);
}

function isPositiveInteger(value: unknown): value is number {
  return Number.isInteger(value) && (value as number) >= 1;
}

/**
 * Tests only the form: "EUR" passes, "eur" and a missing code don't.
 */
function isCurrencyCode(currency = ''): boolean {
  return /^[A-Z]{3}$/.test(currency);
}

/** Cuts the label after `limit` characters. An invalid limit has no effect. */
export function truncateChartLabel(label: string, limit: number | undefined): string {
  // Spreading splits by code point, so an emoji made of a surrogate pair isn't cut in half. With
  // limit 3, "Revenue" becomes "Rev…".
  const characters = [...label];
  return isPositiveInteger(limit) && characters.length > limit
    ? `${characters.slice(0, limit).join('')}…`
    : label;
}

export function validateChartAppearance(
  dataset: ChartDataset,
  spec: ChartSpec,
  { isColor = isFilled }: { isColor?: (color: string) => boolean } = {},
): ChartIssue[] {
  // The log scale check of one axis must not see values that are drawn on the other.
  const valuesOn = (isSecondary: boolean): ChartValues =>
    dataset.series.filter(series => isOnSecondAxis(series) === isSecondary).flatMap(({ values }) => values);
  const labelLimit = spec.categoryAxis?.labelLimit;

  return [
    ...dataset.series
      .filter(({ appearance }) => !isUsableColor(appearance?.color, isColor))
      .map(({ id }): ChartIssue => ({
        code: 'invalid-appearance',
        seriesId: id,
        message: `Series "${id}" has an invalid color; it uses its palette slot.`,
      })),
    ...axisIssues(spec.valueAxis, 'value', valuesOn(false)),
    ...axisIssues(spec.secondaryAxis, 'secondary', valuesOn(true)),
    ...(labelLimit === undefined || isPositiveInteger(labelLimit)
      ? []
      : [axisIssue('The category label limit must be a positive integer.')]),
  ];
}

function isFilled(text: string): boolean {
  return text.trim() !== '';
}

/**
 * A series without a colour is fine, as it counts as slot 0. Slot -1 or 1.5 is not.
 */
function isUsableColor({ slot = 0, value }: ChartColor = {}, isColor: (color: string) => boolean): boolean {
  return Number.isInteger(slot) && slot >= 0 && (value === undefined || isColor(value));
}

function axisIssues(options: ChartAxisOptions | undefined, name: string, values: ChartValues): ChartIssue[] {
  if (!options) return [];
  const { min, max, tickCount, scale, format, currency } = options;
  const hasUnusableBound = [min, max].some(bound => bound !== undefined && !isFiniteNumber(bound));
  // The negated comparison also catches equal bounds and NaN, which `min >= max` would miss for
  // NaN.
  const hasUnorderedBounds = min !== undefined && max !== undefined && !(min < max);

  const messages: string[] = [];
  if (hasUnusableBound || hasUnorderedBounds) {
    messages.push(`The ${name} axis needs finite bounds with min below max.`);
  }
  if (tickCount !== undefined && !isPositiveInteger(tickCount)) {
    messages.push(`The ${name} axis tick count must be a positive integer.`);
  }
  if (scale === 'log' && !fitsLogScale(values, min)) {
    messages.push(`The logarithmic ${name} axis cannot show zero or negative values.`);
  }
  if (format === 'currency' && !isCurrencyCode(currency)) {
    messages.push(`The ${name} axis currency format needs an ISO 4217 code.`);
  }
  return messages.map(axisIssue);
}

function axisIssue(message: string): ChartIssue {
  return { code: 'invalid-axis', message };
}
