import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';
import { SharesRowContext } from '../buttons/sharesRow';

/** One row of elements. An element's `flex` is its share of the width; without one, it is 1. */
export function SideBySide({ style, children }: { style?: ViewStyle; children: ReactNode }) {
  const { space } = useTheme();
  const cells = cellsOf(children);
  if (cells.length === 0) return null;

  return (
    <View style={[styles.row, { gap: space[2] }, style]}>
      {cells.map((cell, index) => (
        // An element with a `flex` gets no box: in a box, the `flex` would set its height, which is 0 on a phone.
        <SharesRowContext key={index} value>
          {hasWeight(cell) ? cell : <View style={styles.cell}>{cell}</View>}
        </SharesRowContext>
      ))}
    </View>
  );
}

/** Replaces fragments by their elements. */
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
