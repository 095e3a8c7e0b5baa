/*
 * Shows an attachment as a chip with icon, name and size. For a picture, a press sets one flag
 * that both requests the image and opens the lightbox, and closing the lightbox clears it again.
 * Pictures and other files share the same frame and content, but only a picture's chip is a
 * button.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

import { useServerImage } from '@/core/server/serverImages';
import { AppText, ImageLightbox, useTheme } from '@/design';
import { Icon } from '@/patterns';

import type { TicketAttachment } from '../rules';
import { attachmentAddress } from '../service';
import { formatFileSize, isImageAttachment } from './rules';

/** The user can open a picture, which is only loaded then. Other files can't be opened. */
export function AttachmentChip({ attachment }: { attachment: TicketAttachment }) {
  const { color, controlHeight, iconSize, radius, space } = useTheme();
  const [isShown, setIsShown] = useState(false);
  // Hooks can't be called conditionally, so null stands for "no image wanted" until the user opens
  // the picture.
  const source = useServerImage(isShown ? attachmentAddress(attachment) : null);
  const { ticketAttachmentId, fileName, sizeBytes } = attachment;
  const isImage = isImageAttachment(attachment);

  // Spread into either a `View` or a `Pressable`, so both chips have the same look and the same
  // kind of test id.
  const frame = {
    testID: `attachment-${ticketAttachmentId}`,
    style: [
      styles.chip,
      {
        minHeight: controlHeight.md,
        paddingHorizontal: space[2],
        gap: space[2],
        borderRadius: radius.lg,
        backgroundColor: color.bgSurfaceSunken,
      },
    ],
  };
  const content = (
    <>
      <Icon
        name={isImage ? 'file-image-outline' : 'file-document-outline'}
        size={iconSize.md}
        color={isImage ? color.textLink : color.textSecondary}
      />
      <AppText variant="caption" numberOfLines={1} style={styles.name}>
        {fileName}
      </AppText>
      <AppText variant="caption" tone="muted" style={styles.size}>
        {formatFileSize(sizeBytes)}
      </AppText>
    </>
  );

  // This chip isn't a button, since a press would have nothing to open. `accessible` makes it a
  // single element for screen readers, as a `Pressable` is by default.
  if (!isImage) {
    return (
      <View {...frame} accessible role="group" accessibilityLabel={`پیوست ${fileName}`}>
        {content}
      </View>
    );
  }
  return (
    <>
      <Pressable
        {...frame}
        accessibilityRole="button"
        accessibilityLabel={`نمایش تصویر ${fileName}`}
        onPress={() => setIsShown(true)}
      >
        {content}
      </Pressable>
      <ImageLightbox
        testID="attachment-viewer"
        title={fileName}
        source={source}
        visible={isShown}
        onClose={() => setIsShown(false)}
      />
    </>
  );
}

/**
 * In a narrow row, the name is shortened and the size stays whole.
 */
const styles = StyleSheet.create({
  chip: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1 },
  size: { flexShrink: 0 },
});
