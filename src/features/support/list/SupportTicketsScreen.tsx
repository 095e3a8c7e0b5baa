/*
 * Holds the state of the support ticket list and connects its parts. The filters and the applied
 * search go into the ticket query, whose pages feed both the header's total and the list. The
 * scope read decides twice: whether the query may run, and through CustomerSide whether the
 * controls and the list are shown. The filter sheet and the new ticket sheet sit outside that
 * guard and report back by callbacks, which change the filters or open the created ticket.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import {
  AppButton,
  FilterButton,
  InlineMessage,
  Screen,
  ScreenHeader,
  SearchField,
  useTheme,
} from '@/design';
import { backToMore, FilterSlot, Icon, SheetSlot, useMoves, useSearch } from '@/patterns';

import { NewTicketSheet } from '../newTicket/NewTicketSheet';
import { type Creation, creationNotice } from '../newTicket/rules';
import { useSupportScope, useSupportTickets } from '../queries';
import { ticketRoute } from '../rules';
import { isCustomerSide } from '../states';
import { CustomerSide } from './CustomerSide';
import { activeFilterCount, EMPTY_FILTERS } from './filters';
import { TicketFilterSheet } from './TicketFilterSheet';
import { TicketList } from './TicketList';

export function SupportTicketsScreen() {
  const { iconSize, space } = useTheme();
  const { push } = useMoves();
  const [filters, setFilters] = useState(EMPTY_FILTERS);
  // One value for both sheets, so that they can't be open at the same time. Null means that
  // neither is.
  const [sheet, setSheet] = useState<'filter' | 'new' | null>(null);
  // Stays until the next creation replaces it. Nothing on this screen clears it.
  const [notice, setNotice] = useState('');
  const search = useSearch();
  const scope = useSupportScope();
  // Hooks can't be called conditionally, so the ticket query below is always declared, and this
  // flag keeps it from fetching for users outside the customer side.
  const canSeeTickets = isCustomerSide(scope.data?.kind ?? '');
  const tickets = useSupportTickets(filters, search.applied, canSeeTickets);
  // The total is read from the first page. Before that page has loaded it's undefined, and the
  // header gets no subtitle.
  const firstPage = tickets.data?.pages[0];
  const filterCount = activeFilterCount(filters);
  const close = () => setSheet(null);

  // Runs once the new ticket sheet reports a creation. The sheet is closed and the notice set
  // before the move, so that a user who comes back from the ticket finds the list with the notice
  // and without the sheet.
  function showCreated(creation: Creation) {
    close();
    setNotice(creationNotice(creation));
    push(ticketRoute(creation.ticket.ticketId));
  }

  // The key of the list is built from the filters and the applied search. A change of either
  // mounts a new list, so nothing such as a scroll position carries over from the old result. The
  // search field is busy only while a search is applied and its rows are being fetched, not while
  // a further page is loading.
  return (
    <>
      <ScreenHeader
        belowAppHeader
        testID="header-support-tickets"
        title="درخواست پشتیبانی"
        subtitle={firstPage && `${toPersianDigits(firstPage.totalRows)} درخواست`}
        onBack={backToMore}
      />
      <Screen testID="screen-support-tickets" insetTop={false} scroll={false}>
        <CustomerSide scope={scope}>
          <SearchField
            testID="input-tickets-search"
            placeholder="جستجوی شماره یا عنوان درخواست"
            accessibilityLabel="جستجوی درخواست"
            value={search.text}
            onChangeText={search.change}
            busy={search.applied !== '' && tickets.isFetching && !tickets.isFetchingNextPage}
          />
          <View style={[styles.controls, { gap: space[2] }]}>
            <FilterButton
              testID="btn-tickets-filter"
              count={filterCount}
              onPress={() => setSheet('filter')}
            />
            <AppButton
              testID="btn-ticket-new"
              title="ثبت درخواست جدید"
              accessibilityLabel="ثبت درخواست پشتیبانی جدید"
              icon={color => <Icon name="plus" size={iconSize.md} color={color} />}
              onPress={() => setSheet('new')}
            />
          </View>
          {!!notice && <InlineMessage testID="tickets-notice" tone="success" text={notice} />}
          <TicketList
            key={JSON.stringify([filters, search.applied])}
            tickets={tickets}
            isNarrowed={search.applied !== '' || filterCount > 0}
          />
        </CustomerSide>
      </Screen>
      <FilterSlot isOpen={sheet === 'filter'} value={filters} onApply={setFilters} onClose={close}>
        {opening => <TicketFilterSheet {...opening} />}
      </FilterSlot>
      <SheetSlot sheet={sheet === 'new'}>
        {(_, visible) => <NewTicketSheet visible={visible} onCreated={showCreated} onClose={close} />}
      </SheetSlot>
    </>
  );
}

const styles = StyleSheet.create({
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
