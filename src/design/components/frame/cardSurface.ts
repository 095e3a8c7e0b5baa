import type { ViewStyle } from 'react-native';

import type { Theme } from '../../theme/theme';

/** The one look of everything that lies on the canvas as a card. */
export function cardSurface({ color, component }: Theme): ViewStyle {
  return {
    backgroundColor: color.bgSurface,
    borderWidth: 1,
    borderColor: color.borderSubtle,
    borderRadius: component.cardRadius,
    boxShadow: component.cardShadow,
  };
}
