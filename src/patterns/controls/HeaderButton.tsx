import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';

interface HeaderButtonProps {
  label: string;
  icon: GlyphName;
  /** Where the label alone would say too little. */
  accessibilityLabel?: string;
  /** The mode that it switches is on. */
  active?: boolean;
  isDanger?: boolean;
  onPress: () => void;
  testID: string;
}

/** The action at the end of a screen's or a card's title. */
export function HeaderButton({
  label,
  icon,
  accessibilityLabel,
  active,
  isDanger,
  onPress,
  testID,
}: HeaderButtonProps) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel ?? label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.pill,
        {
          minHeight: controlHeight.md,
          paddingHorizontal: space[3],
          gap: space[1],
          borderRadius: radius.full,
          borderColor: active ? color.accentDefault : color.borderDefault,
          backgroundColor: pressed || active ? color.accentSubtle : color.bgSurface,
        },
      ]}
    >
      <MaterialCommunityIcons
        name={icon}
        size={iconSize.sm}
        color={isDanger ? color.statusDangerText : color.textLink}
      />
      <AppText variant="caption" tone={isDanger ? 'danger' : 'accent'}>
        {label}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ pill: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 } });
