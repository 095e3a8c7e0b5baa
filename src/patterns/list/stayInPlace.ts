import type { ViewStyle } from 'react-native';

/** Phones leave a list where it is when rows are added to it. */
export const stayInPlace: ViewStyle = {};
