/*
 * Draws one large figure on a tinted tile, with the label and a round icon above it and an
 * optional note below. The figure comes from `money` if that is given, otherwise from `value` and
 * `unit`, and the spoken name follows the same choice. The tone colours the label, the icon, the
 * borders and the strong end of the gradient.
 */
import { StyleSheet, View } from 'react-native';

import type { AmountView } from '@/core/format/rial';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { type Tone, toneColors } from '../../theme/tones';
import { AmountFigure } from '../money/AmountFigure';
import { AmountValue } from '../money/AmountValue';
import { FaIcon } from './FaIcon';
import type { FaIconName } from './faIcons';
import { GradientFill } from './GradientFill';
import { spokenTexts } from './spokenTexts';
import { toneSurface } from './toneSurface';
import { UnbrokenText } from './UnbrokenText';

interface SummaryTileProps {
  label: string;
  icon: FaIconName;
  tone?: Tone;
  /**
   * Needed even when `money` is passed, because it is what the tile shows if `money` is null.
   */
  value: string;
  unit?: string;
  note?: string;
  /** Shown instead of `value` and `unit`. */
  money?: AmountView | null;
  /** The tile has a row of its own. */
  wide?: boolean;
  /** The corner where the colour is strongest. */
  corner?: 'start' | 'end';
  testID: string;
}

/** A large figure with its name and icon above. */
export function SummaryTile({
  label,
  icon,
  tone,
  value,
  unit,
  note,
  money,
  wide = false,
  corner = 'start',
  testID,
}: SummaryTileProps) {
  const theme = useTheme();
  const colors = toneColors(theme, tone);
  const { bgSurface } = theme.color;
  // Must match the choice between `AmountValue` and `AmountFigure` below. With `money`, its own
  // value and unit are spoken, and a `unit` passed beside it is neither drawn nor spoken.
  const spokenFigure = money ?? { value, unit };
  // The tile is one element for screen readers, so its name has to hold every text that is drawn.
  // The gradient is the first child, which puts the texts on top of it. It reaches the surface
  // colour at 45% of its length and keeps it from there on, so the tint stays near its corner.
  return (
    <View
      accessible
      accessibilityLabel={spokenTexts(label, spokenFigure.value, spokenFigure.unit, note)}
      testID={testID}
      style={[
        toneSurface(theme, tone),
        { padding: theme.space[3], gap: theme.space[2], borderRadius: theme.radius.xl },
        !wide && styles.share,
      ]}
    >
      <GradientFill
        fromEnd={corner === 'end'}
        stops={[
          { offset: 0, color: colors.bg },
          { offset: 0.45, color: bgSurface },
          { offset: 1, color: bgSurface },
        ]}
      />
      <View style={[styles.line, { gap: theme.space[2] }]}>
        <UnbrokenText variant="label" numberOfLines={2} style={[styles.label, { color: colors.fg }]}>
          {label}
        </UnbrokenText>
        <View
          style={[
            styles.glyph,
            { borderRadius: theme.radius.full, borderColor: colors.border, backgroundColor: bgSurface },
          ]}
        >
          <FaIcon name={icon} size={18} color={colors.fg} />
        </View>
      </View>
      {money ? (
        <AmountValue {...money} variant="heading4" testID={`${testID}-amount`} />
      ) : (
        <AmountFigure value={value} unit={unit} variant="heading4" />
      )}
      {!!note && (
        <AppText variant="caption" tone="secondary">
          {note}
        </AppText>
      )}
    </View>
  );
}

/**
 * In a row, `share` gives neighbouring tiles equal widths. The label takes what the glyph, with
 * its fixed 36 units, leaves of the line.
 */
const styles = StyleSheet.create({
  share: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
  glyph: { width: 36, height: 36, borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
});
