/*
 * Builds the series that lie on a map: bubbles at one place, and flows between two. Both builders
 * are wrapped so that they run only on a valid map, and the frame makes the same check, so neither
 * refers to a map that the other lacks.
 */
import { chartPoint, chartPoints, optionSeries, type Frame, type SeriesBuilder } from './analyticalChart';
import { chartDimensionValue, chartValueAt, type ChartSeries } from './model';
import { chartGeoMapName, isChartCoordinate, validChartGeoMap } from './structureGeo';

export const geoFrame: Frame = ({ geoMap }) =>
  validChartGeoMap(geoMap) ? { geo: { map: chartGeoMapName(geoMap), roam: false } } : {};

export const geoBubbleSeries = onValidMap((series, dataset) => {
  const data = chartPoints(dataset, row => {
    const place = placeAt(series, 'x', 'y', row);
    const weight = weightAt(series, row);
    // Compared with null because a weight of 0 is valid and keeps its bubble.
    return place && weight !== null ? [...place, weight] : null;
  });
  return [optionSeries(series, 'scatter', { coordinateSystem: 'geo', data })];
});

export const geoFlowSeries = onValidMap((series, dataset) => {
  const data = dataset.categories.map((_, row) => {
    const point = chartPoint(dataset, row, weightAt(series, row));
    const origin = placeAt(series, 'x', 'y', row);
    const destination = placeAt(series, 'to-x', 'to-y', row);
    // A flow needs both ends. With one missing, the row stays in the data but has no coordinates.
    return origin && destination ? { ...point, coords: [origin, destination] } : point;
  });
  return [optionSeries(series, 'lines', { coordinateSystem: 'geo', data })];
});

/** Draws nothing if the map is missing or invalid. */
function onValidMap(build: SeriesBuilder): SeriesBuilder {
  return (series, dataset, spec) => (validChartGeoMap(dataset.geoMap) ? build(series, dataset, spec) : []);
}

/**
 * Both coordinates must be known and within range; a longitude of 181 gives null.
 */
function placeAt(series: ChartSeries, xRole: string, yRole: string, row: number): [number, number] | null {
  const x = chartDimensionValue(series, xRole, row);
  const y = chartDimensionValue(series, yRole, row);
  return x !== null && y !== null && isChartCoordinate(x, y) ? [x, y] : null;
}

/**
 * Negative weights count as missing: -1 becomes null, while 0 stays.
 */
function weightAt(series: ChartSeries, row: number): number | null {
  const value = chartValueAt(series.values, row);
  return value !== null && value >= 0 ? value : null;
}
