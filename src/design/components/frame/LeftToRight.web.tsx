/*
 * Sets the direction through the `dir` attribute, which overrides the caller's.
 */
import { View, type ViewProps } from 'react-native';

const ltr = { dir: 'ltr' };

export function LeftToRight(props: ViewProps) {
  return <View {...props} {...ltr} />;
}
