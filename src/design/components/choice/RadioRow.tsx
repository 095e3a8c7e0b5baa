/*
 * Shows one option of a single choice as a full row: a radio mark, then the label. The whole row
 * is the press target and carries the radio state, and the parent owns the selection.
 * `SortDropdown` uses it for the rows of its sheet.
 */
import { Pressable, StyleSheet } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { ChoiceMark } from './ChoiceMark';
import { radioProps } from './radioProps';

interface RadioRowProps {
  label: string;
  selected: boolean;
  onPress: () => void;
  /** In a menu, the rows are taller than in a list, and the selected one has the accent colour. */
  inMenu?: boolean;
  testID?: string;
}

/**
 * `inMenu` changes two things only: the least height, and the label's tone while selected. The
 * mark has the accent colour for a selected row in both cases.
 */
export function RadioRow({ label, selected, onPress, inMenu = false, testID }: RadioRowProps) {
  const { color, controlHeight, radius, space } = useTheme();
  return (
    <Pressable
      {...radioProps(selected)}
      accessibilityLabel={label}
      onPress={onPress}
      testID={testID}
      style={({ pressed }) => [
        styles.row,
        {
          minHeight: inMenu ? controlHeight.lg : controlHeight.md,
          gap: space[2],
          borderRadius: radius.md,
          backgroundColor: pressed ? color.bgSurfaceSunken : undefined,
        },
      ]}
    >
      <ChoiceMark mode="single" chosen={selected} />
      <AppText tone={inMenu && selected ? 'accent' : 'primary'} style={styles.label}>
        {label}
      </AppText>
    </Pressable>
  );
}

/**
 * The label takes the width that the mark leaves, so a long one wraps inside the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
});
