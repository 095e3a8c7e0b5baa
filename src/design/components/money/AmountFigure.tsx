/*
 * Sets a formatted amount and its unit side by side as two texts, so that each has its own size
 * and colour. The row may wrap, which moves a unit that doesn't fit below the figure.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import type { TextVariant } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';
import { UnbrokenText } from '../display/UnbrokenText';

export interface AmountFigureProps {
  value: string;
  /**
   * Without it, or if it is empty, the figure stands alone.
   */
  unit?: string;
  variant?: TextVariant;
  /**
   * For the figure only; the unit stays muted.
   */
  color?: string;
}

/** A figure with its unit as a caption on the same baseline. */
export function AmountFigure({ value, unit, variant = 'label', color }: AmountFigureProps) {
  const { space } = useTheme();
  return (
    <View style={[styles.row, { columnGap: space[1] }]}>
      <UnbrokenText variant={variant} style={!!color && { color }}>
        {value}
      </UnbrokenText>
      {!!unit && (
        <AppText variant="caption" tone="muted">
          {unit}
        </AppText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
});
