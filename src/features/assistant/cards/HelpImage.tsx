/*
 * Shows a help picture as a small preview with a caption, and opens it in a full-screen window on
 * a tap. Both views use the same image source and the same text, and `isEnlarged` alone decides
 * whether the window is visible. Until there is a source, nothing is drawn.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { useServerImage } from '@/core/server/serverImages';
import { useTheme } from '@/design';
import { Caption, Icon, ModalWindow } from '@/patterns';

import { chatUrl } from '../assistantFetch';
import type { HelpImageRef } from '../payloads';

const CLOSE_LABEL = 'بستن تصویر';

/** A picture from the help texts. A tap shows it on the full screen. */
export function HelpImage({ image: { name, guide, heading, caption } }: { image: HelpImageRef }) {
  const { color, iconSize, radius, space } = useTheme();
  // The window covers the whole screen, so these insets are added to its padding to keep the close
  // button and the caption clear of notches and system bars.
  const { top, bottom } = useSafeAreaInsets();
  // The name is encoded so that it stays one segment of the path: `a/b` becomes `a%2Fb`.
  const source = useServerImage(chatUrl(`help/images/${encodeURIComponent(name)}`));
  const [isEnlarged, setIsEnlarged] = useState(false);
  // Must stay below the hooks: React needs the same hooks in the same order on each render, also
  // while the source is missing.
  if (!source) return null;

  // Empty parts leave no stray dash: a guide `A` and a caption `B` without a heading give `A — B`.
  // If all three are empty, the preview's label falls back to a general one.
  const text = [guide, heading, caption].filter(Boolean).join(' — ');
  // Used in the preview and in the window, where it fills the space its parent gives it. Its own
  // label is empty because the button around it carries the description.
  const picture = <Image source={source} accessibilityLabel="" contentFit="contain" style={styles.fill} />;
  // Shared by the close button and the enlarged picture, so a tap on either closes the window. `as
  // const` keeps the role a literal type, as `Pressable` expects.
  const closing = {
    accessibilityRole: 'button',
    accessibilityLabel: CLOSE_LABEL,
    // Also passed to `onRequestClose`, which Android calls for the back button.
    onPress: () => setIsEnlarged(false),
  } as const;

  return (
    <View style={{ gap: space[1] }}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={text ? `بزرگ کردن تصویر: ${text}` : 'بزرگ کردن تصویر راهنما'}
        onPress={() => setIsEnlarged(true)}
        testID={`help-image-${name}`}
        style={[styles.small, { borderRadius: radius.xl, backgroundColor: color.bgSurfaceSunken }]}
      >
        {picture}
      </Pressable>
      <Caption text={text} tone="secondary" />
      <ModalWindow visible={isEnlarged} transparent animationType="fade" onRequestClose={closing.onPress}>
        <View
          testID={`help-image-viewer-${name}`}
          style={[
            styles.viewer,
            {
              gap: space[3],
              padding: space[4],
              paddingTop: top + space[4],
              paddingBottom: bottom + space[4],
            },
          ]}
        >
          <Pressable {...closing} testID="btn-help-image-close" style={styles.close}>
            <Icon name="close" size={iconSize.lg} color="#fff" />
          </Pressable>
          <Pressable {...closing} style={styles.fill}>
            {picture}
          </Pressable>
          <Caption text={text} variant="label" style={styles.caption} />
        </View>
      </ModalWindow>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  small: { height: 200, overflow: 'hidden' },
  viewer: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.92)' },
  close: {
    alignSelf: 'flex-end',
    padding: 10,
    borderRadius: 22,
    backgroundColor: 'rgba(255, 255, 255, 0.16)',
  },
  caption: { color: '#fff', textAlign: 'center' },
});
