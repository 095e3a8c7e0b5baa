/*
 * Renders a round button together with the popup it opens. The open state lives here: a press sets
 * it, and the popup's `onClose` clears it. Both get the same title and text source, so the caller
 * only places the hint.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { HintPopup } from './HintPopup';

/**
 * Smaller than a comfortable touch target, so `hitSlop` widens the touch area by `space[2]` on
 * each side.
 */
const CIRCLE = 22;
const GLYPH = 16;

interface InfoHintProps {
  title: string;
  text: string;
  /**
   * The button uses it as it stands; the popup only adds suffixes to it, so the ids don't clash.
   */
  testID: string;
}

/** A small button that explains the element beside it. */
export function InfoHint({ title, text, testID }: InfoHintProps) {
  const { color, space } = useTheme();
  const [open, setOpen] = useState(false);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={`راهنمای ${title}`}
        hitSlop={space[2]}
        onPress={() => setOpen(true)}
        testID={testID}
        style={({ pressed }) => [
          styles.button,
          { backgroundColor: pressed ? color.primary200 : color.bgSurfaceSunken },
        ]}
      >
        <Icon name="information-outline" size={GLYPH} color={color.textSecondary} />
      </Pressable>
      <HintPopup visible={open} title={title} text={text} onClose={() => setOpen(false)} testID={testID} />
    </>
  );
}

const styles = StyleSheet.create({
  button: {
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
