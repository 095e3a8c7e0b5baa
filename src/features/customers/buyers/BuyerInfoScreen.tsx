import { ScreenHeader } from '@/design';
import { AccessGate, backToMore } from '@/patterns';

import { BuyerRegister } from './BuyerRegister';
import { BUYER_MENU_PATH } from '../rules';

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
