/*
 * Draws a short label in a rounded pill with the colours it is given. It knows nothing of stages
 * or selection, so a caller can pass any three colours.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { fontFamilyForWeight } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';
import type { StagePalette } from './stagePalette';

export interface StagePillProps {
  label: string;
  palette: Pick<StagePalette, 'background' | 'border' | 'text'>;
}

export function StagePill({ label, palette }: StagePillProps) {
  // The weight is set through the font family, since a custom font may have a separate family for
  // each weight.
  const { fontWeight, radius, space } = useTheme();
  return (
    <View
      style={[
        styles.pill,
        {
          paddingHorizontal: space[2],
          borderRadius: radius.full,
          backgroundColor: palette.background,
          borderColor: palette.border,
        },
      ]}
    >
      <AppText
        variant="caption"
        numberOfLines={1}
        style={{ color: palette.text, fontFamily: fontFamilyForWeight(fontWeight.semibold) }}
      >
        {label}
      </AppText>
    </View>
  );
}

/**
 * The minimum width gives short labels pills of equal size; longer ones widen the pill.
 */
const styles = StyleSheet.create({
  pill: { minWidth: 64, alignItems: 'center', paddingVertical: 2, borderWidth: 1 },
});
