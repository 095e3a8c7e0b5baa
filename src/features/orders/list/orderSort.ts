import { createDeviceChoice } from '@/core/device/deviceChoice';

import { DEFAULT_SORT, isOrderSort, type OrderSort } from '../listRequest';

const orderSort = createDeviceChoice<OrderSort>('orders.sort.v1', {
  read: text => (isOrderSort(text) ? text : DEFAULT_SORT),
  write: sort => sort,
});

/** The sort that the user last picked on this device. */
export const useOrderSort = orderSort.useValue;
export const setOrderSort = orderSort.set;
