import { registerDevFixture } from '@/core/server/devFixtures';

import { banks } from './banks';
import { customerGrades, customers, suppliers } from './businesses';
import { fiscalYears } from './fiscalYears';
import { startAfresh } from './living/living';
import { provinces, type SampleCity } from './places';
import { warehouses, warehousesOfCustomer } from './warehouses';

/** The services use two pairs of names for the same fields. */
function cityRecord({ cityId, cityName }: SampleCity) {
  return { id: cityId, meaning: cityName, cityId, cityName };
}

/** Lists that many features read. They are answered in one place, so that a record has the same id on every screen. */
export function registerSharedListDevFixtures(): void {
  // This registrar runs first, at the start and after every reset.
  startAfresh();
  registerDevFixture('public', 'GET', 'provinceList', () =>
    provinces.map(({ provinceId, provinceName }) => ({
      id: provinceId,
      meaning: provinceName,
      provinceId,
      provinceName,
    })),
  );
  registerDevFixture('public', 'GET', 'cityList', () =>
    provinces.flatMap(({ cities }) => cities.map(cityRecord)),
  );
  registerDevFixture('public', 'GET', 'cityList/*', (_, path) => {
    const province = provinces.find(({ provinceId }) => path.endsWith(provinceId));
    return province?.cities.map(cityRecord) ?? [];
  });
  registerDevFixture('root', 'GET', 'shopGrade/list', () => ({
    list: customerGrades.map(grade => ({ ...grade, grade: grade.name })),
  }));
  registerDevFixture<{ OwnerNetworkId?: string; ForTransferRequest?: string }>(
    'inv',
    'GET',
    'warehouse',
    ({ OwnerNetworkId, ForTransferRequest }, _, { shopId }) => {
      const customerId = OwnerNetworkId ?? customers.find(customer => customer.shopId === shopId)?.shopId;
      if (customerId) return warehousesOfCustomer(customerId);
      return ForTransferRequest ? warehouses.slice(0, 2) : warehouses;
    },
  );
  registerDevFixture('fin', 'GET', 'FiscalYear', () => ({ list: fiscalYears }));
  registerDevFixture('fin', 'GET', 'bank/all', () => banks);
  registerDevFixture('buz', 'GET', 'ownerSource/buyerSelectable', () =>
    suppliers
      .filter(({ isActive, isBuyerSelectable }) => isActive && isBuyerSelectable)
      .map(({ ownerSourceId, businessName }) => ({ ownerSourceId, ownerSourceName: businessName })),
  );
}
