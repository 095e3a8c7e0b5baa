/*
 * Renders the form for a reply but holds no state: text, photos, errors and sending belong to the
 * `ReplyDraft` passed in, so the draft doesn't depend on the box staying mounted. While the draft
 * is busy, the fields are locked and the button shows it.
 */
import { AppButton, Card, InlineMessage, TextField } from '@/design';
import { FieldsLock } from '@/patterns';

import { PhotoAttachments } from '../photos/PhotoAttachments';
import { BODY_MAX } from '../rules';
import type { ReplyDraft } from './useReply';

/**
 * `problem` appears at the text field, `failure` above the button. The button is disabled while
 * photos are being picked, so a reply can't leave without them.
 */
export function ReplyBox({ reply }: { reply: ReplyDraft }) {
  return (
    <FieldsLock isLocked={reply.isBusy}>
      <Card testID="card-ticket-reply" title="پاسخ">
        <TextField
          multiline
          testID="input-ticket-reply"
          label="متن پاسخ"
          value={reply.text}
          numberOfLines={4}
          maxLength={BODY_MAX}
          error={reply.problem}
          onChangeText={reply.setText}
        />
        <PhotoAttachments draft={reply.photoDraft} />
        {!!reply.failure && <InlineMessage testID="ticket-reply-error" tone="danger" text={reply.failure} />}
        <AppButton
          testID="btn-ticket-reply"
          title="ارسال پاسخ"
          loading={reply.isBusy}
          disabled={!!reply.photoDraft.picking}
          onPress={reply.send}
        />
      </Card>
    </FieldsLock>
  );
}
