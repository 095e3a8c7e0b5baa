/*
 * Holds the supplier list of the sample business and applies additions, edits and deletions to it.
 * The list is derived from the sample suppliers and warehouses, and the functions then change the
 * array from allVendors and its rows in place. Edits and deletions find their row through
 * vendorBy, which refuses an unknown id with 404.
 */
import { DevFixtureRefusal } from '@/core/server/devFixtures';
import { customers, suppliers } from '@/features/sampleBusiness/businesses';
import { sampleId } from '@/features/sampleBusiness/ids';
import { freshNumber, living } from '@/features/sampleBusiness/living/living';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import type { IdentityQuery } from '../vendors/identity';
import type { OwnerSource, VendorBody } from '../vendors/rules';

/**
 * Some values follow from the place in the list: places 0, 3 and 6 get a nickname, places 1, 5 and
 * 9 reimburse freight, and the warehouses are dealt out in turn. vendorCanDelete is left unset, so
 * removeSupplier refuses these rows.
 */
export const allVendors = living(() =>
  suppliers.map(
    (
      { ownerSourceId, ownerId, detailId, detailCode, nationalId, isActive, ...supplier },
      place,
    ): OwnerSource => ({
      ...{ ownerSourceId, ownerId, detailId, detailCode, nationalId, isActive },
      ownerSourceName: supplier.businessName,
      nickName: place % 3 === 0 ? supplier.person.lastName : null,
      purchaseCommissionPercent: supplier.purchaseCommissionPercent,
      isBuyerSelectable: supplier.isBuyerSelectable,
      isFreightCostReimbursable: place % 4 === 1,
      defaultPurchaseWarehouseId: warehouses[place % warehouses.length].warehouseId,
    }),
  ),
);

function vendorBy(ownerSourceId: string | undefined): OwnerSource {
  const vendor = allVendors().find(each => each.ownerSourceId === ownerSourceId);
  if (!vendor) throw new DevFixtureRefusal(404);
  return vendor;
}

export function addSupplier(body: VendorBody): void {
  // Empty codes are dropped first: otherwise, a null code would match each supplier whose own code
  // is null.
  const codes = [body.nationalCode, body.nationalId].filter(Boolean);
  if (
    allVendors().some(({ nationalCode, nationalId }) =>
      codes.some(code => code === nationalCode || code === nationalId),
    )
  ) {
    throw new DevFixtureRefusal(422, 'تامین‌کننده‌ای با این کد ثبت شده است.');
  }
  const number = freshNumber();
  // The new supplier goes to the top. Without a detail code in the body, it gets the highest one
  // in the list plus one: after 1201 and 1204 comes 1205.
  allVendors().unshift({
    ...body,
    ownerSourceId: sampleId('supplier', number),
    detailId: sampleId('account', number),
    detailCode: body.detailCode ?? Math.max(...allVendors().map(({ detailCode }) => detailCode ?? 0)) + 1,
    // Nothing has been bought from this supplier yet.
    vendorCanDelete: true,
  });
}

export function updateSupplier(body: VendorBody): void {
  // An update body carries no ownerSourceName, so the row keeps its name. The fields that it does
  // carry overwrite the row, nulls included.
  Object.assign(vendorBy(body.ownerSourceId), body);
}

export function removeSupplier(ownerSourceId: string): void {
  const vendor = vendorBy(ownerSourceId);
  if (!vendor.vendorCanDelete)
    throw new DevFixtureRefusal(409, 'این تامین‌کننده گردش حساب دارد و حذف نمی‌شود.');
  allVendors().splice(allVendors().indexOf(vendor), 1);
}

/** The lookup finds the business's own customers, since a customer may become a supplier, too. */
export function identityOf({ nationalCode, nationalId }: IdentityQuery) {
  const known = customers.find(
    each => each.person.nationalCode === nationalCode || each.nationalId === nationalId,
  );
  if (!known) return null;
  const { person, businessName, detailCode } = known;
  // The shop name is only given for a lookup by nationalId. For a nationalCode, lookupIdentity
  // falls back to the person's joined name.
  return {
    firstName: person.firstName,
    lastName: person.lastName,
    shopName: nationalId && businessName,
    detailCode,
  };
}
