/*
 * Checks the pure rules behind the warehouse lists: reading warehouse texts, grouping rows for one
 * print, narrowing a list and building the carrier bodies. The cases call the functions directly
 * with small literal rows, and rowOf adds the required ID so that each case names just the fields
 * it is about.
 */
import { distinctValues } from '../matching';
import { isCollecting, parseCollectionWarehouses } from './collectionWarehouses';
import { filterRequisitions, NO_FILTERS } from './filters';
import { REQUISITION_KIND, type RequisitionRow } from './rules';
import {
  collectionGroupKey,
  EMPTY_SELECTION,
  keepExisting,
  receiptGroupKey,
  toggleInGroup,
} from './selection';
import { permanentBodyOf, toBillOfLadingBody } from './transport';

const rowOf = (fields: Partial<RequisitionRow>): RequisitionRow => ({ requisitionHeaderId: 'a', ...fields });

// Only the last brackets hold the state, so a name may have brackets of its own. An entry of
// nothing but brackets stays whole as the name, empty brackets give null, and a doubled comma adds
// no entry.
test('collection warehouses are read with their states', () => {
  const entries = parseCollectionWarehouses('الف (۲) (در حال جمع‌آوری) ، ب(ارسال)،، پ، (ت)، ث ( )');
  expect(entries.map(({ name, state }) => [name, state, isCollecting(state)])).toEqual([
    ['الف (۲)', 'در حال جمع‌آوری', true],
    ['ب', 'ارسال', false],
    ['پ', null, false],
    ['(ت)', null, false],
    ['ث', null, false],
  ]);
});

describe('choosing rows for one print', () => {
  // The collection key is destination, then origin; the receipt key is the reverse. A missing
  // destination falls back to the business in the collection key only, and a missing origin to the
  // owner source in the receipt key only. With no fields at all, the row's own ID keeps it in a
  // group by itself.
  test.each([
    [{ fromWarehouseId: 'f', toWarehouseId: 't', ownerSourceId: 's' }, 't|f', 'f|t'],
    [{ fromWarehouseId: 'f', detailOwnerBusinessId: 'c' }, 'c|f', 'f|'],
    [{ toWarehouseId: 't', ownerSourceId: 's', detailOwnerBusinessId: 'c' }, 't|', 's|t'],
    [{}, 'solo:a|', 'solo:a|'],
  ])('the groups of %j', (fields, collection, receipt) => {
    expect([collectionGroupKey(rowOf(fields)), receiptGroupKey(rowOf(fields))]).toEqual([
      collection,
      receipt,
    ]);
  });

  // Deselecting the last row gives back EMPTY_SELECTION itself, so the old group no longer binds
  // the next choice.
  test('the first row decides the group, until no row is selected', () => {
    const one = toggleInGroup(EMPTY_SELECTION, 'a', 'x').selection;
    expect(toggleInGroup(one, 'b', 'y')).toEqual({ selection: one, rejected: true });
    expect(toggleInGroup(one, 'a', 'x').selection).toBe(EMPTY_SELECTION);
  });

  // With nothing gone, the same object comes back, even if the list has another order. Otherwise
  // the remaining IDs keep the order in which they were chosen.
  test('only rows that have left the list are deselected', () => {
    const chosen = { ids: ['c', 'a', 'b'], anchor: 'x' };
    expect(keepExisting(chosen, ['a', 'b', 'c'])).toBe(chosen);
    expect(keepExisting(chosen, ['b', 'c'])).toEqual({ ids: ['c', 'b'], anchor: 'x' });
    expect(keepExisting(chosen, ['z'])).toBe(EMPTY_SELECTION);
  });
});

describe('narrowing a list', () => {
  const rows = [
    rowOf({ factorId: 'RH-1', referenceId: 5120, detailOwnerBusinessName: 'یدکی کریمی', city: 'کرج' }),
    rowOf({ factorId: 'RH-2', referenceId: null, city: 'پردیس' }),
  ];

  // Arabic letter forms find Persian ones, and Persian digits find part of 5120. Words in the
  // wrong order find nothing, and a null reference isn't searched as the text "null".
  test.each([
    ['كريمي', null, ['RH-1']],
    [' ۵۱۲ ', null, ['RH-1']],
    ['کریمی یدکی', null, []],
    ['null', null, []],
    ['rh', 'پردیس', ['RH-2']],
    ['  ', null, ['RH-1', 'RH-2']],
  ])('by %j in %j', (search, city, found) => {
    expect(filterRequisitions(rows, search, { ...NO_FILTERS, city }).map(row => row.factorId)).toEqual(found);
  });

  // By character code, پ comes after ت, so a plain sort would fail here.
  test('a filter offers each text once, in the order of the Persian alphabet', () => {
    expect(distinctValues(['تبریز', '', ' ', null, 'پردیس', 'تبریز'], city => city)).toEqual([
      'پردیس',
      'تبریز',
    ]);
  });
});

describe('carrier bodies', () => {
  const values = {
    transporterCompanyName: 'پیشگام',
    billOfLanding: '12',
    transportationCost: 900,
    description: 'd',
  };
  const always = { requisitionHeaderId: 'a', description: 'd' };
  const carrier = { transporterCompanyName: 'پیشگام', transportationCost: 900 };

  // Unlike toEqual, toStrictEqual also fails on keys that are present but undefined, so the fields
  // must really be absent.
  test('an empty carrier and a freight of zero are left out', () => {
    const body = toBillOfLadingBody('a', { ...values, transporterCompanyName: '', transportationCost: 0 });
    expect(body).toStrictEqual({ ...always, billOfLanding: '12' });
  });

  // A row without a bill number takes 12 from the values, but a row with the number "0" sends
  // none. Initial stock sends no carrier fields, and its kind is recognized in upper case, too.
  test.each([
    [{}, { ...always, ...carrier, billOfLanding: '12' }],
    [{ billOfLanding: '0' }, { ...always, ...carrier }],
    [{ requisitionKind: REQUISITION_KIND.initialStock.toUpperCase() }, always],
  ])('the permanent receipt of %j', (fields, body) => {
    expect(permanentBodyOf(rowOf(fields), values)).toStrictEqual(body);
  });
});
