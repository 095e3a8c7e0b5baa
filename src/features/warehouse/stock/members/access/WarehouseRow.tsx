import Icon from '@expo/vector-icons/MaterialCommunityIcons';
import { StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { useMoves } from '@/patterns';

import { ListCard } from '../../../kit';
import { ToneTile } from '../../parts/ToneTile';
import { warehouseIconOf, type WarehouseRecord } from '../../warehouses';

export function WarehouseRow({ row: { warehouseId, warehouseName } }: { row: WarehouseRecord }) {
  const { color, iconSize, space } = useTheme();
  const { push } = useMoves();

  return (
    <ListCard
      label={`اعضای ${warehouseName}`}
      onPress={() => push({ pathname: '/warehouse/accessibility/[id]', params: { id: warehouseId } })}
      testID={`warehouse-${warehouseId}`}
    >
      <View style={[styles.row, { gap: space[3] }]}>
        <ToneTile icon={warehouseIconOf(warehouseName)} tone="accent" size={44} />
        <View style={styles.texts}>
          <AppText variant="label" numberOfLines={1}>
            {warehouseName}
          </AppText>
          <AppText variant="caption" tone="muted">
            مدیریت اعضا و نقش‌ها
          </AppText>
        </View>
        <Icon name="chevron-left" size={iconSize.md} color={color.textMuted} />
      </View>
    </ListCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
