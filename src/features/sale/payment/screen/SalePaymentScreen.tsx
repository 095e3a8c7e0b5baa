/*
 * Puts together the payment step of a sale: buyer, payment term, customer credit, the shares with
 * their payments, and the closing buttons. The order and the payment header are separate reads
 * with their own loading and error display, so a failure of one doesn't hide the other. Pulling
 * down refreshes both. The term change is created here and handed to the parts that either start
 * it or must wait for it.
 */
import { formatCode } from '@/core/format/money';
import { allOf } from '@/core/server/read';
import { Screen, ScreenHeader } from '@/design';
import { Answer, OutdatedNotice, useMoves, usePullToRefresh, useRouteParams } from '@/patterns';

import { useInvoiceHeader } from '../../queries';
import { PULL_ORIGIN } from '../../rules';
import { SaleGate } from '../../SaleGate';
import { useSaleKind } from '../../SaleKindProvider';
import { usePaymentHeader } from '../queries';
import { BuyerCard } from './BuyerCard';
import { useChooseTerm } from './changes';
import { ClosingActions } from './ClosingActions';
import { CustomerCreditCard } from './CustomerCreditCard';
import { Shares } from './Shares';
import { TermSelect } from './TermSelect';

/** The last step of a sale: the user enters the payments, and makes the invoice final. */
export function SalePaymentScreen() {
  // The step is a component of its own so that its hooks, and the reads they start, run only when
  // SaleGate renders its content.
  return (
    <SaleGate>
      <PaymentStep />
    </SaleGate>
  );
}

function PaymentStep() {
  const { id, shopGradeId, poNo, origin } = useRouteParams('id', 'shopGradeId', 'poNo', 'origin');
  const { noun, path } = useSaleKind();
  const { returnTo } = useMoves();
  // An empty grade from the route is turned into null, so the reads and changes below share one
  // form for "no grade".
  const invoice = { orderHeaderId: id, shopGradeId: shopGradeId || null };
  const order = useInvoiceHeader(id);
  const payment = usePaymentHeader(invoice);
  // Shared on purpose: TermSelect runs it, while the shares and the closing buttons need to know
  // that it is busy, as the instalments are about to be replaced.
  const termChange = useChooseTerm(invoice);
  const pull = usePullToRefresh(payment, order);

  // The route's number fills the title before the order has loaded. If neither source has one, the
  // title goes without a number.
  const number = poNo || order.data?.poNo;
  // Either source is enough: the route can answer before the order arrives, and the order answers
  // when the route carries no origin.
  const isPullOrder = [origin, order.data?.orderOriginType].includes(PULL_ORIGIN);

  // The notice stands outside the scrolling Screen so that it stays in view. Going back leads to
  // this invoice's own path, whereas finalizing leads to the path without an id.
  return (
    <>
      <ScreenHeader
        testID="header-sale-payment"
        title={number ? `روش پرداخت فروش ${noun} ${formatCode(number)}` : 'روش پرداخت'}
        onBack={() => returnTo(path(id))}
      />
      {/* Without this notice, a saved payment that isn't shown yet would look lost. */}
      <OutdatedNotice read={allOf({ order, payment })} />
      <Screen testID="screen-sale-payment" insetTop={false} {...pull}>
        <Answer
          read={order}
          isNoticeAbove
          heights={[88]}
          failureText="دریافت فاکتور انجام نشد."
          errorTestID="payment-invoice-error"
        >
          {header => <BuyerCard header={header} />}
        </Answer>
        <TermSelect invoice={invoice} payment={payment} change={termChange} />
        <CustomerCreditCard ownerNetworkId={order.data?.ownerNetworkId ?? ''} />
        <Answer
          read={payment}
          isNoticeAbove
          heights={[80, 160]}
          failureText="دریافت پرداخت‌ها انجام نشد."
          errorTestID="payment-error"
        >
          {header => (
            <Shares
              invoice={invoice}
              header={header}
              isPullOrder={isPullOrder}
              isChangingTerm={termChange.isBusy}
            />
          )}
        </Answer>
        <ClosingActions
          invoice={invoice}
          order={order.data}
          payment={payment}
          isChangingTerm={termChange.isBusy}
          onFinalized={() => returnTo(path())}
        />
      </Screen>
    </>
  );
}
