import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { Image, type ImageSource } from 'expo-image';
import { Modal, Pressable, StyleSheet, View } from 'react-native';

import { useTheme } from '../../theme/ThemeProvider';

/** The same behind every picture, whatever the theme. */
const BACKDROP = 'rgba(0, 0, 0, 0.9)';
const GLYPH_COLOR = '#FFFFFF';

export interface ImageLightboxProps {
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
  return (
    <Modal
      visible={visible}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
    >
      <View style={[styles.window, { padding: space[4] }]}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel="بستن تصویر"
          onPress={onClose}
          testID={`${testID}-backdrop`}
          style={[StyleSheet.absoluteFill, { backgroundColor: BACKDROP }]}
        />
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
          style={[styles.close, { top: space[8], end: space[4] }]}
        >
          <MaterialCommunityIcons name="close" size={26} color={GLYPH_COLOR} />
        </Pressable>
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: '80%' },
  close: { position: 'absolute' },
});
