/*
 * Draws the row that holds an input and whatever stands beside it, and shows the field's state at
 * its edge. The caller passes the focus in, since nothing is tracked here. An error wins over the
 * focus: an invalid field keeps its error border and gets no underline.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { Theme } from '../../theme/theme';
import { useTheme } from '../../theme/ThemeProvider';

interface FieldFrameProps {
  focused: boolean;
  invalid?: boolean;
  children: ReactNode;
}

/** The box around an input. While focused, it has an underline instead of a border. */
export function FieldFrame({ focused, invalid = false, children }: FieldFrameProps) {
  const theme = useTheme();
  const underlined = focused && !invalid;
  return (
    <View
      style={{
        flexDirection: 'row',
        alignItems: 'center',
        minHeight: theme.controlHeight.lg,
        paddingHorizontal: theme.controlPaddingInline.md,
        gap: theme.space[2],
        borderWidth: 1,
        borderColor: borderColor(theme, underlined, invalid),
        borderRadius: theme.component.fieldRadius,
        backgroundColor: theme.component.fieldBg,
      }}
    >
      {children}
      {underlined && <FocusUnderline />}
    </View>
  );
}

/**
 * Out of the row's layout and closed to touches, so it takes no room and blocks no tap. It begins
 * and ends one corner radius inside the box, clear of the rounded corners.
 */
function FocusUnderline() {
  const { component, fieldFocus } = useTheme();
  return (
    <View
      style={{
        pointerEvents: 'none',
        position: 'absolute',
        bottom: 0,
        start: component.fieldRadius,
        end: component.fieldRadius,
        height: 2,
        backgroundColor: fieldFocus.border,
      }}
    />
  );
}

function borderColor({ component }: Theme, underlined: boolean, invalid: boolean): string {
  if (invalid) return component.fieldErrorBorder;
  // The border turns transparent but keeps its width of 1, so the content doesn't move when the
  // focus changes.
  return underlined ? 'transparent' : component.fieldBorder;
}
