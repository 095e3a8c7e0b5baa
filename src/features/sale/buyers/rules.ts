/*
 * Turns what is entered or picked about a buyer into request bodies and display texts, without
 * side effects. A new buyer takes two steps: `newBuyerBody` makes the registration, and the ids
 * that come back go into `invoiceForNewBuyer`. Existing and walk-in buyers go straight to their
 * invoice builder. The three builders spread `saleOf` first and then add or override fields, and
 * the two for registered buyers share one rule for the warehouse.
 */
import { isolateCode, toLatinDigits, toPersianDigits } from '@/core/format/digits';
import type { ItemKind } from '@/core/server/itemKinds';
import type { Sparse } from '@/core/server/records';

import { SALE_KINDS } from '../kinds';
import type { BuyerLovEntry } from '../records';

/** A person or a company. */
export type CustomerKind = 'private' | 'juridical';

export function legalTypeOf(kind: CustomerKind): 1 | 2 {
  return kind === 'private' ? 1 : 2;
}

/**
 * `Number` lets the type arrive as text, so both 2 and '2' give a company. Anything else, a
 * missing type included, counts as a person.
 */
export function customerKindOf({ legalType }: BuyerLovEntry): CustomerKind {
  return Number(legalType) === 2 ? 'juridical' : 'private';
}

type Names = Pick<BuyerLovEntry, 'firstName' | 'lastName' | 'shopName'>;

/** The name for an invoice, untrimmed. */
function customerFullName(kind: CustomerKind, { firstName, lastName, shopName }: Names): string {
  // Missing parts become empty text rather than the word "undefined". The space between the names
  // stays, so a first name alone ends with a space; `buyerName` trims it for display.
  return kind === 'private' ? `${firstName ?? ''} ${lastName ?? ''}` : (shopName ?? '');
}

export function buyerName(kind: CustomerKind, buyer: BuyerLovEntry): string {
  return customerFullName(kind, buyer).trim();
}

/**
 * Only the code gets Persian digits here; digits inside the name stay as they are.
 * `changeCustomerLabel` converts its whole text instead.
 */
export function buyerTitle(kind: CustomerKind, buyer: BuyerLovEntry): string {
  return `${isolateCode(toPersianDigits(buyer.detailCode ?? ''))} - ${buyerName(kind, buyer)}`;
}

/**
 * Drops missing parts before joining, so a city alone has no separator, and a buyer with neither
 * gives an empty string.
 */
export function buyerLocation({ city, province }: BuyerLovEntry, separator = ' | '): string {
  return [city, province].filter(Boolean).join(separator);
}

/** `remCreditStr` is what the customer owes, and `remDebitStr` is what the seller owes the customer. */
export function buyerBalance({ remDebit, remDebitStr, remCreditStr }: BuyerLovEntry, absent = '۰'): string {
  // Only an exact 0 in `remDebit` selects the debtor text. A missing `remDebit` therefore falls to
  // the creditor text, with `absent` in place of the amount.
  return remDebit === 0
    ? `مانده بدهکار: ${remCreditStr ?? absent} ریال`
    : `مانده بستانکار: ${remDebitStr ?? absent} ریال`;
}

export function changeCustomerLabel(buyer: BuyerLovEntry): string {
  // `||` rather than `??`, so an empty shop name also falls back to the full name.
  const title = `${isolateCode(buyer.detailCode)} - ${buyer.shopName || buyer.fullName || ''}`;
  return toPersianDigits([title, buyerLocation(buyer), buyerBalance(buyer, '')].filter(Boolean).join(' | '));
}

/** The fixed buyers with exactly this number, each once. */
export function findWalkInMatches(mobile: string, buyers: readonly BuyerLovEntry[]): BuyerLovEntry[] {
  const number = mobile.trim();
  // The check for an empty number matters: without it, a blank entry would match buyers stored
  // with an empty number.
  const matches = buyers.filter(({ mobileNumber }) => number !== '' && mobileNumber === number);
  // Keeps a buyer only at the first place where its id occurs. With ids a, a, b, the second a
  // finds place 0 instead of its own place 1 and is dropped.
  return matches.filter(
    (buyer, place) => matches.findIndex(other => other.shopNetworkId === buyer.shopNetworkId) === place,
  );
}

export const EMPTY_NEW_CUSTOMER = {
  walkInName: '',
  firstName: '',
  lastName: '',
  nationalCode: '',
  shopName: '',
  managerFirstName: '',
  managerLastName: '',
  economicCode: '',
  nationalId: '',
  registeredNumber: '',
  mobileNumber: '',
  tellNumber: '',
  address: '',
  postalCode: '',
  provinceId: null as string | null,
  cityId: null as string | null,
  shopGradeId: null as string | null,
};

/**
 * Derived from the empty form, so a field added there must also be filled wherever these values
 * are built.
 */
export type NewCustomerValues = typeof EMPTY_NEW_CUSTOMER;

export interface DeliveryChoice {
  /** The goods are handed over at the counter. The invoice then has no warehouse. */
  isFaceToFace: boolean;
  /** One of the buyer's warehouses. */
  warehouseId: string | null;
  /** The supplier of a pull order; null if the goods come from stock. */
  requestedOwnerSourceId: string | null;
}

export const DEFAULT_DELIVERY: DeliveryChoice = {
  isFaceToFace: true,
  warehouseId: null,
  requestedOwnerSourceId: null,
};

export type NewBuyerBody = ReturnType<typeof newBuyerBody>;

export function newBuyerBody(kind: CustomerKind, values: NewCustomerValues) {
  const { firstName, lastName, nationalCode, economicCode, nationalId, registeredNumber } = values;
  // A company sends its manager's names as `firstName` and `lastName`, and has no `nationalCode`
  // key at all. A person sends the three company fields as null.
  const identity =
    kind === 'private'
      ? { firstName, lastName, nationalCode, economicCode: null, nationalId: null, registeredNumber: null }
      : {
          firstName: values.managerFirstName,
          lastName: values.managerLastName,
          economicCode: toLatinDigits(economicCode),
          nationalId,
          registeredNumber: toLatinDigits(registeredNumber),
        };
  return {
    ...identity,
    isFaceToFace: true,
    isActive: true,
    legalType: legalTypeOf(kind),
    shopName: customerFullName(kind, values),
    shopGradeId: values.shopGradeId,
    mobileNumber: values.mobileNumber,
    tell: values.tellNumber,
    cityId: values.cityId ?? '',
    postalCode: values.postalCode,
    address: values.address,
  };
}

/** The ids of a new buyer and of the warehouse that the server has given to the buyer. */
export type BuyerRegistration = Sparse<{ shopNetworkId: string; warehouseId: string }>;

export interface NewInvoiceBody {
  fullName: string;
  /**
   * Missing for a walk-in buyer, whose invoice carries just the name, address and phone number.
   */
  ownerNetworkId?: string | null;
  /** Missing for a walk-in buyer; null if nothing is shipped; empty for a shipment without a known warehouse. */
  warehouseId?: string | null;
  address: string;
  tel: string | null | undefined;
  /** Marks the kind of sale. It is true even if the goods are shipped. */
  isFaceToFace: true;
  category: string;
  requestedOwnerSourceId: string | null;
}

/**
 * The fields common to all invoices. Builders must spread this first, because a later key wins:
 * that is how an existing buyer's invoice replaces the null supplier.
 */
function saleOf(saleKind: ItemKind) {
  return {
    isFaceToFace: true,
    category: SALE_KINDS[saleKind].category,
    requestedOwnerSourceId: null,
  } as const;
}

/**
 * Services and counter sales give null even if a warehouse is still selected, so a leftover choice
 * isn't sent. For shipped goods, 'w' stays 'w' and null becomes an empty string.
 */
function warehouseOf({ isFaceToFace, warehouseId }: DeliveryChoice, saleKind: ItemKind): string | null {
  return saleKind === 'service' || isFaceToFace ? null : (warehouseId ?? '');
}

export function invoiceForWalkIn(values: NewCustomerValues, saleKind: ItemKind): NewInvoiceBody {
  // Runs of whitespace shrink to one space before the ends are trimmed, so '  a   b ' becomes 'a
  // b'.
  const fullName = values.walkInName.replace(/\s+/g, ' ').trim();
  return { ...saleOf(saleKind), fullName, address: values.address, tel: values.mobileNumber };
}

export function invoiceForExistingBuyer(
  kind: CustomerKind,
  buyer: BuyerLovEntry,
  delivery: DeliveryChoice,
  saleKind: ItemKind,
): NewInvoiceBody {
  return {
    ...saleOf(saleKind),
    fullName: customerFullName(kind, buyer),
    ownerNetworkId: buyer.shopNetworkId,
    warehouseId: warehouseOf(delivery, saleKind),
    address: buyer.address ?? '',
    tel: buyer.mobileNumber,
    requestedOwnerSourceId: delivery.requestedOwnerSourceId || null,
  };
}

export function invoiceForNewBuyer(
  kind: CustomerKind,
  values: NewCustomerValues,
  registration: BuyerRegistration,
  delivery: DeliveryChoice,
  saleKind: ItemKind,
): NewInvoiceBody {
  // The warehouse from the registration comes first, and the one chosen in the form is used only
  // if the server sent none. `warehouseOf` still turns it into null for a service or a counter
  // sale.
  const warehouseId = registration.warehouseId ?? delivery.warehouseId;
  return {
    ...saleOf(saleKind),
    fullName: customerFullName(kind, values),
    ownerNetworkId: registration.shopNetworkId,
    warehouseId: warehouseOf({ ...delivery, warehouseId }, saleKind),
    address: values.address,
    tel: values.mobileNumber,
  };
}
