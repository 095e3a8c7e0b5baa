/*
 * Shows the actions of one row in a bottom sheet, in titled groups. A press goes through `run`,
 * which closes the sheet and then calls the action's own handler.
 */
import { View } from 'react-native';

import { AppText, BottomSheet, type GlyphName, useTheme } from '@/design';
import { ActionRow } from '@/patterns';

interface RowAction {
  /**
   * Ends the button's test id, so it should be unique across all groups of the sheet, not just in
   * its own.
   */
  key: string;
  label: string;
  icon: GlyphName;
  danger?: boolean;
  onPress: () => void;
}

export interface ActionGroup {
  /**
   * Also the React key of the group, so titles must differ within a sheet.
   */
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

/** The actions for one row. The sheet closes before an action runs. Use it in a `SheetSlot`. */
export function ActionSheet({ visible, title, groups, onClose, testID }: ActionSheetProps) {
  const { space } = useTheme();

  // The order matters when an action opens another sheet: the parent clears this one first, then
  // sets the next.
  function run(action: RowAction) {
    onClose();
    action.onPress();
  }

  // A group without actions is dropped together with its title, so callers can pass an empty one.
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
                icon={action.icon}
                label={action.label}
                isDanger={action.danger}
                onPress={() => run(action)}
                testID={`${testID}-${action.key}`}
              />
            ))}
          </View>
        ))}
    </BottomSheet>
  );
}
