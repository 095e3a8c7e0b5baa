/*
 * Lets the user give a row its reason and then approve or reject it; a decided row is only shown.
 * The input lives in a draft that belongs to one row. The save and decision buttons all go through
 * submit, which checks the draft, saves it if the server may not have it, and then goes on to the
 * caller's confirmation or closes the sheet.
 */
import { useState } from 'react';

import { isolateCode, rightToLeft, toPersianDigits } from '@/core/format/digits';
import { AppButton, AppText, BottomSheet, SelectField } from '@/design';
import { SheetButtons } from '@/patterns';

import { NoteField } from '../../../kit';
import { joined } from '../../texts';
import { useSetDetailReason } from '../changes';
import type { RowDecisionKind } from '../decisions';
import {
  DESCRIPTION_MAX_LENGTH,
  OTHER_REASON,
  REASON_OPTIONS,
  reasonBody,
  reasonChanged,
  type ReasonEntry,
  type ReasonErrors,
  reasonErrors,
} from '../reasons';
import type { DiscrepancyRow } from '../rules';

interface ReviewSheetProps {
  visible: boolean;
  row: DiscrepancyRow;
  masterId: string;
  /** Called when the server has the reason that the sheet shows. */
  onDecide: (kind: RowDecisionKind) => void;
  onClose: () => void;
}

/**
 * The input together with the row it was made from. That row is compared with the `row` prop to
 * find out when the draft has to start again.
 */
interface Draft extends ReasonEntry {
  row: DiscrepancyRow;
  errors: ReasonErrors | null;
  /** Whether a reason was sent. The server may then have another reason than `row`. */
  wasSent: boolean;
}

function draftOf(row: DiscrepancyRow): Draft {
  return { row, reason: row.reason, description: row.reasonDescription, errors: null, wasSent: false };
}

/** Stays mounted, so that the entered values are still there when the user opens the same row again. */
export function ReviewSheet({ visible, row, masterId, onDecide, onClose }: ReviewSheetProps) {
  const [draft, setDraft] = useState(draftOf(row));
  // Done while rendering and not in an effect, so React renders again at once and the input of the
  // previous row does not appear under the new heading. Rows are compared as objects: the same
  // object keeps the draft, a changed row from a refetch starts a new one.
  if (draft.row !== row) setDraft(draftOf(row));
  const { reason, description, errors } = draft;

  // The common end of both ways through submit, with a save or without one.
  const goOn = (next?: RowDecisionKind) => (next ? onDecide(next) : onClose());
  const save = useSetDetailReason(masterId, row.discrepancyDetailId, {
    isShown: visible,
    // `next` comes from the input of the finished run, so the decision that follows is the one
    // whose button started the save.
    onDone: (_answer, { next }) => goOn(next),
  });
  const isInReview = !row.isDecided;
  const heading = toPersianDigits(joined(' · ', isolateCode(row.partNumber), row.baseItemName));

  function submit(next?: RowDecisionKind) {
    // A draft with errors is neither sent nor passed on. The errors stay in the draft, where the
    // fields read them.
    const found = reasonErrors(draft);
    // An unchanged draft needs no request, unless one was sent before. Say the row has reason A,
    // the user sends B and the request fails, then picks A again: the draft equals the row, but
    // the server may have stored B, so A must be sent.
    const isToSend = !found && (draft.wasSent || reasonChanged(row, draft));
    // wasSent is set before the answer is known and stays set for this draft, because a failed
    // request may still have reached the server.
    setDraft({ ...draft, errors: found, wasSent: draft.wasSent || isToSend });
    if (isToSend) void save.run({ body: reasonBody(draft), next });
    else if (!found) goOn(next);
  }

  // The sheet cannot be closed while the save is being sent. A new reason clears both errors,
  // since the description is marked as required only for OTHER_REASON; typing a description clears
  // only its own error. As long as the reason is the row's own, the field shows the name that came
  // with the row.
  return (
    <BottomSheet
      visible={visible}
      title={isInReview ? 'بررسی مغایرت' : 'مشاهده مغایرت'}
      onClose={() => save.isSending || onClose()}
      busy={save.isBusy}
      testID="sheet-discrepancy-review"
      footer={
        isInReview ? (
          <SheetButtons message={save.message} messageTestID="review-error">
            <AppButton
              title="تایید مغایرت"
              disabled={save.isBusy}
              onPress={() => submit('approveDetail')}
              testID="btn-review-approve"
            />
            <AppButton
              title="رد مغایرت"
              variant="secondary"
              disabled={save.isBusy}
              onPress={() => submit('rejectDetail')}
              testID="btn-review-reject"
            />
          </SheetButtons>
        ) : (
          <AppButton title="بستن" variant="secondary" onPress={onClose} testID="btn-review-close" />
        )
      }
    >
      {!!heading && <AppText variant="label">{rightToLeft(heading)}</AppText>}
      <SelectField
        label="دلیل مغایرت"
        placeholder="انتخاب دلیل"
        required={isInReview}
        options={REASON_OPTIONS}
        value={reason || null}
        valueLabel={reason === row.reason ? row.reasonDesc : undefined}
        onChange={chosen => setDraft({ ...draft, reason: chosen ?? '', errors: null })}
        disabled={!isInReview}
        error={errors?.reason}
        testID="select-review-reason"
      />
      <NoteField
        label={isInReview && reason === OTHER_REASON ? 'توضیحات *' : 'توضیحات'}
        value={description}
        max={DESCRIPTION_MAX_LENGTH}
        counter={
          isInReview ? toPersianDigits(`${description.length} از ${DESCRIPTION_MAX_LENGTH} نویسه`) : undefined
        }
        error={errors?.description}
        editable={isInReview}
        onChangeText={text => setDraft({ ...draft, description: text, errors: { reason: errors?.reason } })}
        testID="input-review-description"
      />
      {isInReview && (
        <AppButton
          title="ثبت دلیل"
          variant="secondary"
          loading={save.isBusy}
          onPress={() => submit()}
          testID="btn-review-save"
        />
      )}
    </BottomSheet>
  );
}
