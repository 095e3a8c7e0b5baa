/*
 * Renders a pill-shaped button with an icon and a caption. Its sizes and spacing come from the
 * theme, but the white of border, icon and text is fixed, because the cropper's background is
 * black in every theme.
 */
import { Pressable, StyleSheet } from 'react-native';

import { AppText } from '../../theme/AppText';
import type { GlyphName } from '../../theme/glyphs';
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';

interface CropperButtonProps {
  label: string;
  glyph: GlyphName;
  disabled: boolean;
  onPress: () => void;
  testID: string;
}

/** An outline button for the dark background of the cropper. */
export function CropperButton({ label, glyph, disabled, onPress, testID }: CropperButtonProps) {
  // While `disabled` is set, `Pressable` doesn't call `onPress`, and the opacity fades the border,
  // icon and text together.
  const { controlHeight, controlPaddingInline, radius, space } = useTheme();
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      disabled={disabled}
      onPress={onPress}
      testID={testID}
      style={[
        styles.button,
        {
          minHeight: controlHeight.md,
          paddingHorizontal: controlPaddingInline.lg,
          gap: space[2],
          borderRadius: radius.full,
          opacity: disabled ? 0.5 : 1,
        },
      ]}
    >
      <Icon name={glyph} size={20} color="#fff" />
      <AppText variant="caption" style={styles.label}>
        {label}
      </AppText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, borderColor: '#fff' },
  label: { color: '#fff' },
});
