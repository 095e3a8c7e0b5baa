/*
 * Combines a chart's drawing with native texts and a spoken form of its data. The measured width
 * and the memoized option go down to the lazily loaded drawing; the touched row comes back up as
 * state and changes only the header. Thus a touch renders this component again without a new
 * option, and the engine keeps its chart.
 */
import { Suspense, useMemo, useState } from 'react';
import { View } from 'react-native';

import { isLayoutRightToLeft } from '../theme/layoutDirection';
import { useTheme } from '../theme/ThemeProvider';
import { isPieKind } from './basicOption';
import { ChartLegend } from './ChartLegend';
import { ChartLiveHeader } from './ChartLiveHeader';
import { toTextTable } from './dataColumns';
import { LazyChartDrawing } from './LazyChartDrawing';
import type { ChartDataset, ChartSpec } from './model';
import { chartPresentation } from './presentation';
import { presentChart } from './presentChart';

export interface QandorChartProps {
  dataset: ChartDataset;
  spec: ChartSpec;
  /**
   * Pass a stable function: it is a source of both the option and the spoken text.
   */
  formatValue: (value: number) => string;
  height?: number;
  /**
   * Only matters where there is no live header, and then only with more than one series.
   */
  legend?: boolean;
  testID?: string;
}

/** A chart with its texts above the drawing, as native text. */
export function QandorChart({
  dataset,
  spec,
  formatValue,
  height = 200,
  legend = true,
  testID,
}: QandorChartProps) {
  const theme = useTheme();
  // Zero means not measured yet. The drawing waits for a real width, since the engine gets its
  // size as a number.
  const [width, setWidth] = useState(0);
  const [touchedRow, setTouchedRow] = useState<number>();
  const rtl = isLayoutRightToLeft();

  // A new option draws the whole chart again, so it may only change if one of its sources does.
  const presentation = useMemo(() => chartPresentation(theme), [theme]);
  const option = useMemo(
    () => presentChart({ dataset, spec, presentation, rtl, formatValue, wordsInChart: false }),
    [dataset, spec, presentation, rtl, formatValue],
  );
  // The drawing is a single image to screen readers, so its label carries the whole table.
  const spokenData = useMemo(() => spokenTable(dataset, formatValue), [dataset, formatValue]);

  const hasRows = dataset.categories.length > 0;
  // Pie kinds have no axis to touch, and without rows there is no row to show.
  const hasLiveHeader = hasRows && !isPieKind(spec.kind);
  return (
    <View testID={testID} style={{ gap: theme.space[2] }}>
      {hasLiveHeader && (
        <ChartLiveHeader
          dataset={dataset}
          spec={spec}
          presentation={presentation}
          formatValue={formatValue}
          row={shownRow(dataset, touchedRow)}
        />
      )}
      {!hasLiveHeader && legend && dataset.series.length > 1 && (
        <ChartLegend dataset={dataset} presentation={presentation} />
      )}
      <View
        accessible
        accessibilityRole="image"
        accessibilityLabel={spokenData}
        style={{ height }}
        onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width))}
      >
        {hasRows && width > 0 && (
          <Suspense>
            <LazyChartDrawing option={option} width={width} height={height} onTouchRow={setTouchedRow} />
          </Suspense>
        )}
      </View>
    </View>
  );
}

/** The touched row if the data still has it, else the last one. */
function shownRow({ categories }: ChartDataset, touchedRow = -1): number {
  // Callers need at least one category, else this is -1; the header is only rendered with rows.
  const lastRow = categories.length - 1;
  // An untouched chart has -1 and shows the last row. After a change from four rows to two, a
  // touched row 2 gives row 1.
  return touchedRow >= 0 && touchedRow < lastRow ? touchedRow : lastRow;
}

/**
 * Cells of a row are joined by spaces, without the empty ones, and rows by a Persian semicolon.
 */
function spokenTable(dataset: ChartDataset, formatValue: (value: number) => string): string {
  const { rows } = toTextTable(dataset, formatValue);
  return rows.map(cells => cells.filter(cell => cell !== '').join(' ')).join('؛ ');
}
