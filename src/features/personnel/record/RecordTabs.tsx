/*
 * Lays out a personnel record as tabs: the basic form, and the sub-record sections of the chosen
 * tab. The form stays mounted on every tab and is just told whether to show itself, because
 * unmounting it would lose the typed values. Sub-records and deletion need a saved employee, so
 * without one the other tabs show a hint to save first. After a registration the form hands over
 * the saved person, and the redirect opens that record.
 */
import { Redirect } from 'expo-router';
import { useState } from 'react';

import { AppButton, ChipGroup, InlineMessage } from '@/design';
import { SheetSlot } from '@/patterns';

import { type Employee, recordRoute } from '../rules';
import { PERSONNEL_TABS } from '../schema/subRecords';
import { SubRecordSection } from '../subRecords/SubRecordSection';
import { DeletePersonnelSheet } from './DeletePersonnelSheet';
import { PersonnelBasicForm } from './PersonnelBasicForm';

const TAB_OPTIONS = PERSONNEL_TABS.map(({ id, label }) => ({ value: id, label }));

/** Without an `employee`, the user registers a new person. */
export function RecordTabs({ employee }: { employee?: Employee }) {
  // Stays undefined for an existing employee, as the form calls `onCreated` just after a
  // registration.
  const [created, setCreated] = useState<Employee>();
  const [tab, setTab] = useState('basic');
  const [isDeleting, setIsDeleting] = useState(false);
  // A tab without specs gives an empty list, so no section is rendered.
  const specs = PERSONNEL_TABS.find(({ id }) => id === tab)?.specs ?? [];

  return (
    <>
      <ChipGroup
        testID="personnel-tabs"
        accessibilityLabel="بخش‌های پرونده"
        options={TAB_OPTIONS}
        value={tab}
        onChange={setTab}
      />
      <PersonnelBasicForm employee={employee} isShown={tab === 'basic'} onCreated={setCreated} />
      {/* If another tab of the app is in front, the redirect waits until the user comes back. */}
      {created && <Redirect href={recordRoute(created.employeeId)} />}
      {tab === 'basic' && employee && (
        <AppButton
          testID="btn-personnel-delete"
          title="حذف پرسنل"
          variant="danger"
          onPress={() => setIsDeleting(true)}
        />
      )}
      {tab !== 'basic' && !employee && (
        <InlineMessage
          testID="personnel-save-first"
          text="برای افزودن خانواده، تحصیلات و سوابق، ابتدا اطلاعات پایه را ثبت کنید."
        />
      )}
      {employee &&
        specs.map(spec => (
          <SubRecordSection key={spec.endpoint} spec={spec} employeeId={employee.employeeId} />
        ))}
      <SheetSlot sheet={isDeleting && (employee ?? null)}>
        {(person, visible) => (
          <DeletePersonnelSheet visible={visible} employee={person} onClose={() => setIsDeleting(false)} />
        )}
      </SheetSlot>
    </>
  );
}
