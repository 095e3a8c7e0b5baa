/*
 * Draws the narrow column beside a message: the avatar and, once there is a time, the time below
 * it. The animated style from `useStayInView` is on the whole block, so both move together. The
 * icon and the time form one element for a screen reader, which gets a spoken label instead of the
 * bare digits.
 */
import { Animated, StyleSheet, View } from 'react-native';

import { AppText, useTheme } from '@/design';
import { Icon } from '@/patterns';

import { AssistantAvatar } from '../parts/AssistantAvatar';
import { useStayInView } from './messageScroll';
import { UserAvatar } from './UserAvatar';

interface SideBlockProps {
  messageId: string;
  isUsers: boolean;
  /** Empty while the message is being written. */
  time: string;
}

/** The author's avatar and the time of a message. */
export function SideBlock({ messageId, isUsers, time }: SideBlockProps) {
  const { color, iconSize } = useTheme();
  const stayInView = useStayInView();
  return (
    <Animated.View
      testID={`${isUsers ? 'user' : 'assistant'}-side-${messageId}`}
      style={[styles.block, stayInView]}
    >
      {isUsers ? <UserAvatar /> : <AssistantAvatar />}
      {!!time && (
        <View accessible role="group" accessibilityLabel={`زمان پیام ${time}`} style={styles.time}>
          {isUsers && <Icon name="check-all" size={iconSize.xs} color={color.accentDefault} />}
          <AppText variant="caption" tone="muted" numberOfLines={1} allowFontScaling={false}>
            {time}
          </AppText>
        </View>
      )}
    </Animated.View>
  );
}

/**
 * The fixed width keeps messages aligned with and without a time. It is also why the time stays on
 * one line and ignores the phone's font scale.
 */
const styles = StyleSheet.create({
  block: { width: 48, alignItems: 'center', gap: 2 },
  time: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
