/*
 * Draws the card for one range of a bulk allocation: two row numbers and a warehouse. It holds no
 * state, which matters because the parent keys the cards by place: after a removal, a card simply
 * shows the values of the range that moved into it.
 */
import { StyleSheet, View } from 'react-native';

import { digitsOnly, toPersianDigits } from '@/core/format/digits';
import type { Read } from '@/core/server/read';
import type { WarehouseRecord } from '@/core/server/warehouses';
import { Card, SelectField, TextField } from '@/design';
import { choicesState, Row, SquareButton } from '@/patterns';

import { warehouseChoices } from '../../choices';
import type { BulkRow, BulkRowErrors } from './rules';

interface BulkRangeProps {
  /** Counted from 0. The first range can't be removed. */
  place: number;
  range: BulkRow;
  errors: BulkRowErrors;
  warehouses: Read<WarehouseRecord[]>;
  /**
   * Carries only the changed field, such as { toRowNumber: '12' }; the parent merges it into the
   * range at this place.
   */
  onChange: (change: Partial<BulkRow>) => void;
  onRemove: () => void;
}

export function BulkRange({ place, range, errors, warehouses, onChange, onRemove }: BulkRangeProps) {
  // The title counts from 1 while the test ids below count from 0, so place 0 is titled as range
  // 1.
  const title = `بازهٔ ${toPersianDigits(place + 1)}`;

  // One name selects the value, the error and the key of the change, so the two fields can't get
  // mixed up. It is called as a function and not used as a component: a component declared here
  // would be a new type at each render, and its input would lose focus while typing.
  const rowNumberField = (name: 'fromRowNumber' | 'toRowNumber', label: string, testID: string) => (
    <View style={styles.half}>
      <TextField
        testID={`${testID}-${place}`}
        label={label}
        value={toPersianDigits(range[name])}
        onChangeText={text => onChange({ [name]: digitsOnly(text) })}
        error={errors[name]}
        keyboardType="number-pad"
        ltr
      />
    </View>
  );

  // choicesState is spread last in the warehouse field, so what it returns overrides the props
  // before it.
  return (
    <Card
      title={title}
      actions={
        place > 0 && (
          <SquareButton
            testID={`btn-bulk-remove-${place}`}
            icon="trash-can-outline"
            label={`حذف ${title}`}
            onPress={onRemove}
            isDanger
          />
        )
      }
    >
      <Row style={styles.numbers}>
        {rowNumberField('fromRowNumber', 'از ردیف *', 'input-bulk-from')}
        {rowNumberField('toRowNumber', 'تا ردیف *', 'input-bulk-to')}
      </Row>
      <SelectField
        testID={`select-bulk-warehouse-${place}`}
        label="انبار"
        placeholder="انتخاب انبار"
        options={warehouseChoices(warehouses.data)}
        value={range.warehouseId}
        onChange={warehouseId => onChange({ warehouseId })}
        error={errors.warehouseId}
        required
        {...choicesState(warehouses)}
      />
    </Card>
  );
}

/**
 * Aligning at the top keeps the two number fields level when only one of them has an error under
 * it.
 */
const styles = StyleSheet.create({ numbers: { alignItems: 'flex-start' }, half: { flex: 1 } });
