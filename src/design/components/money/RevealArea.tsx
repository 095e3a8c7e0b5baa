import { createContext, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { FULL_AMOUNT_HEIGHT, FullAmountLine } from './FullAmountLine';

interface RevealedAmount {
  full: string;
  /** The short form that was tapped. */
  figure: View | null;
  /** Called when another amount is shown instead. */
  onReplaced: () => void;
  testID?: string;
}

/** Shows the full amount, and returns the function that hides it again. */
type Reveal = (amount: RevealedAmount) => () => void;

export const RevealContext = createContext<Reveal | null>(null);

interface RevealAreaProps extends ViewProps {
  /** The space between the line and the area's sides. */
  inset?: number;
}

/**
 * A tap on a short amount in this view shows the full one, in a line across the whole view. The line floats next to the
 * tapped figure, so that nothing moves under the finger.
 */
export function RevealArea({ inset = 0, children, ...view }: RevealAreaProps) {
  const { shadow, space } = useTheme();
  const area = useRef<View>(null);
  const latest = useRef<RevealedAmount>(null);
  const [line, setLine] = useState<{ amount: RevealedAmount; top?: number } | null>(null);

  // The amounts' effects depend on `reveal`, so it has to stay the same function.
  const [reveal] = useState((): Reveal => amount => {
    latest.current?.onReplaced();
    latest.current = amount;
    setLine({ amount });
    findPlace(amount.figure, area.current, space[1], top => {
      if (latest.current === amount) setLine({ amount, top });
    });
    return () => {
      if (latest.current !== amount) return;
      latest.current = null;
      setLine(null);
    };
  });

  return (
    <View ref={area} collapsable={false} {...view}>
      <RevealContext value={reveal}>{children}</RevealContext>
      {line && (
        <FullAmountLine
          full={line.amount.full}
          testID={line.amount.testID}
          style={[
            styles.floating,
            { top: line.top, start: inset, end: inset, boxShadow: shadow.lg },
            line.top === undefined && styles.unplaced,
          ]}
        />
      )}
    </View>
  );
}

/** Below the figure if the area has room there, else above it: the content after the area would cover the line. */
function findPlace(figure: View | null, area: View | null, gap: number, onFound: (top: number) => void) {
  area?.measure((_x, _y, _width, areaHeight) =>
    figure?.measureLayout(area, (_left, top, _figureWidth, height) => {
      const below = top + height + gap;
      onFound(below + FULL_AMOUNT_HEIGHT <= areaHeight ? below : top - gap - FULL_AMOUNT_HEIGHT);
    }),
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', pointerEvents: 'none' },
  unplaced: { opacity: 0 },
});
