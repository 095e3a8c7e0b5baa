/*
 * Answers the requests of the personnel screens from lists in memory, so that records can be
 * listed, added, changed and deleted without a server. The handlers share these lists through
 * closures, so a change shows in later reads and is gone once the fixtures are registered anew.
 * Refused requests throw a `DevFixtureRefusal` with the status that a server would send.
 */
import {
  DevFixtureRefusal,
  NEXT_DEV_FIXTURE,
  registerDevFixture,
  withServerMessage,
} from '@/core/server/devFixtures';
import type { GridRequest } from '@/core/server/gridRequest';
import { gridRows } from '@/features/sampleBusiness/grid';
import { sampleId } from '@/features/sampleBusiness/ids';
import { findCustomer } from '@/features/sampleBusiness/living/customerBook';
import { freshNumber } from '@/features/sampleBusiness/living/living';

import type { Employee, PersonnelRecord } from './rules';
import { employees, firstRows } from './sample/employees';
import { flatLists, lookupId, lookups, meaningOf, offices } from './sample/lookups';
import { PERSONNEL_TABS, type SubRecordSpec } from './schema/subRecords';

type ById = { id: string };

/** The lists of cities and banks come from the fixtures of the sample business. */
export function registerPersonnelDevFixtures(): void {
  // `NEXT_DEV_FIXTURE` passes the request on to the fixture that `registerEmployees` adds for the
  // same path, so this check has to be registered before it.
  for (const path of ['employee', 'employee/list', 'employee/getOne', 'employee/delete']) {
    registerDevFixture('hr', 'POST', path, (_body, _path, { shopId }) => {
      // These are the seller's employees, so its buyers have no access.
      if (findCustomer(shopId)) throw new DevFixtureRefusal(403);
      return NEXT_DEV_FIXTURE;
    });
  }
  registerDevFixture('hr', 'GET', 'employee/domains', () => lookups);
  registerDevFixture('hr', 'POST', 'office/active', () => offices);
  for (const [name, list] of Object.entries(flatLists)) {
    registerDevFixture('hr', 'POST', `${name}/flat`, () => list);
  }
  // Keeps the lists themselves, not copies, so the check in the next line also sees rows that are
  // added or deleted later. The flattened specs give each one its own index, from which
  // `registerSubRecords` builds the id of its first row.
  const rowLists = PERSONNEL_TABS.flatMap(({ specs }) => specs).map(registerSubRecords);
  registerEmployees(id => rowLists.some(rows => rows.some(({ employeeId }) => employeeId === id)));
}

/**
 * Refuses an unknown id, because `findIndex` would give -1, and `splice` would then remove the
 * last row.
 */
function placeOf(rows: readonly PersonnelRecord[], idField: string, id: unknown): number {
  const place = rows.findIndex(row => row[idField] === id);
  if (place < 0) throw new DevFixtureRefusal(404);
  return place;
}

function registerEmployees(hasSubRecords: (employeeId: string) => boolean): void {
  // A copy, so added and deleted employees don't change the imported list.
  const staff = [...employees];
  const placeOfEmployee = (id: string) => placeOf(staff, 'employeeId', id);

  // Compares with everyone but the employee itself, so a record can be saved again with its own
  // numbers unchanged.
  function checked(employee: Employee): Employee {
    const others = staff.filter(({ employeeId }) => employeeId !== employee.employeeId);
    const isTaken = (field: string) => others.some(other => other[field] === employee[field]);
    if (isTaken('nationalCode')) throw new DevFixtureRefusal(400, 'پرسنلی با این کدملی ثبت شده است.');
    if (isTaken('personnelNumber')) throw new DevFixtureRefusal(400, 'این شماره پرسنلی تکراری است.');
    return employee;
  }

  registerDevFixture<GridRequest>('hr', 'POST', 'employee/list', request => {
    // The name of the job status is added on reading, so it follows the stored id. The count is
    // taken before the page is cut out.
    const rows = gridRows(staff, request).map(row => ({ ...row, jobStatusDesc: meaningOf(row.jobStatusId) }));
    return { list: rows.slice(request.startRow, request.endRow), totalCount: rows.length };
  });
  registerDevFixture<ById>('hr', 'POST', 'employee/getOne', ({ id }) => staff[placeOfEmployee(id)]);
  registerDevFixture<PersonnelRecord>('hr', 'POST', 'employee', record => {
    // The new id comes after the spread and so replaces one that was sent. `checked` throws before
    // `unshift` runs, so a refused record leaves the list as it was.
    staff.unshift(checked({ ...record, employeeId: sampleId('person', freshNumber()) }));
    return staff[0];
  });
  registerDevFixture<Employee>('hr', 'PUT', 'employee', employee => {
    // The place is looked up first, so an unknown employee gives 404 even if its numbers are
    // taken. The sent record replaces the stored one as a whole.
    staff[placeOfEmployee(employee.employeeId)] = checked(employee);
    return employee;
  });
  registerDevFixture<ById>('hr', 'POST', 'employee/delete', ({ id }) => {
    const place = placeOfEmployee(id);
    // An employee with records in any tab is kept and made inactive, since those records refer to
    // its id. Only one without them is removed.
    if (hasSubRecords(id)) {
      staff[place] = { ...staff[place], jobStatusId: lookupId('غیرفعال') };
      return withServerMessage(null, 'حذف ممکن نبود؛ پرسنل غیرفعال شد.');
    }
    staff.splice(place, 1);
    return null;
  });
}

/** Returns the list of rows, which later requests change. */
function registerSubRecords({ endpoint, idField }: SubRecordSpec, index: number): PersonnelRecord[] {
  // Each list starts with a single row, which belongs to the first employee. Its id counts up with
  // the index: 30500 for the first spec, 30501 for the second.
  const rows: PersonnelRecord[] = [
    {
      ...firstRows[endpoint],
      [idField]: sampleId('other', 30_500 + index),
      employeeId: employees[0].employeeId,
    },
  ];

  registerDevFixture<ById>('hr', 'POST', `${endpoint}/list`, ({ id }) => ({
    list: rows
      .filter(({ employeeId }) => employeeId === id)
      .map(row => (row.changeTypeId ? { ...row, changeTypeDesc: meaningOf(row.changeTypeId) } : row)),
    meta: [],
  }));
  registerDevFixture<PersonnelRecord>('hr', 'POST', endpoint, row => {
    rows.push({ ...row, [idField]: sampleId('other', freshNumber()) });
  });
  registerDevFixture<PersonnelRecord>('hr', 'PUT', endpoint, row => {
    // Replaces the whole row, so a field that isn't sent is lost.
    rows[placeOf(rows, idField, row[idField])] = row;
  });
  registerDevFixture<ById>('hr', 'POST', `${endpoint}/delete`, ({ id }) => {
    rows.splice(placeOf(rows, idField, id), 1);
  });
  return rows;
}
