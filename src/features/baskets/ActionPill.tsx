import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';

interface ActionPillProps {
  icon: GlyphName;
  label: string;
  isFilled?: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  testID: string;
}

export function ActionPill({ icon, label, isFilled, disabled, onPress, style, testID }: ActionPillProps) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.pill,
        {
          gap: space[1],
          minHeight: controlHeight.md,
          paddingHorizontal: space[2],
          borderColor: color.accentDefault,
          borderRadius: radius.full,
          backgroundColor: isFilled ? color.accentDefault : color.bgSurface,
        },
        pressed && styles.pressed,
        disabled && styles.disabled,
        style,
      ]}
    >
      <MaterialCommunityIcons
        name={icon}
        size={iconSize.sm}
        color={isFilled ? color.textOnAccent : color.accentDefault}
      />
      <AppText variant="caption" tone={isFilled ? 'onAccent' : 'accent'}>
        {label}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  pressed: { opacity: 0.7 },
  disabled: { opacity: 0.4 },
});
