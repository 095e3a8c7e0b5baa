import { useQueryClient } from '@tanstack/react-query';

import { type MessageProbe, unlessServerSpoke } from '@/core/server/messageProbe';
import { useShopId } from '@/core/session/useShopId';
import { type ChangeHandlers, useChange } from '@/patterns';

import { ACTION_LABELS, type ChequeAction, type ChequeOperationBody } from './actions';
import type { ChequeEditBody } from './editForm';
import { checksKeys } from './queries';
import type { ReminderRunResult } from './reminders/rules';
import type { ChequeRow } from './rules';
import { changeChequeState, editCheque, runReminders } from './service';

export interface ChequeStep {
  cheque: ChequeRow;
  action: ChequeAction;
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
      stale: [checksKeys.cheques(useShopId())],
      doneText: unlessServerSpoke(`${title} انجام شد.`),
    },
    handlers,
  );
}

export function useEditCheque(chequeId: string, handlers: ChangeHandlers<ChequeEditBody, MessageProbe>) {
  return useChange(
    {
      key: ['checks', 'edit', chequeId],
      title: 'ثبت تغییرات چک',
      send: editCheque,
      stale: [checksKeys.cheques(useShopId())],
      doneText: unlessServerSpoke('تغییرات چک ثبت شد.'),
    },
    handlers,
  );
}

/** Its input says whether the run is only a trial. The server reminds of nothing twice, so a run may be repeated. */
export function useRunReminders(handlers: ChangeHandlers<boolean, ReminderRunResult>) {
  const queryClient = useQueryClient();
  const queryKey = checksKeys.reminders(useShopId());

  /** The result is told at once; the list behind it follows. */
  function send(dryRun: boolean) {
    return runReminders(dryRun).finally(() => {
      if (!dryRun) void queryClient.invalidateQueries({ queryKey });
    });
  }

  return useChange({ key: ['checks', 'runReminders'], title: 'اجرای یادآور', send }, handlers);
}
