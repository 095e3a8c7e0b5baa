/*
 * Shows the staff as a searchable list that loads page by page. The chosen column and the applied
 * search text go together to `usePersonnelList`, which caches each pair as a list of its own. The
 * header's total and the cards come from that one read. A pressed card opens the employee's
 * record, and the header button opens the same route with the id for a new person.
 */
import { useState } from 'react';

import { toPersianDigits } from '@/core/format/digits';
import { ChipGroup, EmptyState, Screen, ScreenHeader, SearchField } from '@/design';
import { backToMore, HeaderButton, PagedList, useMoves, useSearch } from '@/patterns';

import { noAccessAs } from '../noAccessAs';
import { usePersonnelList } from '../queries';
import { NEW_PERSONNEL_ID, PERSONNEL_TITLE, recordRoute, SEARCH_COLUMNS, type SearchColumn } from '../rules';
import { PersonnelCard } from './PersonnelCard';

export function PersonnelListScreen() {
  const { push } = useMoves();
  const [column, setColumn] = useState<SearchColumn>('lastName');
  // The field shows `search.text`, while the request, the list's key and the empty state follow
  // `search.applied`.
  const search = useSearch({ waitsWhenCleared: true });
  const staff = usePersonnelList(column, search.applied);
  // Undefined until the first page arrives, which leaves the header without a subtitle instead of
  // showing a zero.
  const firstPage = staff.data?.pages[0];
  const columnLabel = SEARCH_COLUMNS.find(({ value }) => value === column)?.label;

  // The list's `key` joins the column and the applied text, so React mounts a fresh list for each
  // new question and nothing the old one held inside carries over.
  return (
    <>
      <ScreenHeader
        belowAppHeader
        testID="header-personnel"
        title={PERSONNEL_TITLE}
        subtitle={firstPage && `${toPersianDigits(firstPage.totalRows)} نفر`}
        onBack={backToMore}
        action={
          <HeaderButton
            testID="btn-personnel-new"
            label="پرسنل جدید"
            icon="account-plus-outline"
            onPress={() => push(recordRoute(NEW_PERSONNEL_ID))}
          />
        }
      />
      <Screen testID="screen-personnel" insetTop={false} scroll={false}>
        <SearchField
          testID="input-personnel-search"
          placeholder={`جستجو بر اساس ${columnLabel}`}
          accessibilityLabel="جستجوی پرسنل"
          value={search.text}
          onChangeText={search.change}
          busy={staff.isFetching && !staff.isPending}
        />
        <ChipGroup
          testID="personnel-column"
          accessibilityLabel="ستون جستجو"
          options={SEARCH_COLUMNS}
          value={column}
          onChange={setColumn}
        />
        <PagedList
          key={`${column} ${search.applied}`}
          testID="personnel-list"
          read={staff}
          rowsOf={page => page.rows}
          keyOf={row => row.employeeId}
          renderRow={row => <PersonnelCard row={row} onPress={() => push(recordRoute(row.employeeId))} />}
          onEndReachedThreshold={0.4}
          heights={[112, 112, 112]}
          hasOwnWords
          failureText="دریافت فهرست پرسنل انجام نشد."
          renderFailure={noAccessAs('دسترسی به فهرست پرسنل ندارید.')}
          empty={
            <EmptyState
              testID="personnel-empty"
              title={search.applied ? 'پرسنلی با این جستجو پیدا نشد' : 'هنوز پرسنلی ثبت نشده است'}
            />
          }
        />
      </Screen>
    </>
  );
}
