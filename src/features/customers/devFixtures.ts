/*
 * Registers development answers for the customer and supplier requests, backed by the sample
 * records. Each registration ties a service, an HTTP method and a path to a function that reads or
 * changes those records. Nothing is registered until `registerPartnerDevFixtures` is called.
 */
import { NEXT_DEV_FIXTURE, registerDevFixture } from '@/core/server/devFixtures';
import type { GridRequest } from '@/core/server/gridRequest';
import { allCustomers } from '@/features/sampleBusiness/living/customerBook';

import { addCustomer, type BuyerBody, buyerRow, removeCustomer, updateCustomer } from './sample/buyers';
import { addSupplier, allVendors, identityOf, removeSupplier, updateSupplier } from './sample/vendors';
import type { VendorBody } from './vendors/rules';

interface VendorRequest {
  ownerSourceDtos: VendorBody;
}

export function registerPartnerDevFixtures(): void {
  registerDevFixture<GridRequest & { model: { legalType: number } }>('shop', 'POST', 'buyer/aggrid', body => {
    // Filtered before slicing, so `totalCount` covers the whole legal type and not just the page.
    // With 45 matches, rows 30 to 60 give 15 rows and a total of 45.
    const matches = allCustomers().filter(({ legalType }) => legalType === body.model.legalType);
    return { list: matches.slice(body.startRow, body.endRow).map(buyerRow), totalCount: matches.length };
  });
  // This is the same address as the shop service's "buyer", where the sale screens register their buyers.
  registerDevFixture<BuyerBody>('root', 'POST', 'shop/buyer', body =>
    'isActive' in body && 'nickName' in body ? addCustomer(body) : NEXT_DEV_FIXTURE,
  );
  registerDevFixture('shop', 'PUT', 'buyer', updateCustomer);
  // The third part of the path is the first wildcard: `shop/buyer/s1/u1` gives `s1`.
  registerDevFixture('root', 'DELETE', 'shop/buyer/*/*', (_, path) => removeCustomer(path.split('/')[2]));

  registerDevFixture('buz', 'POST', 'ownerSource/list', () => ({ list: allVendors() }));
  registerDevFixture<VendorRequest>('buz', 'POST', 'ownerSource', body => addSupplier(body.ownerSourceDtos));
  registerDevFixture<VendorRequest>('buz', 'PUT', 'ownerSource', body =>
    updateSupplier(body.ownerSourceDtos),
  );
  // Suppliers are deleted by a POST with the id in the body, unlike customers, whose ids are in
  // the path.
  registerDevFixture('buz', 'POST', 'ownerSource/del', ({ ownerSourceId }) => removeSupplier(ownerSourceId));
  registerDevFixture('sec', 'POST', 'detailCode', identityOf);
}
