/*
 * Renders a round button that shows nothing but an icon, so `label` is all that a screen reader
 * can announce. Equal sides and the full radius make the circle, whose background is only filled
 * during a press.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

interface IconButtonProps {
  /**
   * Taken from the icon component itself, so a name that the set doesn't have is a type error.
   */
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  label: string;
  onPress: () => void;
  testID?: string;
}

export function IconButton({ icon, label, onPress, testID }: IconButtonProps) {
  const { color, controlHeight, iconSize, radius } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.circle,
        {
          width: controlHeight.md,
          height: controlHeight.md,
          borderRadius: radius.full,
          backgroundColor: pressed ? color.accentSubtle : undefined,
        },
      ]}
    >
      <MaterialCommunityIcons name={icon} size={iconSize.lg} color={color.textSecondary} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  circle: { alignItems: 'center', justifyContent: 'center' },
});
