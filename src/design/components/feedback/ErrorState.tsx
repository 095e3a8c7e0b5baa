/*
 * Shows a centred alert card with a danger glyph, the message and, if the caller can retry, a
 * button. It keeps no state: the caller reloads in `onRetry` and reports progress through
 * `retrying`.
 */
import { StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';
import { AppButton } from '../buttons/AppButton';
import { GlyphCircle, StateCard } from './StateCard';

/**
 * The glyph inside takes half of this, so 24.
 */
const CIRCLE = 48;

interface ErrorStateProps {
  message: string;
  /**
   * Without it, no button is rendered, and `retrying` has no effect.
   */
  onRetry?: () => void;
  retrying?: boolean;
  testID?: string;
}

/** Shown instead of content that failed to load. */
export function ErrorState({ message, onRetry, retrying = false, testID }: ErrorStateProps) {
  const { color, iconSize, space } = useTheme();
  return (
    <StateCard gap={space[3]} accessibilityRole="alert" accessibilityLiveRegion="polite" testID={testID}>
      <GlyphCircle
        name="alert-circle-outline"
        size={CIRCLE}
        color={color.statusDangerText}
        background={color.statusDangerBg}
      />
      <AppText style={styles.message}>{message}</AppText>
      {onRetry && (
        <View style={styles.retry}>
          <AppButton
            variant="secondary"
            title="تلاش دوباره"
            icon={tint => <Icon name="refresh" size={iconSize.sm} color={tint} />}
            loading={retrying}
            onPress={onRetry}
            testID="btn-retry"
          />
        </View>
      )}
    </StateCard>
  );
}

/**
 * The card centres its children, which would shrink the button to its content. `retry` stretches
 * the wrapper to the card's full inner width.
 */
const styles = StyleSheet.create({
  message: { textAlign: 'center' },
  retry: { alignSelf: 'stretch' },
});
