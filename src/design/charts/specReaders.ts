import type { ChartSpec } from './model';

/** The side on which the legend stands, or nothing without a legend. */
export function chartLegendPosition({ legend }: ChartSpec, seriesCount: number): string | undefined {
  const isWanted = legend ?? seriesCount > 1;
  if (!isWanted) return undefined;
  return (typeof legend === 'object' && legend.position) || 'bottom';
}

/** Whether one tooltip speaks for all series of the touched category. */
export function chartTooltipShared({ tooltip }: ChartSpec): boolean {
  return tooltip?.shared !== false;
}

export function chartZoomEnabled({ zoom }: ChartSpec): boolean {
  return Boolean(zoom);
}

export function chartZoomSlider({ zoom }: ChartSpec): boolean {
  return typeof zoom === 'object' && zoom.slider === true;
}
