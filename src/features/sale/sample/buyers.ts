/*
 * Converts between the sale's buyer data and the sample customers. In one direction a customer and
 * its ledger balance become a buyer entry. In the other, a submitted form becomes customer
 * details, which are either registered in the customer book or kept as a loose object for a
 * walk-in sale. Both ways of making a customer go through the same defaults, so they agree on what
 * a missing field becomes.
 */
import { DevFixtureRefusal } from '@/core/server/devFixtures';
import { customerGrades, type SampleCustomer } from '@/features/sampleBusiness/businesses';
import { allCustomers, registerCustomer } from '@/features/sampleBusiness/living/customerBook';
import { balanceOf } from '@/features/sampleBusiness/living/ledger';
import { freshNumber } from '@/features/sampleBusiness/living/living';
import { personOf } from '@/features/sampleBusiness/people';
import { provinces } from '@/features/sampleBusiness/places';
import { moneyText } from '@/features/sampleBusiness/serverTexts';

import type { NewBuyerBody, NewInvoiceBody } from '../buyers/rules';
import type { BuyerLovEntry } from '../records';

export function buyerEntry(customer: SampleCustomer): BuyerLovEntry {
  const { shopNetworkId, legalType, person, businessName, detailCode, address, city, province, isActive } =
    customer;
  // A negative balance is shown as debit and a positive one as credit. With -500, remDebit is 500
  // and the credit text is for 0; with 500 it is the other way round. At most one of them is above
  // zero.
  const balance = balanceOf(customer);
  const remDebit = Math.max(-balance, 0);
  return {
    shopNetworkId,
    legalType,
    firstName: person.firstName,
    lastName: person.lastName,
    shopName: businessName,
    detailCode,
    mobileNumber: person.mobileNumber,
    tell: customer.telephone,
    address,
    city,
    province,
    isActive,
    remDebit,
    remDebitStr: moneyText(remDebit),
    remCreditStr: moneyText(Math.max(balance, 0)),
  };
}

function detailsOf(body: Partial<NewBuyerBody>) {
  // The form sends just the city, so the province is found through its list of cities. An unknown
  // or missing city leaves the province and the city name empty.
  const province = provinces.find(({ cities }) => cities.some(({ cityId }) => cityId === body.cityId));
  const { firstName = '', lastName = '', mobileNumber = '' } = body;
  // An absent, null or empty code ends up as an empty string.
  const nationalCode = ('nationalCode' in body && body.nationalCode) || '';
  // The generated person comes first in the spread, so the form's names, mobile number and
  // national code replace the generated ones and the remaining fields stay filled.
  return {
    businessName: body.shopName?.trim() ?? '',
    person: {
      ...personOf(freshNumber()),
      firstName: firstName.trim(),
      lastName: lastName.trim(),
      mobileNumber,
      nationalCode,
    },
    legalType: body.legalType ?? 1,
    nationalId: body.nationalId ?? '',
    economicCode: body.economicCode ?? '',
    registeredNumber: body.registeredNumber ?? '',
    telephone: body.tell ?? '',
    postalCode: body.postalCode ?? '',
    provinceId: province?.provinceId ?? '',
    province: province?.provinceName ?? '',
    cityId: body.cityId ?? '',
    city: province?.cities.find(({ cityId }) => cityId === body.cityId)?.cityName ?? '',
    address: body.address ?? '',
    grade:
      customerGrades.find(({ shopGradeId }) => shopGradeId === body.shopGradeId) ?? customerGrades.at(-1)!,
    isActive: true,
    creditLimit: 0,
    logoPath: '',
  };
}

export function registerBuyer(body: NewBuyerBody): SampleCustomer {
  // The mobile number must be unique among registered customers. The check comes before
  // registration, so a refused request leaves the customer book unchanged.
  if (allCustomers().some(({ person }) => person.mobileNumber === body.mobileNumber)) {
    throw new DevFixtureRefusal(422, 'مشتری دیگری با این شماره موبایل ثبت شده است.');
  }
  return registerCustomer(detailsOf(body));
}

/** A walk-in customer exists only in the order, without ids or an account. */
export function passerBy({ fullName, tel, address }: NewInvoiceBody): SampleCustomer {
  // The one name serves as both business name and first name; the last name stays empty. No city
  // is passed, so the place fields are empty too.
  const details = detailsOf({ shopName: fullName, firstName: fullName, mobileNumber: tel ?? '', address });
  return { ...details, shopId: '', shopNetworkId: '', detailId: '', detailCode: 0, debt: 0 };
}
