/*
 * Shows one message of a conversation: author and time, then the text, then the attachments.
 * Whether support wrote it decides the side, the colours and the name that stands in when
 * `authorName` is missing or empty.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';

import { AppText, useTheme } from '@/design';

import { bodyText } from '../blockDocument';
import type { TicketMessage } from '../rules';
import { AttachmentChip } from './AttachmentChip';
import { momentText } from './rules';

export function MessageBubble({ message }: { message: TicketMessage }) {
  const { color, radius, space } = useTheme();
  const { authorName, isFromSupport, insertDate, attachments } = message;
  // Can be empty, for example if a message has only attachments. The text element is then left
  // out, so it adds no extra gap.
  const text = bodyText(message);
  // These sides follow the layout direction: from right to left, support's messages are on the
  // left and the customer's on the right.
  const side: ViewStyle = isFromSupport
    ? { alignSelf: 'flex-end', backgroundColor: color.accentSubtle, borderColor: color.primary200 }
    : { alignSelf: 'flex-start', backgroundColor: color.bgSurface, borderColor: color.borderSubtle };

  return (
    <View
      testID={`message-${message.ticketMessageId}`}
      style={[styles.bubble, side, { padding: space[3], gap: space[2], borderRadius: radius.xl }]}
    >
      <View style={[styles.head, { columnGap: space[3] }]}>
        <AppText variant="heading6" numberOfLines={1}>
          {authorName || (isFromSupport ? 'پشتیبانی کوروانتا' : 'کسب‌وکار')}
        </AppText>
        <AppText variant="caption" tone="muted">
          {momentText(insertDate)}
        </AppText>
      </View>
      {!!text && <AppText selectable>{text}</AppText>}
      {attachments.map(attachment => (
        <AttachmentChip key={attachment.ticketAttachmentId} attachment={attachment} />
      ))}
    </View>
  );
}

/**
 * The limited width leaves room beside even a long message, so its side stays recognisable. The
 * head may wrap, which moves the time below a long name.
 */
const styles = StyleSheet.create({
  bubble: { maxWidth: '88%', borderWidth: 1 },
  head: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between' },
});
