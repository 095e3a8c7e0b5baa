import { Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '@/design';
import { selectedButton, UnbrokenText } from '@/patterns';

import { columnSnapping } from './snapping';

export interface GridColumn {
  width: number;
  align: 'flex-start' | 'center' | 'flex-end';
  isNumeric?: boolean;
}

interface GridLineProps {
  kind?: 'header' | 'body' | 'total';
  /** One for each column; further cells aren't shown. */
  cells: readonly string[];
  columns: readonly GridColumn[];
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
  isHighlighted = false,
  onPress,
  cellButtonOf,
  testID,
}: GridLineProps) {
  const { color } = useTheme();
  const rule = { borderColor: color.borderSubtle };
  const style = [
    styles.line,
    rule,
    kind === 'header' ? { backgroundColor: color.bgSurfaceSunken } : styles.ruledAbove,
    (kind === 'total' || isHighlighted) && { backgroundColor: color.accentSubtle },
  ];

  const content = columns.map(({ width, align, isNumeric }, place) => {
    const cellStyle = [
      styles.cell,
      columnSnapping,
      rule,
      place > 0 && styles.ruledBefore,
      { width, alignItems: align },
    ];
    const text = (
      <UnbrokenText
        variant={kind === 'body' ? 'caption' : 'label'}
        isTabular={isNumeric}
        style={[styles.text, align === 'center' && styles.centred]}
      >
        {cells[place] ?? ''}
      </UnbrokenText>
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
