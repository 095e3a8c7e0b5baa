import type { InfiniteData, UseInfiniteQueryResult } from '@tanstack/react-query';

import { ListEnd, type ListEndProps } from './ListEnd';
import { RowList, type RowListProps } from './RowList';

export type PagedRead<Page> = UseInfiniteQueryResult<InfiniteData<Page>>;

interface PagedListProps<Page, Row>
  extends
    Omit<RowListProps<Row>, 'read' | 'rows' | 'onEndReached' | 'onScrollBeginDrag'>,
    Omit<ListEndProps, 'read'> {
  read: PagedRead<Page>;
  rowsOf: (page: Page) => readonly Row[];
}

/** A list that comes page by page. A page that failed is asked for again only by a press or a new drag. */
export function PagedList<Page, Row>(props: PagedListProps<Page, Row>) {
  const { read, rowsOf, footer, endText, retryText, retrySpoken, retryTestID, ...list } = props;
  const rows = read.data?.pages.flatMap(page => rowsOf(page)) ?? [];

  async function loadMore() {
    if (!read.hasNextPage || read.isFetchingNextPage) return;
    // A next page would break off a reload under way, so it waits for its end.
    if (read.isFetching && (await read.refetch({ cancelRefetch: false })).isError) return;
    await read.fetchNextPage({ cancelRefetch: false });
  }

  return (
    <RowList
      read={read}
      rows={rows}
      footer={
        <>
          {rows.length > 0 && (
            <ListEnd
              read={read}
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
