import { useQueryClient } from '@tanstack/react-query';

import { type ChangeHandlers, useChange } from '@/patterns';

import { editedPayload, isSamePayload, type Payload } from '../form/values';
import { personnelKeys } from '../queries';
import type { PersonnelRecord } from '../rules';
import { rowIdOf, type SubRecordSpec } from '../schema/subRecords';
import { deleteSubRecord, fetchSubRecordRows, saveSubRecord } from '../service';

interface SubRecordInput {
  payload: Payload;
  /** Tells a correction in the same sheet from another row. */
  sheetId: string;
}

/** Without a row, it adds one. */
export function useSaveSubRecord(
  spec: SubRecordSpec,
  employeeId: string,
  row: PersonnelRecord | undefined,
  handlers: ChangeHandlers<SubRecordInput>,
) {
  const { endpoint, idField, singular, fields } = spec;
  const queryClient = useQueryClient();
  const rowsKey = personnelKeys.sub(endpoint, employeeId);

  function save(payload: Payload, target?: PersonnelRecord) {
    const rowId = target && { [idField]: rowIdOf(spec, target) };
    return saveSubRecord(endpoint, { ...payload, employeeId, ...rowId }, !!target);
  }

  return useChange(
    {
      key: [...rowsKey, 'save', row && rowIdOf(spec, row)],
      title: `${row ? 'ویرایش' : 'افزودن'} ${singular}`,
      doneText: `${singular} ${row ? 'ویرایش' : 'افزوده'} شد.`,
      send: ({ payload }: SubRecordInput) => save(payload, row),
      noteBefore: () =>
        queryClient.getQueryData<PersonnelRecord[]>(rowsKey)?.map(each => rowIdOf(spec, each)),
      async hasArrived({ input: earlier, before = [] }, { payload, sheetId }) {
        const isRepeat = isSamePayload(earlier.payload, payload);
        if (row || (!isRepeat && sheetId !== earlier.sheetId)) return false;
        const arrived = (await fetchSubRecordRows(endpoint, employeeId)).find(
          each =>
            !before.includes(rowIdOf(spec, each)) &&
            isSamePayload(editedPayload(fields, each, {}), earlier.payload),
        );
        if (arrived && !isRepeat) await save(payload, arrived);
        return !!arrived;
      },
      stale: [rowsKey],
    },
    handlers,
  );
}

export function useDeleteSubRecord(
  spec: SubRecordSpec,
  employeeId: string,
  rowId: string,
  handlers: ChangeHandlers<void>,
) {
  const { endpoint, singular } = spec;
  const rowsKey = personnelKeys.sub(endpoint, employeeId);
  return useChange(
    {
      key: [...rowsKey, 'delete', rowId],
      title: `حذف ${singular}`,
      doneText: `${singular} حذف شد.`,
      send: () => deleteSubRecord(endpoint, rowId, employeeId),
      hasArrived: async () =>
        (await fetchSubRecordRows(endpoint, employeeId)).every(row => rowIdOf(spec, row) !== rowId),
      stale: [rowsKey],
    },
    handlers,
  );
}
