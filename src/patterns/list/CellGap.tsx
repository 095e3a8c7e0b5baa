import { View } from 'react-native';

import { useTheme } from '@/design';

/**
 * The gap between two rows of a long list. A `gap` in the list's style would lie outside its cells: while the edge of
 * the screen is in such a gap, the list can't tell which cells it needs, and mounts them all.
 */
export function CellGap() {
  return <View style={{ height: useTheme().space[3] }} />;
}
