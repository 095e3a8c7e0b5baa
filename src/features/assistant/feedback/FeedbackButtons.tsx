/*
 * Shows two thumbs for rating an answer and, after a dislike, a sheet that asks for reasons. The
 * rating itself belongs to the parent: a press only reports through `onChange`, and the icons
 * follow `value` when it comes back. The only state here is whether the sheet is open. Its answer
 * goes through the same `onChange`, as a second, fuller dislike after the first.
 */
import { useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';

import { type GlyphName, useTheme } from '@/design';
import { Icon, Row, selectedButton, SheetSlot } from '@/patterns';

import { ReasonsSheet } from './ReasonsSheet';
import type { Rating } from './service';
import type { Feedback } from './useFeedback';

interface FeedbackButtonsProps {
  value: Rating | null;
  /** Null withdraws the rating. */
  onChange: (feedback: Feedback | null) => void;
  testID: string;
}

export function FeedbackButtons({ value, onChange, testID }: FeedbackButtonsProps) {
  const { color } = useTheme();
  const [isAskingWhy, setIsAskingWhy] = useState(false);

  /** A dislike is sent at once, even if the user then gives no reasons. */
  function rate(rating: Rating) {
    // Pressing the chosen thumb again withdraws the rating and returns early, so taking back a
    // dislike doesn't open the sheet.
    if (rating === value) return onChange(null);
    onChange({ rating });
    // Only a dislike opens the sheet.
    setIsAskingWhy(rating === 'dislike');
  }

  return (
    <Row style={styles.thumbs}>
      <Thumb
        label="پسندیدم"
        icon={value === 'like' ? 'thumb-up' : 'thumb-up-outline'}
        chosenColor={value === 'like' ? color.statusSuccessText : undefined}
        onPress={() => rate('like')}
        testID={`${testID}-like`}
      />
      <Thumb
        label="نپسندیدم"
        icon={value === 'dislike' ? 'thumb-down' : 'thumb-down-outline'}
        chosenColor={value === 'dislike' ? color.statusDangerText : undefined}
        onPress={() => rate('dislike')}
        testID={`${testID}-dislike`}
      />
      <SheetSlot sheet={isAskingWhy}>
        {(_, visible) => (
          <ReasonsSheet
            visible={visible}
            onSend={onChange}
            onClose={() => setIsAskingWhy(false)}
            testID={testID}
          />
        )}
      </SheetSlot>
    </Row>
  );
}

interface ThumbProps {
  label: string;
  icon: GlyphName;
  /** Undefined if the thumb isn't chosen. */
  chosenColor?: string;
  onPress: () => void;
  testID: string;
}

/**
 * `chosenColor` carries two things: its presence marks the button as selected, and its value
 * colours the icon. Without it the icon is muted.
 */
function Thumb({ label, icon, chosenColor, onPress, testID }: ThumbProps) {
  const { color, iconSize } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      {...selectedButton(!!chosenColor)}
      hitSlop={6}
      onPress={onPress}
      testID={testID}
      style={styles.thumb}
    >
      <Icon name={icon} size={iconSize.sm} color={chosenColor ?? color.textMuted} />
    </Pressable>
  );
}

/**
 * The thumbs are 30 wide and high, but the hit slop of 6 on each side makes the area that can be
 * pressed 42.
 */
const styles = StyleSheet.create({
  thumbs: { alignSelf: 'flex-end' },
  thumb: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
});
