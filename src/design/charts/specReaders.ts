import type { ChartSpec } from './model';

/** The side of the legend; undefined if there is no legend. */
export function chartLegendPosition({ legend }: ChartSpec, seriesCount: number): string | undefined {
  const isWanted = legend ?? seriesCount > 1;
  if (!isWanted) return undefined;
  return (typeof legend === 'object' && legend.position) || 'bottom';
}

/** Whether one tooltip shows all series of the touched category. */
export function chartTooltipShared({ tooltip }: ChartSpec): boolean {
  return tooltip?.shared !== false;
}

export function chartZoomEnabled({ zoom }: ChartSpec): boolean {
  return Boolean(zoom);
}

export function chartZoomSlider({ zoom }: ChartSpec): boolean {
  return typeof zoom === 'object' && zoom.slider === true;
}
