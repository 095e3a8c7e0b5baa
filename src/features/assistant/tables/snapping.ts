import type { ScrollViewProps, ViewStyle } from 'react-native';

/** A table that scrolls sideways stops only at whole columns. */
export const frameSnapping: ScrollViewProps = { pagingEnabled: true };

export const columnSnapping: ViewStyle = {};
