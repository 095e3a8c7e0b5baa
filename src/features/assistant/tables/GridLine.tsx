import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { selectedButton } from '@/patterns';

/** Of the window's width: what lies around an answer's table, and a glimpse of its second column that shows there is more. */
const BESIDE_FIRST_COLUMN = 150;

export interface GridColumn {
  width: number;
  align: 'flex-start' | 'center' | 'flex-end';
  isNumeric?: boolean;
}

interface GridLineProps {
  kind?: 'header' | 'body' | 'total';
  /** One for each column; further ones don't show. */
  cells: readonly string[];
  columns: readonly GridColumn[];
  numberOfLines?: number;
  isHighlighted?: boolean;
  /** Makes the whole line a button. */
  onPress?: () => void;
  /** Makes each cell a button. */
  cellButtonOf?: (column: number) => { accessibilityLabel: string; onPress: () => void };
  testID?: string;
}

export function GridLine({
  kind = 'body',
  cells,
  columns,
  numberOfLines = 2,
  isHighlighted = false,
  onPress,
  cellButtonOf,
  testID,
}: GridLineProps) {
  const { color } = useTheme();
  const firstColumnRoom = useWindowDimensions().width - BESIDE_FIRST_COLUMN;
  const rule = { borderColor: color.borderSubtle };
  const style = [
    styles.line,
    rule,
    kind === 'header' ? { backgroundColor: color.bgSurfaceSunken } : styles.ruledAbove,
    (kind === 'total' || isHighlighted) && { backgroundColor: color.accentSubtle },
  ];

  const content = columns.map(({ width, align, isNumeric }, place) => {
    const extent =
      place === 0 ? { width: Math.min(width, firstColumnRoom) } : [styles.ruledBefore, { width }];
    const cellStyle = [styles.cell, rule, extent, { alignItems: align }];
    const text = (
      <AppText
        variant={kind === 'body' ? 'caption' : 'label'}
        numberOfLines={numberOfLines}
        isTabular={isNumeric}
        style={[styles.text, align === 'center' && styles.centred]}
      >
        {cells[place]}
      </AppText>
    );
    return cellButtonOf ? (
      <Pressable key={place} accessibilityRole="button" {...cellButtonOf(place)} style={cellStyle}>
        {text}
      </Pressable>
    ) : (
      <View key={place} style={cellStyle}>
        {text}
      </View>
    );
  });

  return onPress ? (
    <Pressable
      accessibilityRole="button"
      {...selectedButton(isHighlighted)}
      onPress={onPress}
      testID={testID}
      style={style}
    >
      {content}
    </Pressable>
  ) : (
    <View testID={testID} style={style}>
      {content}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row' },
  cell: { flexGrow: 1, minHeight: 40, justifyContent: 'center', paddingHorizontal: 8, paddingVertical: 4 },
  ruledAbove: { borderTopWidth: 1 },
  ruledBefore: { borderStartWidth: 1 },
  text: { maxWidth: '100%' },
  centred: { textAlign: 'center' },
});
