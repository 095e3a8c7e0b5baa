import { useId, useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';

export interface GradientStop {
  /** From 0 at the start of the gradient to 1 at its end. */
  offset: number;
  color: string;
}

interface GradientDirection {
  horizontal?: boolean;
  fromEnd?: boolean;
}

type GradientColors =
  | { from: string; to: string; stops?: undefined }
  | { from?: string; to?: string; stops: readonly GradientStop[] };

export type GradientFillProps = GradientDirection & GradientColors;

/** Fills its parent, behind everything that follows it there. */
export function GradientFill({ from, to, stops, horizontal = false, fromEnd = false }: GradientFillProps) {
  const gradientId = useId();
  const [size, setSize] = useState({ width: 0, height: 0 });

  const measure = ({ nativeEvent }: LayoutChangeEvent) => {
    const { width, height } = nativeEvent.layout;
    setSize(last => (last.width === width && last.height === height ? last : { width, height }));
  };

  const shownStops = stops ?? [
    { offset: 0, color: from },
    { offset: 1, color: to },
  ];

  return (
    <View onLayout={measure} style={[StyleSheet.absoluteFill, styles.untouchable]}>
      {size.width > 0 && size.height > 0 && (
        <Svg width={size.width} height={size.height}>
          <Defs>
            <LinearGradient id={gradientId} {...gradientVector({ horizontal, fromEnd })}>
              {shownStops.map(({ offset, color }) => (
                <Stop key={offset} offset={offset} stopColor={color} />
              ))}
            </LinearGradient>
          </Defs>
          <Rect width={size.width} height={size.height} fill={`url(#${gradientId})`} />
        </Svg>
      )}
    </View>
  );
}

function gradientVector({ horizontal, fromEnd }: GradientDirection) {
  const start = horizontal ? { x: 0, y: 0.5 } : { x: 0, y: 0 };
  const end = horizontal ? { x: 1, y: 0.5 } : { x: 1, y: 1 };
  const [first, last] = fromEnd ? [end, start] : [start, end];
  return { x1: first.x, y1: first.y, x2: last.x, y2: last.y };
}

const styles = StyleSheet.create({
  untouchable: { pointerEvents: 'none' },
});
