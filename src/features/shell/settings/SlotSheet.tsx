/*
 * Lists the available pages by menu group in a bottom sheet, so that one of them can be put in the
 * slot being edited. The slot prop both opens the sheet and names the target. A press reports the
 * slot and the option's id through onPlace; the sheet stores nothing and leaves closing to its
 * parent.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, BottomSheet, useTheme } from '@/design';
import { Icon, selectedButton, useLastShown } from '@/patterns';

import type { BarOption } from '../bottomBar/options';
import { groupMenuItems } from '../more/rules';

interface SlotSheetProps {
  /** The slot that gets the chosen option; null if the sheet is closed. */
  slot: number | null;
  /**
   * The options now in the bar, where the position in the list is the slot.
   */
  slots: BarOption[];
  available: BarOption[];
  /**
   * Also called for the option that the slot already holds; placeInSlot then leaves the order as
   * it is.
   */
  onPlace: (slot: number, id: string) => void;
  onClose: () => void;
}

export function SlotSheet({ slot, slots, available, onPlace, onClose }: SlotSheetProps) {
  const { space } = useTheme();
  // The slot turns null at the moment of closing, so the title and the marks use the last slot
  // instead and don't jump while the sheet is still on screen. Before the first opening there is
  // no last slot; 0 fills in and isn't seen, because visible depends on the real slot.
  const shownSlot = useLastShown(slot) ?? 0;

  return (
    <BottomSheet
      testID="sheet-bottom-bar-slot"
      visible={slot !== null}
      title={`انتخاب صفحه برای جای ${toPersianDigits(shownSlot + 1)}`}
      onClose={onClose}
    >
      {groupMenuItems(available, option => option.group).map(({ group, items }) => (
        <View key={group.id} style={{ gap: space[2] }}>
          <AppText variant="label" tone="accent" accessibilityRole="header">
            {group.title}
          </AppText>
          {items.map(option => (
            <OptionRow
              key={option.id}
              option={option}
              held={slots.findIndex(({ id }) => id === option.id)}
              editedSlot={shownSlot}
              onPress={() => onPlace(shownSlot, option.id)}
            />
          ))}
        </View>
      ))}
    </BottomSheet>
  );
}

interface OptionRowProps {
  option: BarOption;
  /** The slot that the option occupies, or -1. */
  held: number;
  editedSlot: number;
  onPress: () => void;
}

function OptionRow({ option, held, editedSlot, onPress }: OptionRowProps) {
  const { color, controlHeight, radius, space } = useTheme();
  // Both numbers count from 0, and the -1 of an option outside the bar never equals a slot. With
  // slot 1 being edited, the option held in 1 is marked as the current one, while an option held
  // in 2 gets a caption that names place 3.
  const isSelected = held === editedSlot;
  return (
    <Pressable
      testID={`bottom-bar-option-${option.id}`}
      accessibilityRole="button"
      accessibilityLabel={option.title}
      {...selectedButton(isSelected)}
      onPress={onPress}
      style={({ pressed }) => [
        styles.row,
        {
          minHeight: controlHeight.lg,
          gap: space[3],
          paddingHorizontal: space[3],
          borderRadius: radius.lg,
          borderColor: isSelected ? color.accentDefault : color.borderSubtle,
          backgroundColor: pressed ? color.bgSurfaceSunken : color.bgSurface,
        },
      ]}
    >
      <Icon name={option.icon} size={22} color={color.accentDefault} />
      <AppText variant="label" style={styles.title}>
        {option.title}
      </AppText>
      {held >= 0 && (
        <AppText variant="caption" tone="muted">
          {isSelected ? 'جای فعلی' : `در جای ${toPersianDigits(held + 1)}`}
        </AppText>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  title: { flex: 1 },
});
