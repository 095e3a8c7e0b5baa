/** A browser reports no cell that has only moved, and needn't: it keeps a side block in view by itself. */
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
