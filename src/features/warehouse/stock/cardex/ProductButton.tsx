/*
 * Draws the button that opens the product picker and shows either the chosen product or an
 * invitation to choose one. It has no state of its own: the label decides the texts, the text
 * colour and the border.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { rightToLeft } from '@/core/format/digits';
import { AppText, useTheme } from '@/design';
import { cardSurface, Icon } from '@/patterns';

interface ProductButtonProps {
  /** The chosen item; undefined if there is none. */
  label: string | undefined;
  onPress: () => void;
}

export function ProductButton({ label, onPress }: ProductButtonProps) {
  const theme = useTheme();
  const { color, iconSize, space } = theme;
  // Only undefined means that nothing is chosen; an empty label would still count as a choice. The
  // comparison also narrows `label` to a string where `isChosen` is tested below.
  const isChosen = label !== undefined;

  // Later entries in the style array win, so the accent border and the pressed background must
  // come after `cardSurface` to override it. The spoken label takes the plain `label`, while the
  // visible one goes through `rightToLeft`.
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={isChosen ? `کالا: ${label}. برای تغییر بزنید` : 'انتخاب کالا از فهرست کالاها'}
      onPress={onPress}
      testID="btn-cardex-product"
      style={({ pressed }) => [
        cardSurface(theme),
        styles.button,
        { gap: space[2], paddingVertical: space[2], paddingHorizontal: space[3] },
        isChosen && { borderColor: color.accentDefault },
        pressed && { backgroundColor: color.accentSubtle },
      ]}
    >
      <View style={styles.texts}>
        <AppText variant="caption" tone="muted">
          کالا
        </AppText>
        <AppText variant="label" tone={isChosen ? 'primary' : 'secondary'} numberOfLines={2}>
          {isChosen ? rightToLeft(label) : 'انتخاب کد یا نام کالا از فهرست کالاها'}
        </AppText>
      </View>
      <Icon name="chevron-down" size={iconSize.md} color={color.textMuted} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
