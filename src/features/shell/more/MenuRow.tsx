/*
 * Renders one pressable row of a menu card, with an icon tile, a title and a chevron. What a press
 * does is left to the parent.
 */
import { Pressable, StyleSheet } from 'react-native';

import { AppText, type GlyphName, useTheme } from '@/design';
import { Icon, IconTile } from '@/patterns';

interface MenuRowProps {
  /**
   * Narrower than MoreMenuItem, so that MoreScreen can also pass its sign-out row, which has no
   * group or route. The danger flag changes the tone and drops the chevron, as that row doesn't
   * lead to a page.
   */
  item: { key: string; title: string; icon: GlyphName; danger?: boolean };
  /** The first row of a card has no line above it. */
  first: boolean;
  onPress: () => void;
}

export function MenuRow({ item, first, onPress }: MenuRowProps) {
  const { color, space } = useTheme();
  return (
    <Pressable
      testID={`more-item-${item.key}`}
      accessibilityRole="button"
      accessibilityLabel={item.title}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        { gap: space[3], opacity: pressed ? 0.6 : 1 },
        !first && { borderTopWidth: 1, borderTopColor: color.borderSubtle, paddingTop: space[3] },
      ]}
    >
      <IconTile icon={item.icon} tone={item.danger ? 'danger' : 'accent'} />
      <AppText variant="label" tone={item.danger ? 'danger' : 'primary'} style={styles.title}>
        {item.title}
      </AppText>
      {!item.danger && <Icon name="chevron-left" size={20} color={color.textMuted} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  title: { flex: 1 },
});
