import { View } from 'react-native';

import { AppText, BottomSheet, useTheme } from '@/design';

import { ActionRow, type RowAction } from './ActionRow';

export interface ActionGroup {
  title: string;
  actions: readonly RowAction[];
}

interface ActionSheetProps {
  visible: boolean;
  title: string;
  groups: readonly ActionGroup[];
  onClose: () => void;
  testID: string;
}

/** What can be done with one row. It closes before an action runs; its place is a `SheetSlot`. */
export function ActionSheet({ visible, title, groups, onClose, testID }: ActionSheetProps) {
  const { space } = useTheme();

  function run(action: RowAction) {
    onClose();
    action.onPress();
  }

  return (
    <BottomSheet visible={visible} title={title} onClose={onClose} testID={testID}>
      {groups
        .filter(({ actions }) => actions.length > 0)
        .map(group => (
          <View key={group.title} style={{ gap: space[2] }}>
            <AppText variant="caption" tone="muted">
              {group.title}
            </AppText>
            {group.actions.map(action => (
              <ActionRow
                key={action.key}
                action={action}
                onPress={() => run(action)}
                testID={`${testID}-${action.key}`}
              />
            ))}
          </View>
        ))}
    </BottomSheet>
  );
}
