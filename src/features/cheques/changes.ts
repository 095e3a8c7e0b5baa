import { useQueryClient } from '@tanstack/react-query';

import { formatMoneyInput } from '@/core/format/money';
import { correction } from '@/core/server/cachedRecords';
import { type MessageProbe, unlessServerSpoke } from '@/core/server/messageProbe';
import { useShopId } from '@/core/session/useShopId';
import { beforeSending, type ChangeHandlers, useChange } from '@/patterns';

import { ACTION_LABELS, type ChequeAction, type ChequeOperationBody } from './actions';
import {
  buildChequeEditBody,
  type ChequeEditBody,
  type ChequeEditForm,
  chequeEditFormOf,
  editedFieldsOf,
} from './editForm';
import { checksKeys } from './queries';
import type { ReminderRunResult } from './reminders/rules';
import type { ChequeDirection, ChequeRow } from './rules';
import { changeChequeState, editCheque, fetchCheque, runReminders } from './service';

export interface ChequeStep {
  cheque: ChequeRow;
  action: ChequeAction;
}

interface ChequeEdit extends MessageProbe {
  body: ChequeEditBody;
}

export function useChangeChequeState(
  step: ChequeStep,
  handlers: ChangeHandlers<ChequeOperationBody, MessageProbe>,
) {
  const title = ACTION_LABELS[step.action];
  return useChange<ChequeOperationBody, MessageProbe>(
    {
      key: ['checks', 'operation', step.cheque.chequeId],
      title,
      send: changeChequeState,
      // Hides the old state's name until the next read brings the new one. The server refuses a step from an old state.
      corrects: ({ chequeId }) => correction<ChequeRow>({ chequeId }, { chequeStateDesc: null }),
      stale: [checksKeys.cheques(useShopId())],
      doneText: unlessServerSpoke(`${title} انجام شد.`),
    },
    handlers,
  );
}

/** The input has only the fields that the user has changed. */
export function useEditCheque(
  shown: ChequeRow,
  direction: ChequeDirection,
  handlers: ChangeHandlers<Partial<ChequeEditForm>, ChequeEdit>,
) {
  const { chequeId } = shown;
  return useChange<Partial<ChequeEditForm>, ChequeEdit>(
    {
      key: ['checks', 'edit', chequeId],
      title: 'ثبت تغییرات چک',
      async send(edits) {
        // The whole cheque is sent, so it has to include what a colleague has changed meanwhile.
        const latest = (await beforeSending(fetchCheque(shown, direction))) ?? shown;
        const form = { ...chequeEditFormOf(latest, formatMoneyInput), ...edits };
        const body = buildChequeEditBody(form, latest);
        return { ...(await editCheque(body)), body };
      },
      corrects: (_, { body }) => correction<ChequeRow>({ chequeId }, editedFieldsOf(body)),
      stale: [checksKeys.cheques(useShopId())],
      doneText: unlessServerSpoke('تغییرات چک ثبت شد.'),
    },
    handlers,
  );
}

/** The input is true for a trial run. The server never sends a reminder twice, so a run can be repeated. */
export function useRunReminders(handlers: ChangeHandlers<boolean, ReminderRunResult>) {
  const queryClient = useQueryClient();
  const queryKey = checksKeys.reminders(useShopId());

  /** Shows the result at once, without waiting until the list has been renewed. */
  function send(dryRun: boolean) {
    return runReminders(dryRun).finally(() => {
      if (!dryRun) void queryClient.invalidateQueries({ queryKey });
    });
  }

  return useChange({ key: ['checks', 'runReminders'], title: 'اجرای یادآور', send }, handlers);
}
