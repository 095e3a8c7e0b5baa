/*
 * Puts the supplier list behind an access check for its menu path; the header sits outside the
 * gate, so the way back doesn't depend on access.
 */
import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { VENDOR_MENU_PATH } from '../rules';
import { VendorRegister } from './VendorRegister';

export function VendorListScreen() {
  return (
    <>
      <ScreenHeader testID="header-vendors" title="تامین‌کنندگان" belowAppHeader onBack={backToMore} />
      <AccessGate
        pages={[{ path: VENDOR_MENU_PATH, title: 'تعریف تامین‌کننده' }]}
        screenTestID="screen-vendors"
      >
        <VendorRegister />
      </AccessGate>
    </>
  );
}
