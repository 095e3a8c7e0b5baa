import { lazy } from 'react';

/** Loads the chart engine with the first chart instead of with the app. */
export const LazyChartDrawing = lazy(async () => {
  const { ChartDrawing } = await import('./ChartDrawing');
  return { default: ChartDrawing };
});
