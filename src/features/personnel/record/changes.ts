import { type QueryClient, useQueryClient } from '@tanstack/react-query';

import { isNotFound } from '@/core/server/apiError';
import { textOf } from '@/core/server/records';
import { type ChangeHandlers, type Doubt, useChange } from '@/patterns';

import { editedPayload, type FormValues, type Payload } from '../form/values';
import { personnelKeys } from '../queries';
import type { Employee } from '../rules';
import { BASIC_FIELDS } from '../schema/basicRecord';
import { deletePersonnel, fetchPersonnel, fetchPersonnelPage, savePersonnel } from '../service';

/** Takes the fields that the user has touched. Without an employee, it registers one. */
export function useSavePersonnel(
  employee: Employee | undefined,
  handlers: ChangeHandlers<FormValues, Employee | null>,
) {
  const queryClient = useQueryClient();
  const recipe = employee ? editing(queryClient, employee) : registering();
  const change = useChange<FormValues, Employee | null, string[] | null>(
    { ...recipe, key: [...personnelKeys.all, 'save', employee?.employeeId], stale: [personnelKeys.lists] },
    handlers,
  );

  async function run(edits: FormValues) {
    const outcome = await change.run(edits);
    // Kept any earlier, the new record would count as old with all else, and be read as soon as it opens.
    if (!employee && outcome.isDone && outcome.result) await keepEmployee(queryClient, outcome.result);
    return outcome;
  }

  return { ...change, run };
}

function editing(queryClient: QueryClient, shown: Employee) {
  const { employeeId } = shown;
  return {
    title: 'ذخیرهٔ اطلاعات پایه',
    doneText: 'اطلاعات پایه ذخیره شد.',
    async send(edits: FormValues) {
      // The whole record goes out, so it has to hold what a colleague has saved meanwhile.
      const latest = await fetchPersonnel(employeeId).catch(() => null);
      const payload = { ...editedPayload(BASIC_FIELDS, latest ?? shown, edits), employeeId };
      const saved = await savePersonnel(payload);
      await keepEmployee(queryClient, saved ?? payload);
      if (!saved) void queryClient.invalidateQueries({ queryKey: personnelKeys.one(employeeId) });
      return saved;
    },
  };
}

function registering() {
  function save(edits: FormValues, arrived?: Payload) {
    return savePersonnel({ ...editedPayload(BASIC_FIELDS, undefined, edits), ...arrived });
  }

  return {
    title: 'ثبت پرسنل',
    doneText: 'پرسنل ثبت شد.',
    send: (edits: FormValues) => save(edits),
    // Who may register people needn't be allowed to list them.
    noteBefore: (edits: FormValues) => holdersOfCode(edits).catch(() => null),
    async hasArrived({ input, before }: Doubt<FormValues, string[] | null>, edits: FormValues) {
      if (!before || input.nationalCode !== edits.nationalCode) return false;
      const employeeId = (await holdersOfCode(edits)).find(id => !before.includes(id));
      return !!employeeId && ((await save(edits, { employeeId })) ?? fetchPersonnel(employeeId));
    },
  };
}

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
  // A read that left before the save would bring the old record back.
  await queryClient.cancelQueries({ queryKey });
  queryClient.setQueryData(queryKey, employee);
}

export function useDeletePersonnel(employeeId: string, handlers: ChangeHandlers<void>) {
  return useChange(
    {
      key: [...personnelKeys.all, 'delete', employeeId],
      title: 'حذف پرسنل',
      doneText: 'پرسنل حذف شد.',
      send: () => deletePersonnel(employeeId),
      hasArrived: () => fetchPersonnel(employeeId).then(employee => !employee, isNotFound),
      stale: [personnelKeys.lists],
    },
    handlers,
  );
}
