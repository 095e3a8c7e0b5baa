/*
 * Draws one warehouse as a card that opens the screen of its members. Only the id goes into the
 * route, so the next screen has to look up the name again.
 */
import { StyleSheet, View } from 'react-native';

import type { WarehouseRecord } from '@/core/server/warehouses';
import { AppText, useTheme } from '@/design';
import { Icon, IconTile, Row, useMoves } from '@/patterns';

import { ListCard } from '../../../kit';
import { warehouseIconOf } from '../../../warehouses';

/**
 * The whole card is the press target. The chevron is only a sign that it leads somewhere and has
 * no handler of its own.
 */
export function WarehouseRow({ row: { warehouseId, warehouseName } }: { row: WarehouseRecord }) {
  const { color, iconSize } = useTheme();
  const { push } = useMoves();

  return (
    <ListCard
      label={`اعضای ${warehouseName}`}
      onPress={() => push({ pathname: '/warehouse/accessibility/[id]', params: { id: warehouseId } })}
      testID={`warehouse-${warehouseId}`}
    >
      <Row gap={3}>
        <IconTile icon={warehouseIconOf(warehouseName)} size={44} />
        <View style={styles.texts}>
          <AppText variant="label" numberOfLines={1}>
            {warehouseName}
          </AppText>
          <AppText variant="caption" tone="muted">
            مدیریت اعضا و نقش‌ها
          </AppText>
        </View>
        <Icon name="chevron-left" size={iconSize.md} color={color.textMuted} />
      </Row>
    </ListCard>
  );
}

/**
 * The texts take the free width, which keeps the chevron at the end of the row and cuts a long
 * name to one line.
 */
const styles = StyleSheet.create({
  texts: { flex: 1 },
});
