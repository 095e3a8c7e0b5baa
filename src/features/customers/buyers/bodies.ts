/*
 * Turns the customer form into the request bodies for adding and updating. Both builders share the
 * same cleaning of names, choices and numbers, then add the fields that depend on the legal type.
 * Nothing is validated here: an incomplete number goes into the body as it is.
 */
import { digitsOnly, toLatinDigits } from '@/core/format/digits';

import { type Buyer, BUYER_TAB_TYPE, type BuyerForm } from './rules';

export type AddBuyerBody = ReturnType<typeof buildAddBuyerBody>;
export type UpdateBuyerBody = ReturnType<typeof buildUpdateBuyerBody>;

/**
 * An empty nickname or shop grade becomes null, while an empty name or address stays an empty
 * string.
 */
function sharedFields(form: BuyerForm) {
  return {
    mobileNumber: digitsOnly(form.mobileNumber),
    firstName: form.firstName.trim(),
    lastName: form.lastName.trim(),
    nickName: form.nickName.trim() || null,
    address: form.address.trim(),
    isActive: form.isActive,
    provinceId: form.provinceId,
    province: form.province,
    cityId: form.cityId,
    city: form.city,
    shopGradeId: form.shopGradeId || null,
    shopGrade: form.shopGrade || null,
  };
}

function companyNumbers(form: BuyerForm) {
  return {
    nationalId: digitsOnly(form.nationalId),
    economicCode: digitsOnly(form.economicCode),
    registeredNumber: digitsOnly(form.registeredNumber),
  };
}

/**
 * These two don't go through `digitsOnly` like the other numbers. Blank text comes out empty,
 * which the builders then leave out or turn into null.
 */
function contactNumbers(form: BuyerForm) {
  return { tell: toLatinDigits(form.tell).trim(), postalCode: toLatinDigits(form.postalCode).trim() };
}

/** For a new customer, missing numbers and the fields of the other legal type are left out. */
export function buildAddBuyerBody(form: BuyerForm, legalType: number) {
  const { tell, postalCode } = contactNumbers(form);
  // Spreading an empty string adds no key, so an empty `tell` or `postalCode` is absent from the
  // body, not sent as an empty value.
  return {
    ...sharedFields(form),
    ...(tell && { tell }),
    ...(postalCode && { postalCode }),
    legalType,
    ...(legalType === BUYER_TAB_TYPE.private
      ? { nationalCode: digitsOnly(form.nationalCode) }
      : { shopName: form.shopName.trim(), ...companyNumbers(form) }),
  };
}

/** For a stored customer, the same fields are sent as null. */
export function buildUpdateBuyerBody(form: BuyerForm, row: Buyer) {
  // The ids and the legal type come from the stored row, not from the form, so an edit can't move
  // a customer to the other type.
  const { shopId, userId, shopNetworkId = null, legalType } = row;
  // Kept in a variable because `fullName` is joined from the names trimmed here. Two empty names
  // would give a single space, which the second trim removes.
  const shared = sharedFields(form);
  const { tell, postalCode } = contactNumbers(form);
  return {
    shopId,
    userId,
    shopNetworkId,
    legalType,
    ...shared,
    fullName: `${shared.firstName} ${shared.lastName}`.trim(),
    shopName: form.shopName.trim() || null,
    tell: tell || null,
    postalCode: postalCode || null,
    nationalCode: legalType === BUYER_TAB_TYPE.private ? digitsOnly(form.nationalCode) : null,
    ...(legalType === BUYER_TAB_TYPE.legal
      ? companyNumbers(form)
      : { nationalId: null, economicCode: null, registeredNumber: null }),
  };
}
