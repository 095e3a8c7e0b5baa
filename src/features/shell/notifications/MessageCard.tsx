/*
 * Renders one notification as a pressable card whose text unfolds. Whether it is unfolded is the
 * card's own state, but the seen flag belongs to the message, so the unread dot goes only when the
 * parent passes a changed message. A press flips the state and, for an unread message, also tells
 * the parent.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { formatJalaliDateTime } from '@/core/format/dates';
import { withIsolatedCodes } from '@/core/format/digits';
import { AppText, Badge, useTheme } from '@/design';
import { Icon, IconTile, Row } from '@/patterns';

import type { NotificationMessage } from './rules';

interface MessageCardProps {
  message: NotificationMessage;
  /** True for the newest unread message. */
  highlighted: boolean;
  /** Called when the user opens an unread message. */
  onOpen: () => void;
}

/**
 * `isSeen` may be undefined, which counts as unread: the label gets its prefix, the dot is drawn,
 * and a press calls `onOpen`.
 */
export function MessageCard({ message: { isSeen, ...message }, highlighted, onOpen }: MessageCardProps) {
  const { color, component, iconSize, space } = useTheme();
  const [isExpanded, setIsExpanded] = useState(false);
  // The caption joins only the parts that aren't empty, so a missing time leaves no separator
  // behind.
  const { date, time } = formatJalaliDateTime(message.sendDateTime);

  // Folding an unread message calls `onOpen` too. If the flag has fallen back to false after an
  // error, the next press reports the message again, whichever way the card moves.
  function toggle() {
    setIsExpanded(!isExpanded);
    if (!isSeen) onOpen();
  }

  return (
    <Pressable
      testID={`notification-${message.userMessageId}`}
      accessibilityRole="button"
      accessibilityLabel={`${isSeen ? '' : 'خوانده‌نشده، '}${message.title ?? ''}، ${message.message ?? ''}`}
      aria-expanded={isExpanded}
      onPress={toggle}
      style={({ pressed }) => [
        styles.card,
        {
          gap: space[3],
          padding: space[3],
          borderRadius: component.cardRadius,
          borderColor: color.borderSubtle,
          backgroundColor: pressed ? color.bgSurfaceSunken : color.bgSurface,
          boxShadow: component.cardShadow,
        },
      ]}
    >
      <IconTile size={36} icon="message-text-outline" />
      <View style={[styles.texts, { gap: space[1] }]}>
        <Row>
          <AppText variant="label" numberOfLines={1} style={styles.shrinking}>
            {withIsolatedCodes(message.title || 'پیام')}
          </AppText>
          {highlighted && <Badge label="جدید" tone="accent" />}
        </Row>
        {!!message.message && (
          <AppText variant="label" tone="secondary" numberOfLines={isExpanded ? undefined : 2}>
            {withIsolatedCodes(message.message)}
          </AppText>
        )}
        <AppText variant="caption" tone="muted">
          {[date, time].filter(Boolean).join(' · ')}
        </AppText>
      </View>
      {!isSeen && (
        <View
          testID={`notification-unread-${message.userMessageId}`}
          style={[styles.dot, { backgroundColor: color.accentDefault }]}
        />
      )}
      <Icon name={isExpanded ? 'chevron-down' : 'chevron-left'} size={iconSize.md} color={color.textMuted} />
    </Pressable>
  );
}

/**
 * `minWidth: 0` and `flexShrink` let a long title give way, so that the badge, the dot and the
 * arrow keep their place in the row.
 */
const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', borderWidth: 1 },
  texts: { flex: 1, minWidth: 0 },
  shrinking: { flexShrink: 1 },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
