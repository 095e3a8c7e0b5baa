/*
 * Shows the customer register under its own header. The register is a child of the access gate,
 * which is given the buyer menu path.
 */
import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { BUYER_MENU_PATH } from '../rules';
import { BuyerRegister } from './BuyerRegister';

const TITLE = 'اطلاعات مشتریان';

export function BuyerInfoScreen() {
  return (
    <>
      <ScreenHeader testID="header-buyers" title={TITLE} belowAppHeader onBack={backToMore} />
      <AccessGate pages={[{ path: BUYER_MENU_PATH, title: TITLE }]} screenTestID="screen-buyers">
        <BuyerRegister />
      </AccessGate>
    </>
  );
}
