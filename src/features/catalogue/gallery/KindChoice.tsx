/*
 * Shows the two item kinds as radio buttons with an icon and a noun. The parent holds the chosen
 * kind; a press only reports the kind that was pressed.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { ITEM_KINDS, type ItemKind } from '@/core/server/itemKinds';
import { AppText, useTheme } from '@/design';
import { Icon } from '@/patterns';

/**
 * The order here is the order on screen. Each entry is also a key into ITEM_KINDS, which supplies
 * its noun.
 */
const KINDS: ItemKind[] = ['goods', 'service'];

interface KindChoiceProps {
  value: ItemKind;
  onChange: (kind: ItemKind) => void;
  /**
   * Also the prefix of the options' test ids: "x" gives "x-goods" and "x-service".
   */
  testID: string;
}

export function KindChoice({ value, onChange, testID }: KindChoiceProps) {
  const { color, controlHeight, iconSize, space } = useTheme();
  return (
    <View accessibilityRole="radiogroup" testID={testID} style={[styles.row, { gap: space[4] }]}>
      {KINDS.map(kind => {
        // One value is compared with both kinds, so exactly one is marked. Pressing the marked one
        // reports it again and doesn't clear it.
        const isChosen = kind === value;
        return (
          <Pressable
            key={kind}
            accessibilityRole="radio"
            accessibilityLabel={ITEM_KINDS[kind].noun}
            aria-checked={isChosen}
            onPress={() => onChange(kind)}
            testID={`${testID}-${kind}`}
            style={[styles.choice, { gap: space[2], minHeight: controlHeight.md }]}
          >
            <Icon
              name={isChosen ? 'radiobox-marked' : 'radiobox-blank'}
              size={iconSize.lg}
              color={isChosen ? color.accentDefault : color.textMuted}
            />
            <AppText>{ITEM_KINDS[kind].noun}</AppText>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap' },
  choice: { flexDirection: 'row', alignItems: 'center' },
});
