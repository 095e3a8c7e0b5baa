import type { ChartGeoMap, ChartGeometry, ChartPosition } from './model';

/** Whether two numbers are a longitude and a latitude in degrees. */
export function isChartCoordinate(x: unknown, y: unknown): boolean {
  return isWithin(x, 180) && isWithin(y, 90);
}

function isWithin(value: unknown, limit: number): boolean {
  return typeof value === 'number' && Math.abs(value) <= limit;
}

/** Whether the map has something to draw, and all its borders are closed lines on the globe. */
export function validChartGeoMap(map: ChartGeoMap | undefined): map is ChartGeoMap {
  return isListOf(map?.features, 1, isDrawable);
}

/** A map file can also contain other shapes than polygons, or features without a shape. */
function isDrawable({ geometry }: { geometry: ChartGeometry | null }): boolean {
  const polygons = geometry?.type === 'Polygon' ? [geometry.coordinates] : geometry?.coordinates;
  return isListOf(polygons, 1, polygon => isListOf(polygon, 1, isClosedRing));
}

function isClosedRing(ring: unknown): boolean {
  if (!isListOf(ring, 4, isPosition)) return false;
  const [first, last] = [ring[0], ring[ring.length - 1]];
  return first[0] === last[0] && first[1] === last[1];
}

function isPosition(position: ChartPosition): boolean {
  return Array.isArray(position) && isChartCoordinate(position[0], position[1]);
}

function isListOf<Item>(value: unknown, least: number, isItem: (item: Item) => boolean): value is Item[] {
  return Array.isArray(value) && value.length >= least && value.every(isItem);
}

/** The name of the map in the chart engine. The same map always gets the same name. */
export function chartGeoMapName(map: ChartGeoMap): string {
  return `qandor-geo-${hashOf(JSON.stringify(map)).toString(16)}`;
}

/** 32-bit FNV-1a over the text's UTF-16 code units. */
function hashOf(text: string): number {
  let hash = 2166136261;
  for (let index = 0; index < text.length; index += 1) {
    hash = Math.imul(hash ^ text.charCodeAt(index), 16777619);
  }
  return hash >>> 0;
}
