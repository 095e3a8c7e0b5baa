/*
 * Combines the sample people and businesses into accounts that can sign in, each with one or more
 * profiles. A profile carries its rights as two functions, which are asked about one role or one
 * page at a time. The seller profiles all belong to the same business, so they share its `shopId`.
 */
import {
  customers,
  type SampleBusiness,
  type SampleCustomer,
  seller,
} from '@/features/sampleBusiness/businesses';
import { personOf, type SamplePerson, staff } from '@/features/sampleBusiness/people';

/** A business in which a person works, and what the person may open there. */
export interface AccountProfile {
  shopId: string;
  ownerUserInfoId: string;
  businessName: string;
  /** Shown when the user chooses a profile: the name, and the market or city. */
  title: string;
  logoUrl: string;
  shopTypeDesc: string;
  /**
   * Tells which side of the trade the profile is on; one account may have both kinds.
   */
  ownerTypeCode: 'seller' | 'buyer';
  ownerTypeDesc: string;
  holdsRole(role: string): boolean;
  /** Whether the web panel's page is in the menu. */
  opensPage(path: string): boolean;
}

export interface Account {
  about: string;
  mobileNumber: string;
  password: string;
  person: SamplePerson;
  profiles: AccountProfile[];
}

/** No secret: the accounts exist only in the sample data. */
const SAMPLE_PASSWORD = '123456';
/**
 * Splits the roles in two: buyers hold just this one, and full sellers hold all others.
 */
const BUYER_ROLE = 'ShoppingCart';
/**
 * Prefixes, compared from the start of the path: "/buyer/x" opens, while "/buyer" without the last
 * slash doesn't.
 */
const BUYER_PAGES = ['/buyer/', '/purchase/tracking-request', '/support/'];

function sellerProfile(business: SampleBusiness, person: SamplePerson): AccountProfile {
  return {
    shopId: business.shopId,
    ownerUserInfoId: person.ownerUserInfoId,
    businessName: business.businessName,
    title: `${business.businessName} - ${business.market}`,
    logoUrl: business.logoPath,
    shopTypeDesc: business.description,
    ownerTypeCode: 'seller',
    ownerTypeDesc: 'فروشنده',
    holdsRole: role => role !== BUYER_ROLE,
    opensPage: () => true,
  };
}

function buyerProfile(customer: SampleCustomer, person: SamplePerson): AccountProfile {
  return {
    shopId: customer.shopId,
    ownerUserInfoId: person.ownerUserInfoId,
    businessName: customer.businessName,
    title: `${customer.businessName} - ${customer.city}`,
    logoUrl: customer.logoPath,
    shopTypeDesc: customer.grade.name,
    ownerTypeCode: 'buyer',
    ownerTypeDesc: 'خریدار',
    holdsRole: role => role === BUYER_ROLE,
    opensPage: path => BUYER_PAGES.some(page => path.startsWith(page)),
  };
}

function account(about: string, mobileNumber: string, person: SamplePerson, profiles: AccountProfile[]) {
  // Copies the person, so that the account's number replaces the one in the sample data only here.
  return { about, mobileNumber, password: SAMPLE_PASSWORD, person: { ...person, mobileNumber }, profiles };
}

const [manager, salesLead] = staff;
const [firstShop, secondShop] = customers;
const trader = personOf(3_000);

/**
 * `satisfies` checks the entries but keeps their keys, from which `AccountName` is derived; a
 * `Record` annotation would widen it to string.
 */
export const accounts = {
  seller: account('a seller with every right', '09121110001', manager, [sellerProfile(seller, manager)]),
  sellerWithoutPricing: account('a seller who may not change prices', '09121110002', salesLead, [
    {
      ...sellerProfile(seller, salesLead),
      // Must follow the spread to replace the seller's rules. The two tests differ in case: roles
      // end with "Pricing", page paths with "pricing".
      holdsRole: role => role !== BUYER_ROLE && !role.endsWith('Pricing'),
      opensPage: path => !path.endsWith('pricing'),
    },
  ]),
  buyer: account('a shop that buys from two sellers', '09121110003', firstShop.person, [
    buyerProfile(firstShop, firstShop.person),
  ]),
  twoProfiles: account('one person with a seller’s and a buyer’s profile', '09121110004', trader, [
    sellerProfile(seller, trader),
    buyerProfile(secondShop, personOf(3_001)),
  ]),
} satisfies Record<string, Account>;

export type AccountName = keyof typeof accounts;
