/*
 * Maps the look of a button to its four colours, taken from the theme. It keeps no state and knows
 * nothing of presses or loading: the button picks between the two backgrounds itself.
 */
import type { Theme } from '../../theme/theme';

export type AppButtonVariant = 'primary' | 'secondary' | 'danger';

interface ButtonColors {
  foreground: string;
  background: string;
  pressedBackground: string;
  border: string;
}

export function buttonColors({ color, component }: Theme, look: AppButtonVariant | 'disabled'): ButtonColors {
  switch (look) {
    case 'primary':
      return {
        foreground: component.buttonPrimaryFg,
        background: component.buttonPrimaryBg,
        pressedBackground: component.buttonPrimaryActiveBg,
        border: component.buttonPrimaryBg,
      };
    // Rests on the same background as a secondary button. The text, the border and the pressed
    // background set it apart.
    case 'danger':
      return {
        foreground: color.statusDangerText,
        background: component.buttonSecondaryBg,
        pressedBackground: color.statusDangerBg,
        border: color.statusDangerBorder,
      };
    // Both backgrounds are equal, so a press could not change the look.
    case 'disabled':
      return {
        foreground: component.buttonDisabledFg,
        background: component.buttonDisabledBg,
        pressedBackground: component.buttonDisabledBg,
        border: component.buttonDisabledBorder,
      };
    // Handles 'secondary'. A variant added to the type without its own case would also end up
    // here, with no compile error.
    default:
      return {
        foreground: component.buttonSecondaryFg,
        background: component.buttonSecondaryBg,
        pressedBackground: component.buttonSecondaryHoverBg,
        border: component.buttonSecondaryBorder,
      };
  }
}
