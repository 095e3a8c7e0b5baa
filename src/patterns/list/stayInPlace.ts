import type { ViewStyle } from 'react-native';

/** On a phone, a list keeps its position when rows are added. */
export const stayInPlace: ViewStyle = {};
