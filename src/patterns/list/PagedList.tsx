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

/** A list that comes page by page. A page that failed is asked for again only by a press or a new drag. */
export function PagedList<Page, Row>(props: PagedListProps<Page, Row>) {
  const { read, rowsOf, empty, footer, endText, retryText, retrySpoken, retryTestID, ...list } = props;
  const { initialNumToRender = FIRST_ROWS, numColumns = 1 } = list;
  const rows = [...keyedRows(read.data?.pages.map(rowsOf) ?? [], list.keyOf).values()];

  async function loadMore() {
    if (!read.hasNextPage || read.isFetchingNextPage) return;
    // A next page would break off a reload under way, and pass off old rows as new: so the reload comes first.
    const isReloadDue = read.isFetching || read.isRefetchError;
    if (isReloadDue && (await read.refetch({ cancelRefetch: false })).isError) return;
    await read.fetchNextPage({ cancelRefetch: false });
  }

  // A list doesn't report the end of rows that it draws all at once, and they may be too few to scroll.
  const isFirstDrawing = rows.length <= initialNumToRender * numColumns;
  const needsMore = isFirstDrawing && read.hasNextPage && !read.isFetching && !read.isError;
  const fill = useEffectEvent(loadMore);
  useEffect(() => {
    if (needsMore) void fill();
  }, [needsMore, read.data]);

  return (
    <RowList
      read={read}
      rows={rows}
      // A search on the device may find its first row on a later page.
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
