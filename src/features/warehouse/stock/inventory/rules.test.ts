/*
 * Tests how search and filters narrow the rows of the report, how many filters count as active,
 * and which icon a warehouse name gets.
 */
import { warehouseIconOf } from '../../warehouses';
import {
  activeInventoryFilterCount,
  filterInventoryRows,
  INITIAL_INVENTORY_FILTERS,
  type InventoryFilters,
} from './rules';
import { toInventoryRow } from './service';

/**
 * `map` also passes the index, from which the keys row-0 to row-2 come.
 */
const rows = [
  {
    partNumber: 'BP-12',
    baseItemName: 'لنت ترمز کوییک',
    sourceName: ' آذر ',
    sellerName: 'پخش',
    invQty: 12.5,
    blockQty: 2,
  },
  { partNumber: 'OF-7', baseItemName: 'فیلتر روغن', sourceName: 'سپند', invQty: 12, blockQty: null },
  { invQty: 40, blockQty: 0 },
].map(toInventoryRow);

// Both bounds together count as one filter, and '12abc' counts as none and hides nothing. A
// minimum of 0 still drops row 1, whose blocked quantity is null, but keeps row 2 with its 0.
test.each<[string, Partial<InventoryFilters>, number[], number]>([
  ['', {}, [0, 1, 2], 0],
  ['كوييك  bp-۱۲', {}, [0], 0],
  ['لنت روغن', {}, [], 0],
  ['', { sourceNames: ['آذر'], sellerNames: ['پخش'] }, [0], 2],
  ['', { minQuantity: '۱۲٫۵', maxQuantity: '40' }, [0, 2], 1],
  ['', { minQuantity: '20', maxQuantity: '10' }, [], 1],
  ['', { minQuantity: '12abc', quantityField: 'blockQty' }, [0, 1, 2], 0],
  ['', { minQuantity: '0', quantityField: 'blockQty' }, [0, 2], 1],
  ['', { withoutSource: false, onlyInStock: true }, [0, 1, 2], 2],
])('the search "%s" with %j shows the rows %j and counts %i filters', (search, changes, shown, count) => {
  const filters = { ...INITIAL_INVENTORY_FILTERS, ...changes };
  expect(filterInventoryRows(rows, search, filters).map(({ rowKey }) => rowKey)).toEqual(
    shown.map(place => `row-${place}`),
  );
  expect(activeInventoryFilterCount(filters)).toBe(count);
});

// The last name has no telling word and gets the general icon.
test.each([
  ['مغازه پاساژ', 'storefront-outline'],
  ['انبار پاسژ', 'office-building-outline'],
  ['انبار شماره ۲', 'warehouse'],
])('"%s" gets the icon %s', (name, icon) => expect(warehouseIconOf(name)).toBe(icon));
