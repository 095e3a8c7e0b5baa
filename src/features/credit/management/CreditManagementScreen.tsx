/*
 * Puts the header of the page above the credit management, which is shown through AccessGate for
 * the menu path of the credits.
 */
import { useAccess } from '@/core/session/useAccess';
import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { CREDIT_MENU_PATH } from '../rules';
import { CreditManagement } from './CreditManagement';

const TITLE = 'مدیریت اعتبارات';
const PAGES = [{ path: CREDIT_MENU_PATH, title: TITLE }];

export function CreditManagementScreen() {
  const { can } = useAccess();
  // The note about the currency is only useful next to amounts, so it is left out without access
  // to them.
  const subtitle = can({ anyMenuPath: [CREDIT_MENU_PATH] }) ? 'قیمت‌ها به ریال هستند' : undefined;
  return (
    <>
      <ScreenHeader
        testID="header-credits"
        title={TITLE}
        subtitle={subtitle}
        belowAppHeader
        onBack={backToMore}
      />
      <AccessGate pages={PAGES} screenTestID="screen-credits">
        <CreditManagement />
      </AccessGate>
    </>
  );
}
