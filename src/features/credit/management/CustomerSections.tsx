/*
 * Lists customers as sections of a `SectionList`, where the sticky section header is the
 * customer's header and the section's single item is the body. `openKey` is state because it
 * changes what is drawn; the two key refs only carry notes between callbacks and cause no render.
 * A press goes through `toggle`, which may leave a key in `soughtKey`. When that customer's body
 * is laid out again, `showIfSought` takes the key and scrolls there.
 */
import { useRef, useState } from 'react';
import { SectionList, StyleSheet, View } from 'react-native';

import type { Read } from '@/core/server/read';
import { EmptyState, useTheme } from '@/design';
import {
  FailsAlone,
  keyedRows,
  listScrolling,
  NoAnswer,
  OutdatedNotice,
  usePullToRefresh,
  useRenewOnReturn,
} from '@/patterns';

import type { CreditTask } from './creditTask';
import { CustomerBody } from './CustomerBody';
import { CustomerHeader } from './CustomerHeader';
import type { CustomerCredit } from '../rules';

interface CustomerSectionsProps {
  /**
   * Serves only for loading, failure, outdated and refresh handling. The rows come from
   * `customers`, so the caller can narrow or sort them first.
   */
  read: Read<unknown>;
  customers: readonly CustomerCredit[];
  emptyText: string;
  onTask: (task: CreditTask) => void;
}

/**
 * Gives each section one customer as its only item. The section key is what `openKey` and the refs
 * hold, so it must stay the same for a customer between renders.
 */
function sectionsOf(customers: readonly CustomerCredit[]) {
  const keyed = keyedRows([customers], ({ ownerNetworkId }) => ownerNetworkId);
  return [...keyed].map(([key, customer]) => ({ key, data: [customer] }));
}

/** One customer is open at a time, and its name stays in sight while its credits scroll. */
export function CustomerSections({ read, customers, emptyText, onTask }: CustomerSectionsProps) {
  const { space } = useTheme();
  const [openKey, setOpenKey] = useState<string | null>(null);
  const list = useRef<SectionList<CustomerCredit, { key: string }>>(null);
  // Key of the first section in view, kept up to date by the list's viewability callback.
  const topmostKey = useRef<string | null>(null);
  // Key of the customer to scroll to after the next layout of its body, or null when no scroll is
  // due.
  const soughtKey = useRef<string | null>(null);
  const pull = usePullToRefresh(read);
  useRenewOnReturn(read);
  const sections = sectionsOf(customers);
  // Gives -1 for null and for a key that is no longer listed, for example after a filter change.
  const placeOf = (sought: string | null) => sections.findIndex(({ key }) => key === sought);

  /** A body that folds above the screen's edge would take the pressed customer out of sight with it. */
  function toggle(key: string) {
    // The check for at least 0 keeps "nothing open" (-1) from counting as above the screen. With
    // section 2 open and section 5 topmost, pressing 6 folds a body above, so 6 is sought. With
    // section 7 open, nothing above moves and no scroll is needed.
    const isOpenOneAbove = placeOf(openKey) >= 0 && placeOf(openKey) <= placeOf(topmostKey.current);
    soughtKey.current = isOpenOneAbove ? key : null;
    // Storing a single key closes the earlier customer in the same update; pressing the open one
    // stores null.
    setOpenKey(key === openKey ? null : key);
  }

  // Runs on each layout of each body, so it must ignore keys that are not sought. Clearing the ref
  // before scrolling makes one press cause at most one scroll, even if the body changes height
  // again later.
  function showIfSought(key: string) {
    if (soughtKey.current !== key) return;
    soughtKey.current = null;
    // The list learns the body's new place in this same frame. Item 0 would be the header.
    requestAnimationFrame(() =>
      list.current?.scrollToLocation({ sectionIndex: placeOf(key), itemIndex: 1, animated: false }),
    );
  }

  // This return has to stay below the hooks, because their order may not change once data arrives.
  if (read.data === undefined) {
    return <NoAnswer read={read} heights={[90, 90]} failureText="دریافت فهرست اعتبارات انجام نشد." />;
  }
  return (
    <>
      <OutdatedNotice read={read} />
      <SectionList
        ref={list}
        testID="credits-list"
        sections={sections}
        extraData={openKey}
        keyExtractor={({ ownerNetworkId }) => ownerNetworkId}
        renderSectionHeader={({ section }) => (
          <CustomerHeader
            customer={section.data[0]}
            isOpen={section.key === openKey}
            onToggle={() => toggle(section.key)}
          />
        )}
        renderItem={({ item, section }) => (
          <View onLayout={() => showIfSought(section.key)}>
            <FailsAlone
              subject={item}
              draw={customer => (
                <CustomerBody customer={customer} isOpen={section.key === openKey} onTask={onTask} />
              )}
            />
          </View>
        )}
        ListEmptyComponent={<EmptyState title={emptyText} icon="credit-card-outline" />}
        onViewableItemsChanged={({ viewableItems }) => {
          // Null when no section is in view; `toggle` then finds place -1 and asks for no scroll.
          topmostKey.current = viewableItems[0]?.section?.key ?? null;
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
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
