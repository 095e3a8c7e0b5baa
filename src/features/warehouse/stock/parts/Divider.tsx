import { View } from 'react-native';

import { useTheme } from '@/design';

/** A thin upright rule between the cells of a row. */
export function Divider() {
  return <View style={{ width: 1, alignSelf: 'stretch', backgroundColor: useTheme().color.borderSubtle }} />;
}
