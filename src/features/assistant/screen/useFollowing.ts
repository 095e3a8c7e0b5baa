import { type RefObject, useRef } from 'react';
import type { ScrollView } from 'react-native';

import type { ScrollListener } from '../bubble/messageScroll';

const NEAR_END = 80;
const NEAR_TOP = 600;

interface FollowingOptions {
  /** Of the newest message. */
  lastId: string | undefined;
  /** The user is scrolling up and will soon reach the top. */
  onNearTop?: () => void;
}

/** While it is "catching up" with a new message, the list moves by itself, also upwards as old messages go. */
type Mode = 'catchingUp' | 'following' | 'reading';

/** Keeps a list at its end: for every new message, and for one that grows only while the user is near the end. */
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
    // On its own way down to a tall card, the list is far from the end too.
    else if (isGoingUp && mode.current === 'following') mode.current = 'reading';

    if (!onNearTop || mode.current !== 'reading' || contentOffset.y > NEAR_TOP) return;
    // At the very top, a browser doesn't hold the reader's place when messages come in above.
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

  // The keyboard and a pinned proposal take room from the list.
  return {
    onScroll: onListScroll,
    onScrollBeginDrag,
    onContentSizeChange: followNewContent,
    onLayout: () => follow(false),
  };
}
