/*
 * Defines the changes to an employee: save, register and delete. `useSavePersonnel` picks one of
 * two recipes, `editing` or `registering`, and passes it to `useChange` with the shared settings.
 * Both recipes put the saved employee into the cache through `keepEmployee`, and all changes mark
 * the cached lists as stale, since a list may show the old name or a deleted row.
 */
import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import { isNotFound } from '@/core/server/apiError';
import { correction } from '@/core/server/cachedRecords';
import { type MessageProbe, NO_MESSAGE, unlessServerSpoke } from '@/core/server/messageProbe';
import { agrees, textOf } from '@/core/server/records';
import { beforeSending, type ChangeHandlers, useChange } from '@/patterns';

import { editedPayload, type FormValues, listedAs } from '../form/values';
import { personnelKeys } from '../queries';
import type { Employee } from '../rules';
import { BASIC_FIELDS } from '../schema/basicRecord';
import { deletePersonnel, fetchPersonnel, fetchPersonnelPage, savePersonnel } from '../service';

/** For an `employee`, the change takes only the edited fields. Without one, it takes all fields and adds a person. */
export function useSavePersonnel(
  employee: Employee | undefined,
  handlers: ChangeHandlers<FormValues, Employee | null>,
) {
  const queryClient = useQueryClient();
  const recipe = employee ? editing(queryClient, employee) : registering(queryClient);
  return useChange<FormValues, Employee | null, string[]>(
    {
      ...recipe,
      key: [...personnelKeys.all, 'save', employee?.employeeId],
      stale: [personnelKeys.lists],
      isDoneOnAnswer: true,
    },
    handlers,
  );
}

function editing(queryClient: QueryClient, shown: Employee) {
  const { employeeId } = shown;
  return {
    title: 'ذخیرهٔ اطلاعات پایه',
    doneText: 'اطلاعات پایه ذخیره شد.',
    async send(edits: FormValues) {
      // The whole record is sent, so it has to include what a colleague has saved meanwhile.
      const latest = (await beforeSending(fetchPersonnel(employeeId))) ?? shown;
      // `employeeId` comes after the spread, so it wins over whatever the payload holds under that
      // key.
      const payload = { ...editedPayload(BASIC_FIELDS, latest, edits), employeeId };
      const saved = await savePersonnel(payload);
      await keepEmployee(queryClient, saved ?? payload);
      // Without a saved record in the answer, the sent payload stands in the cache until this
      // refetch replaces it. It has to come after `keepEmployee`, which cancels the running
      // requests for the same key.
      if (!saved) void queryClient.invalidateQueries({ queryKey: personnelKeys.one(employeeId) });
      return saved ?? payload;
    },
    corrects: (edits: FormValues, saved: Employee | null) =>
      correction<Employee>({ employeeId }, listedAs(saved ?? {}, edits)),
  };
}

function registering(queryClient: QueryClient) {
  // There is no stored record to start from, so the payload is built from the typed values alone.
  const payloadOf = (edits: FormValues) => editedPayload(BASIC_FIELDS, undefined, edits);
  return {
    title: 'ثبت پرسنل',
    doneText: 'پرسنل ثبت شد.',
    async send(edits: FormValues) {
      const saved = await savePersonnel(payloadOf(edits));
      if (saved) await keepEmployee(queryClient, saved);
      return saved;
    },
    noteBefore: holdersOfCode,
    async hasArrived(edits: FormValues, before: string[]) {
      // `before` holds the ids that already had this national code. With "a" before and "a" and
      // "b" now, "b" is the candidate.
      const employeeId = (await holdersOfCode(edits)).find(id => !before.includes(id));
      const employee = employeeId ? await fetchPersonnel(employeeId) : null;
      // A new holder of the code isn't enough: the stored record also has to agree with what was
      // sent. Both sides pass through `editedPayload`, so that they are compared in the same form.
      return employee && agrees(editedPayload(BASIC_FIELDS, employee, {}), payloadOf(edits)) && employee;
    },
  };
}

/**
 * Returns the ids on the first page of people whose code contains the typed one.
 */
async function holdersOfCode({ nationalCode }: FormValues): Promise<string[]> {
  const { rows } = await fetchPersonnelPage({
    column: 'nationalCode',
    search: textOf(nationalCode),
    startRow: 0,
  });
  return rows.map(({ employeeId }) => employeeId);
}

async function keepEmployee(queryClient: QueryClient, employee: Employee): Promise<void> {
  const queryKey = personnelKeys.one(employee.employeeId);
  // An older request would put the old record back into the cache.
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, employee);
}

export function useDeletePersonnel(employeeId: string, handlers: ChangeHandlers<void, MessageProbe>) {
  return useChange<void, MessageProbe>(
    {
      key: [...personnelKeys.all, 'delete', employeeId],
      title: 'حذف پرسنل',
      doneText: unlessServerSpoke('پرسنل حذف شد.'),
      send: () => deletePersonnel(employeeId),
      corrects: () => correction<Employee>({ employeeId }, null),
      isDoneOnAnswer: true,
      // An empty answer or a "not found" error means that the employee is gone. Another error,
      // such as a lost connection, gives false and proves nothing.
      hasArrived: async () =>
        (await fetchPersonnel(employeeId).then(employee => !employee, isNotFound)) && NO_MESSAGE,
      stale: [personnelKeys.lists],
    },
    handlers,
  );
}
