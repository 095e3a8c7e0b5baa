import type { ViewStyle } from 'react-native';

import type { Theme } from '../../theme/theme';
import { type Tone, toneColors } from '../../theme/tones';

/** The surface under a gradient, with a border in the same tone. It cuts the gradient off at the rounded corners. */
export function toneSurface(theme: Theme, tone?: Tone): ViewStyle {
  return {
    overflow: 'hidden',
    backgroundColor: theme.color.bgSurface,
    borderWidth: 1,
    borderColor: toneColors(theme, tone).border,
  };
}
