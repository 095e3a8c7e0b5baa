import { Pressable, StyleSheet } from 'react-native';

import { AppText, useTheme } from '@/design';

interface TextLinkProps {
  label: string;
  /** What a screen reader says, if it differs from the label. */
  accessibilityLabel?: string;
  onPress: () => void;
  testID: string;
}

/** A small button that is only a text. */
export function TextLink({ label, accessibilityLabel = label, onPress, testID }: TextLinkProps) {
  const { color, radius, space } = useTheme();
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      hitSlop={space[2]}
      onPress={onPress}
      style={({ pressed }) => [
        styles.link,
        { padding: space[1], borderRadius: radius.sm },
        pressed && { backgroundColor: color.accentSubtle },
      ]}
    >
      <AppText variant="label" tone="accent">
        {label}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ link: { alignSelf: 'center' } });
