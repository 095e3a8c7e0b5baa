import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

/** One row of cells, which share the width by the flex weights of their elements. */
export function SheetFooter({ children }: { children: ReactNode }) {
  const { color, space } = useTheme();
  const cells = cellsOf(children);
  if (cells.length === 0) return null;

  return (
    <View style={[styles.row, { gap: space[2], padding: space[4], borderTopColor: color.borderSubtle }]}>
      {cells.map((cell, index) => (
        <View key={index} style={[styles.cell, { flex: weightOf(cell) }]}>
          {cell}
        </View>
      ))}
    </View>
  );
}

/** A fragment counts as the elements that it groups. */
function cellsOf(footer: ReactNode): ReactNode[] {
  return Children.toArray(footer).flatMap(element =>
    isValidElement<{ children?: ReactNode }>(element) && element.type === Fragment
      ? Children.toArray(element.props.children)
      : [element],
  );
}

function weightOf(cell: ReactNode): number {
  if (!isValidElement<{ style?: StyleProp<ViewStyle> }>(cell)) return 1;
  return StyleSheet.flatten(cell.props.style)?.flex ?? 1;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1 },
  cell: { minWidth: 0 },
});
