/*
 * Shows the user's own commission, with a button that opens the statement sheet. One read feeds
 * the error check, the pull to refresh and the content, so a refresh updates them together. An
 * error replaces the content with `CommissionFailure`; otherwise `Answer` passes the data on to
 * `Overview`.
 */
import { useState } from 'react';

import { Screen, ScreenHeader } from '@/design';
import { Answer, backToMore, HeaderButton, usePullToRefresh, useReadError } from '@/patterns';

import { useMetricLookup, useMyCommission } from '../queries';
import { CommissionStatementSheet } from '../statement/CommissionStatementSheet';
import { CommissionFailure } from './CommissionFailure';
import { Overview } from './Overview';

export function MyCommissionScreen() {
  // Kept here because the button in the header opens the sheet, while the sheet closes itself
  // through `onClose`.
  const [isStatementOpen, setIsStatementOpen] = useState(false);
  const commission = useMyCommission();
  const error = useReadError(commission);
  // Shared by the overview and the statement, so a metric has the same title and unit in both.
  const lookup = useMetricLookup();
  const pull = usePullToRefresh(commission);

  // The statement button goes away while there is an error, but not while the commission is
  // loading. The sheet stays mounted outside the `Screen`, and only `visible` changes.
  return (
    <>
      <ScreenHeader
        belowAppHeader
        testID="header-my-commission"
        title="پورسانت من"
        onBack={backToMore}
        action={
          !error && (
            <HeaderButton
              testID="btn-commission-statement"
              label="صورتحساب"
              accessibilityLabel="صورتحساب پورسانت"
              icon="file-document-outline"
              onPress={() => setIsStatementOpen(true)}
            />
          )
        }
      />
      <Screen testID="screen-my-commission" insetTop={false} {...pull}>
        {error ? (
          <CommissionFailure error={error} read={commission} />
        ) : (
          <Answer read={commission} heights={[180, 120, 120]} failureText="پورسانت دریافت نشد.">
            {overview => <Overview overview={overview} lookup={lookup} />}
          </Answer>
        )}
      </Screen>
      <CommissionStatementSheet
        visible={isStatementOpen}
        lookup={lookup}
        onClose={() => setIsStatementOpen(false)}
      />
    </>
  );
}
