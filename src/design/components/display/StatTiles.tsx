/*
 * Lays out small figures in a wrapping row, each as a tile with a label, an amount and an optional
 * note. `StatTiles` only places the tiles; `Tile` takes its colours from the tone and its least
 * width from the length of the value. A screen reader gets each tile as one element, named by the
 * same texts that are drawn.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { type Tone, toneColors } from '../../theme/tones';
import { AmountFigure } from '../money/AmountFigure';
import { GradientFill } from './GradientFill';
import { spokenTexts } from './spokenTexts';
import { toneSurface } from './toneSurface';

/** A figure with more characters than this gets a wider tile, which fills a whole row on a narrow phone. */
const LONGEST_IN_NARROW_TILE = 13;

export interface StatTile {
  /**
   * Must be unique within `tiles`, as it is the React key.
   */
  key: string;
  label: string;
  value: string;
  unit?: string;
  note?: string;
  tone?: Tone;
  /** If false, the whole tile has one colour. */
  gradient?: boolean;
}

interface StatTilesProps {
  tiles: readonly StatTile[];
  testID?: string;
}

/** Small figures, two in a row. */
export function StatTiles({ tiles, testID }: StatTilesProps) {
  const { space } = useTheme();
  return (
    <View testID={testID} style={[styles.grid, { gap: space[2] }]}>
      {tiles.map(tile => (
        <Tile key={tile.key} tile={tile} />
      ))}
    </View>
  );
}

/**
 * `gradient` counts as true unless it is given as false. In that case the plain background and the
 * transparent border stand last in the style list, because they must override those of
 * `toneSurface`. The border keeps its width, so the content doesn't shift.
 */
function Tile({ tile: { label, value, unit, note, tone, gradient = true } }: { tile: StatTile }) {
  const theme = useTheme();
  const colors = toneColors(theme, tone);
  return (
    <View
      accessible
      accessibilityLabel={spokenTexts(label, value, unit, note)}
      style={[
        styles.tile,
        value.length > LONGEST_IN_NARROW_TILE && styles.wide,
        toneSurface(theme, tone),
        { padding: theme.space[3], gap: theme.space[1], borderRadius: theme.radius.lg },
        !gradient && { backgroundColor: colors.bg, borderColor: 'transparent' },
      ]}
    >
      {gradient && <GradientFill from={colors.bg} to={theme.color.bgSurface} />}
      <AppText variant="label" numberOfLines={2} style={{ color: colors.fg }}>
        {label}
      </AppText>
      <AmountFigure value={value} unit={unit} variant="heading4" />
      {!!note && (
        <AppText variant="caption" tone="muted">
          {note}
        </AppText>
      )}
    </View>
  );
}

/**
 * Two tiles of 47% leave 6% of the row for the gap, and `flexGrow` shares out the rest, so a tile
 * without a neighbour fills its row.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  tile: { flexGrow: 1, flexBasis: '47%' },
  wide: { minWidth: 156 },
});
