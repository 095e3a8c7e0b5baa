import { NEXT_DEV_FIXTURE, registerDevFixture } from '@/core/devFixtures';
import { secondSeller, seller } from '@/features/sampleBusiness/businesses';
import { orders, type SampleOrder } from '@/features/sampleBusiness/orders';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import { BUYER_PROFORMA_STATE_ID, type OrderSummaryRow } from './rules';

const VAT_RATE = 0.1;

/** Why sellers took their proformas back; one of them gave no reason. */
const RETURN_REASONS = [
  'موجودی «لنت ترمز جلو» کافی نیست؛ لطفاً تعداد را به ۴ دست کاهش دهید یا تا رسیدن بار بعدی صبر کنید.',
  '',
  'قیمت‌ها از امروز تغییر کرده است.',
];

export function registerProformasDevFixtures(): void {
  const issued = orders.filter(({ kind, stateId }) => kind === 'sale' && stateId === BUYER_PROFORMA_STATE_ID);
  const returned = issued
    .slice(-RETURN_REASONS.length)
    .map((order, index) => ({ ...rowOf(order, index), editStateBackDesc: RETURN_REASONS[index] }));
  const underReview = issued.slice(0, -RETURN_REASONS.length).map(rowOf);

  registerDevFixture(
    'sal',
    'GET',
    `order/orderConfirmdList/${BUYER_PROFORMA_STATE_ID}`,
    (_body, _path, { params }) => {
      // A sale in the making is read from the same address, without the flag.
      if (!params.has('isRejected')) return NEXT_DEV_FIXTURE;
      return { list: params.get('isRejected') === 'true' ? returned : underReview };
    },
  );
}

function rowOf(order: SampleOrder, index: number): OrderSummaryRow {
  const warehouse = warehouses[index % warehouses.length];
  const vat = Math.round(order.netAmount * VAT_RATE);
  return {
    orderHeaderId: order.orderHeaderId,
    poNo: order.number,
    sellerBusinessName: (index % 3 === 1 ? secondSeller : seller).businessName,
    insertDate: order.insertDate,
    itemCount: order.lines.length,
    totalNetAmt: order.grossAmount,
    totalDiscount: order.discount,
    vat,
    totalNetAssignmentPayableAmt: order.netAmount + vat,
    totalNetAssignmentAmt: order.netAmount,
    warehouseCity: warehouse.city,
    warehouseAddress: warehouse.warehouseName,
  };
}
