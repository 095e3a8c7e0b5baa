/*
 * Draws the top bar of the product details, with a back button, a fixed title and a place for one
 * action of the caller's. It does not navigate by itself; the caller decides what going back
 * means.
 */
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText, useTheme } from '@/design';
import { Icon } from '@/patterns';

interface InfoHeaderProps {
  onBack: () => void;
  /**
   * Drawn after the title. The title takes all the free width, which pushes this to the far end of
   * the bar.
   */
  action: ReactNode;
}

export function InfoHeader({ onBack, action }: InfoHeaderProps) {
  const { color, controlHeight, iconSize, space } = useTheme();
  const insets = useSafeAreaInsets();
  // The top inset is added to the padding, so the bar's background reaches behind the status bar
  // while its content stays below it.
  return (
    <View
      style={[
        styles.bar,
        {
          gap: space[2],
          paddingTop: insets.top + space[2],
          paddingBottom: space[2],
          paddingHorizontal: space[4],
          borderBottomColor: color.borderSubtle,
          backgroundColor: color.bgSurface,
        },
      ]}
    >
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="بازگشت"
        onPress={onBack}
        testID="btn-product-info-back"
        style={[styles.back, { width: controlHeight.md, height: controlHeight.md }]}
      >
        <Icon name="arrow-right" size={iconSize.lg} color={color.textPrimary} />
      </Pressable>
      <AppText variant="heading5" accessibilityRole="header" numberOfLines={1} style={styles.title}>
        جزئیات کالا
      </AppText>
      {action}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', borderBottomWidth: 1 },
  back: { alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
