/*
 * Draws an answer's chart in the form that `type` asks for, with a list of its values below. The
 * drawing and the list share one selected category, so a choice made in one is marked in the
 * other. The drawing waits for its measured width, while the list is there from the start.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Svg from 'react-native-svg';

import { useTheme } from '@/design';
import { LeftToRight } from '@/patterns';

import { Bars } from './Bars';
import type { AnswerChartData, ChartMode } from './chartData';
import { HEIGHT } from './geometry';
import { Lines } from './Lines';
import { Pie } from './Pie';
import { Radar } from './Radar';
import { SeriesLegend } from './SeriesLegend';
import { ValueList } from './ValueList';

interface AnswerChartProps {
  type: ChartMode;
  data: AnswerChartData;
  testID: string;
}

export function AnswerChart({ type, data, testID }: AnswerChartProps) {
  const { space } = useTheme();
  // Zero until the first layout. The layouts compute their coordinates from the width, so no SVG
  // is drawn before it is known.
  const [width, setWidth] = useState(0);
  // The index of a category, not its name, so two categories with equal names remain distinct.
  const [selected, setSelected] = useState<number | null>(null);
  const shown = {
    data,
    selected,
    // Choosing the selected category again clears the choice: with 2 selected, a press on 2 gives
    // null and a press on 3 gives 3.
    onSelect: (category: number) => setSelected(category === selected ? null : category),
  };

  return (
    <View testID={testID} style={{ gap: space[2] }}>
      {/* Hidden from screen readers: the list below has all values as text. */}
      <LeftToRight
        aria-hidden
        onLayout={event => setWidth(event.nativeEvent.layout.width)}
        style={{ height: HEIGHT }}
      >
        {width > 0 && (
          <Svg width={width} height={HEIGHT}>
            {(type === 'line' || type === 'area') && (
              <Lines {...shown} width={width} isFilled={type === 'area'} />
            )}
            {(type === 'bar' || type === 'stacked_bar') && (
              <Bars {...shown} width={width} isStacked={type === 'stacked_bar'} />
            )}
            {type === 'pie' && <Pie {...shown} width={width} />}
            {type === 'radar' && <Radar {...shown} width={width} />}
          </Svg>
        )}
      </LeftToRight>
      {data.series.length > 1 && <SeriesLegend series={data.series} />}
      <ValueList {...shown} isColored={type === 'pie'} testID={`${testID}-values`} />
    </View>
  );
}
