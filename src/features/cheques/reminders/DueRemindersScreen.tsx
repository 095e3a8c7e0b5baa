import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { DueReminders } from './DueReminders';
import { DUE_REMINDERS_PAGE } from './rules';

/** The reminders of the server's daily job, and a button to run it now. */
export function DueRemindersScreen() {
  return (
    <AccessGate
      pages={[DUE_REMINDERS_PAGE]}
      screenTestID="screen-due-reminders"
      header={<ScreenHeader title={DUE_REMINDERS_PAGE.title} belowAppHeader onBack={backToMore} />}
    >
      <DueReminders />
    </AccessGate>
  );
}
