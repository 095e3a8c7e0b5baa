import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { DueReminders } from './DueReminders';
import { DUE_REMINDERS_PAGE } from './rules';

/** What the server's daily job has reminded of, and the way to run it now. */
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
