import { lazy } from 'react';

/** The drawing with its chart engine, which loads with the first chart and not with the app. */
export const LazyChartDrawing = lazy(async () => {
  const { ChartDrawing } = await import('./ChartDrawing');
  return { default: ChartDrawing };
});
