/*
 * Shows what is left of a cash share and lets the user defer it to a chosen day, or take a
 * recorded deferral back. Whether a due date is saved decides between the two views. A removal
 * starts from the confirmation sheet, or by itself once nothing is left to defer.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { formatJalaliDate, parseServerDay, toServerDate, toServerDayStart } from '@/core/format/dates';
import { rialText } from '@/core/format/money';
import { AppButton, DateField, InlineMessage } from '@/design';
import { FactRow, FieldsLock } from '@/patterns';

import type { PaymentTarget } from '../records';
import { RemovalSheet } from '../RemovalSheet';
import { isNesiehDayAllowed, nesiehDayRange } from '../rules';
import { NO_DEFERRAL, useSaveNesieh } from './changes';

interface NesiehSectionProps {
  target: PaymentTarget;
  /** The server's remainder, whether it is deferred or not. */
  remain: number;
  savedDueDate: string | null | undefined;
  maxDays: number | null | undefined;
}

/** Defers the remainder of the cash share for a few days. */
export function NesiehSection({ target, remain, savedDueDate, maxDays }: NesiehSectionProps) {
  // Only the day being picked. The recorded one comes from savedDueDate, and this is cleared when
  // saving is done.
  const [day, setDay] = useState<Date | null>(null);
  const [isRemoving, setIsRemoving] = useState(false);
  const saving = useSaveNesieh(target, 'ثبت نسیه', { onDone: () => setDay(null) });
  // The sheet and the automatic removal share this change. A failure goes into the sheet if it is
  // open and to a toast otherwise, where no message would be visible.
  const removal = useSaveNesieh(target, 'حذف نسیه', {
    onDone: () => setIsRemoving(false),
    failureAs: isRemoving ? 'message' : 'toast',
  });

  // If other payments have covered the share, the deferral is removed automatically.
  const isRecorded = !!savedDueDate;
  // An effect event sees the latest removal without being a dependency. As a dependency, a removal
  // object that is new on each render would start the request again and again.
  const removeUnasked = useEffectEvent(() => void removal.run(NO_DEFERRAL));
  useEffect(() => {
    if (isRecorded && remain <= 0) removeUnasked();
  }, [isRecorded, remain]);

  // Drops the failure of an earlier try first, so that the sheet doesn't open with it.
  function askToRemove() {
    removal.forgetFailure();
    setIsRemoving(true);
  }

  // No day is not an error, but it keeps the save button disabled just as a refused day does.
  const isDayRefused = !!day && !isNesiehDayAllowed(toServerDate(day), maxDays);
  // Used only in the error text, which names the last day of the range.
  const lastDay = formatJalaliDate(parseServerDay(nesiehDayRange(maxDays).max));

  return (
    <>
      <FactRow label="مبلغ نسیه:" value={rialText(Math.max(remain, 0))} />
      {isRecorded ? (
        <>
          <FactRow label="تاریخ بازپرداخت:" value={formatJalaliDate(savedDueDate)} />
          <AppButton testID="btn-nesieh-delete" title="حذف نسیه" variant="danger" onPress={askToRemove} />
        </>
      ) : (
        <>
          <FieldsLock isLocked={saving.isBusy}>
            <DateField
              testID="input-nesieh-date"
              label="تاریخ بازپرداخت *"
              value={day}
              error={isDayRefused ? `تاریخ باید از امروز تا ${lastDay} باشد.` : undefined}
              onChange={setDay}
            />
          </FieldsLock>
          {!!saving.message && <InlineMessage tone="danger" text={saving.message} />}
          <AppButton
            testID="btn-nesieh-save"
            title="ثبت نسیه"
            disabled={!day || isDayRefused || remain <= 0}
            loading={saving.isBusy}
            onPress={() => day && void saving.run({ dueDate: toServerDayStart(day), dueAmount: remain })}
          />
        </>
      )}
      <RemovalSheet
        testID="nesieh-delete"
        visible={isRemoving}
        noun="نسیه"
        change={removal}
        onConfirm={() => void removal.run(NO_DEFERRAL)}
        onClose={() => setIsRemoving(false)}
      />
    </>
  );
}
