/*
 * Draws a finished option with ECharts as SVG and reports the row that the user touches. An effect
 * creates the chart on the mounted surface, and its cleanup removes it before the next one is
 * created.
 */
import { BarChart, LineChart, PieChart } from 'echarts/charts';
import { GridComponent, TooltipComponent } from 'echarts/components';
import { init, use as extendEngine } from 'echarts/core';
import { LegacyGridContainLabel } from 'echarts/features';
import { useEffect, useRef } from 'react';

import { LeftToRight } from '../components/frame/LeftToRight';
import { DrawingSurface, SVGRenderer } from './drawingSurface';
import type { ChartOption } from './model';

// Must run before the first `init`: the core engine only draws the chart types and components that
// are registered here.
extendEngine([
  SVGRenderer,
  LineChart,
  BarChart,
  PieChart,
  GridComponent,
  LegacyGridContainLabel,
  TooltipComponent,
]);

export interface ChartDrawingProps {
  option: ChartOption;
  width: number;
  height: number;
  /**
   * Keep this function the same between renders; a new one also rebuilds the chart.
   */
  onTouchRow: (row: number) => void;
}

/** The only component that uses the chart engine. It creates a new chart for every new option or size. */
export function ChartDrawing({ option, width, height, onTouchRow }: ChartDrawingProps) {
  const surface = useRef(null);

  useEffect(() => {
    const chart = init(surface.current, null, { renderer: 'svg', width, height });
    chart.setOption(option);
    chart.on('updateAxisPointer', event => {
      const row = touchedRow(event);
      if (row !== undefined) onTouchRow(row);
    });
    return () => chart.dispose();
  }, [option, width, height, onTouchRow]);

  return (
    <LeftToRight>
      <DrawingSurface ref={surface} />
    </LeftToRight>
  );
}

/**
 * Events without a numeric axis value give undefined, and the last reported row stays.
 */
function touchedRow(event: unknown): number | undefined {
  const { axesInfo = [] } = event as { axesInfo?: { value?: unknown }[] };
  const value = axesInfo[0]?.value;
  return typeof value === 'number' ? value : undefined;
}
