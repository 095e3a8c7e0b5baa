import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';

interface ChoiceEntryProps {
  icon: GlyphName;
  label: string;
  onPress: () => void;
  testID: string;
}

export function ChoiceEntry({ icon, label, onPress, testID }: ChoiceEntryProps) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onPress}
      style={({ pressed }) => [
        styles.entry,
        {
          minHeight: controlHeight.lg,
          gap: space[3],
          paddingHorizontal: space[3],
          borderRadius: radius.lg,
          backgroundColor: pressed ? color.accentSubtle : color.bgSurfaceSunken,
        },
      ]}
    >
      <Icon name={icon} size={iconSize.md} color={color.accentDefault} />
      <AppText variant="label" style={styles.label}>
        {label}
      </AppText>
      <Icon name="chevron-left" size={iconSize.md} color={color.textMuted} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  entry: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
});
