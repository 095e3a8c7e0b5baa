/*
 * Holds the view state of a chart and computes the next state from an action, without changing the
 * old one. Selection and hidden items are toggled in id lists, zoom windows are normalized before
 * they are stored, and moving through the hierarchy also resets the zoom. Actions that don't move
 * the drill path return the same state object.
 */
import { isFiniteNumber } from './model';

/** A zoom window, in percent of all rows. */
export interface ChartRange {
  start: number;
  end: number;
}

/** What the user has changed in the view of a chart. */
export interface ChartViewState {
  selectedIds: readonly string[];
  hiddenSeriesIds: readonly string[];
  hiddenCategoryIds: readonly string[];
  range: ChartRange;
  /** Point ids from the top of the hierarchy down to the node whose children are shown. */
  drillPath: readonly string[];
}

/**
 * `known` lists the ids that may stay selected. `depth` is the length the drill path should have
 * afterwards, not the number of levels to go up.
 */
export type ChartViewAction =
  | { type: 'select'; id: string; known?: readonly string[] }
  | { type: 'toggleSeries'; id: string }
  | { type: 'toggleCategory'; id: string }
  | { type: 'zoom'; range: ChartRange }
  | { type: 'drillDown'; id: string }
  | { type: 'drillUp'; depth: number };

const FULL_RANGE: ChartRange = { start: 0, end: 100 };

export const CHART_VIEW_INITIAL: ChartViewState = {
  selectedIds: [],
  hiddenSeriesIds: [],
  hiddenCategoryIds: [],
  range: FULL_RANGE,
  drillPath: [],
};

export function chartViewReducer(state: ChartViewState, action: ChartViewAction): ChartViewState {
  switch (action.type) {
    case 'select': {
      const { id, known } = action;
      // Drops stale ids before toggling: with a and b selected, known b and c, and id c, the
      // result is b and c.
      const selectedIds = known ? state.selectedIds.filter(each => known.includes(each)) : state.selectedIds;
      return { ...state, selectedIds: toggled(selectedIds, id) };
    }
    case 'toggleSeries':
      return { ...state, hiddenSeriesIds: toggled(state.hiddenSeriesIds, action.id) };
    case 'toggleCategory':
      return { ...state, hiddenCategoryIds: toggled(state.hiddenCategoryIds, action.id) };
    case 'zoom':
      return { ...state, range: normalizeChartRange(action.range) };
    case 'drillDown':
      // Repeating the id of the open level would otherwise add it to the path twice.
      return action.id === state.drillPath.at(-1) ? state : drilledTo(state, [...state.drillPath, action.id]);
    case 'drillUp': {
      // Fractions are cut and negative depths become 0, the top level. NaN stays NaN, fails the
      // comparison below and leaves the state as it is.
      const depth = Math.max(0, Math.trunc(action.depth));
      return depth < state.drillPath.length ? drilledTo(state, state.drillPath.slice(0, depth)) : state;
    }
  }
}

function toggled(ids: readonly string[], id: string): string[] {
  return ids.includes(id) ? ids.filter(each => each !== id) : [...ids, id];
}

/** Another level has other rows, so it starts without a zoom. */
function drilledTo(state: ChartViewState, drillPath: readonly string[]): ChartViewState {
  const { start, end } = state.range;
  const isFull = start === FULL_RANGE.start && end === FULL_RANGE.end;
  return { ...state, drillPath, range: isFull ? state.range : FULL_RANGE };
}

export function normalizeChartRange({ start, end }: ChartRange): ChartRange {
  const from = percentOr(FULL_RANGE.start, start);
  const to = percentOr(FULL_RANGE.end, end);
  // Bounds in the wrong order are swapped, so 80 to 20 becomes 20 to 80. Equal bounds are kept as
  // a window of no width.
  return { start: Math.min(from, to), end: Math.max(from, to) };
}

function percentOr(fallback: number, value: number): number {
  // Finite numbers are clamped, so -5 becomes 0 and 130 becomes 100. Others take the full-range
  // bound of their side.
  return isFiniteNumber(value) ? Math.min(100, Math.max(0, value)) : fallback;
}
