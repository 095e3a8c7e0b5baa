import { agrees } from '@/core/server/records';
import { type ChangeHandlers, useChange } from '@/patterns';

import { editedPayload, type Payload } from '../form/values';
import { personnelKeys } from '../queries';
import type { PersonnelRecord } from '../rules';
import { rowIdOf, type SubRecordSpec } from '../schema/subRecords';
import { deleteSubRecord, fetchSubRecordRows, saveSubRecord } from '../service';

/** Without a row, it adds one. */
export function useSaveSubRecord(
  spec: SubRecordSpec,
  employeeId: string,
  row: PersonnelRecord | undefined,
  handlers: ChangeHandlers<Payload>,
) {
  const { endpoint, idField, singular, fields } = spec;
  const rowsKey = personnelKeys.sub(endpoint, employeeId);
  const rowId = row && { [idField]: rowIdOf(spec, row) };
  const fetchRows = () => fetchSubRecordRows(endpoint, employeeId);
  const lookForNew = {
    noteBefore: async () => (await fetchRows()).map(each => rowIdOf(spec, each)),
    hasArrived: async (payload: Payload, before: string[]) =>
      (await fetchRows()).some(
        each => !before.includes(rowIdOf(spec, each)) && agrees(editedPayload(fields, each, {}), payload),
      ),
  };
  return useChange<Payload, void, string[]>(
    {
      key: [...rowsKey, 'save', rowId],
      title: `${row ? 'ویرایش' : 'افزودن'} ${singular}`,
      doneText: `${singular} ${row ? 'ویرایش' : 'افزوده'} شد.`,
      send: payload => saveSubRecord(endpoint, { ...payload, employeeId, ...rowId }, !!row),
      ...(!row && lookForNew),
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
