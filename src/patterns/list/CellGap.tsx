import { View } from 'react-native';

import { useTheme } from '@/design';

/**
 * The room between two cells of a long list. A `gap` in the list's content would lie outside the cells: whenever the
 * screen's edge falls into one, the list can't tell which cells it needs, and mounts them all.
 */
export function CellGap() {
  return <View style={{ height: useTheme().space[3] }} />;
}
