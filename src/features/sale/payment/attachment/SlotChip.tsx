/*
 * Draws the button that attaches or replaces the picture of one slot and, if there is a picture, a
 * second button to view it. It keeps no state: hasImage decides the colours, icon and wording, and
 * the parent handles both presses.
 */
import { Pressable, StyleSheet, View } from 'react-native';

import { AppText, toneColors, useTheme } from '@/design';
import { Icon, SquareButton } from '@/patterns';

import type { ImageSlot } from './rules';

interface SlotChipProps extends ImageSlot {
  hasImage: boolean;
  /**
   * Blocks attaching only; the view button still works while an upload runs.
   */
  disabled: boolean;
  onAttach: () => void;
  onView: () => void;
  /**
   * The slot number is added to it, so that the two sides of a cheque get different ids, such as
   * x-attach-1 and x-attach-2.
   */
  testID: string;
}

export function SlotChip({ slot, title, hasImage, disabled, onAttach, onView, testID }: SlotChipProps) {
  const theme = useTheme();
  const { controlHeight, iconSize, radius, space } = theme;
  const { fg, bg, border } = toneColors(theme, hasImage ? 'success' : 'accent');
  // Shown only for slot 0. A cheque's chips show just their side, and leave the action to the icon
  // and the accessibility label.
  const deed = hasImage ? 'جایگزینی تصویر' : `پیوست ${title}`;
  return (
    <View style={styles.line}>
      <Pressable
        testID={`${testID}-attach-${slot}`}
        accessibilityRole="button"
        accessibilityLabel={`${hasImage ? 'جایگزینی' : 'پیوست'} تصویر ${title}`}
        disabled={disabled}
        onPress={onAttach}
        style={({ pressed }) => [
          styles.line,
          styles.chip,
          {
            minHeight: controlHeight.md,
            gap: space[1],
            paddingHorizontal: space[3],
            borderRadius: radius.full,
            borderColor: border,
            backgroundColor: bg,
          },
          (pressed || disabled) && styles.dimmed,
        ]}
      >
        <Icon name={hasImage ? 'check' : 'paperclip'} size={iconSize.sm} color={fg} />
        <AppText variant="caption" style={{ color: fg }}>
          {slot === 0 ? deed : title}
        </AppText>
      </Pressable>
      {hasImage && (
        <SquareButton
          testID={`${testID}-view-${slot}`}
          icon="eye-outline"
          label={`نمایش تصویر ${title}`}
          onPress={onView}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  chip: { borderWidth: 1 },
  dimmed: { opacity: 0.6 },
});
