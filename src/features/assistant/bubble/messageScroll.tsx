import { createContext, type ReactNode, use, useState } from 'react';
import {
  Animated,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  View,
} from 'react-native';

const SIDE_BLOCK_HEIGHT = 60;

/** The list's scroll offset as an animated value: side blocks follow it without rendering the messages again. */
export const MessageScrollContext = createContext<Animated.Value | null>(null);

const CellPlaceContext = createContext({ top: 0, height: 0 });

export type ScrollListener = (event: NativeSyntheticEvent<NativeScrollEvent>) => void;

export function publishingOffset(scrollY: Animated.Value, listener: ScrollListener): ScrollListener {
  return Animated.event([{ nativeEvent: { contentOffset: { y: scrollY } } }], {
    useNativeDriver: true,
    listener,
  });
}

/** A cell of the message list. It tells its side block where the cell lies in the list. */
export function MessageCell({ children }: { children: ReactNode }) {
  const [place, setPlace] = useState({ top: 0, height: 0 });

  function measure({ nativeEvent: { layout } }: LayoutChangeEvent) {
    setPlace({ top: layout.y, height: layout.height });
  }

  return (
    <View onLayout={measure}>
      <CellPlaceContext value={place}>{children}</CellPlaceContext>
    </View>
  );
}

/** The style that keeps a side block in view while its message scrolls past. */
export function useStayInView() {
  const scrollY = use(MessageScrollContext);
  const { top, height } = use(CellPlaceContext);
  const room = height - SIDE_BLOCK_HEIGHT;
  if (!scrollY || room <= 0) return undefined;
  const translateY = scrollY.interpolate({
    inputRange: [top, top + room],
    outputRange: [0, room],
    extrapolate: 'clamp',
  });
  return { transform: [{ translateY }] };
}
