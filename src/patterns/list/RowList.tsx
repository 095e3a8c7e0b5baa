import { type ReactElement, type ReactNode, type RefObject, useRef } from 'react';
import { FlatList, type FlatListProps, StyleSheet, View } from 'react-native';

import type { Read } from '@/core/server/read';
import { ScrollToTopButton, useScrollToTop, useTheme } from '@/design';
import { listScrolling } from '@/design/components/frame/keyboardScrolling';

import { pale } from '../answer/BeingRenewed';
import { NoAnswer, type NoAnswerProps } from '../answer/NoAnswer';
import { isOutdated, OutdatedNotice } from '../answer/OutdatedNotice';
import { usePullToRefresh } from '../answer/usePullToRefresh';
import { useRenewOnReturn } from '../answer/useRenewOnReturn';
import { CellGap } from './CellGap';
import { keyedRows, type RowKey } from './keyedRows';
import { RowCell } from './RowCell';
import { stayInPlace } from './stayInPlace';

/** Room at the list's end, so that the scroll-to-top button covers nothing. */
const BUTTON_ROOM = 32;

/** The list first renders about as many rows as fit on a phone. The others follow in steps. */
export const FIRST_ROWS = 4;

type ListSettings<Row> = Pick<
  FlatListProps<Row>,
  | 'numColumns'
  | 'refreshing'
  | 'onRefresh'
  | 'onEndReached'
  | 'onEndReachedThreshold'
  | 'onScrollBeginDrag'
  | 'ItemSeparatorComponent'
  | 'stickyHeaderIndices'
  | 'viewabilityConfig'
  | 'onViewableItemsChanged'
  | 'initialNumToRender'
  | 'maxToRenderPerBatch'
  | 'windowSize'
>;

export interface RowListProps<Row> extends NoAnswerProps, ListSettings<Row> {
  /** The read of the rows. It decides whether placeholders, an error or rows show, and a pull renews it. */
  read: Read<unknown>;
  /**
   * If the header or the footer shows other reads, too: all of them joined. A pull renews them, and the footer doesn't
   * wait for the rows.
   */
  allReads?: Read<unknown>;
  rows: readonly Row[];
  /** Rows without a key are identified by their position. */
  keyOf: (row: Row) => RowKey;
  renderRow: (row: Row, index: number) => ReactNode;
  /** Shown if the answer has no rows. */
  empty: ReactNode;
  /** Scrolls with the rows, and is also shown while they load. */
  header?: ReactNode;
  footer?: ReactNode;
  /** For a screen that scrolls to one of its rows. */
  listRef?: RefObject<FlatList<Row> | null>;
  /** If given, the list has a button that scrolls to its top. */
  scrollTopTestID?: string;
  /** The list only has it after the answer has arrived. */
  testID?: string;
}

/** A list for a `Screen` that doesn't scroll itself. Give it a new `key` for a new search, to start at the top. */
export function RowList<Row>({
  read,
  allReads = read,
  rows,
  keyOf,
  renderRow,
  empty,
  header,
  footer,
  listRef,
  scrollTopTestID,
  testID,
  heights,
  failureText,
  hasOwnWords,
  canRetryForbidden,
  renderFailure,
  loadingLabel,
  loadingTestID,
  errorTestID,
  ...settings
}: RowListProps<Row>): ReactElement {
  const failure = { failureText, hasOwnWords, canRetryForbidden, renderFailure, errorTestID };
  const loading = { heights, loadingLabel, loadingTestID };
  const { space } = useTheme();
  const ownRef = useRef<FlatList<Row>>(null);
  const list = listRef ?? ownRef;
  const pull = usePullToRefresh(allReads);
  useRenewOnReturn(allReads);
  const scrollTop = useScrollToTop();
  const isAnswered = read.data !== undefined;
  // After a failed renewal, a new row may be missing, and "nothing here" would make the user add it again.
  const isEmptyForSure = read.isPaused || !isOutdated(read);
  const keyed = keyedRows(isAnswered ? [rows] : [], keyOf);
  const keys = [...keyed.keys()];
  const stack = { gap: space[3] };

  return (
    <>
      {isAnswered && <OutdatedNotice read={allReads} />}
      {/* As wide as the screen, because a list cuts off shadows, and chips that scroll to the edge. */}
      <View style={[styles.list, { marginHorizontal: -space[4] }]}>
        <FlatList
          ref={list}
          testID={isAnswered ? testID : undefined}
          data={[...keyed.values()]}
          keyExtractor={(_, index) => keys[index]}
          renderItem={({ item, index }) => <RowCell row={item} index={index} renderRow={renderRow} />}
          ListHeaderComponent={
            header ? <View style={[stack, { paddingBottom: space[3] }]}>{header}</View> : null
          }
          ListEmptyComponent={
            <View style={stack}>
              {isAnswered ? isEmptyForSure && empty : <NoAnswer read={read} {...loading} {...failure} />}
            </View>
          }
          ListFooterComponent={
            allReads.data !== undefined && footer ? (
              <View style={[stack, { paddingTop: space[3] }]}>{footer}</View>
            ) : null
          }
          ItemSeparatorComponent={CellGap}
          columnWrapperStyle={(settings.numColumns ?? 1) > 1 && stack}
          contentContainerStyle={{
            paddingHorizontal: space[4],
            paddingBottom: space[4] + (scrollTopTestID ? BUTTON_ROOM : 0),
          }}
          onScroll={scrollTopTestID ? scrollTop.onScroll : undefined}
          // Small steps and few rows in reserve keep scrolling smooth on a slow phone.
          initialNumToRender={FIRST_ROWS}
          maxToRenderPerBatch={4}
          windowSize={5}
          aria-busy={read.isPlaceholderData}
          style={[styles.list, stayInPlace, read.isPlaceholderData && pale]}
          {...listScrolling}
          {...pull}
          {...settings}
        />
      </View>
      {!!scrollTopTestID && (
        <ScrollToTopButton
          testID={scrollTopTestID}
          visible={scrollTop.visible}
          onPress={() => list.current?.scrollToOffset({ offset: 0, animated: true })}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
