/** Keeps a side block in view. In a browser, `onLayout` doesn't report a cell that has only moved. */
import { createContext, Fragment } from 'react';
import type { Animated, ViewStyle } from 'react-native';

import type { ScrollListener } from './messageScroll';

const STICKY = { position: 'sticky', top: 0 } as unknown as ViewStyle;

export const MessageScrollContext = createContext<Animated.Value | null>(null);

export const MessageCell = Fragment;

export function publishingOffset(_scrollY: Animated.Value, listener: ScrollListener): ScrollListener {
  return listener;
}

export function useStayInView(): ViewStyle {
  return STICKY;
}
