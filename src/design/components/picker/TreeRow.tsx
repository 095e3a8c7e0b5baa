/*
 * Draws one node of a tree as two separate buttons: an arrow that opens or closes the node, and
 * the title with its mark, which chooses it. Being apart, they let a parent be opened without
 * being chosen. The row keeps no state; it reports the node's id through `onToggle` or `onChoose`,
 * and the tree passes the new `expanded` and `chosen` back.
 */
import { memo } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { ChoiceMark } from '../choice/ChoiceMark';
import type { ChoiceMode } from './choices';
import type { NodeId, TreeRowData } from './treeRows';

/**
 * Per level: a node at depth 2 starts 40 further in than one at depth 0.
 */
const INDENT = 20;

interface TreeRowProps<Id extends NodeId> extends TreeRowData<Id> {
  mode: ChoiceMode;
  chosen: boolean;
  onToggle: (id: Id) => void;
  /**
   * Gets the state wanted after the press, the opposite of `chosen`, so pressing a chosen row asks
   * for its removal in single mode too.
   */
  onChoose: (id: Id, chosen: boolean) => void;
  treeTestID: string;
}

function TreeRowView<Id extends NodeId>({
  node,
  depth,
  expanded,
  mode,
  chosen,
  onToggle,
  onChoose,
  treeTestID,
}: TreeRowProps<Id>) {
  const { color, controlHeight, radius, space } = useTheme();
  // A node without children, or with an empty array of them, gets a blank of the arrow's width, so
  // that titles at one depth line up.
  return (
    <View
      style={[
        styles.row,
        {
          minHeight: controlHeight.md,
          marginStart: INDENT * depth,
          borderRadius: radius.md,
          backgroundColor: chosen ? color.accentSubtle : undefined,
        },
      ]}
    >
      {node.children?.length ? (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={`${expanded ? 'بستن' : 'بازکردن'} ${node.title}`}
          aria-expanded={expanded}
          hitSlop={{ left: space[2], right: space[2] }}
          onPress={() => onToggle(node.id)}
          testID={`${treeTestID}-toggle-${node.id}`}
          style={styles.toggle}
        >
          <Icon name={expanded ? 'chevron-down' : 'chevron-left'} size={20} color={color.textSecondary} />
        </Pressable>
      ) : (
        <View style={styles.toggle} />
      )}
      <Pressable
        accessibilityRole={mode === 'multi' ? 'checkbox' : 'radio'}
        accessibilityLabel={node.title}
        aria-checked={chosen}
        onPress={() => onChoose(node.id, !chosen)}
        testID={`${treeTestID}-option-${node.id}`}
        style={[styles.choice, { gap: space[2], paddingVertical: space[1] }]}
      >
        <ChoiceMark mode={mode} chosen={chosen} />
        <AppText style={styles.title}>{node.title}</AppText>
      </Pressable>
    </View>
  );
}

/** Memoised, because a tree shows up to 200 rows and is searched at every key: only changed rows render again. */
export const TreeRow = memo(TreeRowView) as typeof TreeRowView;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  toggle: { width: 28, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  choice: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
