import { digitsOnly } from '@/core/format/digits';
import type { GradeChoice, PlaceChoice } from '@/core/server/places';

import { type Buyer, BUYER_TAB_TYPE, type BuyerForm } from './rules';

/** The server takes each choice by its id and by its name. */
export interface ChosenNames {
  province: string;
  city: string;
  shopGrade: string | null;
}

/** A list that hasn't come is undefined. */
interface ChoiceLists {
  provinces?: PlaceChoice[];
  cities?: PlaceChoice[];
  grades?: GradeChoice[];
}

export type AddBuyerBody = ReturnType<typeof buildAddBuyerBody>;
export type UpdateBuyerBody = ReturnType<typeof buildUpdateBuyerBody>;

/** While a list is missing, a choice that wasn't changed keeps its stored name: an edit never empties an address. */
export function chosenNamesOf(
  form: BuyerForm,
  { provinces, cities, grades }: ChoiceLists,
  row?: Buyer,
): ChosenNames {
  const stored = (field: keyof ChosenNames) =>
    row?.[`${field}Id`] === form[`${field}Id`] ? row[field] : null;
  const province = provinces
    ? provinces.find(({ value }) => value === form.provinceId)?.label
    : stored('province');
  const city = cities ? cities.find(({ value }) => value === form.cityId)?.label : stored('city');
  const shopGrade = grades
    ? grades.find(({ value }) => value === form.shopGradeId)?.grade
    : stored('shopGrade');
  return { province: province ?? '', city: city ?? '', shopGrade: shopGrade ?? null };
}

function sharedFields(form: BuyerForm, names: ChosenNames) {
  return {
    mobileNumber: digitsOnly(form.mobileNumber),
    firstName: form.firstName.trim(),
    lastName: form.lastName.trim(),
    nickName: form.nickName.trim() || null,
    address: form.address.trim(),
    isActive: form.isActive,
    provinceId: form.provinceId,
    cityId: form.cityId,
    shopGradeId: form.shopGradeId || null,
    ...names,
  };
}

function companyNumbers(form: BuyerForm) {
  return {
    nationalId: digitsOnly(form.nationalId),
    economicCode: digitsOnly(form.economicCode),
    registeredNumber: digitsOnly(form.registeredNumber),
  };
}

/** What a new customer lacks is left out. */
export function buildAddBuyerBody(form: BuyerForm, legalType: number, names: ChosenNames) {
  const tell = form.tell.trim();
  const postalCode = form.postalCode.trim();
  return {
    ...sharedFields(form, names),
    ...(tell && { tell }),
    ...(postalCode && { postalCode }),
    legalType,
    ...(legalType === BUYER_TAB_TYPE.private
      ? { nationalCode: digitsOnly(form.nationalCode) }
      : { shopName: form.shopName.trim(), ...companyNumbers(form) }),
  };
}

/** What a stored customer lacks is sent as null. */
export function buildUpdateBuyerBody(form: BuyerForm, row: Buyer, names: ChosenNames) {
  const { shopId, userId, shopNetworkId = null, legalType } = row;
  const shared = sharedFields(form, names);
  return {
    shopId,
    userId,
    shopNetworkId,
    legalType,
    ...shared,
    fullName: `${shared.firstName} ${shared.lastName}`.trim(),
    shopName: form.shopName.trim() || null,
    tell: form.tell.trim() || null,
    postalCode: form.postalCode.trim() || null,
    nationalCode: legalType === BUYER_TAB_TYPE.private ? digitsOnly(form.nationalCode) : null,
    ...(legalType === BUYER_TAB_TYPE.legal
      ? companyNumbers(form)
      : { nationalId: null, economicCode: null, registeredNumber: null }),
  };
}
