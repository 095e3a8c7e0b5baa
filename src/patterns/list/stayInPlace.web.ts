import type { ViewStyle } from 'react-native';

/**
 * When rows are added, a browser keeps the end of the list in view. This would load the next page, and so on to the
 * last one.
 */
export const stayInPlace = { overflowAnchor: 'none' } as ViewStyle;
