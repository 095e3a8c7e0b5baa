/** The public functions of the chart kit. Import types from the files that define them. */
export { ADVANCED_CHART_KINDS, BI_CHART_KINDS } from './analyticalKinds';
export { chartAxisConfig, truncateChartLabel, validateChartAppearance } from './appearance';
export { buildChartOption } from './basicOption';
export { chartReferencesCsv, chartToCsv, csvCell } from './csv';
export { chartDataColumns, toTextTable } from './dataColumns';
export { chartCrossFilterRows, chartDatasetRows, chartViewIndices } from './datasetRows';
export {
  CHART_LARGE_THRESHOLD,
  CHART_SAMPLING_FLOOR,
  chartDrawingKey,
  chartSeriesDrawing,
  chartSeriesPlot,
} from './drawingPolicy';
export {
  chartDrillLabels,
  chartDrillLevel,
  chartDrillPath,
  isChartDrilled,
  validateChartDrill,
} from './drill';
export { chartDimensionValue, chartPointId, isBiChartKind, isChartTimestamp } from './model';
export { chartAnnotationColumn, chartReferences, validateChartReferences } from './references';
export { chartLegendPosition, chartTooltipShared, chartZoomEnabled, chartZoomSlider } from './specReaders';
export { createCohortDataset } from './statisticsCohort';
export {
  createBoxplotDataset,
  createHistogramDataset,
  createViolinDataset,
  estimateChartDensity,
} from './statisticsSamples';
export { createCorrelationDataset, createParetoDataset, normalizeStackDataset } from './statisticsSeries';
export { chartGeoMapName, isChartCoordinate } from './structureGeo';
export { validateChart } from './validation';
export { chartRuleColumns, chartRuleMatch, validateChartRules } from './valueRules';
export { CHART_VIEW_INITIAL, chartViewReducer, normalizeChartRange } from './viewState';
