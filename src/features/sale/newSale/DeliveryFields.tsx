/*
 * Lets the user choose between handing the goods over in person and shipping them from one of the
 * buyer's warehouses, with an optional pull source. The fields depend on each other from top to
 * bottom: shipping shows the warehouse, and a warehouse enables the source. No state is kept here,
 * as each change sends a whole new delivery to the form.
 */
import { CheckRow, SelectField } from '@/design';
import { choicesState } from '@/patterns';

import type { DeliveryChoice } from '../buyers/rules';
import { FieldGroup } from './FieldGroup';
import type { NewSaleForm } from './form';
import type { DeliveryChoices } from './useDeliveryChoices';

interface DeliveryFieldsProps {
  form: NewSaleForm;
  choices: DeliveryChoices;
  /**
   * Shown at the warehouse, the one field here that validation can reject.
   */
  error?: string;
  onChange: (delivery: DeliveryChoice) => void;
}

export function DeliveryFields({ form, choices, error, onChange }: DeliveryFieldsProps) {
  // This is the effective delivery, so a buyer's only warehouse shows as chosen though nobody
  // picked it. Each change spreads it, which also stores that warehouse in the form.
  const { buyer, buyerMode, delivery } = form;
  const isShipped = !delivery.isFaceToFace;
  // Tells the user why the warehouse field is disabled while no buyer is chosen. A new buyer has
  // no warehouse to pick yet and gets a text of its own.
  const existingPlaceholder = buyer ? 'انتخاب انبار' : 'ابتدا مشتری را انتخاب کنید';

  return (
    <FieldGroup title="تحویل">
      <CheckRow
        testID="check-face-to-face"
        label="تحویل حضوری"
        checked={delivery.isFaceToFace}
        onChange={isFaceToFace => onChange({ ...delivery, isFaceToFace, warehouseId: null })}
      />
      {isShipped && (
        <SelectField
          testID="select-new-sale-warehouse"
          label="انبار مشتری"
          placeholder={buyerMode === 'new' ? 'انبار پیش‌فرض مشتری جدید' : existingPlaceholder}
          options={choices.warehouses}
          value={delivery.warehouseId}
          onChange={warehouseId => onChange({ ...delivery, warehouseId })}
          required={buyerMode === 'existing'}
          disabled={!buyer}
          error={error}
          {...choicesState(choices.warehousesRead)}
        />
      )}
      {isShipped && choices.pullSources.length > 0 && (
        <SelectField
          testID="select-new-sale-pull-source"
          label="تأمین از منبع"
          placeholder="از موجودی انبار"
          hint={delivery.warehouseId ? 'خالی یعنی از موجودی انبار' : 'ابتدا انبار را انتخاب کنید'}
          options={choices.pullSources}
          value={delivery.requestedOwnerSourceId}
          onChange={requestedOwnerSourceId => onChange({ ...delivery, requestedOwnerSourceId })}
          disabled={!delivery.warehouseId}
          clearable
        />
      )}
    </FieldGroup>
  );
}
