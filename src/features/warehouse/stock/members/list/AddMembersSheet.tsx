/*
 * Collects a role for each of several users and adds them to a warehouse one request at a time.
 * The selection is the source of the assignments to send, the number on the save button and the
 * caption. Each user who has been added leaves the selection, so after a failure it holds just
 * those who remain, and saving again goes on from there.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { AppText } from '@/design';
import { Answer, FormSheet } from '@/patterns';

import { useAddMember } from '../changes';
import { useWarehouseCandidates } from '../queries';
import {
  assignmentsOf,
  availableCandidates,
  type Role,
  roleCountText,
  type RoleSelection,
  toggleRole,
  type WarehouseMember,
  withoutUser,
} from '../rules';
import { CandidateList } from './CandidateList';

interface AddMembersSheetProps {
  visible: boolean;
  warehouseId: string;
  warehouseName: string;
  /**
   * Passed to availableCandidates along with the selection, to work out who can still be offered.
   */
  members: WarehouseMember[];
  onClose: () => void;
}

export function AddMembersSheet({
  visible,
  warehouseId,
  warehouseName,
  members,
  onClose,
}: AddMembersSheetProps) {
  // Maps a user id to one role, so a user can't be chosen as both.
  const [selection, setSelection] = useState<RoleSelection>(new Map());
  const [error, setError] = useState('');
  const candidates = useWarehouseCandidates();
  const add = useAddMember(warehouseId, {
    // The updater form is needed because several users can be added within one submit, whose
    // closure still sees the selection from before the first.
    onDone: (_, { ownerUserInfoId }) => setSelection(last => withoutUser(last, ownerUserInfoId)),
  });
  // Made anew on each render. A running submit keeps the array it started with, so users leaving
  // the selection don't disturb its loop.
  const assignments = assignmentsOf(warehouseId, selection);
  const hasChoice = assignments.length > 0;

  // A new choice outdates both messages: the one about an empty selection and the failure of the
  // last request.
  function toggle(userId: string, role: Role) {
    setSelection(last => toggleRole(last, userId, role));
    setError('');
    add.forgetFailure();
  }

  /** Adds the users one after the other, and stops at the first error. */
  async function submit() {
    if (selection.size === 0) return setError('دست‌کم یک سرپرست یا انباردار انتخاب کنید.');
    for (const assignment of assignments) {
      // With three users and a failure at the second, the first is already a member, the third
      // isn't sent, and the return skips onClose, so the sheet stays open with the two that are
      // left.
      const { isDone } = await add.run(assignment);
      if (!isDone) return;
    }
    onClose();
  }

  return (
    <FormSheet
      visible={visible}
      title="افزودن کاربر انبار"
      saveLabel={hasChoice ? `افزودن (${toPersianDigits(assignments.length)})` : 'افزودن'}
      change={add}
      problem={error}
      // Between two users, only the list is read. The sheet must not close then, either.
      isLocked={add.isBusy}
      onSave={() => void submit()}
      onClose={onClose}
      testID="sheet-add-members"
      saveTestID="sheet-add-members-confirm"
      cancelTestID="sheet-add-members-cancel"
      failureTestID="add-members-error"
    >
      {!!warehouseName && <AppText tone="secondary">{warehouseName}</AppText>}
      <Answer
        read={candidates}
        heights={[52, 52, 52]}
        failureText="دریافت فهرست کاربران با خطا مواجه شد."
        canRetryForbidden
        hasOwnWords
      >
        {users => (
          <CandidateList
            users={availableCandidates(users, members, selection)}
            selection={selection}
            caption={
              hasChoice
                ? `${roleCountText(assignments)} انتخاب شده است.`
                : 'برای هر کاربر نقش او را انتخاب کنید.'
            }
            onToggle={toggle}
          />
        )}
      </Answer>
    </FormSheet>
  );
}
