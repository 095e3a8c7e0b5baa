import { createContext, useRef, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { FULL_AMOUNT_HEIGHT, FullAmountLine } from './FullAmountLine';

interface RevealedAmount {
  full: string;
  /** The short form that was tapped. */
  figure: View | null;
  /** Another amount has taken its place. */
  onReplaced: () => void;
  testID?: string;
}

/** Shows the amount, and gives the function that hides it again. */
type Reveal = (amount: RevealedAmount) => () => void;

export const RevealContext = createContext<Reveal | null>(null);

interface RevealAreaProps extends ViewProps {
  /** Between the line and the area's sides. */
  inset?: number;
}

/**
 * A view across whose whole width the amounts inside it are revealed, one at a time. The line floats next to the tapped
 * figure, so that nothing moves under the finger.
 */
export function RevealArea({ inset = 0, children, ...view }: RevealAreaProps) {
  const { shadow, space } = useTheme();
  const area = useRef<View>(null);
  const latest = useRef<RevealedAmount>(null);
  const [line, setLine] = useState<{ amount: RevealedAmount; top?: number } | null>(null);

  // The amounts' effects depend on it, so it has to stay the same function.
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

/** Below the figure while the area has room there, else above it: what follows the area would be drawn over the line. */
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
