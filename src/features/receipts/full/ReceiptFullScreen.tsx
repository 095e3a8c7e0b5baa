/*
 * Shows header, amounts and instruments of a receipt one below the other, without tabs. The page
 * checks `FULL_VIEW_RULE`, the same rule by which `ReceiptActions` offers its button, because the
 * route can also be reached without that button. Users who fail the rule see a notice that points
 * them to the ordinary detail page.
 */
import { isolateCode } from '@/core/format/digits';
import { useAccess } from '@/core/session/useAccess';
import { AppText, EmptyState, Screen, ScreenHeader } from '@/design';
import { AccessGate, useMoves, usePullToRefresh, useRouteParams } from '@/patterns';

import { AmountsCard } from '../parts/AmountsCard';
import { ReceiptAnswer } from '../parts/ReceiptAnswer';
import { ReceiptInstruments } from '../parts/ReceiptInstruments';
import { useReceipt } from '../queries';
import { FULL_VIEW_RULE } from '../rules';
import { HeaderFormCard } from './HeaderFormCard';

/** The accountants' view of a receipt, all on one page. */
export function ReceiptFullScreen() {
  const { id } = useRouteParams('id');
  const receipt = useReceipt(id);
  // Pull-to-refresh is given the receipt's read; the instruments have a read of their own inside
  // `ReceiptInstruments`.
  const pull = usePullToRefresh(receipt);
  // The check is made inside `AccessGate`, so the gate comes first and the denial is drawn on the
  // normal screen with its header.
  const { can } = useAccess();
  const { goBack } = useMoves();
  // Undefined while loading, after a failure or when no receipt was found; the title then goes
  // without a number.
  const number = receipt.data?.row?.receiptNoStr;

  return (
    <>
      <ScreenHeader
        testID="header-receipt-full"
        title={number ? `نمایش کامل ${isolateCode(number)}` : 'نمایش کامل رسید'}
        onBack={() => goBack('/orders')}
      />
      <AccessGate pages={[]} heights={[240]} screenTestID="screen-receipt-full">
        <Screen testID="screen-receipt-full" insetTop={false} {...pull}>
          {can(FULL_VIEW_RULE) ? (
            <ReceiptAnswer receipt={receipt} heights={[240]}>
              {(row, columns) => (
                <>
                  <HeaderFormCard row={row} />
                  <AmountsCard row={row} columns={columns} />
                  <AppText variant="label" tone="muted">
                    ابزارهای دریافت
                  </AppText>
                  <ReceiptInstruments receiptId={id} row={row} />
                </>
              )}
            </ReceiptAnswer>
          ) : (
            <EmptyState
              testID="receipt-full-denied"
              icon="lock-outline"
              title="این بخش فقط برای حسابداران است"
              description="برای دیدن جزئیات رسید، از صفحهٔ جزئیات رسید استفاده کنید."
            />
          )}
        </Screen>
      </AccessGate>
    </>
  );
}
