/*
 * Decides whether an amount is shown in full, as given, or as a short figure that can be tapped. A
 * tap sets `expanded`, and two effects follow from it: one ends the reveal after a while, the
 * other hands the full amount to the surrounding area. Without such an area, the line opens below
 * the figure itself.
 */
import { use, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { useAmountDisplayMode } from './amountDisplay';
import { AmountFigure, type AmountFigureProps } from './AmountFigure';
import { FullAmountLine } from './FullAmountLine';
import { RevealContext } from './RevealArea';

const REVEALED_FOR = 4000;

export type AmountKind = 'display' | 'review';

interface AmountValueProps extends AmountFigureProps {
  full: string;
  /** `value` is a short form of `full`. */
  compact?: boolean;
  kind?: AmountKind;
  testID?: string;
}

/** An amount that is already formatted. A tap on a short form shows the full one. */
export function AmountValue({
  full,
  compact = false,
  kind = 'display',
  testID,
  ...figure
}: AmountValueProps) {
  const mode = useAmountDisplayMode();
  // A review shows the full amount in either mode. Exact mode only replaces short forms, so an
  // unscaled ۵۰۰ keeps its separate unit.
  const showsFull = kind === 'review' || (compact && mode === 'exact');

  // `full` may already contain the unit, as it does from `Money`, so a separate one would show it
  // twice.
  if (showsFull) return <AmountFigure {...figure} value={full} unit={undefined} />;
  if (!compact) return <AmountFigure {...figure} />;
  return <RevealingAmount {...figure} full={full} testID={testID} />;
}

interface RevealingAmountProps extends AmountFigureProps {
  full: string;
  testID?: string;
}

function RevealingAmount({ full, testID, ...figure }: RevealingAmountProps) {
  const { color, radius, space } = useTheme();
  const [expanded, setExpanded] = useState(false);
  const button = useRef<View>(null);
  const revealInArea = use(RevealContext);
  const lineTestID = testID && `${testID}-full`;

  // A second tap also clears the timer, so an old one can't close a figure that was opened again.
  useEffect(() => {
    if (!expanded) return;
    const timer = setTimeout(() => setExpanded(false), REVEALED_FOR);
    return () => clearTimeout(timer);
  }, [expanded]);

  // The returned function hides the line when the figure closes or unmounts. If another amount has
  // taken over, `onReplaced` closes this one, and its late cleanup leaves the newer line alone.
  useEffect(() => {
    if (!expanded) return;
    const onReplaced = () => setExpanded(false);
    return revealInArea?.({ full, figure: button.current, onReplaced, testID: lineTestID });
  }, [expanded, revealInArea, full, lineTestID]);

  const spoken = figure.unit ? `${figure.value} ${figure.unit}` : figure.value;
  return (
    <View style={{ gap: space[2] }}>
      <Pressable
        ref={button}
        accessibilityRole="button"
        accessibilityLabel={`${spoken}، برای دیدن مبلغ کامل ضربه بزنید`}
        aria-expanded={expanded}
        onPress={() => setExpanded(!expanded)}
        hitSlop={space[3]}
        testID={testID}
        style={({ pressed }) => [
          styles.button,
          { borderRadius: radius.sm, backgroundColor: pressed || expanded ? color.accentSubtle : undefined },
        ]}
      >
        <AmountFigure {...figure} />
      </Pressable>
      {expanded && !revealInArea && <FullAmountLine full={full} testID={lineTestID} />}
    </View>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'flex-start', maxWidth: '100%' },
});
