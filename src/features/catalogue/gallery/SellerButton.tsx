/*
 * Shows the chosen seller's name in a rounded button and reports presses, or invites the user to
 * choose a seller while there is none.
 */
import { Pressable, StyleSheet } from 'react-native';

import { AppText, useTheme } from '@/design';
import { Icon } from '@/patterns';

interface SellerButtonProps {
  /** Empty while no seller is chosen. */
  storeName: string;
  onPress: () => void;
}

/**
 * An empty storeName switches both the visible text and the accessibility label to the invitation.
 * With a name, the label also says that a press changes the seller.
 */
export function SellerButton({ storeName, onPress }: SellerButtonProps) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={storeName ? `فروشنده: ${storeName}، برای تغییر ضربه بزنید` : 'انتخاب فروشنده'}
      onPress={onPress}
      testID="btn-catalog-seller"
      style={({ pressed }) => [
        styles.button,
        {
          gap: space[1],
          minHeight: controlHeight.md,
          paddingHorizontal: space[2],
          borderColor: color.borderDefault,
          borderRadius: radius.full,
          backgroundColor: pressed ? color.accentSubtle : color.bgSurface,
        },
      ]}
    >
      <Icon name="storefront-outline" size={iconSize.sm} color={color.accentDefault} />
      <AppText variant="caption" numberOfLines={1} style={styles.name}>
        {storeName || 'انتخاب فروشنده'}
      </AppText>
      <Icon name="chevron-down" size={iconSize.sm} color={color.textMuted} />
    </Pressable>
  );
}

/**
 * The button is at most 170 wide. The name can shrink and is held to one line, so a long one is
 * cut short and both icons stay visible.
 */
const styles = StyleSheet.create({
  button: { maxWidth: 170, flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  name: { flexShrink: 1 },
});
