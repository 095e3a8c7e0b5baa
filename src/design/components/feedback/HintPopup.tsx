/*
 * Puts a card with a title, a close button and scrolling text in the middle of an `Overlay`. The
 * caller owns the open state: the close button, the backdrop and the system's back action all call
 * the same `onClose`, and the popup goes away only when `visible` turns false.
 */
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { CloseButton } from '../buttons/CloseButton';
import { Overlay } from '../frame/Overlay';

/**
 * On a narrower screen the card takes the full width between the paddings; on a wider one it stops
 * here and stays centred.
 */
const MAX_WIDTH = 420;
const BACKDROP = 'rgba(15, 23, 42, 0.45)';

interface HintPopupProps {
  visible: boolean;
  title: string;
  text: string;
  onClose: () => void;
  /**
   * A prefix, not an id in itself: the card gets `-popup`, the button `-close` and the backdrop
   * `-backdrop`. So the caller can give the bare id to another element.
   */
  testID: string;
}

export function HintPopup({ visible, title, text, onClose, testID }: HintPopupProps) {
  const { color, controlHeight, iconSize, radius, shadow, space } = useTheme();
  // The window also covers the system bars, so their insets are added to its padding, which keeps
  // the card clear of them.
  const insets = useSafeAreaInsets();
  return (
    <Overlay
      visible={visible}
      onClose={onClose}
      label="راهنما"
      closeLabel="بستن راهنما"
      backdropColor={BACKDROP}
      style={{
        paddingHorizontal: space[4],
        paddingTop: insets.top + space[4],
        paddingBottom: insets.bottom + space[4],
      }}
      testID={testID}
    >
      <View
        testID={`${testID}-popup`}
        accessibilityViewIsModal
        style={[
          styles.card,
          {
            gap: space[3],
            padding: space[4],
            borderRadius: radius.lg,
            backgroundColor: color.bgSurface,
            boxShadow: shadow.md,
          },
        ]}
      >
        <View style={[styles.header, { gap: space[3] }]}>
          <View
            style={[
              styles.tile,
              {
                width: controlHeight.md,
                height: controlHeight.md,
                borderRadius: radius.md,
                backgroundColor: color.accentSubtle,
              },
            ]}
          >
            <Icon name="information-outline" size={iconSize.lg} color={color.accentDefault} />
          </View>
          <AppText variant="heading5" accessibilityRole="header" style={styles.title}>
            {title}
          </AppText>
          <CloseButton onPress={onClose} testID={`${testID}-close`} />
        </View>
        <ScrollView style={styles.body}>
          <AppText tone="secondary">{text}</AppText>
        </ScrollView>
      </View>
    </Overlay>
  );
}

/**
 * The card grows with its text up to the height between the paddings. A ScrollView grows by
 * default; `flexGrow: 0` stops that, so a short text makes a short card. It can still shrink, so a
 * long text scrolls while the header stays in view.
 */
const styles = StyleSheet.create({
  card: { width: '100%', maxWidth: MAX_WIDTH, maxHeight: '100%' },
  header: { flexDirection: 'row', alignItems: 'center' },
  tile: { alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1 },
  body: { flexGrow: 0 },
});
