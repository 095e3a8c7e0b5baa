/*
 * Reads the rows of the customer list from the sample business's shared customer book, and writes
 * submitted bodies back into it. A body passes through detailsOf, which checks the mobile number
 * and fills in missing texts, before a customer is registered or overwritten in place. Nicknames
 * live beside the book in a map keyed by the customer object, so a customer has to stay the same
 * object through an edit. A refusal is thrown as DevFixtureRefusal before the book is changed.
 */
import { DevFixtureRefusal } from '@/core/server/devFixtures';
import { customerGrades, type SampleCustomer } from '@/features/sampleBusiness/businesses';
import { allCustomers, findCustomer, registerCustomer } from '@/features/sampleBusiness/living/customerBook';
import { freshNumber } from '@/features/sampleBusiness/living/living';
import { allOrders } from '@/features/sampleBusiness/living/orderBook';
import { fullName, personOf, type SamplePerson } from '@/features/sampleBusiness/people';

import type { AddBuyerBody, UpdateBuyerBody } from '../buyers/bodies';
import { type Buyer, BUYER_TAB_TYPE } from '../buyers/rules';

/**
 * Names and mobile number are required even for an update, since detailsOf reads them without a
 * fallback.
 */
export type BuyerBody = Partial<UpdateBuyerBody> &
  Pick<AddBuyerBody, 'mobileNumber' | 'firstName' | 'lastName'>;

/**
 * A customer that hasn't been saved through this module has no entry, so its row carries undefined
 * rather than null.
 */
const nickNames = new WeakMap<SampleCustomer, string | null>();

/**
 * The canDelete flag of a row and the refusal in removeCustomer both rest on this check, so they
 * agree. Orders are matched by object identity, not by id.
 */
function hasNoAccountEntries(customer: SampleCustomer): boolean {
  return customer.debt === 0 && !allOrders().some(order => order.customer === customer);
}

export function buyerRow(customer: SampleCustomer): Buyer {
  const { person, businessName, grade, nationalId, registeredNumber, economicCode } = customer;
  const { shopId, shopNetworkId, legalType, postalCode, provinceId, province, cityId, city, address } =
    customer;
  // A legal customer gets the three company codes, any other the person's national code. shopName
  // is null when the business name is just the person's full name, because detailsOf stores that
  // name when the shop name was left empty.
  return {
    ...{ shopId, shopNetworkId, legalType, postalCode, provinceId, province, cityId, city, address },
    ...(legalType === BUYER_TAB_TYPE.legal
      ? { nationalId, registeredNumber, economicCode }
      : { nationalCode: person.nationalCode }),
    userId: person.userId,
    firstName: person.firstName,
    lastName: person.lastName,
    fullName: fullName(person),
    mobileNumber: person.mobileNumber,
    shopName: businessName === fullName(person) ? null : businessName,
    nickName: nickNames.get(customer),
    tell: customer.telephone,
    shopGradeId: grade.shopGradeId,
    shopGrade: grade.name,
    isActive: customer.isActive,
    detailCode: customer.detailCode,
    canDelete: hasNoAccountEntries(customer),
  };
}

/** The names of places are stored as they were sent. A customer without a group becomes a consumer. */
function detailsOf(body: BuyerBody, person: SamplePerson) {
  const { firstName, lastName, mobileNumber } = body;
  // Persons are compared by reference, so a customer can keep its own number in an edit.
  if (allCustomers().some(other => other.person !== person && other.person.mobileNumber === mobileNumber)) {
    throw new DevFixtureRefusal(422, 'مشتری دیگری با این شماره موبایل ثبت شده است.');
  }
  // Builds a new person instead of changing the given one. Any legalType other than legal becomes
  // private, and an unknown grade id falls back to the last grade.
  return {
    businessName: body.shopName || fullName(body),
    person: { ...person, firstName, lastName, mobileNumber, nationalCode: body.nationalCode ?? '' },
    legalType: body.legalType === BUYER_TAB_TYPE.legal ? BUYER_TAB_TYPE.legal : BUYER_TAB_TYPE.private,
    nationalId: body.nationalId ?? '',
    economicCode: body.economicCode ?? '',
    registeredNumber: body.registeredNumber ?? '',
    telephone: body.tell ?? '',
    postalCode: body.postalCode ?? '',
    provinceId: body.provinceId ?? '',
    province: body.province ?? '',
    cityId: body.cityId ?? '',
    city: body.city ?? '',
    address: body.address ?? '',
    grade:
      customerGrades.find(({ shopGradeId }) => shopGradeId === body.shopGradeId) ??
      customerGrades[customerGrades.length - 1],
    isActive: !!body.isActive,
  };
}

/**
 * Refuses with 404 when the book has no match, so callers need no check of their own.
 */
function customerBy(shopId: string | undefined): SampleCustomer {
  const customer = findCustomer(shopId);
  if (!customer) throw new DevFixtureRefusal(404);
  return customer;
}

export function addCustomer(body: BuyerBody): void {
  const customer = registerCustomer({
    ...detailsOf(body, personOf(freshNumber())),
    creditLimit: 0,
    logoPath: '',
  });
  // The nickname can only be stored now, because the map needs the object that registerCustomer
  // returns.
  nickNames.set(customer, body.nickName ?? null);
}

export function updateCustomer(body: BuyerBody): void {
  const customer = customerBy(body.shopId);
  // Changes the existing object, because orders and the nickname map refer to it by identity.
  // Fields that detailsOf doesn't return, such as debt, stay as they were.
  Object.assign(customer, detailsOf(body, customer.person));
  // A body without a nickname clears the stored one.
  nickNames.set(customer, body.nickName ?? null);
}

export function removeCustomer(shopId: string): void {
  const customer = customerBy(shopId);
  if (!hasNoAccountEntries(customer))
    throw new DevFixtureRefusal(409, 'این مشتری گردش حساب دارد و حذف نمی‌شود.');
  allCustomers().splice(allCustomers().indexOf(customer), 1);
}
