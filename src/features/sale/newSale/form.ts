/*
 * Defines the state of a new sale and the pure rules on it. `validate` picks the checks by sale
 * type and buyer mode and keeps the messages of those that fail. `effectiveDelivery` turns the
 * entered delivery into one that fits the current lists. It must run first, because the warehouse
 * check expects a warehouse that was filled in automatically to be there.
 */
import { isValidMobile } from '@/core/format/mobile';

import {
  type CustomerKind,
  DEFAULT_DELIVERY,
  type DeliveryChoice,
  EMPTY_NEW_CUSTOMER,
  type NewCustomerValues,
} from '../buyers/rules';
import { chosenOrOnly } from '../choices';
import type { BuyerLovEntry } from '../records';

export interface NewSaleForm {
  saleType: 'walkIn' | 'fixed';
  kind: CustomerKind;
  buyerMode: 'existing' | 'new';
  /**
   * One set of values serves all kinds of buyers. The checks read just those of the current kind.
   */
  values: NewCustomerValues;
  /**
   * Null for walk-in and new buyers. Opening a sale relies on this to tell a new buyer from an
   * existing one.
   */
  buyer: BuyerLovEntry | null;
  delivery: DeliveryChoice;
  /** Errors show after the first press of the button. */
  isSubmitted: boolean;
}

export const FIRST_FORM: NewSaleForm = {
  saleType: 'fixed',
  kind: 'private',
  buyerMode: 'existing',
  values: EMPTY_NEW_CUSTOMER,
  buyer: null,
  delivery: DEFAULT_DELIVERY,
  isSubmitted: false,
};

/**
 * Has keys for the buyer and the warehouse too, which are no customer values but have fields that
 * can show an error.
 */
export type NewSaleErrors = Partial<Record<keyof NewCustomerValues | 'buyer' | 'warehouseId', string>>;

/**
 * A check gives its message if it fails and false if it passes.
 */
type Checks = { [Field in keyof NewSaleErrors]: string | false };

/** Empty if the form can be sent. */
export function validate(form: NewSaleForm): NewSaleErrors {
  // Drops the passed checks, so that counting the keys tells whether the form is valid.
  return Object.fromEntries(Object.entries(checksOf(form)).filter(([, message]) => message));
}

function checksOf({ saleType, buyerMode, kind, values, buyer, delivery }: NewSaleForm): Checks {
  // Comes before the test of `buyerMode`, which is `existing` for a walk-in sale too and would
  // demand a buyer.
  if (saleType === 'walkIn') {
    return {
      walkInName: !values.walkInName.trim() && 'نام مشتری الزامی است.',
      mobileNumber: mobileError(values.mobileNumber),
    };
  }
  // The warehouse is checked once there is a buyer, so the user isn't asked for something that
  // can't be picked yet.
  if (buyerMode === 'existing') {
    return {
      buyer: !buyer && 'مشتری را انتخاب کنید.',
      warehouseId:
        !!buyer && !delivery.isFaceToFace && !delivery.warehouseId && 'انبار مشتری را انتخاب کنید.',
    };
  }
  // A new buyer has no warehouse to choose, so the delivery isn't checked. The landline may be
  // empty, or else needs a 0 and ten more digits: `02112345678` passes and `2112345678` fails.
  return {
    ...(kind === 'private' ? personChecks(values) : companyChecks(values)),
    tellNumber: !/^(0\d{10})?$/.test(values.tellNumber) && 'شماره تلفن معتبر وارد نمایید.',
    mobileNumber: mobileError(values.mobileNumber),
    address: !values.address.trim() && 'آدرس الزامی است.',
  };
}

function personChecks({ nationalCode, firstName, provinceId, cityId }: NewCustomerValues): Checks {
  // An empty code and one of the wrong length get different messages: `123456789` has 9 digits and
  // gets the one about the length.
  return {
    nationalCode: nationalCode
      ? nationalCode.length !== 10 && 'کد ملی باید ۱۰ رقم باشد.'
      : 'کد ملی الزامی است.',
    firstName: !firstName.trim() && 'نام الزامی است.',
    provinceId: !provinceId && 'استان را انتخاب کنید.',
    cityId: !cityId && 'شهر را انتخاب کنید.',
  };
}

/**
 * Asks for no province or city, unlike the checks for a person.
 */
function companyChecks({ nationalId, shopName }: NewCustomerValues): Checks {
  return {
    nationalId: nationalId
      ? nationalId.length !== 11 && 'شناسه ملی باید ۱۱ رقم باشد.'
      : 'شناسه ملی الزامی است.',
    shopName: !shopName.trim() && 'نام شرکت الزامی است.',
  };
}

/**
 * An empty number is reported as missing, not as invalid.
 */
function mobileError(mobile: string): string | false {
  return mobile ? !isValidMobile(mobile) && 'شماره موبایل معتبر نیست.' : 'شماره موبایل الزامی است.';
}

interface Choice {
  value: string;
}

/** The delivery to show and send: with the buyer's only warehouse, and without a source that isn't offered any more. */
export function effectiveDelivery(
  delivery: DeliveryChoice,
  warehouses: readonly Choice[],
  pullSources: readonly Choice[],
): DeliveryChoice {
  // Ignores a warehouse or source that is still entered, since neither applies to a handover in
  // person.
  if (delivery.isFaceToFace) return DEFAULT_DELIVERY;
  // Without a pick, a single warehouse `w` gives `w`, while `w` and `v` give null and leave the
  // choice to the user.
  const warehouseId = chosenOrOnly(delivery.warehouseId, warehouses);
  // A source counts if it is still offered and there is a warehouse. If `s` is entered but just
  // `t` is offered, the result is null.
  const source = pullSources.find(({ value }) => value === delivery.requestedOwnerSourceId);
  return {
    isFaceToFace: false,
    warehouseId,
    requestedOwnerSourceId: warehouseId && source ? source.value : null,
  };
}
