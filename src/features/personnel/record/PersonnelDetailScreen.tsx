/*
 * Shows one employee's record, or the form for a new person, depending on the id in the route. An
 * existing record goes through `Answer`, which hands the loaded employee to `RecordTabs`; a new
 * one renders the same tabs without an employee.
 */
import { isolateCode } from '@/core/format/digits';
import { textOf } from '@/core/server/records';
import { Screen, ScreenHeader } from '@/design';
import { Answer, useMoves, useRouteParams } from '@/patterns';

import { noAccessAs } from '../noAccessAs';
import { usePersonnel } from '../queries';
import { fullNameOf, NEW_PERSONNEL_ID, PERSONNEL_ROUTE, PERSONNEL_TITLE } from '../rules';
import { RecordTabs } from './RecordTabs';

export function PersonnelDetailScreen() {
  const { id } = useRouteParams('id');
  const { returnTo } = useMoves();
  const isNew = id === NEW_PERSONNEL_ID;
  // The empty id turns the query off, so the word "new" isn't sent to the server as an id.
  const record = usePersonnel(isNew ? '' : id);
  const name = fullNameOf(record.data ?? {});
  const personnelNumber = textOf(record.data?.personnelNumber);

  // The `key` on `Screen` remounts the tabs when the id changes, so one record's form state can't
  // leak into the next.
  return (
    <>
      <ScreenHeader
        belowAppHeader
        testID="header-personnel-record"
        title={isNew ? 'پرسنل جدید' : name || PERSONNEL_TITLE}
        subtitle={personnelNumber && `شماره پرسنلی ${isolateCode(personnelNumber)}`}
        onBack={() => returnTo(PERSONNEL_ROUTE)}
      />
      <Screen key={id} testID="screen-personnel-record" insetTop={false}>
        {isNew ? (
          <RecordTabs />
        ) : (
          <Answer
            read={record}
            heights={[40, 320]}
            hasOwnWords
            failureText="دریافت اطلاعات پرسنل انجام نشد."
            renderFailure={noAccessAs('دسترسی به این پرسنل ندارید.')}
          >
            {employee => <RecordTabs employee={employee} />}
          </Answer>
        )}
      </Screen>
    </>
  );
}
