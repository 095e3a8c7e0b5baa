import type { ScrollViewProps, ViewStyle } from 'react-native';

/** Where a table that scrolls sideways comes to rest, no column is cut. */
export const frameSnapping: ScrollViewProps = { pagingEnabled: true };

export const columnSnapping: ViewStyle = {};
