/*
 * Draws the mark that shows whether a row is chosen; it handles no press itself.
 */
import { Icon } from '../../theme/Icon';
import { useTheme } from '../../theme/ThemeProvider';

/**
 * `as const` keeps the glyph names as literal types, and the keys define the modes that
 * `ChoiceMark` accepts.
 */
const glyphs = {
  single: { on: 'radiobox-marked', off: 'radiobox-blank' },
  multi: { on: 'checkbox-marked', off: 'checkbox-blank-outline' },
} as const;

interface ChoiceMarkProps {
  mode: keyof typeof glyphs;
  chosen: boolean;
}

/** The radio button or checkbox in front of a row's text. */
export function ChoiceMark({ mode, chosen }: ChoiceMarkProps) {
  const { color } = useTheme();
  return (
    <Icon
      name={glyphs[mode][chosen ? 'on' : 'off']}
      size={22}
      color={chosen ? color.accentDefault : color.textMuted}
    />
  );
}
