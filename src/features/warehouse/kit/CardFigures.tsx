import { StyleSheet, View } from 'react-native';

import { AppText, type Tone, toneColors, useTheme } from '@/design';

interface CardFigure {
  label: string;
  value: string;
  /** For words instead of a number: they can wrap, so they stay in their column. */
  isWords?: boolean;
  tone?: Tone;
  /** The figure's share of the width; 1 by default. */
  flex?: number;
}

/** The part of the width for the figures; the rest is for the gaps. */
const SHARED_PERCENT = 90;

/**
 * Figures side by side, each with a caption. A number that is too long for its share takes more room, and moves to the
 * next line if necessary. `condition && {…}` leaves a figure out.
 */
export function CardFigures({ figures }: { figures: readonly (CardFigure | false)[] }) {
  const theme = useTheme();
  const { color, space } = theme;
  const shown = figures.filter(figure => !!figure);
  const shares = shown.reduce((sum, { flex = 1 }) => sum + flex, 0);

  return (
    <View style={[styles.row, { gap: space[2], paddingTop: space[2], borderTopColor: color.borderSubtle }]}>
      {shown.map(({ label, value, isWords, tone = 'neutral', flex = 1 }, place) => {
        const percent = place < shown.length - 1 ? (SHARED_PERCENT * flex) / shares : 0;
        return (
          <View key={label} style={[styles.figure, isWords && { flex }, { minWidth: `${percent}%` }]}>
            <AppText variant="caption" tone="muted">
              {label}
            </AppText>
            <AppText variant="label" style={tone !== 'neutral' && { color: toneColors(theme, tone).fg }}>
              {value}
            </AppText>
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', borderTopWidth: 1 },
  figure: { maxWidth: '100%', alignItems: 'flex-start' },
});
