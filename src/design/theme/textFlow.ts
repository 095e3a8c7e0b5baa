import type { TextStyle } from 'react-native';

/** The phone lines texts up with the layout by itself. */
export const followLayout: TextStyle = {};
