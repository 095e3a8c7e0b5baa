export interface UniformList {
  itemCount: number;
  itemHeight: number;
  scrollTop: number;
  viewportHeight: number;
  /** Extra rows to render on each side of the visible ones. */
  overscan: number;
}

export interface UniformWindow {
  startIndex: number;
  /** One past the last row to render. */
  endIndex: number;
  paddingStart: number;
  paddingEnd: number;
  totalSize: number;
}

const EMPTY_WINDOW: UniformWindow = {
  startIndex: 0,
  endIndex: 0,
  paddingStart: 0,
  paddingEnd: 0,
  totalSize: 0,
};

/** The rows to render at a scroll position, for a long list whose rows all have the same height. */
export function computeUniformWindow(list: UniformList): UniformWindow {
  const { itemCount, itemHeight, scrollTop, viewportHeight, overscan } = list;
  if (itemCount <= 0 || itemHeight <= 0) return EMPTY_WINDOW;

  const firstVisible = Math.floor(scrollTop / itemHeight);
  const visibleCount = Math.ceil(viewportHeight / itemHeight);
  // A list that has become shorter, or bounces, can be scrolled past its ends for a moment.
  const endIndex = clamp(firstVisible + visibleCount + overscan, 0, itemCount);
  const startIndex = clamp(firstVisible - overscan, 0, endIndex);

  return {
    startIndex,
    endIndex,
    paddingStart: startIndex * itemHeight,
    paddingEnd: (itemCount - endIndex) * itemHeight,
    totalSize: itemCount * itemHeight,
  };
}

function clamp(value: number, least: number, most: number): number {
  return Math.min(Math.max(value, least), most);
}
