import { useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import type { Read } from '@/core/server/read';
import { EmptyState, useTheme } from '@/design';
import {
  distinctRows,
  FailsAlone,
  listScrolling,
  NoAnswer,
  usePullToRefresh,
  useRenewOnReturn,
} from '@/patterns';

import type { CreditTask } from './creditTask';
import { CustomerBody } from './CustomerBody';
import { CustomerHeader } from './CustomerHeader';
import type { CustomerCredit } from '../rules';

interface CustomerSectionsProps {
  read: Read<unknown>;
  customers: readonly CustomerCredit[];
  emptyText: string;
  onTask: (task: CreditTask) => void;
}

function sectionsOf(customers: readonly CustomerCredit[]) {
  return distinctRows(customers, ({ ownerNetworkId }) => ownerNetworkId).map(customer => ({
    key: customer.ownerNetworkId,
    data: [customer],
  }));
}

/** One customer is open at a time, and its name stays in sight while its credits scroll. */
export function CustomerSections({ read, customers, emptyText, onTask }: CustomerSectionsProps) {
  const { space } = useTheme();
  const [openId, setOpenId] = useState<string | null>(null);
  const list = useRef<SectionList<CustomerCredit>>(null);
  const topmostId = useRef<string | null>(null);
  const soughtId = useRef<string | null>(null);
  const pull = usePullToRefresh(read);
  useRenewOnReturn(read);
  const sections = sectionsOf(customers);
  const placeOf = (id: string | null) => sections.findIndex(({ key }) => key === id);

  /** A body that folds above the screen's edge would take the pressed customer out of sight with it. */
  function toggle(id: string) {
    const isOpenOneAbove = placeOf(openId) >= 0 && placeOf(openId) <= placeOf(topmostId.current);
    soughtId.current = isOpenOneAbove ? id : null;
    setOpenId(id === openId ? null : id);
  }

  function showIfSought(id: string) {
    if (soughtId.current !== id) return;
    soughtId.current = null;
    // The list learns the body's new place in this same frame. Item 0 would be the header.
    requestAnimationFrame(() =>
      list.current?.scrollToLocation({ sectionIndex: placeOf(id), itemIndex: 1, animated: false }),
    );
  }

  if (read.data === undefined) {
    return <NoAnswer read={read} heights={[90, 90]} failureText="دریافت فهرست اعتبارات انجام نشد." />;
  }
  return (
    <SectionList
      ref={list}
      testID="credits-list"
      sections={sections}
      extraData={openId}
      keyExtractor={({ ownerNetworkId }) => ownerNetworkId}
      renderSectionHeader={({ section }) => (
        <CustomerHeader customer={section.data[0]} isOpen={section.key === openId} onToggle={toggle} />
      )}
      renderItem={({ item }) => (
        <View onLayout={() => showIfSought(item.ownerNetworkId)}>
          <FailsAlone
            subject={item}
            draw={customer => (
              <CustomerBody customer={customer} isOpen={customer.ownerNetworkId === openId} onTask={onTask} />
            )}
          />
        </View>
      )}
      ListEmptyComponent={<EmptyState title={emptyText} icon="credit-card-outline" />}
      onViewableItemsChanged={({ viewableItems }) => {
        topmostId.current = viewableItems[0]?.section?.key ?? null;
      }}
      stickySectionHeadersEnabled
      {...listScrolling}
      // A customer counts as three cells: header, body and an empty footer.
      initialNumToRender={18}
      windowSize={9}
      contentContainerStyle={{ paddingBottom: space[1] }}
      style={styles.list}
      {...pull}
    />
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
