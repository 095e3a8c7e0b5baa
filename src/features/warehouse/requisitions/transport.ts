/*
 * Converts carrier details between a requisition row, the form and the request bodies.
 * `transportValuesFromRow` fills the form, and `toBillOfLadingBody` and `permanentBodyOf` turn its
 * values into a body. Both rely on `carrierOf` for the name and the cost, but each has its own
 * rule for the bill's number.
 */
import { rialText } from '@/core/format/money';

import {
  type CarrierFields,
  isInitialStock,
  type RequisitionRow,
  type RequisitionStateChange,
} from './rules';

/** The values of the carrier form. */
export interface TransportValues {
  transporterCompanyName: string;
  billOfLanding: string;
  /** Whole Rial. */
  transportationCost: number | null;
  description: string;
}

export interface BillOfLadingBody extends CarrierFields {
  requisitionHeaderId: string;
  description: string;
}

/**
 * Missing texts become empty strings, while a missing cost stays null, so that it differs from an
 * entered 0.
 */
export function transportValuesFromRow(row: RequisitionRow): TransportValues {
  return {
    transporterCompanyName: row.transporterCompanyName ?? '',
    billOfLanding: row.billOfLanding ?? '',
    transportationCost: row.transportationCost ?? null,
    description: row.description ?? '',
  };
}

/**
 * A blank name and a cost of null or 0 are left out of the body altogether.
 */
function carrierOf({ transportationCost, ...values }: TransportValues): CarrierFields {
  const transporterCompanyName = values.transporterCompanyName.trim();
  return {
    ...(transporterCompanyName ? { transporterCompanyName } : {}),
    ...(transportationCost ? { transportationCost } : {}),
  };
}

/**
 * Unlike the carrier's name and cost, the description and the bill's number are sent even if they
 * are empty.
 */
export function toBillOfLadingBody(requisitionHeaderId: string, values: TransportValues): BillOfLadingBody {
  const { description, billOfLanding } = values;
  return { requisitionHeaderId, description, billOfLanding: billOfLanding.trim(), ...carrierOf(values) };
}

/** Initial stock has no carrier. A bill's number is only sent if the bill had none. */
export function permanentBodyOf(
  row: RequisitionRow,
  values: TransportValues,
): Omit<RequisitionStateChange, 'stateForward'> {
  const { description } = values;
  const billOfLanding = values.billOfLanding.trim();
  const body = { requisitionHeaderId: row.requisitionHeaderId, description };
  if (isInitialStock(row)) return body;
  // If the row already has bill 12 and the form says 15, no number is sent; if the row has none,
  // 15 is.
  return { ...body, ...carrierOf(values), ...(billOfLanding && !row.billOfLanding ? { billOfLanding } : {}) };
}

export function freightText({ transportationCost }: RequisitionRow): string | null {
  return transportationCost ? rialText(transportationCost) : null;
}
