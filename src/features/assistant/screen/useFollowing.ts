import { type RefObject, useRef } from 'react';
import type { ScrollView } from 'react-native';

import type { ScrollListener } from '../bubble/messageScroll';

const NEAR_END = 80;
const NEAR_TOP = 600;

interface FollowingOptions {
  /** The id of the newest message. */
  lastId: string | undefined;
  /** Called when the user scrolls up and is near the top. */
  onNearTop?: () => void;
}

/** While "catchingUp" with a new message, the list scrolls by itself, even upwards if old messages are removed. */
type Mode = 'catchingUp' | 'following' | 'reading';

/** Scrolls a list to its end after each new message. While a message grows, only if the user is near the end. */
export function useFollowing(list: RefObject<ScrollView | null>, { lastId, onNearTop }: FollowingOptions) {
  const mode = useRef<Mode>('catchingUp');
  const seen = useRef({ lastId, offset: 0, hasContent: false });

  function follow(animated: boolean) {
    if (mode.current !== 'reading') list.current?.scrollToEnd({ animated });
  }

  const onListScroll: ScrollListener = ({
    nativeEvent: { contentOffset, contentSize, layoutMeasurement },
  }) => {
    const isGoingUp = contentOffset.y < seen.current.offset;
    seen.current.offset = contentOffset.y;
    if (contentOffset.y + layoutMeasurement.height >= contentSize.height - NEAR_END)
      mode.current = 'following';
    // Only scrolling up counts: the list is also far from the end while it follows a tall card down.
    else if (isGoingUp && mode.current === 'following') mode.current = 'reading';

    if (!onNearTop || mode.current !== 'reading' || contentOffset.y > NEAR_TOP) return;
    // At offset 0, a browser doesn't keep the position when messages are added above.
    if (contentOffset.y < 1) list.current?.scrollTo({ y: 1, animated: false });
    onNearTop();
  };

  function followNewContent(_width: number, height: number) {
    // A hidden tab has no size.
    if (height === 0) return;
    if (lastId !== seen.current.lastId) mode.current = 'catchingUp';
    follow(seen.current.hasContent);
    seen.current = { ...seen.current, lastId, hasContent: true };
  }

  function onScrollBeginDrag() {
    if (mode.current === 'catchingUp') mode.current = 'following';
  }

  // The list follows in `onLayout`, too: the keyboard and a pinned proposal make it smaller.
  return {
    onScroll: onListScroll,
    onScrollBeginDrag,
    onContentSizeChange: followNewContent,
    onLayout: () => follow(false),
  };
}
