/*
 * Defines how sub-records are added, edited and deleted, as descriptions that useChange carries
 * out. Adding and editing share one hook, which picks its sending part by whether a row is given.
 * Checks for an outcome read the list from the server again instead of relying on the cache, and
 * all of them tell rows apart by rowIdOf.
 */
import { correction } from '@/core/server/cachedRecords';
import { agrees } from '@/core/server/records';
import { beforeSending, type ChangeHandlers, useChange } from '@/patterns';

import { editedPayload, type FormValues, listedAs, type Payload } from '../form/values';
import { personnelKeys } from '../queries';
import type { PersonnelRecord } from '../rules';
import { rowIdOf, type SubRecordSpec } from '../schema/subRecords';
import { deleteSubRecord, fetchSubRecordRows, saveSubRecord } from '../service';

/** For a `row`, the change takes only the edited fields. Without one, it takes all fields and adds a row. */
export function useSaveSubRecord(
  spec: SubRecordSpec,
  employeeId: string,
  row: PersonnelRecord | undefined,
  handlers: ChangeHandlers<FormValues, Payload>,
) {
  const { endpoint, singular } = spec;
  // Names the list of this kind for this employee. It is marked stale by the change and also
  // begins the change's own key.
  const rowsKey = personnelKeys.sub(endpoint, employeeId);
  return useChange<FormValues, Payload, string[]>(
    {
      ...(row ? editing(spec, employeeId, rowIdOf(spec, row), row) : adding(spec, employeeId)),
      key: [...rowsKey, 'save', row && rowIdOf(spec, row)],
      title: `${row ? 'ویرایش' : 'افزودن'} ${singular}`,
      doneText: `${singular} ${row ? 'ویرایش' : 'افزوده'} شد.`,
      stale: [rowsKey],
    },
    handlers,
  );
}

/**
 * The server gives a new row its id, so a lost answer can't be checked by id alone. The ids noted
 * beforehand and the contents are compared instead.
 */
function adding(spec: SubRecordSpec, employeeId: string) {
  const { endpoint, fields } = spec;
  const fetchRows = () => fetchSubRecordRows(endpoint, employeeId);
  const payloadOf = (edits: FormValues) => editedPayload(fields, undefined, edits);
  return {
    async send(edits: FormValues) {
      const payload = payloadOf(edits);
      await saveSubRecord(endpoint, { ...payload, employeeId }, false);
      return payload;
    },
    // Must be read before sending, or the new row would count as an old one.
    noteBefore: async () => (await fetchRows()).map(row => rowIdOf(spec, row)),
    // With ids 1 and 2 noted before and 1, 2 and 3 now, only row 3 is compared with the lost
    // edits. Without the filter, an older row with equal contents would pass for the new one. If
    // nothing agrees, the result is undefined.
    hasArrived: async (lost: FormValues, before: string[]) =>
      (await fetchRows())
        .filter(row => !before.includes(rowIdOf(spec, row)))
        .map(row => editedPayload(fields, row, {}))
        .find(payload => agrees(payload, payloadOf(lost))),
  };
}

function editing(spec: SubRecordSpec, employeeId: string, rowId: string, shown: PersonnelRecord) {
  const { endpoint, idField, fields } = spec;
  return {
    async send(edits: FormValues) {
      // The whole row is sent, so it has to include what a colleague has saved meanwhile.
      const rows = await beforeSending(fetchSubRecordRows(endpoint, employeeId));
      // If the row is no longer in the fresh list, the edits are laid over the data that the form
      // showed.
      const latest = rows.find(row => rowIdOf(spec, row) === rowId) ?? shown;
      const payload = editedPayload(fields, latest, edits);
      // The two ids come after the spread, so nothing in the payload can replace them.
      await saveSubRecord(endpoint, { ...payload, employeeId, [idField]: rowId }, true);
      return payload;
    },
    // Uses the payload besides the edits, since it also holds values that were merged from the
    // fresh row.
    corrects: (edits: FormValues, sent: Payload) =>
      correction<PersonnelRecord>({ [idField]: rowId }, listedAs(sent, edits)),
  };
}

export function useDeleteSubRecord(
  spec: SubRecordSpec,
  employeeId: string,
  rowId: string,
  handlers: ChangeHandlers<void>,
) {
  const { endpoint, idField, singular } = spec;
  const rowsKey = personnelKeys.sub(endpoint, employeeId);
  return useChange(
    {
      key: [...rowsKey, 'delete', rowId],
      title: `حذف ${singular}`,
      doneText: `${singular} حذف شد.`,
      send: () => deleteSubRecord(endpoint, rowId, employeeId),
      // An empty list passes `every`, so deleting the last row counts as arrived too.
      hasArrived: async () =>
        (await fetchSubRecordRows(endpoint, employeeId)).every(row => rowIdOf(spec, row) !== rowId),
      // Passes null where an edit passes new values, because no row is left to describe.
      corrects: () => correction<PersonnelRecord>({ [idField]: rowId }, null),
      stale: [rowsKey],
      isDoneOnAnswer: true,
    },
    handlers,
  );
}
