import { View, type ViewProps } from 'react-native';

/** A view laid out from the left in an app that runs from the right. */
export function LeftToRight({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[style, { direction: 'ltr' }]} />;
}
