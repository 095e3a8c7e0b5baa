/*
 * Draws one warehouse of an invoice line, with a stepper for the quantity that the line takes from
 * it. The shown value comes from useAssignedQty. Steps and typed text are both rounded and limited
 * to the range from 0 to max before they are passed to change. Leaving the field or closing the
 * sheet flushes a quantity that is still waiting, and the parent is told of each shown value.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { parseQty } from '@/core/format/numberInput';
import { AppText, Badge, useTheme } from '@/design';
import { Row, Stepper } from '@/patterns';

import type { LineWarehouseRow } from '../../records';
import { useAssignedQty } from './changes';
import { allocationMaxOf, isUnavailableWarehouse, limitedQty } from './rules';

interface WarehouseRowProps {
  orderHeaderId: string;
  orderDetailId: string;
  row: LineWarehouseRow;
  /** The sheet is closing, so a waiting quantity is sent at once. */
  isLeaving: boolean;
  /** Called with each quantity that the stepper shows. */
  onShown: (qty: number) => void;
}

export function WarehouseRow({ orderHeaderId, orderDetailId, row, isLeaving, onShown }: WarehouseRowProps) {
  const { color, radius, space } = useTheme();
  const { value, change, flush } = useAssignedQty(orderHeaderId, orderDetailId, row);
  const max = allocationMaxOf(row);
  // With a maximum of 0 and a value of 0 both stepper buttons are off, and any typed number
  // becomes 0.
  const isUnavailable = isUnavailableWarehouse(row);
  const label = `تخصیص از ${row.warehouseName ?? ''}`;
  const testID = `stepper-${row.warehouseId}`;

  // The effect event calls the newest onShown without being a dependency, so a parent that passes
  // a new function on each render causes no extra report. The effect below also runs on mount,
  // which gives the parent the starting quantity.
  const tell = useEffectEvent(onShown);
  useEffect(() => tell(value), [value]);
  useEffect(() => {
    if (isLeaving) void flush();
  }, [isLeaving, flush]);

  return (
    <View
      testID={`allocation-warehouse-${row.warehouseId}`}
      style={{
        padding: space[3],
        gap: space[1],
        borderRadius: radius.lg,
        backgroundColor: isUnavailable ? color.statusDangerBg : color.bgCanvas,
      }}
    >
      <Row style={styles.head}>
        <AppText variant="label" style={styles.fill}>
          {row.warehouseName}
        </AppText>
        {isUnavailable && <Badge label="ناموجود" tone="danger" />}
      </Row>
      <Row>
        <AppText variant="caption" tone="secondary" style={styles.fill}>
          {toPersianDigits(`قابل تخصیص: ${row.qty ?? 0} · حداکثر:\u00A0${max}`)}
        </AppText>
        <View style={styles.stepper}>
          <Stepper
            testID={testID}
            look="joined"
            labels={{ input: label, plus: `${label}: افزایش`, minus: `${label}: کاهش` }}
            value={value}
            canRaise={value < max}
            canLower={value > 0}
            onStep={by => change(limitedQty(value + by, max))}
            onType={text => change(limitedQty(parseQty(text) ?? 0, max))}
            onBlur={() => void flush()}
          />
        </View>
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  head: { alignItems: 'flex-start' },
  fill: { flex: 1 },
  stepper: { width: 128 },
});
