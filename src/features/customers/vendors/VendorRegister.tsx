/*
 * Shows the suppliers with their counts, a search, and the sheets for details, form and deletion.
 * The list comes from useVendors and is filtered here in memory, while the counts are taken from
 * the unfiltered data. A single state drives the sheets: a card opens the details, the details
 * lead on to another sheet for the same supplier, and closing sets the state to null.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { matchesSearch } from '@/core/format/matchesSearch';
import { AppButton, EmptyState, Screen, SearchField, StatTiles, useTheme } from '@/design';
import { Icon, Row, RowList, SheetSlot } from '@/patterns';

import { PartnerDetailSheet } from '../parts/PartnerDetailSheet';
import type { PartnerSheet } from '../parts/partnerSheet';
import { useVendors } from '../queries';
import { countTilesOf, vendorFactsOf } from './facts';
import type { OwnerSource } from './rules';
import { VendorCard } from './VendorCard';
import { VendorDeleteSheet } from './VendorDeleteSheet';
import { VendorFormSheet } from './VendorFormSheet';

export function VendorRegister() {
  const { iconSize } = useTheme();
  const [search, setSearch] = useState('');
  // Null means that no sheet is open. The form kind without a row adds a supplier; with a row, it
  // edits that one.
  const [sheet, setSheet] = useState<PartnerSheet<OwnerSource> | null>(null);
  const vendors = useVendors();

  // Until data has arrived, the rows are empty. RowList also gets the read itself, and the tiles
  // get the undefined data, so both can tell this from a list without suppliers.
  const rows = vendors.data ?? [];
  // Both national codes are searched, too, although the card doesn't show them.
  const shown = rows.filter(({ ownerSourceName, nickName, nationalCode, nationalId }) =>
    matchesSearch(search, [ownerSourceName, nickName, nationalCode, nationalId]),
  );
  const showDetail = (row: OwnerSource) => setSheet({ kind: 'detail', row });
  // The details show the row as the list has it now, since an edit may arrive while they are open.
  const asListed = (row: OwnerSource) => rows.find(each => each.ownerSourceId === row.ownerSourceId) ?? row;

  // The counts scroll with the rows: otherwise, the open keyboard would leave no room for the results.
  const header = (
    <>
      <StatTiles testID="vendor-counts" tiles={countTilesOf(vendors.data)} />
      <Row>
        <View style={styles.search}>
          <SearchField
            testID="input-vendor-search"
            placeholder="جستجوی نام، نام مستعار یا کد ملی"
            accessibilityLabel="جستجوی تامین‌کننده"
            value={search}
            onChangeText={setSearch}
          />
        </View>
        <AppButton
          testID="btn-vendor-add"
          title="افزودن"
          icon={color => <Icon name="plus" size={iconSize.md} color={color} />}
          onPress={() => setSheet({ kind: 'form' })}
        />
      </Row>
    </>
  );

  return (
    <Screen testID="screen-vendors" insetTop={false} scroll={false}>
      <RowList
        testID="vendor-list"
        read={vendors}
        rows={shown}
        keyOf={({ ownerSourceId }) => ownerSourceId}
        renderRow={row => <VendorCard row={row} onPress={showDetail} />}
        heights={[100, 100]}
        failureText="دریافت فهرست تامین‌کنندگان انجام نشد."
        header={header}
        empty={
          <EmptyState
            icon="truck-outline"
            title={search ? 'تامین‌کننده‌ای با این مشخصات پیدا نشد.' : 'تامین‌کننده‌ای ثبت نشده است.'}
          />
        }
      />
      <SheetSlot sheet={sheet}>
        {({ kind, row }, visible) => {
          // Whether the sheet is visible is decided by SheetSlot and only passed on here; closing
          // changes nothing but the state.
          const shared = { visible, onClose: () => setSheet(null) };
          // The form and the deletion work with the row as it was when they were opened. Only the
          // details follow the list.
          if (kind === 'form') return <VendorFormSheet {...shared} row={row} />;
          if (kind === 'delete') return <VendorDeleteSheet {...shared} row={row} />;
          // If the supplier has left the list, this is the row that was opened, so the details
          // still have something to show. The listed row is also handed to the next sheet, so that
          // a form starts from current values. Deletion is offered only for an explicit true.
          const listed = asListed(row);
          return (
            <PartnerDetailSheet
              {...shared}
              subject="vendor"
              title="جزئیات تامین‌کننده"
              rows={vendorFactsOf(listed)}
              canDelete={listed.vendorCanDelete === true}
              onChoose={next => setSheet({ kind: next, row: listed })}
            />
          );
        }}
      </SheetSlot>
    </Screen>
  );
}

/**
 * The search takes the width that the button leaves.
 */
const styles = StyleSheet.create({ search: { flex: 1 } });
