import { customers, suppliers, type SampleCustomer, type SampleSupplier } from './businesses';
import { chance, pickBy, wholeBy } from './chance';
import { serverTime } from './days';
import { goods, type SampleGood } from './goods';
import { sampleId } from './ids';
import { fullName, staff } from './people';

export interface SampleOrderLine {
  orderDetailId: string;
  good: SampleGood;
  qty: number;
  assignmentQty: number;
  /** Rial, for one piece. */
  price: number;
  discount: number;
  netAmount: number;
}

export interface SampleOrder {
  orderHeaderId: string;
  kind: 'sale' | 'purchase';
  /** The other side: a customer of a sale, a supplier of a purchase. */
  customer?: SampleCustomer;
  supplier?: SampleSupplier;
  counterpartyName: string;
  city: string;
  province: string;
  number: number;
  /** "SO-" or "PO-" and the number. */
  poNo: string;
  /** "IN-" and a number once the invoice is issued, else empty. */
  invoiceNo: string;
  daysAgo: number;
  insertDate: string;
  stateId: string;
  stateText: string;
  isOpen: boolean;
  daysInState: number;
  origin: 'Direct' | 'Mirrored' | 'Pull';
  originText: string;
  userName: string;
  isRejected: boolean;
  isFaceToFace: boolean;
  isInPersonDelivery: boolean;
  lines: SampleOrderLine[];
  grossAmount: number;
  discount: number;
  netAmount: number;
}

const STATES = [
  { id: '8ecc3937-670b-4506-9583-34ffe6d70f3e', text: 'پیش‌نویس', isOpen: true },
  { id: '85a0e0f3-6c58-4bd2-9625-1debdbc3f477', text: 'پیش‌فاکتور', isOpen: true },
  { id: 'bbd1ba6e-c33f-4166-8e45-353d2c0f849b', text: 'بررسی مالی', isOpen: true },
  { id: '9fae675c-bac9-4ee0-bd97-1607aefa49bd', text: 'جمع‌آوری', isOpen: true },
  { id: 'a7c52c26-bf61-47df-896d-b58587ed5e88', text: 'فاکتور', isOpen: false, isInvoiced: true },
  { id: '81d7f3c8-c1e3-4bc2-ad45-99ddf6c178f9', text: 'ابطال', isOpen: false },
];

const ORIGINS = [
  { origin: 'Direct', originText: 'ایجادشده توسط من' },
  { origin: 'Mirrored', originText: 'آینه‌ای' },
  { origin: 'Pull', originText: 'کششی' },
] as const;

function linesOf(orderSeed: number, isInvoiced: boolean): SampleOrderLine[] {
  return Array.from({ length: wholeBy(orderSeed, 1, 9) }, (_, index) => {
    const seed = orderSeed * 100 + index;
    const good = pickBy(seed, goods);
    const qty = wholeBy(seed * 3, 1, 12) * good.minimumOrder;
    const discount = chance(seed * 5) < 0.3 ? Math.round((good.salePrice * qty * 0.05) / 1_000) * 1_000 : 0;
    return {
      orderDetailId: sampleId('orderLine', seed),
      good,
      qty,
      assignmentQty: isInvoiced || chance(seed * 7) < 0.6 ? qty : Math.floor(qty / 2),
      price: good.salePrice,
      discount,
      netAmount: good.salePrice * qty - discount,
    };
  });
}

/** When it was made: newest first, more of them the nearer to today, in working hours. */
function timeOf(index: number, count: number): { daysAgo: number; insertDate: string } {
  const age = (index / count) ** 3 * 150;
  const daysAgo = Math.floor(age);
  const minutesAfterOpening = Math.floor((1 - (age - daysAgo)) * (daysAgo === 0 ? 60 : 540));
  const hour = String(8 + Math.floor(minutesAfterOpening / 60)).padStart(2, '0');
  const minute = String(minutesAfterOpening % 60).padStart(2, '0');
  return { daysAgo, insertDate: serverTime(daysAgo, `${hour}:${minute}`) };
}

function orderOf(kind: SampleOrder['kind'], index: number, count: number): SampleOrder {
  const isSale = kind === 'sale';
  const seed = index + (isSale ? 1 : 1_001);
  const state = STATES[index % STATES.length];
  const { origin, originText } = ORIGINS[(index + Math.floor(index / STATES.length)) % ORIGINS.length];
  const customer = isSale ? pickBy(seed * 17, customers) : undefined;
  const supplier = isSale ? undefined : pickBy(seed * 17, suppliers);
  const place = customer ?? supplier;
  const { daysAgo, insertDate } = timeOf(index, count);
  const number = (isSale ? 14_000 : 5_000) + count - index;
  const lines = linesOf(seed, state.isInvoiced ?? false);
  const discount = lines.reduce((sum, line) => sum + line.discount, 0);
  const netAmount = lines.reduce((sum, line) => sum + line.netAmount, 0);

  return {
    orderHeaderId: sampleId('order', seed),
    kind,
    customer,
    supplier,
    counterpartyName: place?.businessName ?? '',
    city: place?.city ?? '',
    province: place?.province ?? '',
    number,
    poNo: `${isSale ? 'SO' : 'PO'}-${number}`,
    invoiceNo: state.isInvoiced ? `IN-${number - 3_000}` : '',
    daysAgo,
    insertDate,
    stateId: state.id,
    stateText: state.text,
    isOpen: state.isOpen,
    daysInState: Math.min(daysAgo, wholeBy(seed * 19, 0, 9)),
    origin,
    originText,
    userName: fullName(pickBy(seed * 23, staff.slice(1, 5))),
    isRejected: chance(seed * 29) < 0.08,
    isFaceToFace: isSale && chance(seed * 31) < 0.3,
    isInPersonDelivery: chance(seed * 37) < 0.25,
    lines,
    grossAmount: netAmount + discount,
    discount,
    netAmount,
  };
}

function ordersOf(kind: SampleOrder['kind'], count: number): SampleOrder[] {
  return Array.from({ length: count }, (_, index) => orderOf(kind, index, count));
}

/** 64 sale and 23 purchase requests, each kind newest first. */
export const orders: SampleOrder[] = [...ordersOf('sale', 64), ...ordersOf('purchase', 23)];
