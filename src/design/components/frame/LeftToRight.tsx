import { View, type ViewProps } from 'react-native';

/** A view whose layout runs from left to right, in an app that runs from right to left. */
export function LeftToRight({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[style, { direction: 'ltr' }]} />;
}
