/*
 * Lets the user spread one line's quantity over warehouses. Each WarehouseRow reports the value it
 * shows through onShown, and the sheet adds these up for the figures at the top. The sheet sends
 * nothing itself and has only a close button.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { AppButton, AppText, BottomSheet, useTheme } from '@/design';
import { NoAnswer } from '@/patterns';

import type { OrderLine } from '../../records';
import { partNumberInText } from '../lines/rules';
import { useLineWarehouses } from '../queries';
import { AllocationFigures } from './AllocationFigures';
import { NoWarehouses } from './NoWarehouses';
import { WarehouseRow } from './WarehouseRow';

const READ_FAILED = 'دریافت انبارها انجام نشد.';

interface AllocationSheetProps {
  visible: boolean;
  orderHeaderId: string;
  line: OrderLine;
  onClose: () => void;
}

export function AllocationSheet({ visible, orderHeaderId, line, onClose }: AllocationSheetProps) {
  const { space } = useTheme();
  const warehouses = useLineWarehouses(line.orderDetailId);
  const rows = warehouses.data ?? [];
  // The total is the sum of the steppers' values. It includes unsent ones, and drops those that were refused.
  const [shown, setShown] = useState<Record<string, number>>({});
  // A reported value comes before the row's own assignmentQty. With 2 and 3 assigned and the first
  // stepper at 5, the total is 8. A reported 0 counts as well and gives 3, which is why this uses
  // ?? and not ||.
  const allocated = rows.reduce((sum, row) => sum + (shown[row.warehouseId] ?? row.assignmentQty ?? 0), 0);
  const hasRows = rows.length > 0;

  // An unanswered read and an empty answer both leave no rows, so warehouses.data tells them apart
  // below. In either case the allocated figure falls back to the line's own assignmentQty. onShown
  // updates from the last state, so reports from several rows at once don't overwrite each other.
  return (
    <BottomSheet
      testID="sheet-allocation"
      visible={visible}
      title="تخصیص کالا"
      onClose={onClose}
      footer={<AppButton testID="btn-allocation-close" title="بستن" variant="secondary" onPress={onClose} />}
    >
      <AppText variant="label" tone="secondary">
        {`${partNumberInText(line)} · ${line.itemDesc ?? ''}`}
      </AppText>
      <AllocationFigures
        requested={line.qty ?? 0}
        stock={hasRows ? rows.reduce((sum, { qty }) => sum + (qty ?? 0), 0) : null}
        allocated={hasRows ? allocated : (line.assignmentQty ?? 0)}
      />
      {!warehouses.data && (
        <NoAnswer
          read={warehouses}
          heights={[72, 72]}
          failureText={READ_FAILED}
          renderFailure={() => <NoWarehouses read={warehouses} title={READ_FAILED} />}
        />
      )}
      {warehouses.data && !hasRows && <NoWarehouses read={warehouses} title="انباری یافت نشد." />}
      {hasRows && (
        <View role="group" aria-label="انبارها" style={{ gap: space[2] }}>
          {rows.map(row => (
            <WarehouseRow
              key={row.warehouseId}
              orderHeaderId={orderHeaderId}
              orderDetailId={line.orderDetailId}
              row={row}
              isLeaving={!visible}
              onShown={qty => setShown(last => ({ ...last, [row.warehouseId]: qty }))}
            />
          ))}
        </View>
      )}
    </BottomSheet>
  );
}
