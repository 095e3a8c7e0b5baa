/*
 * Defines the sample requisition and the ways to build one, either directly or from a sale's
 * order, and to turn it into the row that the lists show. Its lines carry the quantities through
 * collection and receipt, and lines of a sale also record their share from each warehouse. A line
 * has no stored id: it is derived from the requisition's id and the line's place, so the order of
 * `lines` must not change.
 */
import { sharesOf } from '@/features/sale/sample/allocation';
import { serverNow } from '@/features/sampleBusiness/days';
import type { SampleGood } from '@/features/sampleBusiness/goods';
import { sampleId } from '@/features/sampleBusiness/ids';
import type { LivingOrder } from '@/features/sampleBusiness/living/orderBook';
import { fullName, staff } from '@/features/sampleBusiness/people';
import { type SampleWarehouse, warehouses, warehousesOfCustomer } from '@/features/sampleBusiness/warehouses';

import { REQUISITION_KIND, type RequisitionRow } from '../requisitions/rules';

/** In "shipping", a requisition with a bill's number can be received. In "onRoad", the sender no longer lists it. */
export type Stage =
  'inProgress' | 'collection' | 'shipping' | 'onRoad' | 'permanent' | 'received' | 'returned';

export interface SampleLine {
  good: SampleGood;
  askedQty: number;
  /**
   * What leaves the sender, and what the receiver is expected to count.
   */
  collectedQty: number;
  /** Set if the receiver has counted another quantity. */
  receivedQty?: number;
  /** The highest quantity that can be collected, if it is lower than the warehouse's stock. */
  freeQty?: number;
  /** For a sale: the quantity from each warehouse. */
  shares?: [warehouseId: string, qty: number][];
  /** Replaces the good's own location. */
  location?: string | null;
}

export interface SampleRequisition {
  id: string;
  number: number;
  kind: keyof typeof KINDS;
  stage: Stage;
  from?: SampleWarehouse;
  /** One of the business's own warehouses. */
  to?: SampleWarehouse;
  /**
   * Set for a sale. Its details then replace the requisition's own in `rowOf`, and moving the
   * requisition can move the order.
   */
  order?: LivingOrder;
  lines: SampleLine[];
  at: string;
  /** The sender's history includes it. */
  isShipped?: boolean;
  /** Values that a user has entered or that the seed sets. */
  fields: Partial<RequisitionRow>;
  /**
   * Oldest first, beginning with the stage in which the requisition was created.
   */
  steps: { stage: Stage; at: string; reason?: string }[];
}

const KINDS = {
  sale: 'فروش',
  warehouseTransfer: 'انتقال بین انبار',
  returnedSale: 'برگشت از فروش',
  initialStock: 'موجودی اولیه',
};

/**
 * The ninth entry of `staff`, so the list must have at least nine.
 */
export const KEEPER = fullName(staff[8]);

/**
 * A new line counts as collected in full: a quantity of 5 gives 5 asked and 5 collected.
 */
export function lineOf(good: SampleGood, qty: number): SampleLine {
  return { good, askedQty: qty, collectedQty: qty };
}

type Start = Pick<SampleRequisition, 'number' | 'kind' | 'stage' | 'lines'> & Partial<SampleRequisition>;

export function requisitionOf(start: Start): SampleRequisition {
  const { number, stage, at = serverNow() } = start;
  // `start` comes last, so a given id or given fields replace the defaults. One created directly
  // in a late stage has just that stage as its step, without the earlier ones.
  return { id: sampleId('requisition', number), at, fields: {}, steps: [{ stage, at }], ...start };
}

/** A requisition for the quantities that the warehouses have reserved for a sale. */
export function saleRequisitionOf(
  order: LivingOrder,
  start: Pick<Start, 'number' | 'stage'> & Partial<Start>,
): SampleRequisition {
  // Lines that aren't goods or have nothing assigned are left out, as are empty shares, so that no
  // warehouse is named without a quantity to collect.
  const lines = order.lines
    .filter(({ good, assignmentQty }) => good.kind === 'goods' && assignmentQty > 0)
    .map(line => ({
      ...lineOf(line.good, line.assignmentQty),
      shares: [...sharesOf(line)].filter(([, qty]) => qty > 0),
    }));
  // `from` is the first collecting warehouse, although the shares may name several. It is
  // undefined if no line remains.
  return requisitionOf({ kind: 'sale', order, lines, from: collectorsOf(lines)[0], ...start });
}

/**
 * Filtering `warehouses` gives each collector once and in that list's order, however many lines it
 * serves.
 */
function collectorsOf(lines: SampleLine[]): SampleWarehouse[] {
  return warehouses.filter(({ warehouseId }) =>
    lines.some(({ shares }) => shares?.some(([id]) => id === warehouseId)),
  );
}

export function lineIdOf({ id }: SampleRequisition, place: number): string {
  // Replaces the first `-0000-` group with the place counted from one: place 0 gives `-0001-` and
  // place 11 gives `-0012-`. An id without that group would give all its lines the same id.
  return id.replace('-0000-', `-${String(place + 1).padStart(4, '0')}-`);
}

export function isOnRoad({ stage, fields }: SampleRequisition): boolean {
  // A bill's number is enough to put a requisition in shipping on the road, without a change of
  // stage.
  return stage === 'onRoad' || (stage === 'shipping' && !!fields.billOfLanding);
}

function saleFieldsOf({ orderHeaderId, number, invoiceNo, userName, warehouseId, customer }: LivingOrder) {
  const choices = warehousesOfCustomer(customer?.shopId ?? '');
  // Falls back to the customer's first warehouse if the order's isn't among them, so the customer
  // needs at least one.
  const to = choices.find(each => each.warehouseId === warehouseId) ?? choices[0];
  // The invoice number keeps only its digits, so `A-1042` becomes 1042; one without digits becomes
  // null.
  return {
    orderHeaderId,
    referenceId: number,
    invoiceNo: Number(invoiceNo.replace(/\D/g, '')) || null,
    referenceInsertUserName: userName,
    detailOwnerBusinessId: customer?.shopId,
    detailOwnerBusinessName: customer?.businessName,
    buyerMobile: customer?.person.mobileNumber,
    toWarehouseId: to.warehouseId,
    toWarehouseName: to.warehouseName,
    warehouseName: to.warehouseName,
    toWarehouseAddress: customer?.address,
    prev: customer?.province,
    city: customer?.city,
  };
}

/** The row in the server's lists. */
export function rowOf(requisition: SampleRequisition): RequisitionRow {
  const { id, number, kind, stage, from, to, order, lines, at, fields } = requisition;
  const state = { inProgress: 'اولویت جمع آوری', collection: 'جمع آوری' }[stage as string] ?? 'ارسال';
  // Without an order, only the sender collects. If there is no sender either, the list of
  // collectors is empty.
  const collectors = order ? collectorsOf(lines) : warehouses.filter(each => each === from);
  // Later values win: the sale's details replace the basic ones, and `fields` replaces both.
  // Requisition 701 would have reference 5701, but its seeded field makes it 101.
  return {
    requisitionHeaderId: id,
    factorId: `RH-${number}`,
    referenceId: number + 5_000,
    requisitionKind: REQUISITION_KIND[kind],
    requisitionKindDesc: KINDS[kind],
    insertDate: at,
    orderDate: at,
    rdCountRows: lines.length,
    rdSumQty: lines.reduce((sum, { collectedQty }) => sum + collectedQty, 0),
    fromWarehouseId: from?.warehouseId,
    fromWarehouseName: from?.warehouseName,
    toWarehouseId: to?.warehouseId,
    toWarehouseName: to?.warehouseName,
    warehouseName: to?.warehouseName,
    city: to?.city,
    collectionWarehouses: collectors.map(({ warehouseName }) => `${warehouseName} (${state})`).join('، '),
    ...(order && saleFieldsOf(order)),
    ...fields,
  };
}
