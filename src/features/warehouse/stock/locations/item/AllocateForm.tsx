/*
 * Shows the form for the storage slots of one item. The saved location text is split into editable
 * slots, which live in local state until submit has them checked and joined into one text again.
 * Only a text that passes the check is sent, and once the save is done the form leaves the screen.
 * While the change is busy, the fields are locked and the other buttons disabled.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { formatCode } from '@/core/format/money';
import { AppButton, AppText, InlineMessage, useTheme } from '@/design';
import { FieldsLock, Icon, SideBySide } from '@/patterns';

import { ButtonBlock, SummaryCard } from '../../../kit';
import { useSaveAllocate } from '../changes';
import { type AllocationRow, hasLocation, statusBadge } from '../rules';
import {
  canAddSlot,
  checkSave,
  emptySlot,
  isFilledSlot,
  type LocationSlot,
  parseLocation,
  withoutSlot,
} from '../slots';
import { SlotRow } from './SlotRow';

interface AllocateFormProps {
  row: AllocationRow;
  /**
   * Only asks for the deletion; the parent opens the sheet that confirms it.
   */
  onDelete: () => void;
  onLeave: () => void;
}

/**
 * The remove button stays usable on a lone slot only while that slot is filled, since there is
 * nothing to take away from a single empty one. The delete button needs both a record id and a
 * location on the saved row, whatever is typed in the slots at the moment.
 */
export function AllocateForm({ row, onDelete, onLeave }: AllocateFormProps) {
  const { iconSize } = useTheme();
  // The saved text is parsed only on mounting. A later change of the row doesn't reach this state,
  // so the parent has to mount the form again through its key.
  const [slots, setSlots] = useState(() => parseLocation(row.omsbiLocation));
  const [error, setError] = useState('');
  // Errors are toasts, because the form is mounted again when its row changes, and would lose a message.
  const { run, isBusy } = useSaveAllocate(row, { onDone: onLeave, failureAs: 'toast' });

  // Each change of the slots goes through here, so that an error about the earlier slots doesn't
  // stay on the screen.
  function edit(next: LocationSlot[]) {
    setSlots(next);
    setError('');
  }

  function addSlot() {
    // The new slot goes to the end. If the check refuses, the slots stay as they are and only the
    // message appears.
    if (canAddSlot(slots)) edit([...slots, emptySlot()]);
    else setError('ابتدا جایگاه‌های خالی را پر کنید.');
  }

  function submit() {
    // The check gets the saved text too, because an unchanged location is refused as well.
    const checked = checkSave(slots, row.omsbiLocation);
    // Clears an old message when the check passes.
    setError('error' in checked ? checked.error : '');
    // The location is the joined text, for example "C-7-|D-2-5" for two slots. The promise is
    // dropped on purpose, as the outcome comes through the handlers of the change.
    if ('location' in checked) void run(checked.location);
  }

  return (
    <>
      <SummaryCard
        title={formatCode(row.partNumber)}
        badges={[statusBadge(row)]}
        rows={[
          { label: 'نام کالا', value: row.ownerMarketSourceBaseItemName },
          { label: 'انبار', value: row.warehouseName },
        ]}
      />
      <AppText variant="label">جایگاه‌های کالا در انبار</AppText>
      <FieldsLock isLocked={isBusy}>
        {slots.map((slot, index) => (
          <SlotRow
            key={slot.key}
            slot={slot}
            ordinal={toPersianDigits(index + 1)}
            canRemove={slots.length > 1 || isFilledSlot(slot)}
            onChange={changed => edit(slots.map(each => (each === slot ? changed : each)))}
            onRemove={() => edit(withoutSlot(slots, slot.key))}
            testID={`slot-${index}`}
          />
        ))}
        <AppButton
          title="افزودن جایگاه"
          variant="secondary"
          icon={color => <Icon name="plus" size={iconSize.md} color={color} />}
          onPress={addSlot}
          testID="btn-slot-add"
        />
      </FieldsLock>
      {!!error && <InlineMessage tone="danger" text={error} testID="location-error" />}
      <ButtonBlock>
        <AppButton title="ذخیره" loading={isBusy} onPress={submit} testID="btn-location-save" />
        <SideBySide>
          {!!row.warehouseOmsbiId && hasLocation(row) && (
            <AppButton
              title="حذف آدرس"
              variant="secondary"
              disabled={isBusy}
              onPress={onDelete}
              testID="btn-location-delete"
            />
          )}
          <AppButton
            title="انصراف"
            variant="secondary"
            disabled={isBusy}
            onPress={onLeave}
            testID="btn-location-cancel"
          />
        </SideBySide>
      </ButtonBlock>
    </>
  );
}
