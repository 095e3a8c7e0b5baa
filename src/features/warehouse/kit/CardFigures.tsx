import { StyleSheet, View } from 'react-native';

import { AppText, type Tone, toneColors, useTheme } from '@/design';

interface CardFigure {
  label: string;
  value: string;
  /** Words can be broken, so they stay in their column. */
  isWords?: boolean;
  tone?: Tone;
  /** Its share of the width, where that isn't 1. */
  flex?: number;
}

/** What the figures share of the width; the rest is for the gaps. */
const SHARED_PERCENT = 90;

/**
 * Figures side by side below a rule, each under its caption. A number that outgrows its share takes what it needs,
 * on a further line if it must. Leave one out by `condition && {…}`.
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
