import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';
import { useEffect, useEffectEvent } from 'react';

import { keyedRows } from './keyedRows';
import { ListEnd, type ListEndProps } from './ListEnd';
import { FIRST_ROWS, RowList, type RowListProps } from './RowList';

export type PagedRead<Page> = UseInfiniteQueryResult<InfiniteData<Page>>;

interface PagedListProps<Page, Row>
  extends
    Omit<RowListProps<Row>, 'read' | 'rows' | 'onEndReached' | 'onScrollBeginDrag'>,
    Omit<ListEndProps, 'read' | 'onRetry'> {
  read: PagedRead<Page>;
  rowsOf: (page: Page) => readonly Row[];
}

/** A list that is loaded page by page. A failed page is only requested again by a press or a new drag. */
export function PagedList<Page, Row>(props: PagedListProps<Page, Row>) {
  const { read, rowsOf, empty, footer, endText, retryText, retrySpoken, retryTestID, ...list } = props;
  const { initialNumToRender = FIRST_ROWS, numColumns = 1 } = list;
  const rows = [...keyedRows(read.data?.pages.map(rowsOf) ?? [], list.keyOf).values()];

  async function loadMore() {
    if (!read.hasNextPage || read.isFetchingNextPage) return;
    // Loading a page would cancel a running renewal, and old rows would count as new. So the renewal comes first.
    const isReloadDue = read.isFetching || read.isRefetchError;
    if (isReloadDue && (await read.refetch({ cancelRefetch: false })).isError) return;
    await read.fetchNextPage({ cancelRefetch: false });
  }

  // A list doesn't report its end if it renders all rows at once, and they may be too few to scroll.
  const isFirstRender = rows.length <= initialNumToRender * numColumns;
  const needsMore = isFirstRender && read.hasNextPage && !read.isFetching && !read.isError;
  const fill = useEffectEvent(loadMore);
  useEffect(() => {
    if (needsMore) void fill();
  }, [needsMore, read.data]);

  return (
    <RowList
      read={read}
      rows={rows}
      // If the app itself filters the rows, the first match may be on a later page.
      empty={!read.hasNextPage && empty}
      footer={
        <>
          {(rows.length > 0 || read.hasNextPage) && (
            <ListEnd
              read={read}
              onRetry={() => void loadMore()}
              endText={endText}
              retryText={retryText}
              retrySpoken={retrySpoken}
              retryTestID={retryTestID}
            />
          )}
          {footer}
        </>
      }
      onEndReached={() => void (read.isError || loadMore())}
      onEndReachedThreshold={0.5}
      onScrollBeginDrag={() => void (read.isFetchNextPageError && loadMore())}
      {...list}
    />
  );
}
