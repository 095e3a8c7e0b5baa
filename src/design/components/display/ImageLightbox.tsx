/*
 * Shows a picture, scaled to fit, on a dark overlay with a close button in the top corner. The
 * parent owns `visible`; the button and the overlay get the same `onClose`.
 */
import { Image, type ImageSource } from 'expo-image';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { Overlay } from '../frame/Overlay';

/** The same in every theme. */
const BACKDROP = 'rgba(0, 0, 0, 0.9)';
/**
 * Fixed like the backdrop, because a theme's dark text colour would vanish on it.
 */
const GLYPH_COLOR = '#FFFFFF';

interface ImageLightboxProps {
  /**
   * Without a source the overlay has no picture, but the close button is still there.
   */
  source?: ImageSource | null;
  /** What the picture shows, for screen readers. */
  title: string;
  visible: boolean;
  onClose: () => void;
  testID: string;
}

/** One picture over the whole screen. */
export function ImageLightbox({ source, title, visible, onClose, testID }: ImageLightboxProps) {
  const { space } = useTheme();
  // The button is positioned absolutely, so it needs the inset itself. The larger value wins: with
  // an inset of 50 and a `space[8]` of 32, it sits at 50.
  const insets = useSafeAreaInsets();
  return (
    <Overlay
      visible={visible}
      onClose={onClose}
      label="تصویر"
      closeLabel="بستن تصویر"
      backdropColor={BACKDROP}
      style={{ padding: space[4] }}
      testID={testID}
    >
      {source && (
        <View testID={testID} style={styles.picture}>
          <Image
            accessible
            accessibilityLabel={title}
            source={source}
            contentFit="contain"
            style={StyleSheet.absoluteFill}
          />
        </View>
      )}
      <Pressable
        accessibilityRole="button"
        accessibilityLabel="بستن"
        hitSlop={space[2]}
        onPress={onClose}
        testID={`${testID}-close`}
        // A phone with a camera in its screen has a taller status bar.
        style={[styles.close, { top: Math.max(space[8], insets.top), end: space[4] }]}
      >
        <Icon name="close" size={26} color={GLYPH_COLOR} />
      </Pressable>
    </Overlay>
  );
}

/**
 * The image fills its parent absolutely and adds no height of its own, so `picture` has to have a
 * size.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: '80%' },
  close: { position: 'absolute' },
});
