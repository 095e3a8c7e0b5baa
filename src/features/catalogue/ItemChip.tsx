/*
 * Draws a short text in a bordered pill with the theme's colours, spacing and full rounding.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

interface ItemChipProps {
  text: string;
  tone?: 'primary' | 'secondary' | 'accent';
  testID?: string;
}

export function ItemChip({ text, tone, testID }: ItemChipProps) {
  const { color, radius, space } = useTheme();
  return (
    <View
      testID={testID}
      style={[
        styles.chip,
        {
          paddingHorizontal: space[2],
          borderColor: color.borderDefault,
          borderRadius: radius.full,
          backgroundColor: color.bgSurfaceSunken,
        },
      ]}
    >
      <AppText variant="caption" tone={tone} numberOfLines={1}>
        {text}
      </AppText>
    </View>
  );
}

/**
 * `flexShrink` lets the chip become narrower in a crowded row; the text is held to one line, so it
 * is cut short instead of wrapping.
 */
const styles = StyleSheet.create({
  chip: { flexShrink: 1, borderWidth: 1 },
});
