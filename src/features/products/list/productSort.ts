import { createDeviceChoice } from '@/core/device/deviceChoice';

import { DEFAULT_SORT, isProductSort, type ProductSort } from '../priceView';

const productSort = createDeviceChoice<ProductSort>('products.sort.v1', {
  read: text => (isProductSort(text) ? text : DEFAULT_SORT),
  write: sort => sort,
});

/** The sort that the user last picked on this device. */
export const useProductSort = productSort.useValue;
export const setProductSort = productSort.set;
