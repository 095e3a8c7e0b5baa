/*
 * Shows the settings as two tabs under a segmented control and opens on the account. Only the
 * chosen tab is mounted, so a switch of tabs drops the local state of the one left behind.
 */
import { useState } from 'react';

import { Screen, ScreenHeader, SegmentedControl } from '@/design';
import { backToMore } from '@/patterns';

import { AccountTab } from './AccountTab';
import { LayoutTab } from './LayoutTab';

const TABS = [
  { value: 'account', label: 'حساب کاربری' },
  { value: 'layout', label: 'چیدمان' },
] as const;

/**
 * Derived from TABS as "account" or "layout". A value added there widens this type by itself, but
 * the screen would show LayoutTab for it until it gets a branch.
 */
type SettingsTab = (typeof TABS)[number]['value'];

export function SettingsScreen() {
  const [tab, setTab] = useState<SettingsTab>('account');
  return (
    <>
      <ScreenHeader testID="header-settings" title="تنظیمات" onBack={backToMore} belowAppHeader />
      <Screen testID="screen-settings" insetTop={false}>
        <SegmentedControl
          testID="settings-tabs"
          accessibilityLabel="بخش تنظیمات"
          options={TABS}
          value={tab}
          onChange={setTab}
        />
        {tab === 'account' ? <AccountTab /> : <LayoutTab />}
      </Screen>
    </>
  );
}
