import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';

import type { IconName } from './menu';

interface MenuRowProps {
  item: { key: string; title: string; icon: IconName; danger?: boolean };
  /** The first row of a card has no rule above it. */
  first: boolean;
  onPress: () => void;
}

export function MenuRow({ item, first, onPress }: MenuRowProps) {
  const { color, radius, space } = useTheme();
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
      <View
        style={[
          styles.tile,
          {
            borderRadius: radius.md,
            backgroundColor: item.danger ? color.statusDangerBg : color.accentSubtle,
          },
        ]}
      >
        <Icon name={item.icon} size={22} color={item.danger ? color.statusDangerText : color.accentDefault} />
      </View>
      <AppText variant="label" tone={item.danger ? 'danger' : 'primary'} style={styles.title}>
        {item.title}
      </AppText>
      {!item.danger && <Icon name="chevron-left" size={20} color={color.textMuted} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 40 },
  tile: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
});
