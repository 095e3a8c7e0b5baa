/*
 * Shows one storage slot as a card with a text field for each of its parts and a button to remove
 * it. It keeps no state: each keystroke hands a changed copy of the slot to the parent, which
 * passes it back as a prop.
 */
import { StyleSheet, View } from 'react-native';

import { AppText, TextField, useTheme } from '@/design';
import { Caption, cardSurface, SideBySide, SquareButton } from '@/patterns';

import { joined } from '../../texts';
import { type LocationSlot, partError, SLOT_PART_LABELS, SLOT_PARTS, slotError } from '../slots';

interface SlotRowProps {
  slot: LocationSlot;
  ordinal: string;
  /**
   * If false, the button is disabled but stays in place.
   */
  canRemove: boolean;
  /**
   * Gets a new object with one part replaced. The given slot is never changed in place, as the
   * parent finds it by identity.
   */
  onChange: (slot: LocationSlot) => void;
  onRemove: () => void;
  /**
   * Prefix for the ids inside: "slot-0" gives "slot-0-remove".
   */
  testID: string;
}

export function SlotRow({ slot, ordinal, canRemove, onChange, onRemove, testID }: SlotRowProps) {
  const theme = useTheme();
  const { color, space } = theme;
  const name = `جایگاه ${ordinal}`;
  // Colours the border and is written once below the fields. The fields hide their own error
  // texts, so each part's error goes into its accessibility label, where a screen reader can still
  // find it.
  const error = slotError(slot);

  return (
    <View
      role="group"
      accessibilityLabel={name}
      style={[
        cardSurface(theme),
        { padding: space[3], paddingTop: space[1], gap: space[1] },
        !!error && { borderColor: color.statusDangerText },
      ]}
    >
      <View style={styles.head}>
        <AppText variant="caption" tone="muted">
          {name}
        </AppText>
        <SquareButton
          endsRow
          icon="trash-can-outline"
          label={`حذف ${name}`}
          isDanger
          disabled={!canRemove}
          onPress={onRemove}
          testID={`${testID}-remove`}
        />
      </View>
      <SideBySide>
        {SLOT_PARTS.map(part => (
          <TextField
            key={part}
            label={SLOT_PART_LABELS[part]}
            accessibilityLabel={joined('، ', `${SLOT_PART_LABELS[part]} ${name}`, partError(slot[part]))}
            value={slot[part]}
            onChangeText={text => onChange({ ...slot, [part]: text })}
            error={partError(slot[part])}
            hideErrorText
            testID={`${testID}-${part}`}
          />
        ))}
      </SideBySide>
      <Caption text={error} tone="danger" />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
