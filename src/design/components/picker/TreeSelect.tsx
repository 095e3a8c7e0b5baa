/*
 * Shows a hierarchy as a flat list of rows that can be opened, searched and chosen. Without a
 * query the rows follow from the open nodes, with one from the matches; `cut` brings up a note
 * that there are too many to list. Which nodes are open is kept here, while the selection belongs
 * to the parent and changes through `onChange`.
 */
import { useDeferredValue, useMemo, useState } from 'react';
import { View } from 'react-native';

import { normalizeSearchText } from '../../search';
import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { SearchField } from '../input/SearchField';
import { type ChoiceMode, withChoice } from './choices';
import { TreeRow } from './TreeRow';
import { browseRows, foldTitles, type NodeId, nodesAbove, searchRows, type TreeNode } from './treeRows';

interface TreeSelectProps<Id extends NodeId> {
  nodes: readonly TreeNode<Id>[];
  mode: ChoiceMode;
  selected: readonly Id[];
  onChange: (selected: Id[]) => void;
  searchPlaceholder?: string;
  emptyText: string;
  testID: string;
}

/** For choosing nodes of a hierarchy, parents as well as leaves. A choice never changes other nodes. */
export function TreeSelect<Id extends NodeId>({
  nodes,
  mode,
  selected,
  onChange,
  searchPlaceholder = 'جستجو',
  emptyText,
  testID,
}: TreeSelectProps<Id>) {
  const { space } = useTheme();
  const [query, setQuery] = useState('');
  // Worked out from the selection once, on mount. Later changes of `selected` don't open or close
  // anything.
  const [opened, setOpened] = useState(() => nodesAbove(nodes, node => selected.includes(node.id)));

  // The search box shows every key at once; the rows follow when React has time.
  const settledQuery = normalizeSearchText(useDeferredValue(query));
  const titles = useMemo(() => foldTitles(nodes), [nodes]);
  // `searchRows` doesn't get `opened`: a toggle during a search is stored and takes effect on the
  // rows once the query is empty.
  const { rows, cut } = useMemo(
    () => (settledQuery ? searchRows(nodes, titles, settledQuery) : browseRows(nodes, opened)),
    [nodes, titles, settledQuery, opened],
  );

  function toggle(id: Id) {
    // Copies the set, because React would skip the render if it got the same object back. `delete`
    // returns false for a closed node, which is then added: toggling 3 and then 2 on {1, 2} gives
    // {1, 3}.
    setOpened(before => {
      const after = new Set(before);
      if (!after.delete(id)) after.add(id);
      return after;
    });
  }

  function choose(id: Id, chosen: boolean) {
    onChange(withChoice(mode, selected, id, chosen));
  }

  if (nodes.length === 0) return <AppText tone="muted">{emptyText}</AppText>;

  return (
    <View testID={testID} style={{ gap: space[2] }}>
      <SearchField
        value={query}
        onChangeText={setQuery}
        placeholder={searchPlaceholder}
        accessibilityLabel={searchPlaceholder}
        testID={`${testID}-search`}
      />
      {rows.length === 0 && <AppText tone="muted">موردی با این جستجو پیدا نشد.</AppText>}
      <View style={{ gap: 2 }}>
        {rows.map(({ node, depth, expanded }) => (
          <TreeRow
            key={`${typeof node.id}-${node.id}`}
            node={node}
            depth={depth}
            expanded={expanded}
            mode={mode}
            chosen={selected.includes(node.id)}
            onToggle={toggle}
            onChoose={choose}
            treeTestID={testID}
          />
        ))}
      </View>
      {cut && <AppText tone="muted">نتیجه‌ها زیاد است؛ عبارت جستجو را دقیق‌تر کنید.</AppText>}
    </View>
  );
}
