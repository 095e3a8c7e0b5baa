import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, Badge, useTheme } from '@/design';
import { Row } from '@/patterns';

import { useAssignedQty } from './changes';
import { allocationMaxOf, isUnavailableWarehouse, limitedQty } from './rules';
import type { LineWarehouseRow } from '../../records';
import { Stepper } from '../parts/Stepper';

interface WarehouseRowProps {
  orderHeaderId: string;
  orderDetailId: string;
  row: LineWarehouseRow;
  /** The sheet has been closed: what waits for its pause is sent now. */
  isLeaving: boolean;
  /** Hears each quantity that the stepper shows. */
  onShown: (qty: number) => void;
}

export function WarehouseRow({ orderHeaderId, orderDetailId, row, isLeaving, onShown }: WarehouseRowProps) {
  const { color, radius, space } = useTheme();
  const { value, change, flush } = useAssignedQty(orderHeaderId, orderDetailId, row);
  const max = allocationMaxOf(row);
  const isUnavailable = isUnavailableWarehouse(row);
  const label = `تخصیص از ${row.warehouseName ?? ''}`;
  const testID = `stepper-${row.warehouseId}`;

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
        borderRadius: radius.lg,
        backgroundColor: isUnavailable ? color.statusDangerBg : color.bgCanvas,
      }}
    >
      <Row>
        <Row gap={1} canWrap style={styles.name}>
          <AppText variant="label">{row.warehouseName}</AppText>
          {isUnavailable && <Badge label="ناموجود" tone="danger" />}
        </Row>
        <View style={styles.stepper}>
          <Stepper
            testID={testID}
            inputTestID={`${testID}-input`}
            labels={{ input: label, plus: `${label}: افزایش`, minus: `${label}: کاهش` }}
            text={String(value)}
            canRaise={value < max}
            canLower={value > 0}
            onStep={by => change(limitedQty(value + by, max))}
            onType={digits => change(limitedQty(Number(digits), max))}
            onLeave={() => void flush()}
          />
        </View>
      </Row>
      <AppText variant="caption" tone="secondary">
        {toPersianDigits(`قابل تخصیص: ${row.qty ?? 0} · حداکثر: ${max}`)}
      </AppText>
    </View>
  );
}

const styles = StyleSheet.create({ name: { flex: 1 }, stepper: { width: 128 } });
