/*
 * Draws a labelled button whose look follows its variant and state. The theme and the variant, or
 * the disabled look, go through buttonColors, and the result colours the border, the background
 * and whatever is inside. A surrounding SharesRowContext can make the button grow. Loading and
 * disabled both stop onPress, but by different means and with different looks.
 */
import { type ReactNode, use } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';

import { AppText } from '../../theme/AppText';
import { useTheme } from '../../theme/ThemeProvider';
import { type AppButtonVariant, buttonColors } from './buttonColors';
import { SharesRowContext } from './sharesRow';

interface AppButtonProps {
  title: string;
  onPress: () => void;
  variant?: AppButtonVariant;
  /** Shows a spinner instead of the label, and ignores taps. */
  loading?: boolean;
  disabled?: boolean;
  /** Returns the icon in the given colour. */
  icon?: (color: string) => ReactNode;
  /**
   * Swaps the sides by reversing the row, as the icon comes first among the children either way.
   */
  iconAfter?: boolean;
  accessibilityLabel?: string;
  testID?: string;
}

export function AppButton({
  title,
  onPress,
  variant = 'primary',
  loading = false,
  disabled = false,
  icon,
  iconAfter = false,
  accessibilityLabel = title,
  testID,
}: AppButtonProps) {
  const theme = useTheme();
  const sharesRow = use(SharesRowContext);
  // Disabled wins over the variant, so a disabled danger button loses its red. Loading is left out
  // here, which is why a loading button keeps the colours of its variant.
  const colors = buttonColors(theme, disabled ? 'disabled' : variant);

  // While loading, the Pressable stays enabled and the handler drops the tap, so assistive
  // technology hears "busy" and not "disabled". The explicit label keeps the button's name while
  // the spinner replaces the text.
  return (
    <Pressable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      aria-busy={loading}
      disabled={disabled}
      onPress={() => !loading && onPress()}
      style={({ pressed }) => [
        styles.button,
        sharesRow && styles.growing,
        {
          minHeight: theme.controlHeight.lg,
          paddingHorizontal: theme.controlPaddingInline.lg,
          paddingVertical: theme.space[2],
          borderRadius: theme.component.buttonRadius,
          borderColor: colors.border,
          backgroundColor: pressed && !loading ? colors.pressedBackground : colors.background,
        },
      ]}
    >
      {loading ? (
        <ActivityIndicator aria-hidden color={colors.foreground} />
      ) : (
        <View style={[iconAfter ? styles.iconLast : styles.iconFirst, { gap: theme.space[2] }]}>
          {icon?.(colors.foreground)}
          <AppText variant="label" style={[styles.title, { color: colors.foreground }]}>
            {title}
          </AppText>
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { borderWidth: 1, alignItems: 'center', justifyContent: 'center' },
  growing: { flexGrow: 1 },
  iconFirst: { flexDirection: 'row', alignItems: 'center' },
  iconLast: { flexDirection: 'row-reverse', alignItems: 'center' },
  title: { flexShrink: 1, textAlign: 'center' },
});
