import { usePathname, useRouter } from 'expo-router';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useIsTyping } from '@/core/device/useIsTyping';
import { AppText, CountBadge, fonts, useTheme } from '@/design';
import { useProformaCount } from '@/features/proformas/queries';
import { Icon, useIsSheetOpen, useTakesPress } from '@/patterns';

import { MORE_ITEM } from '../bottomBar/options';
import { useBottomBar } from '../bottomBar/useBottomBar';

const PROFORMA_SLOT = 'buyerProforma';

export function BottomBar() {
  const { color } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const pathname = usePathname();
  const { slots } = useBottomBar();
  // If a sheet closes together with its screen, the bar may appear under the finger.
  const takesPress = useTakesPress(!useIsSheetOpen());
  const proformaCount = useProformaCount(slots.some(({ id }) => id === PROFORMA_SLOT));

  // The keyboard covers the bar, so the screen gets the bar's room. The screen itself avoids the keyboard.
  if (useIsTyping()) return <View style={{ height: bottom }} />;
  return (
    <View
      testID="app-bottom-bar"
      accessibilityRole="tablist"
      style={[
        styles.bar,
        { paddingBottom: bottom, backgroundColor: color.bgSurface, borderTopColor: color.borderSubtle },
      ]}
    >
      {[...slots, MORE_ITEM].map(item => (
        <BarItem
          key={item.id}
          item={item}
          isSelected={isOpen(item.path, pathname)}
          count={item.id === PROFORMA_SLOT ? proformaCount : 0}
          disabled={!takesPress}
        />
      ))}
    </View>
  );
}

/** True for the page and all paths below it. Home has no paths below it. */
export function isOpen(path: string, pathname: string): boolean {
  return pathname === path || (path !== '/' && pathname.startsWith(`${path}/`));
}

/** Limits the phone's text size, so that the bar keeps its height. */
const LARGEST_SCALE = 1.3;

interface BarItemProps {
  item: typeof MORE_ITEM;
  isSelected: boolean;
  count: number;
  disabled: boolean;
}

function BarItem({ item, isSelected, count, disabled }: BarItemProps) {
  const { color, component, fontSize, radius, space } = useTheme();
  const router = useRouter();
  const tint = isSelected ? component.tabSelectedAccent : color.textMuted;
  return (
    <Pressable
      testID={`tab-${item.id}`}
      accessibilityRole="tab"
      accessibilityLabel={item.title}
      aria-selected={isSelected}
      disabled={disabled}
      onPress={() => router.navigate(item.path)}
      style={[styles.item, { paddingHorizontal: space[1] }]}
    >
      <View
        style={[
          styles.pill,
          { borderRadius: radius.full, backgroundColor: isSelected ? color.accentSubtle : 'transparent' },
        ]}
      >
        <Icon name={item.icon} size={24} color={tint} />
        <View style={styles.badge}>
          <CountBadge count={count} testID={`tab-${item.id}-badge`} />
        </View>
      </View>
      <AppText
        numberOfLines={2}
        maxFontSizeMultiplier={LARGEST_SCALE}
        style={[styles.label, { fontFamily: fonts.medium, fontSize: fontSize.xs, color: tint }]}
      >
        {item.title}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', borderTopWidth: 1 },
  item: { flex: 1, minWidth: 0, minHeight: 64, paddingTop: 6, alignItems: 'center' },
  // With this line height, two lines fit below the icon without a taller bar.
  label: { paddingTop: 2, lineHeight: 14, textAlign: 'center' },
  pill: { width: 56, height: 28, alignItems: 'center', justifyContent: 'center' },
  badge: { position: 'absolute', top: -6, end: -12 },
});
