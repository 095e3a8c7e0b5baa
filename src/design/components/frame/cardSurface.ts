/*
 * Turns the theme into a card's background, border and shadow. Callers put it first in their style
 * list and add their own spacing.
 */
import type { ViewStyle } from 'react-native';

import type { Theme } from '../../theme/theme';

/** The look that all cards share. */
export function cardSurface({ color, component }: Theme): ViewStyle {
  return {
    backgroundColor: color.bgSurface,
    borderWidth: 1,
    borderColor: color.borderSubtle,
    borderRadius: component.cardRadius,
    boxShadow: component.cardShadow,
  };
}
