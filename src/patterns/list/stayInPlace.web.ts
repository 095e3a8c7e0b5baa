import type { ViewStyle } from 'react-native';

/**
 * A browser keeps the end of a list in view when rows are added before it: the list would run on to the next end by
 * itself, page after page.
 */
export const stayInPlace = { overflowAnchor: 'none' } as ViewStyle;
