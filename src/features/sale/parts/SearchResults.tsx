/*
 * Shows the loaded pages of a search as one list, with a button for the next page. Before any page
 * has arrived, NoAnswer gets the read and three placeholder heights. An answer without rows gives
 * the caller's own content for an empty result.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Page } from '@/core/server/pages';
import { AppButton, useTheme } from '@/design';
import { ErrorBoundary, NoAnswer, type PagedRead } from '@/patterns';

interface SearchResultsProps<Row> {
  read: PagedRead<Page<Row>>;
  renderRow: (row: Row) => ReactNode;
  empty: ReactNode;
  /** The height of a placeholder. */
  rowHeight: number;
  failureText: string;
  moreLabel: string;
  errorTestID: string;
  moreTestID: string;
}

/** The results of a search in a sheet. The next page loads only when the user presses its button. */
export function SearchResults<Row>(props: SearchResultsProps<Row>) {
  const { read, renderRow, empty, rowHeight, failureText, moreLabel, errorTestID, moreTestID } = props;
  const { space } = useTheme();
  // Undefined means that no page has arrived, an empty array that nothing was found. Pages of 20
  // and 5 rows give one array of 25.
  const rows = read.data?.pages.flatMap(({ list }) => list);

  if (!rows) {
    const heights = [rowHeight, rowHeight, rowHeight];
    return (
      <NoAnswer
        read={read}
        heights={heights}
        failureText={failureText}
        errorTestID={errorTestID}
        hasOwnWords
      />
    );
  }
  // This return comes before the button, so an empty result offers no next page.
  if (rows.length === 0) return empty;
  return (
    <View style={{ gap: space[2] }}>
      {rows.map((row, place) => (
        <ErrorBoundary key={place} subject={row} render={renderRow} />
      ))}
      {read.hasNextPage && (
        <AppButton
          testID={moreTestID}
          title={moreLabel}
          variant="secondary"
          loading={read.isFetchingNextPage}
          onPress={() => void read.fetchNextPage()}
        />
      )}
    </View>
  );
}
