import { customers, type SampleCustomer } from '../businesses';
import { sampleId } from '../ids';
import { freshNumber, living } from './living';

/** The seller's customers as they are now. Change a record in place: orders and payments hold the same one. */
export const allCustomers = living(() => structuredClone(customers));

/** By whichever id a service knows the customer. */
export function findCustomer(id: string | null | undefined): SampleCustomer | undefined {
  return allCustomers().find(({ shopId, shopNetworkId, detailId }) =>
    [shopId, shopNetworkId, detailId].includes(id ?? ''),
  );
}

type NewCustomer = Omit<SampleCustomer, 'shopId' | 'shopNetworkId' | 'detailId' | 'detailCode' | 'debt'>;

/** A new customer, with an account in the books and nothing on it. */
export function registerCustomer(details: NewCustomer): SampleCustomer {
  const number = freshNumber();
  const customer: SampleCustomer = {
    ...details,
    shopId: sampleId('business', number),
    shopNetworkId: sampleId('customer', number),
    detailId: sampleId('account', number),
    detailCode: Math.max(...allCustomers().map(({ detailCode }) => detailCode)) + 1,
    debt: 0,
  };
  allCustomers().unshift(customer);
  return customer;
}
