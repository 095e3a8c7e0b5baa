import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { SharesRowContext } from '../buttons/sharesRow';

/** One row of cells, which share the width by their flex weights; an element without one counts as 1. */
export function SideBySide({ style, children }: { style?: ViewStyle; children: ReactNode }) {
  const { space } = useTheme();
  const cells = cellsOf(children);
  if (cells.length === 0) return null;

  return (
    <View style={[styles.row, { gap: space[2] }, style]}>
      {cells.map((cell, index) => (
        // A weight in a box of its own would weigh its height there, and a phone would leave it none.
        <SharesRowContext key={index} value>
          {hasWeight(cell) ? cell : <View style={styles.cell}>{cell}</View>}
        </SharesRowContext>
      ))}
    </View>
  );
}

/** A fragment counts as the elements that it groups. */
function cellsOf(children: ReactNode): ReactNode[] {
  return Children.toArray(children).flatMap(element =>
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

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, cell: { flex: 1 } });
