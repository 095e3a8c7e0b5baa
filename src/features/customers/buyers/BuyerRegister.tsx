/*
 * Holds the state of the customer register: the chosen tab, the search text and the sheet to show.
 * The tab decides which query feeds the list, while the search only filters the rows that query
 * has loaded. A press on a card or on the add button sets the sheet, and the details can replace
 * themselves with the edit or the delete sheet. One state value describes whichever sheet it is,
 * so choosing another one replaces it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AppButton, Screen, SearchField, SegmentedControl, useTheme } from '@/design';
import { Icon, Row, SheetSlot } from '@/patterns';

import { PartnerDetailSheet } from '../parts/PartnerDetailSheet';
import type { PartnerSheet } from '../parts/partnerSheet';
import { useBuyers } from '../queries';
import { BuyerDeleteSheet } from './BuyerDeleteSheet';
import { BuyerFormSheet } from './BuyerFormSheet';
import { BuyerList } from './BuyerList';
import { buyerFactsOf } from './facts';
import { type Buyer, buyerKeyOf, type BuyerTab } from './rules';

const TABS: readonly { value: BuyerTab; label: string }[] = [
  { value: 'private', label: 'حقیقی' },
  { value: 'legal', label: 'حقوقی' },
];

export function BuyerRegister() {
  const { iconSize } = useTheme();
  const [tab, setTab] = useState<BuyerTab>('private');
  const [search, setSearch] = useState('');
  const [sheet, setSheet] = useState<PartnerSheet<Buyer> | null>(null);
  const buyers = useBuyers(tab);

  // The details show the row as the list has it now, since an edit may arrive while they are open.
  const asListed = (row: Buyer) =>
    buyers.data?.pages.flatMap(({ rows }) => rows).find(each => buyerKeyOf(each) === buyerKeyOf(row)) ?? row;

  // The list is keyed by the tab, so switching tabs mounts a new list instead of reusing the old
  // one with its state. The search text lives in this component and survives the switch.
  return (
    <Screen testID="screen-buyers" insetTop={false} scroll={false}>
      <Row>
        <View style={styles.tabs}>
          <SegmentedControl
            testID="buyer-tabs"
            accessibilityLabel="نوع مشتری"
            options={TABS}
            value={tab}
            onChange={setTab}
          />
        </View>
        <AppButton
          testID="btn-buyer-add"
          title="مشتری تازه"
          icon={color => <Icon name="account-plus-outline" size={iconSize.md} color={color} />}
          onPress={() => setSheet({ kind: 'form' })}
        />
      </Row>
      <SearchField
        testID="input-buyer-search"
        placeholder="جستجوی نام، موبایل یا کد ملی"
        accessibilityLabel="جستجوی مشتری"
        value={search}
        onChangeText={setSearch}
      />
      <BuyerList
        key={tab}
        buyers={buyers}
        search={search}
        onOpen={row => setSheet({ kind: 'detail', row })}
      />
      <SheetSlot sheet={sheet}>
        {({ kind, row }, visible) => {
          const shared = { visible, onClose: () => setSheet(null) };
          // The add button sets no `row`, so the form starts a new customer of the current tab.
          // The edit button of the details does set one.
          if (kind === 'form') return <BuyerFormSheet {...shared} tab={tab} row={row} />;
          if (kind === 'delete') return <BuyerDeleteSheet {...shared} tab={tab} row={row} />;
          const listed = asListed(row);
          // Edit and delete get the listed row, not the one that was pressed, so they start from
          // the newest values in the cache.
          return (
            <PartnerDetailSheet
              {...shared}
              subject="buyer"
              title="اطلاعات مشتری"
              rows={buyerFactsOf(listed)}
              canDelete={listed.canDelete !== false}
              onChoose={next => setSheet({ kind: next, row: listed })}
            />
          );
        }}
      </SheetSlot>
    </Screen>
  );
}

const styles = StyleSheet.create({ tabs: { flex: 1 } });
