import { Pressable, StyleSheet } from 'react-native';

import { AppText, useTheme } from '@/design';

import type { ItemSearchRow } from '../rules';
import { originOf, priceTextOf } from './rules';

interface FoundItemProps {
  item: ItemSearchRow;
  onPress: () => void;
}

export function FoundItem({ item, onPress }: FoundItemProps) {
  const { color, component, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={item.display ?? ''}
      onPress={onPress}
      testID={`quick-item-${item.ownerMarketSourceBaseItemId}`}
      style={({ pressed }) => [
        styles.row,
        {
          gap: space[1],
          padding: space[3],
          borderColor: color.borderSubtle,
          borderRadius: component.cardRadius,
          backgroundColor: pressed ? color.accentSubtle : color.bgSurface,
        },
      ]}
    >
      <AppText variant="label" numberOfLines={2}>
        {item.display || '—'}
      </AppText>
      <AppText variant="caption" tone="muted">
        {originOf(item)}
      </AppText>
      <AppText variant="label" tone={item.hasDisplayColor ? 'danger' : 'accent'}>
        {priceTextOf(item)}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({ row: { borderWidth: 1 } });
