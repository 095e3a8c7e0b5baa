/*
 * Lets the user choose which pages stand in the changeable slots of the bottom bar. A press on a
 * row puts its index in editedSlot, which opens SlotSheet for that slot. The option picked there
 * goes through placeInSlot to setBottomBarSlots. No copy of the layout is kept here, so the rows
 * follow what useBottomBar returns.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { toPersianDigits } from '@/core/format/digits';
import { AppText, Card, useTheme } from '@/design';

import type { BarOption } from '../bottomBar/options';
import { placeInSlot, SLOT_COUNT } from '../bottomBar/rules';
import { setBottomBarSlots, useBottomBar } from '../bottomBar/useBottomBar';
import { NavRow } from '../NavRow';
import { SlotSheet } from './SlotSheet';

export function BottomBarEditor() {
  const { slots, available, chosen } = useBottomBar();
  // Counts from 0, and null means that the sheet is closed. Compare with null, since the first
  // slot is falsy.
  const [editedSlot, setEditedSlot] = useState<number | null>(null);

  // Starts from the slots on screen and not from the stored choice, which can be null. An option
  // that already stands in another slot changes places with the one it replaces: with a, b, c on
  // screen, putting c in slot 0 stores c, b, a.
  function place(slot: number, id: string) {
    const shown = slots.map(option => option.id);
    void setBottomBarSlots(placeInSlot(shown, slot, id));
    setEditedSlot(null);
  }

  return (
    <>
      <Card
        testID="card-bottom-bar"
        title="چیدمان نوار پایین"
        subtitle={`حداکثر ${toPersianDigits(SLOT_COUNT)} جای قابل تغییر`}
      >
        {slots.map((option, index) => (
          <SlotRow key={index} index={index} option={option} onPress={() => setEditedSlot(index)} />
        ))}
      </Card>
      <ResetButton disabled={chosen === null} />
      <AppText variant="caption" tone="muted" style={styles.centred}>
        فقط منوهایی نمایش داده می‌شوند که نقش شما اجازهٔ باز کردنشان را دارد.
      </AppText>
      <SlotSheet
        slot={editedSlot}
        slots={slots}
        available={available}
        onPlace={place}
        onClose={() => setEditedSlot(null)}
      />
    </>
  );
}

interface SlotRowProps {
  index: number;
  option: BarOption;
  onPress: () => void;
}

/**
 * The index counts from 0, but the visible place and the test id count from 1, so index 0 gives
 * "bottom-bar-slot-1".
 */
function SlotRow({ index, option, onPress }: SlotRowProps) {
  const place = `جای ${toPersianDigits(index + 1)}`;
  return (
    <NavRow
      testID={`bottom-bar-slot-${index + 1}`}
      accessibilityLabel={`${place}: ${option.title}`}
      icon={option.icon}
      title={option.title}
      isRuled={index > 0}
      onPress={onPress}
      leading={
        <AppText variant="caption" tone="muted" style={styles.place}>
          {place}
        </AppText>
      }
    />
  );
}

/**
 * Stores null in place of a list, which means that no choice has been made. While that is already
 * so, there is nothing to reset and the button is disabled.
 */
function ResetButton({ disabled }: { disabled: boolean }) {
  const { controlHeight, space } = useTheme();
  return (
    <Pressable
      testID="btn-bottom-bar-reset"
      accessibilityRole="button"
      disabled={disabled}
      onPress={() => void setBottomBarSlots(null)}
      style={[
        styles.reset,
        { minHeight: controlHeight.md, paddingHorizontal: space[4], opacity: disabled ? 0.5 : 1 },
      ]}
    >
      <AppText variant="label" tone="accent">
        بازگردانی چیدمان پیش‌فرض
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  place: { width: 52 },
  reset: { alignSelf: 'center', justifyContent: 'center' },
  centred: { textAlign: 'center' },
});
