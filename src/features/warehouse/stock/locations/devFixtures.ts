/*
 * Answers the location requests with sample data during development. The fixed items list pairs
 * each warehouse with each good, while the locations themselves are read and written through
 * placeOf and setPlace. A location that one handler sets therefore shows up in the next list
 * request. Creating and editing share changePlace, which refuses a request based on an outdated
 * location.
 */
import { DevFixtureRefusal, registerDevFixture } from '@/core/server/devFixtures';
import type { GridRequest } from '@/core/server/gridRequest';
import { goods } from '@/features/sampleBusiness/goods';
import { gridRows } from '@/features/sampleBusiness/grid';
import { sampleId } from '@/features/sampleBusiness/ids';
import { placeOf, setPlace } from '@/features/sampleBusiness/living/stockBook';
import { warehouses } from '@/features/sampleBusiness/warehouses';

import type { WarehouseItem } from './rules';

/**
 * The number for each record id is this plus the item's index: 290_000 for the first, 290_001 for
 * the next. Reordering the warehouses or goods shifts the ids.
 */
const FIRST_NUMBER = 290_000;

/** Every good in every warehouse. `recordId` is the id of its location record, even before there is one. */
const items = warehouses
  .flatMap(warehouse => goods.map(good => ({ ...warehouse, good })))
  .map((item, index) => ({ ...item, recordId: sampleId('other', FIRST_NUMBER + index) }));

type Item = (typeof items)[number];

interface ListBody extends Partial<WarehouseItem> {
  agGridRequest: GridRequest;
}

/**
 * Without a good id this gives all goods of the warehouse, as the list needs. Without a warehouse
 * id nothing matches.
 */
function itemsOf({ warehouseId, ownerMarketSourceBaseItemId: goodId }: Partial<WarehouseItem>): Item[] {
  return items.filter(
    item => item.warehouseId === warehouseId && (!goodId || item.good.ownerMarketSourceBaseItemId === goodId),
  );
}

/**
 * An item without a location gets a null record id, which is how the screens tell a new location
 * from an existing one.
 */
function rowOf({ good, warehouseId, warehouseName, recordId }: Item) {
  const omsbiLocation = placeOf(good, warehouseId);
  return {
    ownerMarketSourceBaseItemId: good.ownerMarketSourceBaseItemId,
    ownerMarketSourceBaseItemName: good.name,
    partNumber: good.partNumber,
    warehouseId,
    warehouseName,
    warehouseOmsbiId: omsbiLocation === null ? null : recordId,
    omsbiLocation,
  };
}

/** Refuses if the item's location isn't `from`. */
function changePlace(item: Item | undefined, from: string | null, to: string | null): void {
  if (!item) throw new DevFixtureRefusal(404, 'این کالا در انبار نیست.');
  // Compares before writing, so nothing is overwritten if the location changed since the caller
  // read it.
  if (placeOf(item.good, item.warehouseId) !== from)
    throw new DevFixtureRefusal(400, 'آدرس این کالا در این میان تغییر کرده است.');
  setPlace(item.good, item.warehouseId, to);
}

export function registerAllocateDevFixtures(): void {
  registerDevFixture<ListBody>('inv', 'POST', 'warehouseOmsbi/list', ({ agGridRequest, ...asked }) => {
    // The grid request is applied to all the rows before the page is cut out, so totalRecords
    // counts the whole result and not just one page. The end row is exclusive, as in slice: 40 to
    // 60 gives 20 rows.
    const rows = gridRows(itemsOf(asked).map(rowOf), agGridRequest);
    return {
      list: rows.slice(agGridRequest.startRow, agGridRequest.endRow),
      totalRecords: rows.length,
      meta: [],
    };
  });
  // Creating expects null as the present location, so an item that already has one is refused.
  registerDevFixture('inv', 'POST', 'warehouseOmsbi', body =>
    changePlace(itemsOf(body)[0], null, body.omsbiLocation),
  );
  // Editing finds the item by its record id alone and passes on the location the caller believes
  // is current.
  registerDevFixture(
    'inv',
    'PUT',
    'warehouseOmsbi',
    ({ warehouseOmsbiId, currentOmsbiLocation, omsbiLocation }) =>
      changePlace(
        items.find(({ recordId }) => recordId === warehouseOmsbiId),
        currentOmsbiLocation,
        omsbiLocation,
      ),
  );
  registerDevFixture('inv', 'POST', 'warehouseOmsbi/del', body => {
    const [item] = itemsOf(body);
    // Deleting something that has no location is refused instead of passing silently.
    if (!item || placeOf(item.good, item.warehouseId) === null)
      throw new DevFixtureRefusal(404, 'این کالا آدرسی ندارد.');
    setPlace(item.good, item.warehouseId, null);
  });
}
