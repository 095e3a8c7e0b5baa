/*
 * Collects a new support ticket with its photos, checks it and sends it. What the user types is
 * kept in local state and the photos in their own draft. On each render both are combined into the
 * form and its problems, which the fields show after the first attempt to save. A successful
 * creation is reported to the parent through onCreated.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, TextField } from '@/design';
import { FormSheet } from '@/patterns';

import { PhotoAttachments } from '../photos/PhotoAttachments';
import { usePhotos } from '../photos/usePhotos';
import { useSupportSystems } from '../queries';
import { BODY_MAX, TITLE_MAX } from '../rules';
import { type Creation, EMPTY_TICKET, newTicketErrors, type NewTicketForm } from './rules';
import { SubjectFields } from './SubjectFields';
import { useCreateSupportTicket } from './useCreateSupportTicket';

interface NewTicketSheetProps {
  visible: boolean;
  onCreated: (creation: Creation) => void;
  onClose: () => void;
}

export function NewTicketSheet({ visible, onCreated, onClose }: NewTicketSheetProps) {
  const [typed, setTyped] = useState(EMPTY_TICKET);
  // Keeps an untouched form free of errors. It's never set back, so after the first attempt the
  // errors follow the typing.
  const [isTried, setIsTried] = useState(false);
  const draft = usePhotos();
  const { data: systems = [] } = useSupportSystems();
  const creation = useCreateSupportTicket({ onDone: onCreated });

  // If there is only one system to choose, it counts as chosen.
  const onlySystemId = systems.length === 1 ? systems[0].systemId : '';
  // The preselected system is derived and not stored, so it also takes effect when the systems
  // load after the sheet has mounted. Everything below must therefore read form, not typed.
  const form = { ...typed, systemId: typed.systemId || onlySystemId };
  // The photo count matters because a photo can stand in for the body.
  const problems = newTicketErrors(form, draft.photos.length);
  const errors = isTried ? problems : {};

  function edit(change: Partial<NewTicketForm>) {
    // Builds on the latest state, so that two edits before the next render don't undo each other.
    setTyped(last => ({ ...last, ...change }));
  }

  function create() {
    setIsTried(true);
    // Tests the problems and not the errors, which are still empty in the render of the first
    // attempt.
    if (Object.keys(problems).length === 0) void creation.run({ form, photos: draft.photos });
  }

  // Saving is blocked while a photo is being picked, as it isn't in the list yet and would be left
  // out. The counter under the body counts the text as typed, including the outer spaces that the
  // check trims away.
  return (
    <FormSheet
      testID="sheet-ticket-new"
      visible={visible}
      title="ثبت درخواست جدید"
      onClose={onClose}
      saveLabel="ثبت درخواست"
      saveTestID="btn-ticket-create"
      canSave={!draft.picking}
      change={creation}
      failureTestID="ticket-create-error"
      onSave={create}
    >
      <AppText variant="caption" tone="muted">
        سیستم و موضوع درخواست را مشخص کنید تا درخواست به تیم مناسب ارجاع شود.
      </AppText>
      <SubjectFields form={form} systemError={errors.systemId} onChange={edit} />
      <TextField
        testID="input-ticket-title"
        label="عنوان"
        value={form.title}
        maxLength={TITLE_MAX}
        error={errors.title}
        onChangeText={title => edit({ title })}
      />
      <TextField
        multiline
        testID="input-ticket-body"
        label="شرح درخواست"
        value={form.body}
        numberOfLines={6}
        maxLength={BODY_MAX}
        error={errors.body}
        onChangeText={body => edit({ body })}
      />
      <AppText variant="caption" tone="muted">
        {toPersianDigits(`${form.body.length} از ${BODY_MAX} نویسه`)}
      </AppText>
      <PhotoAttachments draft={draft} />
    </FormSheet>
  );
}
