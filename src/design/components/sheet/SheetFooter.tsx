import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

/** One row of cells, which share the width by their flex weights; an element without one counts as 1. */
export function SheetFooter({ children }: { children: ReactNode }) {
  const { color, space } = useTheme();
  const cells = cellsOf(children);
  if (cells.length === 0) return null;

  return (
    <View style={[styles.row, { gap: space[2], padding: space[4], borderTopColor: color.borderSubtle }]}>
      {cells.map((cell, index) => (
        // A weight in a box of its own would weigh its height there, and a phone would leave it none.
        <Fragment key={index}>{hasWeight(cell) ? cell : <View style={styles.cell}>{cell}</View>}</Fragment>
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

function hasWeight(cell: ReactNode): boolean {
  return (
    isValidElement<{ style?: StyleProp<ViewStyle> }>(cell) &&
    StyleSheet.flatten(cell.props.style)?.flex !== undefined
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderTopWidth: 1 },
  cell: { flex: 1 },
});
