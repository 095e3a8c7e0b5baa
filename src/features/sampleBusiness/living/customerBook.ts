import { customers, type SampleCustomer } from '../businesses';
import { sampleId } from '../ids';
import { freshNumber, living } from './living';

/** The seller's current customers. Change a record in place: orders and payments refer to the same object. */
export const allCustomers = living(() => structuredClone(customers));

/** Finds a customer by any of the ids that the services use. */
export function findCustomer(id: string | null | undefined): SampleCustomer | undefined {
  return allCustomers().find(({ shopId, shopNetworkId, detailId }) =>
    [shopId, shopNetworkId, detailId].includes(id ?? ''),
  );
}

type NewCustomer = Omit<SampleCustomer, 'shopId' | 'shopNetworkId' | 'detailId' | 'detailCode' | 'debt'>;

/** Adds a customer with an empty account in the books. */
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
