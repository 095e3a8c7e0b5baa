/*
 * Lists the configured support numbers and asks the system to dial the one that is pressed. If
 * that fails, a flag shows a message below the numbers, which asks the user to write the number
 * down. A button under the card leads to the support tickets.
 */
import { router } from 'expo-router';
import { useState } from 'react';
import { Linking } from 'react-native';

import { AppButton, AppText, Card, InlineMessage, Screen, ScreenHeader } from '@/design';
import { backToMore } from '@/patterns';

import { TICKETS_ROUTE } from '../rules';
import { PhoneRow } from './PhoneRow';
import { SUPPORT_PHONES } from './phones';

export function SupportContactScreen() {
  // One flag serves all numbers, since the message names none of them.
  const [hasCallFailed, setHasCallFailed] = useState(false);

  function call(tel: string) {
    // Removes the message of an earlier try, so it comes back only if this try fails too.
    setHasCallFailed(false);
    // The promise rejects if nothing on the device can open a `tel:` address. Success means that
    // the dialer was opened, not that a call took place.
    Linking.openURL(tel).catch(() => setHasCallFailed(true));
  }

  return (
    <>
      <ScreenHeader
        belowAppHeader
        testID="header-support-contact"
        title="ارتباط با پشتیبانی"
        onBack={backToMore}
      />
      <Screen testID="screen-support-contact" insetTop={false}>
        <Card>
          <AppText tone="secondary">
            در صورتی که به راهنمایی نیاز دارید، با شماره‌های زیر تماس بگیرید.
          </AppText>
          {SUPPORT_PHONES.map(({ display, tel }, place) => (
            <PhoneRow
              key={tel}
              testID={`support-phone-${place}`}
              display={display}
              onPress={() => call(tel)}
            />
          ))}
          {hasCallFailed && (
            <InlineMessage
              testID="support-call-error"
              tone="danger"
              text="تماس از این دستگاه ممکن نیست؛ شماره را یادداشت کنید."
            />
          )}
        </Card>
        <AppButton
          testID="btn-support-tickets"
          title="درخواست‌های پشتیبانی"
          variant="secondary"
          onPress={() => router.navigate(TICKETS_ROUTE)}
        />
      </Screen>
    </>
  );
}
