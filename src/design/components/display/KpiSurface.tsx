/*
 * Wraps the content of a key figure card in a toned, rounded box with a gradient behind it. The
 * gradient is rendered before `children`, so it stays at the back.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { toneColors } from '../../theme/tones';
import { GradientFill } from './GradientFill';
import type { KpiItem } from './kpiRows';
import { spokenTexts } from './spokenTexts';
import { toneSurface } from './toneSurface';

interface KpiSurfaceProps {
  item: KpiItem;
  padding: number;
  children: ReactNode;
}

/** The surface of every card in the grid. A screen reader reads the card as one element. */
export function KpiSurface({ item, padding, children }: KpiSurfaceProps) {
  const theme = useTheme();
  const { label, value, unit, change, note, tone } = item;
  // `accessible` groups the content, so the label has to carry all that should be heard. `flex: 1`
  // gives the cards of a row equal shares of its width.
  return (
    <View
      accessible
      accessibilityLabel={spokenTexts(label, value, unit, change?.text, note)}
      accessibilityHint={item.hint}
      testID={`kpi-${item.key}`}
      style={[
        toneSurface(theme, tone),
        {
          flex: 1,
          padding,
          gap: theme.space[2],
          borderRadius: theme.component.cardRadius,
          boxShadow: theme.component.cardShadow,
        },
      ]}
    >
      <GradientFill from={toneColors(theme, tone).bg} to={theme.color.bgSurface} />
      {children}
    </View>
  );
}
