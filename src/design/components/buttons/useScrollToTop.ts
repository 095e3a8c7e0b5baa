import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

/** The button only shows further down than this. */
const FAR_FROM_TOP = 400;
const SCROLL_PAUSE_MS = 500;

interface ScrollToTop {
  visible: boolean;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}

/** Tells a list when to show its `ScrollToTopButton`: when it has stopped, and far enough down. */
export function useScrollToTop(): ScrollToTop {
  const [visible, setVisible] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const onScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    const offset = event.nativeEvent.contentOffset.y;
    setVisible(false);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setVisible(offset > FAR_FROM_TOP), SCROLL_PAUSE_MS);
  };

  return { visible, onScroll };
}
